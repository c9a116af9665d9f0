import {
  animal,
  bubble,
  confetti,
  curtain,
  draw,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
} from '#draw';
import { keepOut } from '../../LevelIP1/1-20/LevelIP1_18.pictures';

const princess = (options: PersonOptions) =>
  person('princess', 330, { pose: 'carry', hold: draw('🎁', 90), ...options });

export const pictures = {
  land: placeCard('bedroom', { ground: 0.36, colouring: 'pink' }),
  ...states({
    girl1: princess({ face: 'shy' }),
    princessAnnoyed: princess({ face: 'pout' }),
    girl2: princess({ face: 'angry' }),
    princessGiving: princess({ face: 'happy', hold: draw('🎁', 150) }),
    /** A cat has peeped all the time, from inside the spare box: "The box is mine!" */
    makerSurprised: group(
      princess({ face: 'happy', hold: draw('🎁', 150) })
        .ink()
        .at(-90, 0),
      animal('cat', 150, { face: 'smug', pose: 'sit' }).ink().at(110, -46),
      rect(170, 100, 'amber', 8).ink().at(110, -125),
      bubble('盒子归我！', 'middle').at(110, 80),
    ),
  }),
  /** A folding screen on wheels. */
  curtain: group(
    ...[-115, 115].map((x) => oval(26, 26, 'coal').ink().at(x, -226)),
    curtain(290, 430, 'purple').ink(),
    rect(312, 18, 'wood', 8).ink().at(0, 216),
    rect(312, 14, 'wood', 6).ink().at(0, -212),
  ),
  keepOut,
  /** "I'm still in view!" */
  coverMe: bubble('哎呀，还看得见我！', 'left'),
  /** "The far side of the screen has to be covered too!" */
  youToo: bubble('屏幕那头也得遮住！', 'left'),
  /** "You're still looking at me!" */
  stillLooking: bubble('你还在看我！', 'left'),
  /** "I'm in view from below too!" */
  fromBelow: bubble('倒过来也看得见我！', 'left'),
  /** "Now I'm nearly out of sight…" */
  nearly: bubble('快看不见我了……', 'left'),
  /** "Surprise! It's for you!" */
  forYou: bubble('惊喜！送给你的！', 'middle'),
  confetti: confetti(400, 200),
};
