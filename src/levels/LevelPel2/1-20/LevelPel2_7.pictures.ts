import { bubble, button, draw, type Face, group, moon, placeCard, states, withFace } from '#draw';

const globe = (face: Face) => withFace(draw('🌎', 330), face, { width: 190 });

export const pictures = {
  space: placeCard('space'),
  ...states({
    globe: globe('puzzled'),
    globeDizzy: globe('dizzy'),
    globeDelighted: group(globe('shy').ink(), draw('🌺', 110).at(-112, 112)),
  }),
  /** The moon, with all the flowers that it could find. */
  moon: group(
    moon(140, 'smug'),
    ...(['🌻', '🌺', '🌼', '🌸', '🌷'] as const).map((flower, i) =>
      draw(flower, 56).at(78 * Math.cos(0.25 + 0.66 * i), 78 * Math.sin(0.25 + 0.66 * i)),
    ),
  ),
  /** "Beautiful? Me? Oh, you…": the character in the middle means beautiful. */
  flattered: bubble('夸我美？哎呀呀！', 'left'),
  button: button(226, 86, 'lemon'),
};
