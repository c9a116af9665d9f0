import {
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  table,
} from '#draw';

const host = (options: PersonOptions) => person('dad', 500, { clothes: 'suit', second: 'white', ...options });

const peephole = group(oval(44, 38, 'white').ink(), oval(18, 20, 'ink').at(4, 0).plain());
/** A mask for the eyes, with feathers. */
const eyeMask = (colour: Colour) =>
  group(
    melt(
      ...[28, 48, 68].map((degrees) => oval(18, 54, 'lemon').at(0, 36).turn(degrees).at(30, 6)),
      fill('M0 -14Q-40 -38 -70 -18Q-66 34 -30 30Q-8 28 0 12Q8 28 30 30Q66 34 70 -18Q40 -38 0 -14Z', colour),
    ).ink(),
    ...[-30, 30].map((x) => peephole.scale(0.72).at(x, 0)),
  );
/** A friend at the ball, masked. */
function guest(who: 'fox' | 'rabbit', face: Face) {
  const figure = person(who, 300, face === 'puzzled' ? { face, pose: 'think' } : { face });
  const masked = group(figure.ink(), eyeMask(who === 'fox' ? 'purple' : 'teal').at(...figure.spot('eyes')));
  return who === 'fox' ? masked.flip() : masked;
}

const HEM =
  'M-76 -62Q-40 -54 0 -60T76 -62Q68 -20 74 16Q76 44 84 62Q62 76 44 62T4 64T-36 64T-84 62Q-74 40 -74 12Q-70 -24 -76 -62Z';
/** A large napkin with dots, whose hem hangs in folds. */
const napkin = group(
  melt(fill(HEM, 'rose', 4), fill(HEM, 'paper', 4).scale(0.86)).ink(),
  ...[-44, -15, 15, 44].flatMap((x) => [-34, -4, 26].map((y) => oval(13, 13, 'rose').plain().at(x, y))),
);

export const pictures = {
  restaurant: placeCard('restaurant', { ground: 0.45 }),
  table: table(500, 150),
  ...states({ fox: guest('fox', 'happy'), foxPuzzled: guest('fox', 'puzzled') }),
  ...states({ rabbit: guest('rabbit', 'happy'), rabbitPuzzled: guest('rabbit', 'puzzled') }),
  ...states({
    boy: host({ face: 'worry', pose: 'carry' }),
    boySulking: host({ face: 'pout', pose: 'carry' }),
    boyDancing: host({ face: 'smile', pose: 'hips' }),
  }),
  basin: draw('🎩', 120),
  soap: draw('🧁', 100),
  clothe2: draw('🕶️', 110),
  ...states({ clothe: napkin, clotheWorn: group(napkin, ...[-30, 30].map((x) => peephole.at(x, 6))) }),
  /** "Put your mask on!" */
  hurry: bubble('快戴上面具呀！', 'left'),
  /** "May I have a bite of your mask?" */
  bite: bubble('这面具能咬一口吗？', 'left'),
  /** "I still know you!" */
  known: bubble('一眼就认出你啦！', 'left'),
  /** "One mask each, and I don't lend mine!" */
  mine: bubble('一人一个，不外借！', 'left'),
  /** "Got it: it's the tablecloth!" */
  guess: bubble('认出来了，是桌布！', 'left'),
};
