/*
 * Draws a monkey painter, a man with removable glasses, and one painting in two versions: a
 * scribble, and the soft blur it becomes without the glasses. Both versions go through the same
 * canvas helper, so the frame and the paws stay put when the scene swaps them. Glasses and nose
 * are separate pictures rather than parts of the man, because the scene moves and stretches them
 * on their own.
 */
import {
  type Art,
  bubble,
  bust,
  type Colour,
  draw,
  type Face,
  group,
  line,
  melt,
  mug,
  oval,
  placeCard,
  portrait,
  rect,
  ring,
  sparkles,
  states,
  stroke,
  vase,
} from '#draw';

/** The painter, in a beret. */
function painter(face: Face) {
  const monkey = bust('monkey', 140, { face, pose: 'desk' });
  // The beret is placed from the monkey's own top spot, so it stays on the head if the bust
  // changes size or pose.
  const [x, y] = monkey.spot('top');
  const beret = melt(
    stroke('M0 -26V-40', 8, 'crimson'),
    oval(150, 52, 'red').turn(-8),
    oval(100, 16, 'crimson').at(4, -20),
  );
  return group(monkey.ink(), beret.ink().at(x - 6, y - 4));
}

const man = (face: Face) => bust('man', 140, { face, pose: 'desk' });
/**
 * The glass is faded so that the man's eyes show through it, and only the rim gets ink.
 */
const lens = group(oval(52, 52, 'white').plain().fade(0.35), ring(58, 58, 7, 'navy').ink('ink', 2));

/** A painting, and the paws that hold it up. */
const canvas = (...paint: Art[]) =>
  group(
    portrait(226, 176, { content: group(rect(210, 150, 'paper').plain(), ...paint) }).ink(),
    ...[-1, 1].map((side) =>
      oval(34, 44, 'wood')
        .at(side * 108, -20)
        .ink(),
    ),
  );

/** A house, a sun and a cow, or so the painter says. */
const scribble = canvas(
  stroke('M-92 -40q12 -16 24 0t24 0t24 0t24 0t24 0t24 0t24 0t24 0', 9, 'cyan').at(0, -90).plain(),
  stroke('M-70 20L-76 -24L-20 -30L-24 26ZM-84 -20L-46 -62L-10 -28', 8, 'rose').plain(),
  stroke('M50 -44a16 14 0 1 0 22 4a14 16 0 1 0 -26 8M84 -62l14 -8M90 -36l16 6M44 -66l-8 -10', 8, 'amber').plain(),
  stroke('M10 16Q40 -8 70 16V40M16 20V42M60 20l-4 22M70 14l16 -12l10 14', 8, 'purple').plain(),
);

/** The same picture without glasses: soft light over a pond. */
const haze = (width: number, height: number, colour: Colour) =>
  group(
    ...[1, 0.8, 0.6].map((share) =>
      oval(width * share, height * share, colour)
        .plain()
        .fade(0.4),
    ),
  );
/**
 * The lilac sheet is as large as the paper, 210 by 150, and must come first to cover it. Each haze
 * is three ovals on one centre, for example 260, 208 and 156 wide, so the colour is densest in the
 * middle and thins out at the rim. Small bright patches follow the larger ones they lie on, as
 * lemon does on amber.
 */
const impression = canvas(
  rect(210, 150, 'lilac').plain(),
  haze(260, 90, 'cyan').at(0, -54),
  haze(120, 90, 'pink').at(-48, 6),
  haze(90, 80, 'amber').at(60, 40),
  haze(60, 50, 'lemon').at(60, 42),
  haze(110, 46, 'purple').at(48, -26),
  haze(70, 26, 'lime').at(-50, -58),
  haze(40, 20, 'white').at(-48, -54),
);

/**
 * The plain bubble holds only a blank area of 164 by 44. The scene uses it twice, for the question
 * and for the reply, and lays a label of its own on each, so longer words need more room here.
 */
export const pictures = {
  teaTable: placeCard(
    'park',
    0.5,
    group(rect(26, 130, 'wood').at(-180, -310), rect(26, 130, 'wood').at(180, -310)).ink(),
    group(rect(490, 190, 'white', 18), rect(490, 14, 'pink').at(0, -62))
      .at(0, -185)
      .ink(),
    mug(62, { colour: 'teal' }).at(112, -150),
  ),
  cake: draw('🍰', 80),
  flowers: group(draw('🌷', 76).at(0, 70), vase(84)),
  ...states({
    girl: painter('happy'),
    painterCross: painter('pout'),
    painterFlattered: painter('shy'),
  }),
  ...states({
    face1: scribble,
    face2: impression,
  }),
  ...states({ boy: man('worry'), boyCaught: man('scared'), boyChewing: man('chew'), boyAmazed: man('wow') }),
  glasses: group(
    line(
      [
        [-8, 4],
        [8, 4],
      ],
      8,
      'navy',
    ).plain(),
    lens.at(-32, 0),
    lens.at(32, 0),
  ).pad(0, 7),
  // A liar's nose.
  nose: rect(70, 16, 'skinShade', 10),
  bubble: bubble(rect(164, 44, 'white'), 'middle'),
  sparkles: sparkles(100),
  /** "In a haze, it really is!" */
  truth: bubble('朦胧美，\n是真美！', 'middle'),
};
