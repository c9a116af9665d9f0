import {
  animal,
  bubble,
  egg,
  type Face,
  fill,
  group,
  line,
  nest,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const hen = (face: Face, pose: 'stand' | 'fly' = 'stand') => animal('hen', 195, { face, pose }).flip();

export const pictures = {
  farm: placeCard('farm', { ground: 0.42 }),
  /** A heavy crate with a rope at each end, which asks for two hands. */
  box: group(
    ...[-1, 1].map((side) =>
      stroke(`M${side * 150} -40C${side * 205} -50 ${side * 205} 40 ${side * 150} 30`, 13, 'gold'),
    ),
    rect(320, 240, 'tan', 10),
    ...[-60, 0, 60].map((y) =>
      line(
        [
          [-152, y],
          [152, y],
        ],
        4,
        'wood',
      ).plain(),
    ),
    ...[-140, 140].map((x) => rect(34, 240, 'wood', 6).at(x, 0)),
    ...[-106, 106].map((y) => rect(320, 30, 'wood', 6).at(0, y)),
    word('轻拿轻放', 46, { colour: 'red', rim: 'paper' }).plain(),
  ),
  ...states({
    eggs_3: nest(230, 80, {
      content: group(...[-58, 0, 58].map((x) => withFace(egg(88), x ? 'smile' : 'happy').at(x, 40))),
    }),
    eggs_2: group(
      fill(
        'M-215 -10C-190 -50 -120 -30 -60 -42C0 -56 60 -30 130 -42C190 -46 230 -10 190 8C120 24 -150 26 -215 -10Z',
        'white',
        4,
      ).at(0, -80),
      ...[-165, 165].map((x) => oval(46, 26, 'amber').at(x, -72)),
    ),
  }),
  /** "Too heavy!" */
  warning: bubble('一个人抬不动！'),
  ...states({ hen: hen('worry'), henShocked: hen('shock', 'fly'), henHappy: hen('happy', 'fly') }),
};
