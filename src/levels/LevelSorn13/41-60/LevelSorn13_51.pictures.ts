import { button, draw, type Face, type Pose, panel, person, placeCard, sparkles, states, stool, tv } from '#draw';

const player = (face: Face, pose: Pose) => person('boy', 330, { face, pose });

export const pictures = {
  room: placeCard('room', { colouring: 'lilac' }),
  screen: tv(450, { aerial: false, colour: 'navy', content: panel(450, 320, 'sky') }),
  stars: sparkles(300),
  bt: button(270, 116, 'amber'),
  table: stool(165),
  game: draw('🎮️', 170),
  ...states({
    boy: player('puzzled', 'think'),
    boyPouting: player('pout', 'hips'),
    boyCheering: player('wow', 'cheer').at(9, 0),
  }),
};
