import {
  bubble,
  type Face,
  glow,
  group,
  melt,
  mug,
  oval,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  states,
  steam,
  steps,
  withFace,
  word,
} from '#draw';

const nurse = (face: Face, pose: Pose = 'stand') => person('nurse', 400, { face, pose });

/** The height of the thermometer, and the y of a share of it. */
const HEIGHT = 660;
const at = (share: number) => HEIGHT * (share - 0.5);

export const pictures = {
  clinic: placeCard('clinic'),
  warmth: glow(260, { colour: 'orange' }),
  /** The glass, marked from 35 to 40 degrees: 37 is where the mercury stops. */
  thermometer_1: group(
    melt(rect(120, HEIGHT, 'white', 60), oval(172, 172, 'white').at(0, at(0.13))),
    ...steps(35, 41, 1).flatMap((degree) => {
      const y = at(0.4 + (degree - 35) * 0.1);
      return [rect(20, 5, 'ink').at(-45, y).plain(), word(String(degree), 26).at(42, y).plain()];
    }),
    rect(34, HEIGHT - 60, 'smoke', 17)
      .at(0, 0)
      .plain(),
  ),
  /** The red column with its bulb, as high as the glass. */
  thermometer_2: melt(rect(34, HEIGHT - 60, 'red', 17), oval(130, 130, 'red').at(0, at(0.13)))
    .plain()
    .boxed({ left: -86, right: 86, top: HEIGHT / 2, bottom: -HEIGHT / 2 }),
  reading: panel(200, 120, 'wallGreen'),
  tea: group(steam(50).at(-6, 66), mug(84, { colour: 'green' })),
  /** The face of the thermometer, on its bulb. */
  blushing: withFace(oval(130, 130, 'red'), 'shy').ink(),
  /** "Are you boiling water?" */
  boiling: bubble('你是开水吗？', 'middle'),
  /** "Are you an ice lolly?" */
  cold: bubble('你是雪糕吗？', 'middle'),
  /** "How warm! Let me hug it!" */
  cosy: bubble('真暖和！让我抱抱！', 'middle'),
  ...states({
    nurse: nurse('smile'),
    nurseCurious: nurse('wow', 'hug'),
    nursePleased: nurse('happy', 'cheer'),
    nurseCuddling: person('nurse', 400, { face: 'love', reach: { left: [60, -20], right: [150, -10] }, lean: 5 }),
    nurseDoubtful: nurse('puzzled', 'shrug'),
  }),
};
