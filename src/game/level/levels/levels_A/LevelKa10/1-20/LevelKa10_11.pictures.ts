import {
  bubble,
  card,
  cloud,
  curtain,
  draw,
  type Face,
  frame,
  group,
  type PersonOptions,
  person,
  rect,
  states,
} from '#draw';

/** The magician, with his rabbit on his head, where the hat hides it. */
const magician = (rabbit: Face, options: PersonOptions) =>
  group(
    person('rabbit', 150, { only: 'head', face: rabbit }).centre().at(0, 236).ink(),
    person('boss', 400, { colour: 'plum', hold: '🪄', ...options }),
  );

export const pictures = {
  ...states({
    role: magician('shock', { pose: 'wave' }),
    magicianAmazed: magician('happy', { pose: 'shrug', face: 'shock' }),
  }),
  /** A puff of smoke and "No luck": all that the wand can do. */
  puff: group(cloud(104, 'smoke').at(6, -54).ink(), bubble('不灵……').at(0, 40).ink()),
  hat: draw('🎩', 230),
  stage: card(
    frame(
      510,
      700,
      rect(510, 700, 'wallPink').plain(),
      rect(510, 190, 'floor').plain().at(0, -255),
      ...[-206, 206].map((x) => curtain(110, 640, 'crimson').ink().at(x, 40)),
      curtain(520, 90, 'rose').ink().at(0, 310),
    ),
  ),
};
