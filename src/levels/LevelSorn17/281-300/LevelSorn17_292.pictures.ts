import { animal, bubble, draw, type Face, fill, flame, group, melt, oval, placeCard, plate, rect, states } from '#draw';

/** A bat that hangs by its feet. */
const bat = (face: Face) => animal('bat', 151, { face }).turn(180);

const mouse = (face: Face) => animal('mouse', 128, { pose: 'sit', face }).flip();

const platter = plate(310, 50).at(0, -50);
const sponge = group(rect(250, 100, 'tan', 18), rect(250, 14, 'paper').at(0, -18), rect(258, 40, 'pink', 18).at(0, 36));

export const pictures = {
  cellar: placeCard('cellar'),
  ...states({
    cake: group(platter, sponge.ink(), draw('🍓', 50).at(-86, 72), draw('🍓', 50).at(86, 72)),
    cakeNibbled: group(
      platter,
      sponge.crop(170, 130, 46, 0).ink(),
      ...[-128, -96, -62].map((x) => oval(12, 9, 'tan').at(x, -56).ink()),
      // The candle has melted over it.
      melt(
        oval(116, 20, 'cyan').at(0, 56),
        ...[-36, 4, 38].map((x, i) => rect(18, 34 + 8 * i, 'cyan', 9).at(x, 44 - 4 * i)),
      ).ink(),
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
  /** "That went fast just now! Again!" */
  again: bubble('刚才好快！\n再来！', 'left'),
  /** "Burp! That was quick!" */
  burp: bubble('嗝！这下真快！', 'right'),
  /** "How slow!", said upside down. */
  slow: bubble('真慢呀', 'left').turn(180),
};
