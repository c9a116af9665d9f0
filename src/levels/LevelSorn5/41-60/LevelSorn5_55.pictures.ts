import {
  type Art,
  bubble,
  button,
  type Face,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  poly,
  rect,
  seesaw,
  states,
  word,
} from '#draw';

const rider = (face: Face, reach: { left?: [number, number]; right?: [number, number] } = {}, pose: Pose = 'seated') =>
  person('girl', 296, { hair: 'bob', face, pose, reach });
const handle = (x: number, y: number): Art => oval(26, 26, 'blue').ink().at(x, y);

export const pictures = {
  playground: placeCard('playground'),
  ...states({
    girl1: rider('bored'),
    girl2: rider('happy', { left: [-70, 124], right: [70, 124] }),
    girlShocked: rider('shock'),
    /** The copy, in black and white. */
    twin: rider('happy', { left: [-70, 124], right: [70, 124] }).grey(),
  }),
  /** Her outline, where a second one like her would sit. */
  emptySeat: rider('bored').shape('white').fade(0.6),
  seesaw: seesaw(440, { tilt: -13 }),
  seesawLevel: seesaw(440),
  /** "Invite your friends" */
  bt: button(330, 96, 'green', '呼朋唤友'),
  /** The menu of something selected on a phone: "Copy". */
  copy: melt(
    rect(170, 84, 'coal', 18),
    poly(
      [
        [-16, -40],
        [16, -40],
        [0, -62],
      ],
      'coal',
      4,
    ),
    word('复制', 44, { colour: 'white' }),
  ),
  /** The frame of something selected on a phone. */
  selection: group(rect(180, 300, 'cyan', 8).fade(0.35).plain(), handle(-90, 150), handle(90, -150)),
  ...states({
    /** "Anybody there? … there? … ere?" */
    echo: bubble('有人吗……人吗……吗……', 'left'),
    /** "Oh dear, we're out of colour ink!" */
    noInk: bubble('糟了，没彩墨了！', 'left'),
  }),
};
