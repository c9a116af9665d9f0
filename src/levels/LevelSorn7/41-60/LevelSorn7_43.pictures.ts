import { bubble, type Face, group, moon, type PersonOptions, person, placeCard, states, sun } from '#draw';

const fairy = (face: Face, more: PersonOptions = {}) => person('fairy', 360, { face, ...more });
const rabbit = (options: PersonOptions) => person('rabbit', 230, options);

export const pictures = {
  /** Her outing to the earth, where the grass is better. */
  hills: placeCard('hills', { ground: 0.5 }),
  /** Her home, pale in the daylight. */
  moon: moon(110, 'sleep').fade(0.75),
  ...states({
    girl1: fairy('puzzled', { pose: 'think' }),
    girl2: fairy('hot', { pose: 'shrug' }),
    fairyHappy: fairy('happy', { pose: 'hug' }),
  }),
  ...states({
    rabbit1: rabbit({ face: 'smile' }),
    /** Lifted alone, it gives nothing away. */
    rabbitShy: rabbit({ face: 'smile', pose: 'coverEyes' }),
    /** Hers squints with delight. */
    rabbit2: rabbit({ face: 'blink', pose: 'carry' }),
    /** The other one kicks, with its eyes wide open. */
    rabbit3: rabbit({ face: 'shock', pose: 'run' }),
    rabbitKicking: rabbit({ face: 'shock', pose: 'run' }).flip(),
  }),
  sun: sun(150, 'hot'),
  /** "High up, mine always squints." */
  bubble: bubble('一举高高，\n我家的就眯眼', 'middle'),
  /** "Compare us together!" */
  together: group(bubble('要比一起比！', 'middle')),
};
