import {
  brickWall,
  bucket,
  button,
  card,
  dirt,
  draw,
  type Face,
  frame,
  groundShadow,
  group,
  panel,
  person,
  place,
  rect,
  states,
  stink,
  stroke,
  word,
} from '#draw';

const brush = group(
  rect(12, 60, 'tan', 5).ink(),
  rect(44, 14, 'silver', 3).ink().at(0, 32),
  rect(46, 30, 'bark', 6).ink().at(0, 53),
)
  .withSpots({ grip: [0, -14] })
  .turn(55);

const pig = (face: Face) =>
  group(
    groundShadow(140).at(0, -118),
    person('pig', 240, { face, clothes: 'dungarees', colour: 'white', pose: 'point', hold: brush }),
  );

export const pictures = {
  bg: card(
    frame(
      510,
      330,
      place('garden', 510, 330, 0.25),
      brickWall(320, 215, '#EFE6DC').at(85, 5),
      stroke('M-10 -20L40 -70L20 -5L95 -72L70 0L150 -68L130 -10', 28, 'wood').plain(),
      stroke('M22 0v26M72 5v36M128 -5v24', 8, 'wood').plain(),
      draw('💩', 70).at(180, -62),
      bucket(105, { colour: 'blue' }).at(180, -98).crop(130, 76, 180, -120),
      word('粪', 40, { colour: 'white' }).at(180, -118),
    ),
  ),
  ...states({
    pig: pig('strain'),
    pigSplashed: group(pig('dizzy'), dirt(60, 40).at(-25, 90)),
    pigProud: pig('happy'),
  }),
  stink: stink(70),
  pun: group(panel(270, 74, 'lemon'), word('发粪涂墙！', 46)),
  box: panel(84, 84, 'white', 16),
  button: button(108, 80, 'amber', '重置'),
};
