import {
  type Art,
  button,
  type Colour,
  type Drawing,
  draw,
  group,
  panel,
  person,
  poly,
  ribbon,
  states,
  stroke,
} from '#draw';
import { pictures as shared } from '#shell/pictures';
import type { Recipes } from '../../../pictures/recipes';
import { pictures as valley } from './valley/pictures';

const { bg } = valley.startImage;
const smallbg = shared.commentImage?.smallbg as Art;
const titled = (caption: string) => ({ background: bg, title: ribbon(caption, 'purple') });
const squareButton = (sign: Drawing, colour: Colour) => group(button(88, 84, colour), draw(sign, 52).ink().at(0, 4));

type Standing = 'done' | 'now' | 'open' | 'locked';
const slabs: Record<Standing, Colour> = { done: 'lime', now: 'amber', open: 'white', locked: 'lilac' };
const signs = (size: number): Record<Standing, Art | undefined> => ({
  done: draw('⭐', size),
  now: person('boy', size * 2.3, { only: 'head', face: 'happy' }).centre(),
  open: undefined,
  locked: draw('🔒', size),
});
/** A picker button for each `Standing` of a range or a level, with a sign of this `size` at (x, y). */
function standings(face: string, width: number, height: number, size: number, x: number, y: number) {
  const slab = (standing: Standing) => {
    const sign = signs(size)[standing];
    const face = button(width, height, slabs[standing]);
    return sign ? group(face.ink(), sign.ink().at(x, y)) : face;
  };
  return states({
    [`${face}_done`]: slab('done'),
    [`${face}_now`]: slab('now'),
    [`${face}_open`]: slab('open'),
    [`${face}_locked`]: slab('locked'),
  });
}
const arrow = group(
  button(92, 84, 'cyan'),
  poly(
    [
      [-14, 24],
      [18, 3],
      [-14, -18],
    ],
    'white',
    9,
  ),
);

export const pictures: Readonly<Record<string, Recipes>> = {
  levelImage: { bg, title: ribbon('选关', 'purple') },
  levelImageV2: titled('选择关卡'),
  levelOrderImageV2: titled('热门视频关'),
  startNoticeImage: { background: smallbg, title: ribbon('更新公告') },
  StartScene: {
    start: button(380, 150, 'amber'),
  },
  StartSceneStyle: {
    arrow: poly(
      [
        [-9, -6],
        [9, -6],
        [0, 7],
      ],
      'ink',
      5,
    ).plain(),
    title: ribbon('往期', 'blue'),
  },
  NewLevelOrderLocker: { title: ribbon('暂未解锁') },
  Selector: {
    paper: panel(512, 800, 'paper', 40),
    ...standings('range', 450, 164, 62, 172, 4),
    range_more: button(450, 164, 'skyLow'),
    ...standings('level', 104, 112, 34, 38, -42),
    arrow,
    back: squareButton('🏠', 'rose'),
    up: button(88, 84, 'rose', stroke('M20 0H-18M-3 -17L-20 0L-3 17', 11, 'white').ink()),
    share: squareButton('💌', 'cyan'),
  },
};
