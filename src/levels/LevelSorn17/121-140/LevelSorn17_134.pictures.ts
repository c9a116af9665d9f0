import { animal, bubble, draw, type Face, group, placeCard, smoke, speedLines, states } from '#draw';

const rooster = (pose: 'walk' | 'walk2' | 'fly') => animal('rooster', 250, { pose, face: 'happy', open: true });
const snake = (face: Face, open = false) => animal('snake', 290, { colour: 'purple', face, open }).scale(0.8, 1);

export const pictures = {
  farm: placeCard('farm', { ground: 0.46, colouring: 'morning' }),
  ...states({
    roosterStand: animal('rooster', 250, { face: 'scared' }).flip(),
    rooster1: rooster('walk'),
    rooster2: rooster('fly'),
    rooster3: rooster('walk2'),
    roosterSafe: animal('rooster', 250, { face: 'yum' }).flip(),
  }),
  ...states({ snake: snake('sly'), snakeHissing: snake('angry', true), snakeBaffled: snake('shock') }),
  dust: group(smoke(130).at(-30, -50), speedLines(130, 80).flip().at(50, -10), draw('🪶', 80).at(20, 80)),
  /** "Come on, if you dare!" */
  dare: bubble('有本事你过来呀！', 'middle'),
  /** "Just one step closer…" */
  closer: bubble('对，再近一点……', 'middle'),
  /** "I'm staying. Whoever is in a hurry can leave!" */
  staying: bubble('我不挪窝，谁急谁走！', 'middle'),
  /** "Over me? I can stand up!" */
  tall: bubble('想跳？我会站起来！', 'middle'),
  /** "Is that all you back away?" */
  onlyThat: bubble('就退这么一丁点？', 'middle'),
  /** "Hey! I hadn't finished!" */
  gone: bubble('喂！我台词还没说完', 'middle'),
};
