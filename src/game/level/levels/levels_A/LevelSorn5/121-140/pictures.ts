import { button, card, draw, frame, person, place } from '#draw';

const girl = (look: Parameters<typeof person>[2]) => person('girl', 360, look);
/** All that she puts on is drawn as it sits on her. */
const { left, right, top, bottom } = girl({}).box;

export const pictures = {
  levelSorn5_122: {
    icon: card(
      frame(
        510,
        500,
        place('palace', 510, 500),
        person('prince', 310, { face: 'love', pose: 'give' }).at(-155, -70),
        person('princess', 310, { face: 'sleep' }).at(155, -70),
        draw('💤', 80).at(205, 170),
        draw('💋', 96).at(0, 20),
      ),
    ),
    bt1: button(240, 88, 'amber', '敲锣打鼓'),
    bt2: button(240, 88, 'amber', '挠她脚心'),
    bt3: button(240, 88, 'amber', '大喊开饭'),
    bt4: button(240, 88, 'amber', '定个闹钟'),
  },
  levelSorn5_140: {
    girl: girl({ face: 'hot', clothes: 'shorts', colour: 'blue' }),
    clothes1: girl({ only: 'body', clothes: 'coat', colour: 'tan', second: 'bark' }).boxed({
      left,
      right,
      top,
      bottom,
    }),
    clothes2_1: draw('👗', 190),
    clothes2_2: girl({ face: 'happy', clothes: 'gown', colour: 'blue' }).boxed({
      left: left - 32,
      right,
      top: top + 24,
      bottom,
    }),
    stone: draw('🪨', 300),
    fire: draw('🔥', 150),
  },
  LevelSorn5_140: { beach: card(place('beach', 510, 810, 0.56)) },
};
