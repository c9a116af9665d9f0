import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  flame,
  group,
  line,
  oval,
  placeCard,
  rect,
  states,
  withFace,
} from '#draw';

const wing = fill('M20 -10Q60 -50 104 -20Q84 -10 86 14Q66 2 58 26Q42 12 22 30Z', 'purple', 4);
const batEar = fill('M10 -40L34 -72L38 -26Z', 'purple', 4);
const foot = line(
  [
    [12, -40],
    [12, -74],
  ],
  6,
  'amber',
);

/** A bat that hangs by its feet. */
const bat = (face: Face) =>
  group(
    wing.at(0, -14),
    wing.flip().at(0, -14),
    foot,
    foot.flip(),
    batEar,
    batEar.flip(),
    withFace(oval(90, 100, '#B79BE3'), face, { width: 66 }),
  ).turn(180);

const mouse = (face: Face) => animal('mouse', 128, { pose: 'sit', face }).flip();

const plate = oval(310, 50, 'white').at(0, -50).ink();
const sponge = group(rect(250, 100, 'tan', 18), rect(250, 14, 'paper').at(0, -18), rect(258, 40, 'pink', 18).at(0, 36));

export const pictures = {
  cellar: placeCard('cellar'),
  ...states({
    cake: group(plate, sponge.ink(), draw('🍓', 50).at(-86, 72), draw('🍓', 50).at(86, 72)),
    cakeNibbled: group(
      plate,
      sponge.crop(170, 130, 46, 0).ink(),
      ...[-128, -96, -62].map((x) => oval(12, 9, 'tan').at(x, -56).ink()),
      draw('🍓', 50).at(86, 72),
    ),
  }),
  candle: group(
    rect(66, 313, 'cyan', 8),
    ...[-115, -55, 5, 65, 125].map((y) => fill('M-33 0L33 -24V-4L-33 20Z', 'white').at(0, y)),
  ),
  fire: flame(90),
  fireWild: flame(130, { wild: true }),
  ...states({ bat: bat('sly'), batHappy: bat('happy') }),
  ...states({
    mouse: mouse('bored'),
    mouseBlowing: mouse('whistle'),
    mouseEager: mouse('wow'),
    mouseFeasting: mouse('yum'),
    mouseStuffed: group(mouse('chew').scale(1.4, 1).ink(), draw('🍓', 50).turn(-15).at(16, 66)),
  }),
  /** "No cake until it has burnt down…" */
  waiting: bubble('烧完才能\n吃蛋糕……', 'left'),
  /** "Poking doesn't help!" */
  noUse: bubble('戳它也\n没用呀！', 'left'),
  /** "Burp! That was quick!" */
  burp: bubble('嗝！这下真快！', 'right'),
  /** "How slow!", said upside down. */
  slow: bubble('真慢呀', 'left').turn(180),
};
