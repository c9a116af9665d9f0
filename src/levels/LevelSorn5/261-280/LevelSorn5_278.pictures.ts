import { bubble, card, fill, group, oval, place } from '#draw';
import { nestingDoll } from './LevelSorn5_277.pictures';

export const pictures = {
  cellar: card(place('cellar', 2556, 820, { ground: 0.46 })),
  /** The heap of coal that has blackened the player's hands. */
  coal: group(
    ...[-90, -30, 30, 90].map((x) => oval(84, 66, 'coal').ink().at(x, 0)),
    ...[-58, 0, 58].map((x) => oval(84, 66, 'ink').ink().at(x, 46)),
    ...[-28, 28].map((x) => oval(84, 66, 'coal').ink().at(x, 90)),
  ),
  /** "Your hands are black enough!" */
  blackEnough: bubble('你的手已经够黑啦！', 'middle'),
  /** "Too faint, rub a few more times!" */
  faint: bubble('太淡啦，再多抹几下！', 'middle'),
  /** The innermost doll, with a long white beard: "Call me Grandpa!" */
  elder: group(
    nestingDoll(
      180,
      'teal',
      'smug',
      fill('M0 -18Q-14 -30 -40 -26Q-52 12 -26 46Q-8 74 0 80Q8 74 26 46Q52 12 40 -26Q14 -30 0 -18Z', 'white'),
    ).ink(),
    bubble('叫爷爷！', 'middle').at(0, 128),
  ),
  girl1: nestingDoll(250, 'rose'),
  girlGiggling: nestingDoll(250, 'rose', 'happy'),
  girl2: nestingDoll(320, 'teal', 'happy'),
  girl3: nestingDoll(400, 'purple', 'happy'),
  dark: fill(
    'M0 -4Q-14 -15 -28 -3Q-40 6 -50 -6Q-44 20 -20 14Q-6 12 0 4Q6 12 20 14Q44 20 50 -6Q40 6 28 -3Q14 -15 0 -4Z',
    'coal',
  ).scale(0.8),
};
