import { animal, bubble, fill, frame, group, melt, oval, placeCard, rect, states, stroke } from '#draw';

const snowball = (size: number) =>
  melt(
    oval(size, size, '#D5E8F7'),
    oval(size * 0.9, size * 0.9, 'white').at(-size * 0.03, size * 0.04),
    stroke('M-74 30q6 18 22 26M44 -66q16 6 24 20', 5, '#D5E8F7').scale(size / 220),
  );
const coal = (x: number, y: number) => oval(16, 16, 'coal').at(x, y);
const dashed = (radius: number) =>
  stroke(`M0 ${-radius}A${radius} ${radius} 0 0 0 0 ${radius}A${radius} ${radius} 0 0 0 0 ${-radius}`, 5, 'navy', {
    dash: [14, 14],
  });
/** An eye that goes round and round, over an eye of coal. */
const spiral = (x: number) =>
  group(oval(44, 44, 'white'), stroke('M0 0A5 5 0 0 1 10 0A10 10 0 0 1 -10 0A15 15 0 0 1 19 0', 4, 'coal'))
    .plain()
    .at(x, 66);
const twig = stroke('M96 0L166 -52M144 -36L176 -30M144 -36L146 -70', 8, 'bark');

export const pictures = {
  snow: placeCard('snow', { ground: 0.5 }),
  // The deep snow, with the track of a ball.
  ground: group(oval(500, 150, '#E1F0FC'), stroke('M-200 30Q0 56 200 30M-170 48Q0 70 170 48', 5, '#C5DFF4')).plain(),
  circle: group(dashed(108).at(0, -70), dashed(78).at(0, 105)).plain().crop(230, 380),
  snow1: melt(snowball(220), coal(0, 40), coal(0, 0), coal(0, -40)),
  snow2: melt(snowball(160), coal(-28, 16), coal(28, 16)),
  trimmings: frame(
    380,
    420,
    group(twig, twig.flip()).at(0, -100).ink(),
    melt(rect(28, 80, 'red', 8).turn(-10).at(46, -62), rect(136, 28, 'red', 14).at(0, -24)),
    melt(fill('M-52 0L-38 -66H38L52 0Z', 'blue', 8), rect(124, 14, 'navy', 7))
      .turn(8)
      .at(8, 122),
    spiral(-28),
    spiral(28),
    fill('M0 -9L-54 4L0 10Z', 'orange', 5).at(2, 44),
    stroke('M-28 0Q0 24 28 0', 6, 'coal').plain().at(0, 22),
  ),
  ...states({
    penguin: animal('penguin', 180),
    penguinSad: animal('penguin', 180, { face: 'sad' }),
    penguinCheering: animal('penguin', 180, { face: 'happy', pose: 'fly' }),
    /** At the door of the snowman's belly, where the light is on. */
    penguinHome: group(
      fill('M-58 56V0A58 58 0 0 1 58 0V56Z', 'lemon').ink(),
      animal('penguin', 104, { face: 'happy', pose: 'fly' }).ink().at(0, -4),
    ),
  }),
  /** "That ball is still growing!" */
  small: bubble('这个球还在\n长个儿呢！', 'middle'),
  /** "It's getting bigger! Don't let go!" */
  growing: bubble('变大啦，\n别松手！', 'middle'),
  /** "Big enough! Don't put it down, up with it!" */
  ready: bubble('够大了！\n别放下，搬上去', 'middle'),
  /** "I'm dizzy from all that rolling." */
  greeting: bubble('滚得我\n头好晕', 'right'),
  /** "Big enough! I'm moving in!" */
  movedIn: bubble('够大！\n我搬进来啦', 'rightSide'),
};
