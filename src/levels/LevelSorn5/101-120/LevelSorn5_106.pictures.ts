import {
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
  table,
  withFace,
} from '#draw';

const magicMirror = (face: Face) =>
  group(withFace(mirror(230, 290, { content: oval(260, 320, 'ice').plain() }), face, { width: 130 }));

export const pictures = {
  salon: placeCard('palace', { ground: 0.46, colouring: 'marble' }),
  ...states({
    rope: group(
      line(
        [
          [0, 60],
          [0, 10],
        ],
        16,
        'tan',
      ),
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
      line(
        [
          [0, 60],
          [0, 10],
        ],
        16,
        'tan',
      ),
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
    ).pad(0, 30),
    /** The cushion blushes at the mirror's words. */
    tableFlattered: group(
      table(330, 150),
      withFace(rect(280, 64, 'rose', 30), 'shy', { width: 90 })
        .ink()
        .at(0, 104),
    ),
  }),
  handkerchief: cloth(120, { colour: 'cyan' }),
  /** "You are the fairest! The cushion comes second!" */
  compliment: bubble('你最好看！垫子第二！', 'left'),
};
