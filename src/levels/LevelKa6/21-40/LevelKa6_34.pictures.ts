import { animal, bigFace, bubble, card, fill, frame, group, oval, rect, ring, word } from '#draw';

/** Half of the poster's size in the frame. */
const [WIDTH, HEIGHT] = [904, 1400];
const FUR = '#C07A4B';

/** The star is so large that a close look shows only the belly. */
const giant = group(
  oval(860, 1240, FUR).at(0, -230),
  oval(590, 900, '#E9B98C').at(0, -270),
  bigFace('bear', 400, { face: 'happy' }).at(0, 455),
  fill('M-20 0L-170 70V-70ZM20 0L170 70V-70Z', 'red', 10).at(0, 190),
  oval(84, 84, 'crimson').at(0, 190),
);
const extra = (name: string) => group(rect(30 * name.length + 22, 44, 'white', 8).ink(), word(name, 28));

export const pictures = {
  foyer: card(
    group(
      rect(510, 820, '#8E1B3A').plain(),
      ...[-242, 242].flatMap((x) =>
        [-340, -255, -170, -85, 0, 85, 170, 255, 340].map((y) => oval(17, 17, 'lemon').plain().at(x, y)),
      ),
      ...[-192, -115, -38, 38, 115, 192].flatMap((x) => [-388, 388].map((y) => oval(17, 17, 'lemon').plain().at(x, y))),
    ),
  ),
  gf: frame(
    WIDTH,
    HEIGHT,
    rect(WIDTH, HEIGHT, '#BFE8F7').plain(),
    ...[-300, -150, 0, 150, 300].map((x, i) =>
      rect(110, 300 + 90 * (i % 3), '#93C9E4', 8)
        .plain()
        .at(x * 1.3, -420),
    ),
    giant,
    animal('mouse', 130, { pose: 'sit', face: 'smile' }).ink().at(-112, -150),
    extra('路人甲').at(-112, -243),
    animal('frog', 120, { face: 'smile' }).ink().at(4, 10),
    extra('路人乙').at(4, -78),
    animal('chick', 130, { face: 'smile' }).ink().at(116, -150),
    extra('路人丙').at(116, -243),
    rect(WIDTH, 190, 'crimson').plain().at(0, -605),
    word('大熊进城', 150, { colour: 'lemon' }).at(0, -600),
  ),
  edge: ring(472, 720, 10, 'gold', 6),
  /** "So close, do you recognise me?" Its tail points up, to the star's head above the frame. */
  tease: bubble('凑这么近，认得出我吗？', 'top'),
  denial: bubble('不是我，我是路人', 'middle'),
  reveal: bubble('是我～', 'left', 'lemon'),
};
