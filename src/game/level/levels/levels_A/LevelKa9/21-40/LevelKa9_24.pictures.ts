import {
  animal,
  basket,
  bush,
  draw,
  frame,
  groundShadow,
  group,
  panel,
  placeCard,
  poly,
  rect,
  row,
  states,
  word,
} from '#draw';

export const pictures = {
  farm: placeCard('farm', 0.4, groundShadow(170).at(0, -188), groundShadow(170).at(160, -378)),
  direction: frame(
    450,
    560,
    rect(36, 420, 'wood', 6).ink().at(0, -65),
    bush(110).at(0, -248),
    rect(430, 320, 'tan', 22).ink().at(0, 110),
    poly(
      [
        [-130, 22],
        [50, 22],
        [50, 52],
        [135, 0],
        [50, -52],
        [50, -22],
        [-130, -22],
      ],
      'red',
      6,
    )
      .ink()
      .at(0, 200),
    word('开饭啦！请向', 44).plain().at(0, 112),
    word('走', 44).plain().at(178, 22),
  ),
  corrected: group(panel(306, 92), word('右', 60, { colour: 'teal' }).plain()),
  dinner: basket(160, { content: row([draw('🌽', 75), draw('🍎', 65)], -14) }),
  ...states({
    pig: animal('pig', 155, { face: 'puzzled' }),
    pigDizzy: animal('pig', 155, { face: 'dizzy', pose: 'sit' }),
    pigFed: animal('pig', 155, { face: 'yum' }).flip(),
  }),
};
