import { animal, brickWall, bubble, crack, draw, group, mound, pair, person, placeCard, rect, states } from '#draw';

const his = { clothes: 'coat', colour: 'navy', second: 'coal' } as const;
const hers = { clothes: 'coat', colour: 'rose', second: 'plum' } as const;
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
  ladder: draw('🪜', 150),
  /** "Too high to climb!" */
  tooHigh: bubble('太高了，翻不过去', 'left'),
  /** "The ladder is too short … but the wall has cracked!" */
  tooShort: bubble('梯子不够高……\n咦，墙磕裂了？', 'left'),
  /** "It's cracking. Knock faster!" */
  knock: bubble('要裂了，再敲快点！', 'right'),
};
