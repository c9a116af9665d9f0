import { bubble, type Face, group, type PersonOptions, person, placeCard, states, sun } from '#draw';

const fairy = (face: Face, more: PersonOptions = {}) => person('fairy', 360, { face, ...more });
const rabbit = (options: PersonOptions) => person('rabbit', 230, options);

export const pictures = {
  /** The moon, where she lives. */
  moon: placeCard('moon', { ground: 0.5 }),
  ...states({
    girl1: fairy('puzzled', { pose: 'think' }),
    girl2: fairy('hot', { pose: 'shrug' }),
    fairyHappy: fairy('love', { pose: 'hug' }),
  }),
  ...states({
    rabbit1: rabbit({ face: 'smile' }),
    /** Lifted alone, it gives nothing away. */
    rabbitShy: rabbit({ face: 'smile', pose: 'coverEyes' }),
    /** The doe squints. */
    rabbit2: rabbit({ face: 'blink', pose: 'carry' }),
    /** The buck kicks. */
    rabbit3: rabbit({ face: 'happy', pose: 'run' }),
    buckKicking: rabbit({ face: 'happy', pose: 'run' }).flip(),
  }),
  sun: sun(150, 'hot'),
  /** Two lines about hares, from the ballad of Mulan: "His feet kick, her eyes squint." */
  bubble: bubble('雄兔脚扑朔\n雌兔眼迷离', 'middle'),
  /** "Compare us together!" */
  together: group(bubble('要比一起比！', 'middle')),
};
