import {
  animal,
  bubble,
  type Colour,
  type Drawing,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  panel,
  person,
  placeCard,
  rect,
  states,
  stroke,
  table,
  word,
} from '#draw';

/** An icon of the computer's desktop, with its name below. */
const desktopIcon = (emoji: Drawing, name: string) =>
  group(draw(emoji, 44).at(0, 12), word(name, 19, { colour: 'white' }).at(0, -26));

/** The icon of the recycle bin, with whatever sticks out of it. */
const recycleBin = (...contents: readonly Drawing[]) =>
  group(
    ...contents.map((emoji, i) =>
      draw(emoji, 34)
        .turn(25 * i - 25)
        .at(17 * i - 17, 40),
    ),
    fill('M-25 -34H25L20 14H-20Z', 'white', 4),
    draw('♻️', 30).at(0, 11),
    word('回收站', 21, { colour: 'white' }).at(0, -32),
  ).pad(12);

/** "Empty the recycle bin?", "No" and "Yes". */
const emptyIt = (no: Colour) =>
  group(
    panel(290, 168, 'white', 12),
    word('清空回收站？', 42).at(0, 36),
    group(rect(104, 54, no, 10).ink(), word('否', 38)).at(-68, -40),
    group(rect(104, 54, 'silver', 10).ink(), word('是', 38)).at(68, -40),
  );

const cat = (face: Face) => animal('cat', 170, { face, pose: 'sit' });

export const pictures = {
  room: placeCard('room', { ground: 0.42, colouring: 'blue' }),
  desk: group(
    table(280, 170).at(0, -85),
    melt(rect(40, 50, 'silver').at(0, 30), rect(120, 16, 'silver', 8).at(0, 8)).ink(),
    melt(rect(264, 210, 'smoke', 16), rect(240, 180, 'navy', 8).at(0, 4))
      .ink()
      .at(0, 145),
    desktopIcon('📁', '作业').at(-78, 194),
    desktopIcon('🎮', '游戏').at(-78, 108),
    desktopIcon('🌄', '照片').at(-8, 194),
  ),
  ...states({ recycle: recycleBin(), recycleFull: recycleBin('🥫', '📄', '🧃') }),
  dustbin: group(
    melt(
      fill('M-88 -90H88L72 110H-72Z', 'stone', 10),
      stroke('M-52 40L-48 92M0 40V92M52 40L48 92', 8, 'grey'),
      rect(204, 30, 'grey', 14).at(0, 92),
    ).ink(),
    draw('♻️', 84).at(0, 4),
  ),
  ...states({ cat: cat('sleep'), catAngry: cat('furious'), catPleased: cat('happy') }),
  ...states({
    boy: person('kid', 250, { pose: 'think', face: 'puzzled' }),
    boyStartled: person('kid', 250, { pose: 'coverEars', face: 'shock' }),
    boyCheering: person('kid', 250, { pose: 'cheer', face: 'happy' }),
  }),
  // An empty can, a plastic bag and a drink carton.
  apple: melt(fill('M-28 -44H28L18 -4L30 44H-26L-18 6Z', 'cyan', 6), draw('🍋', 34), oval(62, 16, 'silver').at(0, 46))
    .turn(-70)
    .pad(10),
  bag: melt(
    stroke('M-34 -16C-48 -66 -10 -66 -16 -16M34 -16C48 -66 10 -66 16 -16', 9, 'wallPink'),
    fill('M-40 -22Q0 -8 40 -22L50 14L42 44L4 38L-44 46L-50 8Z', 'wallPink', 6),
    stroke('M-28 2L-16 16L-26 30M24 0L14 14L28 28', 3, 'pink'),
  ),
  fish: draw('🧃', 105).turn(20),
  ...states({ emptyIt: emptyIt('silver'), emptyItRefused: emptyIt('rose') }),
  /** The cat's foreleg, from the dustbin up to the button "No". */
  paw: melt(stroke('M15 130Q26 20 -6 -72', 34, 'amber'), oval(50, 46, 'white').at(-7, 81))
    .ink()
    .crop(90, 216)
    .endsAt('bottom'),
  /** "Burp!" */
  burp: bubble('嗝～', 'left'),
  /** "This is my home!" */
  protest: bubble('这是我家！', 'left'),
};
