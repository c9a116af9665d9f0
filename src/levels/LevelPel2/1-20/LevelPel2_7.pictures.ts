import { bubble, button, draw, type Face, group, placeCard, states, withFace } from '#draw';

const globe = (face: Face) => withFace(draw('🌎', 330), face, { width: 190 });

export const pictures = {
  space: placeCard('space'),
  ...states({
    globe: globe('puzzled'),
    globeDizzy: globe('dizzy'),
    globeDelighted: group(globe('shy').ink(), draw('🌺', 110).at(-112, 112)),
  }),
  /** "Beautiful? Me? Oh, you…": the character in the middle means beautiful. */
  flattered: bubble('夸我美？哎呀呀！', 'left'),
  button: button(226, 86, 'lemon'),
};
