import { animal, bubble, bubbles, card, dizzyStars, draw, place, states } from '#draw';

export const pictures = {
  /** Its sides and corners lie beyond the edges of the widest screen. */
  underwater: card(place('underwater', 920, 820)),
  ...states({
    fish_1: animal('fish', 70, { face: 'scared' }).flip(),
    fishCrying: animal('fish', 70, { face: 'cry' }).flip(),
    fishTeasing: animal('fish', 70, { face: 'yum' }),
  }),
  ...states({
    fish_2: animal('shark', 150, { face: 'sly', open: true }).flip(),
    sharkTickled: animal('shark', 150, { face: 'happy', open: true }).flip(),
    fish_3: animal('shark', 150, { face: 'dizzy' }).flip(),
    sharkGiggling: animal('shark', 150, { face: 'happy', open: true }).flip(),
  }),
  star: dizzyStars(170),
  /** Flipped by the current, and stuck like that. */
  ...states({
    tortoise: animal('tortoise', 125, { face: 'dizzy' }).turn(180),
    tortoiseGlad: animal('tortoise', 125, { face: 'happy' }).turn(180),
  }),
  crab: draw('🦀', 130),
  bubbles: bubbles(130),
  groan: bubble('谁把大海倒过来了……', 'top'),
  /** "Not the belly! It tickles!" */
  noTickling: bubble('别踩肚皮！哈哈，痒！', 'top'),
};
