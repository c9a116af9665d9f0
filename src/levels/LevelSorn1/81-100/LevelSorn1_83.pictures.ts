import { bubble, cable, cardShade, draw, group, lamp, phone, placeCard, plug, socket, states, withFace } from '#draw';

/** The place of the lamp's face. */
const ON_SHADE = { at: [0, 77], width: 90 } as const;

export const pictures = {
  /** The lamp's cable leaves the card at its lower edge, and comes back with the plug. */
  room: placeCard('room', { ground: 0.2, colouring: 'blue' }, cable([122, -235], [20, -450], { sag: 60 })),
  darkness: cardShade('night', 0.35),
  socket: socket(130),
  phone: phone(270, { on: true, content: draw('🎵', 80) }),
  /** "Who's knocking at my back?" */
  knocked: bubble('谁在后面敲我？', 'middle'),
  /** The lamp's plug, and below it the cable. */
  line: group(cable([0, 0], [0, -156], { sag: 0 }), plug(130).at(0, 40)),
  ...states({
    lamp: withFace(lamp(270), 'sleep', ON_SHADE),
    lampOn: withFace(lamp(270, { on: true }), 'happy', ON_SHADE),
  }),
};
