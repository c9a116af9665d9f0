import {
  bottle,
  bubble,
  draw,
  foam,
  group,
  type PersonOptions,
  panel,
  person,
  placeCard,
  poster,
  sofa,
  spray,
  states,
  table,
  window,
  word,
} from '#draw';

const woman = (options: PersonOptions) => person('woman', 340, options);
/** A bottle whose label says: "Shake before drinking". */
const lemonade = (open: boolean) =>
  group(
    bottle(270, { level: 0.9, liquid: 'amber', open }),
    group(panel(98, 78, 'paper', 8), word('喝前\n摇一摇', 27)).at(0, -62),
  );

export const pictures = {
  room: placeCard('room', { colouring: 'mint' }, draw('🕸️', 90).at(-150, 265)),
  /** A poster, and the window beside it. */
  icon1: poster(150, 180, { content: draw('🍋', 84) }),
  icon2: window(170, 160),
  sofa: sofa(330),
  ...states({
    girl1: woman({ face: 'pout' }),
    girl2: woman({ face: 'puzzled', pose: 'shrug' }),
    womanStraining: woman({ face: 'strain' }),
    womanHappy: woman({ face: 'happy', pose: 'cheer' }),
  }),
  table: table(290, 130),
  ...states({
    wine1: lemonade(false),
    wine2: group(lemonade(true), foam(90).at(0, 130), spray(130, 110).at(0, 190)),
  }),
  /** "No bottle opener here either." */
  bubble: bubble('这儿也没有开瓶器'),
};
