import {
  bubble,
  bust,
  draw,
  type Face,
  fill,
  group,
  line,
  oval,
  type PersonOptions,
  person,
  placeCard,
  portrait,
  rect,
  states,
  word,
} from '#draw';

const sitter = (face: Face) =>
  group(
    rect(260, 340, 'meadow').plain(),
    rect(260, 160, 'sea').plain().at(0, 100),
    fill('M-130 0Q-60 -70 0 0Q70 -90 130 0V40H-130Z', 'teal').plain(),
    bust('princess', 118, { face }).ink().at(0, -34),
  );
const painting = (face: Face) => portrait(226, 310, { content: sitter(face) });
const expert = (options: PersonOptions) => person('grandpa', 330, options);

export const pictures = {
  museum: placeCard('room', { colouring: 'lilac' }),
  ...states({
    icon1: painting('smile'),
    /** Below the paint is a scribble. */
    icon2: portrait(226, 310, {
      content: group(
        rect(260, 340, 'paper').plain(),
        oval(110, 110, 'lemon').ink().at(0, 30),
        ...[-22, 22].map((x) => oval(12, 16, 'ink').at(x, 44)),
        line(
          [
            [-26, 14],
            [0, -2],
            [26, 14],
          ],
          6,
          'ink',
          { curve: true },
        ),
        line(
          [
            [0, -26],
            [0, -100],
          ],
          7,
          'ink',
        ),
        line(
          [
            [-50, -40],
            [0, -60],
            [50, -40],
          ],
          7,
          'ink',
        ),
      ),
    }),
    paintingExposed: painting('shock'),
    paintingProud: painting('smug'),
  }),
  ...states({ beautySpot: oval(17, 17, 'ink').plain(), fly: draw('🪰', 46) }),
  /** "Oh, now they are alike again!" */
  sameAgain: bubble('咦，又一样了！', 'middle'),
  ...states({
    expert: expert({ face: 'puzzled', pose: 'think' }),
    expertAngry: expert({ face: 'angry', pose: 'point' }),
    expertAmazed: expert({ face: 'wow', pose: 'cheer' }),
  }),
  /** "It bears the label, so I'm the real one!" */
  boast: bubble('它贴了，我就是真的！', 'middle'),
  title1: word('两幅名画，哪幅该贴上', 40),
  title2: word('假的', 40, { colour: 'white' }).pad(10, 18),
};
