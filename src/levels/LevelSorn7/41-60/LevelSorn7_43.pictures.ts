import {
  bubble,
  type Face,
  group,
  melt,
  moon,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
  sun,
} from '#draw';

const fairy = (face: Face, more: PersonOptions = {}) => person('fairy', 360, { face, ...more });
const rabbit = (options: PersonOptions) => person('rabbit', 230, options);

/** A headband with the ears of a rabbit. */
const falseEars = group(
  melt(...[-17, 17].map((x) => oval(26, 82, 'white').at(x, 40)), stroke('M-34 6Q0 -22 34 6', 9, 'white')).ink(),
  ...[-17, 17].map((x) => oval(10, 52, 'pink').plain().at(x, 42)),
);

export const pictures = {
  /** Her outing to the earth, where the grass is better. */
  hills: placeCard('hills', { ground: 0.5 }),
  /** Her home, pale in the daylight. */
  moon: moon(110, 'sleep').fade(0.75),
  ...states({
    girl1: fairy('puzzled', { pose: 'think' }),
    girl2: fairy('hot', { pose: 'shrug' }),
    fairyUnsure: fairy('worry', { pose: 'shrug' }),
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
    /** A fox, who takes off his false ears. */
    unmasked: person('fox', 215, { face: 'shy', hold: falseEars }),
    rabbitKicking: rabbit({ face: 'shock', pose: 'run' }).flip(),
  }),
  sun: sun(150, 'hot'),
  /** "I want a cuddle too!" */
  meToo: bubble('我也要抱！', 'middle'),
  /** "High up, mine always squints." */
  bubble: bubble('一举高高，\n我家的就眯眼', 'middle'),
  /** "Compare us together!" */
  together: group(bubble('要比一起比！', 'middle')),
  /** "My belly is ticklish! Hold me further up." */
  ticklish: bubble('肚皮怕痒！\n往上抱一点', 'middle'),
};
