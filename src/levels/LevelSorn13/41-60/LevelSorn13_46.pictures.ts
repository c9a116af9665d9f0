import { badge, type Colour, group, melt, numbered, oval, rect, states, stroke, word } from '#draw';

/** A character on a tile with eyes and feet. */
const walker = (character: string, colour: Colour) =>
  group(
    melt(
      oval(30, 18, 'wood').at(-22, -62),
      oval(30, 18, 'wood').at(22, -62),
      oval(34, 34, 'white').at(-20, 60),
      oval(34, 34, 'white').at(20, 60),
      rect(104, 116, colour, 22),
    ).ink(),
    ...[-20, 20].map((x) => oval(12, 12, 'ink').plain().at(x, 67)),
    word(character, 84, { colour: 'white' }).at(0, -2),
  );

/** He makes himself as long as he can, and is cross that nobody looks. */
const onTiptoe = group(
  melt(
    ...[-22, 22].map((x) => rect(16, 60, 'wood', 6).at(x, -78)),
    ...[-22, 22].map((x) => oval(26, 16, 'wood').at(x, -106)),
    ...[-20, 20].map((x) => oval(34, 34, 'white').at(x, 60)),
    rect(104, 116, 'crimson', 22),
  ).ink(),
  ...[-20, 20].map((x) => oval(12, 12, 'ink').plain().at(x, 67)),
  ...[-1, 1].map((side) => stroke(`M${side * 8} -74L${side * 36} -88`, 8, 'ink').plain()),
  word('才', 84, { colour: 'white' }).at(0, -2),
).at(0, 46);

/** 才 as tall as eight 斗: its tile and its character grow, and its eyes and feet don't stretch. */
const tallCai = group(
  melt(
    ...[-46, 46].map((x) => oval(62, 38, 'wood').at(x, -334)),
    ...[-42, 42].map((x) => oval(70, 70, 'white').at(x, 324)),
    rect(212, 640, 'rose', 46),
  ).ink(),
  ...[-42, 42].map((x) => oval(26, 26, 'ink').plain().at(x, 336)),
  word('才', 176, { colour: 'white' }).scale(1, 2.5).at(0, -4),
);

export const pictures = {
  ...states({ cai: walker('才', 'rose'), caiTiptoe: onTiptoe }),
  caiTall: tallCai,
  dou: walker('斗', 'blue'),
  ...numbered(
    'number_',
    [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => badge(44, number)),
  ),
};
