import {
  animal,
  bubble,
  cloth,
  type Face,
  group,
  line,
  melt,
  mirror,
  oval,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  table,
  withFace,
} from '#draw';

const magicMirror = (face: Face) =>
  group(withFace(mirror(230, 290, { content: oval(260, 320, 'ice').plain() }), face, { width: 130 }));

/** The whole part of the rope, with its twist. */
const twisted = group(
  stroke('M0 -60V-6', 22, 'tan').ink(),
  stroke('M-9 -14L9 -24M-9 -28L9 -38M-9 -42L9 -52', 4, 'wood').plain(),
);
const snake = animal('snake', 150, { face: 'pout' });
/** The turns of the snake without its head: they could well be a new climbing rope. */
const coil = group(
  stroke('M40 40Q74 44 84 22', 16, 'green').ink(),
  ...[-36, -18, 0].map((y) =>
    group(oval(130, 58, 'green').ink(), stroke('M-56 8Q0 42 56 8', 7, 'lime', { dash: [12, 12] }).plain()).at(0, y),
  ),
  oval(70, 24, 'night').at(0, 5).ink(),
);

export const pictures = {
  salon: placeCard('palace', { ground: 0.46, colouring: 'marble' }),
  ...states({
    rope: group(
      twisted,
      line(
        [
          [0, 10],
          [0, -60],
        ],
        5,
        'tan',
      ),
      ...[-1, 1].map((side) =>
        line(
          [
            [0, 12],
            [side * 14, 0],
            [side * 20, -12],
          ],
          4,
          'tan',
          { curve: true },
        ),
      ),
      oval(26, 26, 'stone').at(0, 62),
    ),
    ropeSnapped: group(
      twisted,
      ...[-1, 0, 1].map((side) =>
        line(
          [
            [0, 12],
            [side * 12, -2],
            [side * 16, -14],
          ],
          4,
          'tan',
          { curve: true },
        ),
      ),
      oval(26, 26, 'stone').at(0, 62),
    ),
  }),
  ...states({
    mirror1: magicMirror('scared'),
    mirrorTickled: magicMirror('sneeze'),
    mirrorRelieved: magicMirror('happy'),
  }),
  /** The shine of a polished mirror. */
  mirror2: group(sparkles(110).at(-70, 80), sparkles(90).at(74, -70)),
  ...states({
    table: group(
      table(330, 150),
      melt(rect(250, 40, 'rose', 20), rect(230, 12, 'pink', 6).at(0, 6))
        .ink()
        .at(0, 94),
    ).pad(0, 40),
    /** The cushion blushes at the mirror's words. */
    tableFlattered: group(
      table(330, 150),
      withFace(rect(280, 64, 'rose', 30), 'shy', { width: 90 })
        .ink()
        .at(0, 104),
    ),
  }),
  /** It looks like a coil of new rope, but it is a snake: "Don't pull! I'd rather sleep on the cushion!" */
  ...states({
    newRope: coil,
    newRopeAwake: group(snake.ink(), bubble('别拽我尾巴！\n我想睡软垫子！', 'left').at(110, 130)),
  }),
  /** It has got its cushion. */
  ...states({
    snakeCosy: animal('snake', 110, { face: 'happy' }),
    snakeJealous: animal('snake', 110, { face: 'pout' }),
  }),
  /** "And which place is mine?" */
  andMe: bubble('那我第几？', 'left'),
  handkerchief: cloth(120, { colour: 'cyan' }),
  /** "You are the fairest! The cushion comes second!" */
  compliment: bubble('你最好看！垫子第二！', 'left'),
};
