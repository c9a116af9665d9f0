import {
  bigFace,
  bubble,
  draw,
  type Face,
  fill,
  group,
  magnifier,
  oval,
  type PersonOptions,
  person,
  placeCard,
  portrait,
  rect,
  ring,
  states,
  word,
} from '#draw';

const cat = (face: Face) => bigFace('cat', 126, { face });

/** An instant photo of the suspect. */
const photo = (face: Face, ...details: readonly ReturnType<typeof oval>[]) =>
  group(
    rect(216, 252, 'white', 6).ink(),
    rect(184, 184, 'wallPink').plain().at(0, 18),
    cat(face).plain().at(0, 14),
    ...details,
  );
const halo = ring(84, 28, 8, 'yellow').ink().at(0, 92);
const detective = (options: PersonOptions) => person('dog', 380, { clothes: 'coat', colour: 'tan', ...options });

export const pictures = {
  restaurant: placeCard('restaurant'),
  frame: portrait(320, 320, { content: rect(320, 320, 'paper').plain() }),
  ...states({
    /** The cat as an angel. */
    photo1: photo('smile', halo),
    photo2: photo('happy', halo),
    photo3: photo('sly', halo),
    photoConfessing: photo(
      'shy',
      fill('M-44 0Q-30 -22 0 -10Q30 -22 44 0Q30 18 0 12Q-30 18 -44 0Z', 'white').ink().at(0, -22),
      oval(22, 22, 'red').ink().at(34, -8),
    ),
  }),
  ...states({
    detective: detective({ face: 'puzzled', hold: magnifier(110).flip() }),
    detectiveAnnoyed: detective({ face: 'angry', hold: magnifier(110).flip() }),
    detectiveTriumphant: detective({ face: 'happy', pose: 'hips' }),
    /** With the other half of the cake, which was in his coat. */
    detectiveChewing: detective({ face: 'chew', hold: draw('🍰', 66) }),
    detectiveCaught: detective({ face: 'shock', hold: draw('🍰', 120) }),
  }),
  /** "It's the truth I want!" */
  wantsTruth: bubble('我要的是真相！', 'middle'),
  /** "Photos lie! I want the truth!" */
  noPhoto: bubble('照片会骗人，\n我要真相！', 'middle'),
  /** "I'm keeping the evidence safe!" */
  exhibit: bubble('我在保管证物！', 'middle'),
  /** "He has the other half!" */
  tellTale: bubble('另一半\n在他兜里！', 'middle'),
  title1: group(word('蛋糕被偷吃了！', 40).at(0, 23), word('请把', 40).at(-112, -23), word('放进相框', 40).at(72, -23)),
  title2: word('真相', 40, { colour: 'white' }).pad(0, 18),
};
