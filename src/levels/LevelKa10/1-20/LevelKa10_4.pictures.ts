import { animal, type Face, melt, placeCard, rect, shelf, socket, states, stroke, withFace, word } from '#draw';

const face = (mood: Face) => withFace(rect(100, 100, 'white').plain().fade(0), mood, { width: 84 });

export const pictures = {
  /** A charger whose lead has been gnawed through. */
  bench: placeCard(
    'room',
    { colouring: 'blue', ground: 0.3 },
    socket(90, { plugged: true }).at(170, 290),
    stroke('M170 -255Q170 -200 110 -190Q80 -184 76 -150', 10, 'blue').ink(),
    stroke('M76 -144L62 -124M76 -144V-120M76 -144L90 -126', 4, 'orange').plain(),
    stroke('M14 -108L36 -120M14 -108H40M14 -108L34 -96', 4, 'orange').plain(),
    stroke('M-30 -120Q-10 -104 10 -108', 10, 'blue').ink(),
    melt(
      rect(180, 190, 'white', 22),
      ...[-42, 42].map((x) => rect(62, 110, 'stone', 10).at(x, 22)),
      word('充电器', 34).at(0, -64),
    )
      .ink()
      .at(-120, 180),
    shelf(470).at(0, 68),
  ),
  title_1: word('快给三节电池', 48),
  title_2: word('充电', 48, { colour: 'white' }).pad(0, 22),
  battery_2: melt(rect(52, 30, 'silver', 8).at(0, 128), rect(130, 240, 'navy', 22), rect(106, 212, 'white', 12)),
  battery_1: rect(106, 212, 'lime', 12).plain(),
  ...states({ faceTired: face('sad'), faceDizzy: face('dizzy'), faceFull: face('wow') }),
  ...states({
    mouse: animal('mouse', 115, { pose: 'sit', face: 'chew' }),
    mouseLaughing: animal('mouse', 115, { pose: 'sit', face: 'happy' }),
    mouseShocked: animal('mouse', 115, { pose: 'sit', face: 'shock' }),
  }),
};
