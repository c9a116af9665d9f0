import { animal, brickWall, bubble, crack, draw, group, mound, pair, person, placeCard, rect, states } from '#draw';

const his = { clothes: 'coat', colour: 'navy', second: 'coal' } as const;
const hers = { clothes: 'coat', colour: 'rose', second: 'plum' } as const;
const ladder = draw('🪜', 150);
const wall = group(brickWall(130, 500, 'ice').ink(), rect(142, 30, 'white', 15).at(0, 250));

export const pictures = {
  snow: placeCard('snow', { ground: 0.42, colouring: 'evening' }),
  ...states({
    man: person('dad', 400, { ...his, face: 'sad' }),
    manLeaping: person('dad', 400, { ...his, face: 'happy', pose: 'run' }),
  }),
  ...states({
    girl: person('woman', 400, { ...hers, face: 'sad' }),
    girlAmazed: person('woman', 400, { ...hers, face: 'love', pose: 'stand' }),
  }),
  ...states({
    penguin: animal('penguin', 180, { face: 'shock' }).flip(),
    penguinMovingOut: group(animal('penguin', 180, { face: 'smug' }).flip().ink(), draw('🧳', 90).at(78, -44).ink()),
  }),
  /** "Then I'll live with you!" */
  movingIn: bubble('那我住你们家！', 'left'),
  kiss: group(pair('dad', 'woman', 400, { pose: 'hug', left: his, right: hers }), draw('❤️', 70).at(0, 250)),
  ...states({
    wall1: wall,
    wallCracked: group(wall, crack(120).at(0, 40)),
    wallCrumbling: group(wall, crack(120).at(0, 40), crack(120).at(-10, 170), crack(120).at(8, -90)),
    wall2: group(
      mound(190, 56, 'ice').at(0, -222),
      brickWall(64, 44, 'ice').turn(-16).ink().at(-44, -206),
      brickWall(58, 44, 'ice').turn(24).ink().at(48, -212),
      brickWall(60, 44, 'ice').turn(6).ink().at(4, -176),
    ),
  }),
  ...states({
    ladder,
    ladderBroken: group(
      ...[-1, 1].map((half) =>
        ladder
          .crop(150, 75, 0, 37.5 * half)
          .turn(14 * half)
          .at(-14 * half, 10 * half)
          .ink(),
      ),
    ),
  }),
  /** "Too high to climb!" */
  tooHigh: bubble('太高了，翻不过去', 'left'),
  /** "The ladder has snapped … but so has the wall!" */
  snapped: bubble('梯子断了……\n咦，墙也裂了？', 'left'),
  /** "It's cracking. Knock faster!" */
  knock: bubble('要裂了，再敲快点！', 'right'),
};
