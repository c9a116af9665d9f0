import {
  bubble,
  type Colour,
  cloud,
  draw,
  group,
  musicNotes,
  oval,
  person,
  placeCard,
  rect,
  row,
  states,
  stroke,
  sun,
  word,
} from '#draw';

/** A robot with a power button on its chest. */
function robot(colour: Colour, { charged = false, dancing = false } = {}) {
  const eye = charged ? 'lime' : 'stone';
  const arm = (side: 1 | -1) =>
    rect(26, 92, colour, 12)
      .at(0, dancing ? 40 : -40)
      .turn(side * (dancing ? 32 : -14))
      .at(side * 74, -6);
  return group(
    arm(1),
    arm(-1),
    ...[-30, 30].map((x) => rect(34, 50, 'stone', 8).at(x, -116)),
    rect(130, 120, colour, 22).at(0, -36),
    group(oval(64, 64, 'white'), word('开', 36, { colour: charged ? 'red' : 'stone' }).plain()).at(0, -34),
    rect(8, 30, 'stone').at(0, 122),
    oval(24, 24, charged ? 'red' : 'grey').at(0, 142),
    rect(150, 104, 'silver', 26).at(0, 66),
    ...[-34, 34].map((x) => (charged ? oval(30, 34, eye) : rect(34, 7, eye, 3)).at(x, 74)),
    stroke(charged ? 'M-22 -34Q0 -16 22 -34' : 'M-18 -32H18', 6, 'ink')
      .plain()
      .at(0, 0),
  ).standing();
}

export const pictures = {
  desert: placeCard('desert', { ground: 0.5 }),
  ...states({
    boy_1: robot('blue'),
    boy_2: robot('amber'),
    boy_3: robot('rose', { charged: true }),
    robotDancing: robot('rose', { charged: true, dancing: true }),
  }),
  ...states({ cloud_1: cloud(190), cloud_2: cloud(190, 'stone') }),
  lightning: draw('⚡️', 130),
  sun: sun(120, 'happy'),
  girl: person('girl', 185, { face: 'smile', pose: 'hips' }),
  /** "Both together: dance!" */
  dialogue: bubble(row([word('一起跳舞吧！', 30), musicNotes(36)], 8), 'right'),
  sweet: draw('🍭', 100),
  /** "Robots don't eat sweets." */
  noSweets: bubble('机器人不吃糖。', 'right'),
  noPower: bubble('电池空空的……', 'right'),
  /** "They have to start together!" */
  startTogether: bubble('要一起开才行！', 'right'),
};
