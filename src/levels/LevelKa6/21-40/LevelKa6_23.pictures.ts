import { animal, bubble, campFire, draw, type Face, fill, group, hammer, log, person, placeCard, states } from '#draw';

const snake = (face: Face) => animal('snake', 250, { face, colour: 'purple' });
const camper = (face: Face) => person('fox', 280, { face, pose: face === 'happy' ? 'cheer' : 'carry' });

const tent = group(
  fill('M-150 90L-10 -110L130 90Z', 'amber', 8).ink(),
  fill('M-62 86L-10 -40L42 86Z', 'bark', 4).ink(),
);

export const pictures = {
  camp: placeCard('forest', { colouring: 'night', ground: 0.46 }, tent.at(-95, 40)),
  ...states({ camper: camper('scared'), camperHappy: camper('happy') }),
  ...states({ snake: snake('sly'), snakeSmug: snake('smug'), snakeHot: snake('hot'), snakeFleeing: snake('cry') }),
  fire: campFire(280),
  wood: log(112),
  stone: draw('🪨', 90),
  hammer: hammer(100),
  comfy: bubble('这点火，正好暖和', 'middle'),
  miss: bubble('嘿，打不着～', 'middle'),
  warm: bubble('再热一点我可溜了', 'middle'),
  hot: bubble('烫烫烫！溜啦', 'middle'),
};
