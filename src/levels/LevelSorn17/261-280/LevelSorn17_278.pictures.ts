import { animal, bubble, card, draw, type Face, fill, frame, place, rect, states, withFace } from '#draw';

const sheep = (face: Face, pose: 'stand' | 'walk' = 'stand') => animal('sheep', 190, { face, pose });

export const pictures = {
  farm: card(place('farm', 510, 420, { ground: 0.42, colouring: 'morning' })),
  frame: rect(84, 84, 'white', 18),
  line: frame(100, 96, rect(92, 8, 'ink', 4).at(0, -42)),
  ...states({ sheep: sheep('yum', 'walk'), sheepPuzzled: sheep('puzzled'), sheepChewing: sheep('chew') }),
  grass: fill('M-30 40Q-34 0 -46 -24Q-22 -12 -14 14Q-16 -24 0 -50Q14 -22 12 14Q22 -14 46 -26Q32 4 30 40Z', 'green'),
  strawberry: withFace(draw('🍓', 150), 'happy', { at: [0, -12] }),
  strawberryScared: withFace(draw('🍓', 150), 'scared', { at: [0, -12] }),
  /** "Grass is only my surname!" */
  surname: bubble('我只是\n姓草！', 'middle'),
  /** "The grass is gone", which sounds like "strawberry". */
  allGone: bubble('草没（莓）啦！', 'middle'),
};
