import {
  type Art,
  bubble,
  bust,
  draw,
  fill,
  flame,
  group,
  melt,
  oval,
  person,
  placeCard,
  poly,
  rect,
  states,
  withFace,
  word,
} from '#draw';

/** A rocket that lies with its nose to the right. */
const rocket = (...hull: Art[]) =>
  group(fill('M-60 -40L-135 -85L-118 0L-135 85L-60 40Z', 'red', 6).ink(), melt(...hull).ink());

export const pictures = {
  desert: placeCard('desert', { ground: 0.5 }),
  space: placeCard('space', {}, draw('🌍', 220).at(-125, -280)),
  /** The sign says "up", but its arrow and its writing lie on their sides. */
  icon: group(
    ...[-130, 130].map((x) => rect(22, 200, 'stone').ink().at(x, -150)),
    melt(
      rect(400, 220, 'white', 20),
      rect(378, 198, 'blue', 14),
      poly(
        [
          [-50, -26],
          [70, -26],
          [70, -68],
          [160, 0],
          [70, 68],
          [70, 26],
          [-50, 26],
        ],
        'white',
        6,
      ),
      word('向上', 70, { colour: 'white' }).turn(90).at(-112, 0),
      ...[-168, 168].flatMap((x) => [-78, 78].map((y) => oval(16, 16, 'silver').at(x, y))),
    ),
  ),
  ...states({
    rocket: withFace(
      rocket(
        fill('M-120 -40Q20 -85 150 0Q20 85 -120 40Z', 'white', 4),
        fill('M84 -35Q120 -20 150 0Q120 20 84 35Z', 'red', 4),
      ),
      'puzzled',
      { width: 76, at: [0, 0] },
    ),
    /** Upright for whoever has turned the phone, and without its tip. */
    rocketManned: group(
      bust('astronaut', 84, { face: 'happy', pose: 'wave' }).at(0, 88).ink(),
      withFace(rocket(fill('M-120 -40Q-36 -67 44 -47L44 47Q-36 67 -120 40Z', 'white', 4)).turn(-90), 'happy', {
        width: 76,
        at: [0, -20],
      }),
    ).turn(90),
  }),
  exhaust: flame(150, { wild: true }).turn(-90),
  ...states({
    astronaut: person('astronaut', 250, { face: 'worry', pose: 'think' }),
    astronautShrugging: person('astronaut', 250, { face: 'bored', pose: 'shrug' }),
    astronautTumbling: person('astronaut', 250, { face: 'shock', pose: 'fall' }).flip(),
  }),
  /** "It's welded fast. It won't turn." */
  welded: bubble('焊死了，拧不动', 'left'),
  /** "It goes only where the sign says." */
  stubborn: bubble('它只认牌子的方向', 'left'),
  /** "That way it goes underground!" */
  underground: bubble('这是要钻地呀！', 'left'),
  /** "I'm not on board yet!" */
  leftBehind: bubble('我还没上去呢！', 'left'),
};
