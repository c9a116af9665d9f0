import { card, draw, frame, person, place } from '#draw';

/** A pale tree, far behind the monkeys. */
const tree = draw('🌳', 230).plain().fade(0.45);

export const pictures = {
  monkey: person('monkey', 220, { face: 'happy' }),
  /** The gorilla, making itself small. */
  orang_utan: person('monkey', 196, { face: 'shock', pose: 'sit' }).tint('stone'),
  gorillaFound: person('monkey', 340, { face: 'happy', pose: 'cheer' }).tint('stone'),
  jungle: card(frame(510, 700, place('hills', 510, 700, 0.62), tree.at(-165, 195), tree.at(0, 205), tree.at(165, 195))),
};
