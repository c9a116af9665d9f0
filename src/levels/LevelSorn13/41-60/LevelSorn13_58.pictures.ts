import {
  type Art,
  bubble,
  bust,
  cardLayer,
  computer,
  draw,
  type Extra,
  type Face,
  group,
  placeCard,
  rect,
  row,
  states,
  type Who,
} from '#draw';

const colleague = (who: Who, face: Face, extra: readonly Extra[] = []) => bust(who, 120, { face, extra });
/** A desk with things on it, as seen from in front of it. */
const desk = (...things: readonly Art[]) => {
  const load = row(things, 12);
  return group(rect(232, 74, 'tan', 12), rect(232, 16, 'wood', 8).at(0, 30), load.at(0, 36 + load.height / 2));
};

export const pictures = {
  office: placeCard('office', { ground: 0.45 }),
  ...states({ role1: colleague('clerk', 'strain'), clerkBoasting: colleague('clerk', 'smug') }),
  ...states({ role2: colleague('dad', 'hot'), manBoasting: colleague('dad', 'smug') }),
  ...states({ role4: colleague('auntie', 'talk'), auntieBoasting: colleague('auntie', 'smug') }),
  ...states({
    role3: colleague('man', 'smug', ['darkEyes']),
    manTired: colleague('man', 'bored', ['darkEyes']),
    manProud: colleague('man', 'happy', ['darkEyes']),
    manBuried: colleague('man', 'shock', ['darkEyes']),
  }),
  /** Folders and papers, a day's work. */
  pile: group(
    ...(['white', 'lemon', 'white', 'ice', 'white', 'wallPink', 'white'] as const).map((colour, i) =>
      rect(78, 17, colour, 3)
        .ink()
        .at((i % 3) * 5 - 5, i * 16 - 48),
    ),
  ),
  /** "You're so good, do ours too!" */
  reward: bubble('你最行，都归你！', 'middle'),
  /** "You nearly found me out!" */
  protest: bubble('差点就露馅！', 'left'),
  glasses: draw('🕶️', 120),
  /** The four desks, to lie in front of the colleagues. */
  desks: cardLayer(
    desk(computer(80)).at(-122, 65),
    desk(draw('📚', 64), draw('📚', 64)).at(122, 65),
    desk(draw('☕', 56)).at(-122, -290),
    desk(draw('☎️', 60), draw('📄', 56)).at(122, -290),
  ),
};
