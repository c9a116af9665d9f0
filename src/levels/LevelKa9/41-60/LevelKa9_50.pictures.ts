import {
  type Art,
  animal,
  blackboard,
  bubble,
  frame,
  group,
  oval,
  panel,
  placeCard,
  rect,
  states,
  table,
  withFace,
  word,
} from '#draw';

const SIZE = 44;

/** A slip of paper with an idiom, held on the board by a magnet. */
const slip = (idiom: string) => group(panel(340, 96, 'paper', 8), word(idiom, 66), oval(20, 20, 'red').ink().at(0, 46));

const eraser = (...label: readonly Art[]) =>
  group(
    rect(170, 72, 'pink', 16).ink(),
    rect(104, 78, 'blue', 5).ink().at(34, 0),
    ...label.map((one) => one.at(34, 0)),
  ).pad(6);

export const pictures = {
  library: placeCard('library', {}, blackboard(440, 420).at(0, 150), table(450, 100).at(0, -340)),
  // The gap in the third place is for the misspelt character.
  title_1: frame(8 * SIZE, 60, word('把写', SIZE).at(-126, 0), word('的字擦干净', SIZE).at(55, 0)),
  title_2: word('措', SIZE).pad(18),
  correction: word('错', SIZE, { colour: 'red' }),
  ...states({
    owl: animal('owl', 190, { face: 'smug' }),
    owlRuffled: animal('owl', 190, { pose: 'fly', face: 'angry' }),
    owlCopying: animal('owl', 190, { face: 'cry' }),
    owlSheepish: animal('owl', 190, { face: 'shy' }),
  }),
  /** "Me, misspell a word?" */
  never: bubble('我还能写错字？', 'right'),
  /** "It's fading! Go on!" */
  fading: bubble('擦淡啦，接着擦！', 'right'),
  oops: bubble('“错”字写错了……', 'right'),
  /** The eraser: "Write it a hundred times!" */
  sentence: bubble('罚抄一百遍！', 'left'),
  /** Misspelt again at first, which is rubbed out. */
  lines: group(
    slip('　错错错'),
    word('措', 66, { colour: 'silver' }).fade(0.6).at(-99, 0),
    rect(68, 12, 'pink', 6).plain().fade(0.6).turn(-20).at(-99, 8),
    rect(68, 12, 'pink', 6).plain().fade(0.6).turn(-20).at(-99, -14),
  ),
  text_1: slip('再接再厉'),
  text_2: slip('迫不及待'),
  text_3: slip('川流不息'),
  rubber: eraser(word('橡皮', 34, { colour: 'white' })),
  rubberStrict: withFace(eraser(), 'furious', { width: 90, at: [34, 0] }),
};
