import {
  animal,
  bubble,
  egg,
  type Face,
  fill,
  groundShadow,
  group,
  line,
  nest,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const farmer = (face: Face, pose: Pose = 'stand') => person('farmer', 285, { face, pose });

const hen = (face: Face) => animal('hen', 150, { pose: 'sit', face });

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
  )
    .fit({ width: 330 })
    .standing(),
  hen: hen('angry'),
  /** "Who took my roof off?" */
  roof: bubble('谁掀了我家屋顶？！', 'middle'),
  ...states({
    eggs_3: group(
      groundShadow(230, 30).at(0, -36),
      nest(210, 74, { content: group(...[-52, 0, 52].map((x) => egg(82).at(x, 37))) }),
    ),
    eggsUnderHen: group(
      groundShadow(230, 30).at(0, -36),
      nest(210, 74, { content: group(...[-66, 66].map((x) => egg(82).at(x, 37)), hen('furious').at(0, 66)) }),
    ),
    eggs_2: group(
      fill(
        'M-180 -10C-160 -50 -100 -30 -50 -42C0 -56 50 -30 110 -42C160 -46 192 -10 160 8C100 24 -126 26 -180 -10Z',
        'white',
        4,
      ).at(0, -75),
      ...[-120, 20, 130].map((x) => oval(46, 22, 'amber').at(x, -86)),
    ).scale(0.88),
  }),
  /** "Too heavy!" */
  warning: bubble('一个人抬不动！'),
  ...states({
    farmer: farmer('puzzled'),
    farmerShocked: farmer('shock', 'coverMouth'),
    farmerHappy: farmer('happy', 'wave'),
  }),
};
