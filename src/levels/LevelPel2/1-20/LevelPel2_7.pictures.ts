import { button, draw, type Face, placeCard, states, withFace } from '#draw';

const globe = (face: Face) => withFace(draw('🌎', 330), face, { width: 190 });

export const pictures = {
  space: placeCard('space'),
  ...states({ globe: globe('puzzled'), globeDizzy: globe('dizzy'), globeDelighted: globe('happy') }),
  button: button(226, 86, 'lemon'),
};
