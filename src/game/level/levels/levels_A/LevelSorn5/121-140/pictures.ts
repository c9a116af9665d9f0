import { type Art, button, card, draw, type Face, frame, melt, person, place, word } from '#draw';

const palace = (princess: Face, ...air: readonly Art[]) =>
  card(
    frame(
      510,
      500,
      place('palace', 510, 500),
      person('prince', 310, { face: 'love', pose: 'give' }).at(-155, -70),
      person('princess', 310, { face: princess }).at(155, -70),
      ...air,
    ),
  );

const girl = (look: Parameters<typeof person>[2]) => person('girl', 360, look);
/** All that she puts on is drawn as it sits on her. */
const { left, right, top, bottom } = girl({}).box;

export const pictures = {
  levelSorn5_122: {
    icon: palace('sleep', draw('💤', 80).at(205, 170), draw('💋', 96).at(0, 20)),
    bt1: button(240, 88, 'amber', '敲锣打鼓'),
    bt2: button(240, 88, 'amber', '挠她脚心'),
    bt3: button(240, 88, 'amber', '大喊开饭'),
    bt4: button(240, 88, 'amber', '定个闹钟'),
  },
  LevelSorn5_122: { awake: palace('love', draw('💋', 40).at(108, -44), draw('💕', 120).at(0, 110)) },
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
    stone: melt(draw('🪨', 300), word('一根手指\n休想搬动', 38).turn(-6).at(0, -50)),
    fire: draw('🔥', 150),
  },
  LevelSorn5_140: { beach: card(place('beach', 510, 810, 0.56)) },
};
