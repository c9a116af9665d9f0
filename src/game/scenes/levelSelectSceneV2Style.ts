import { levelLook, statusOf } from './picker';
import type { ButtonLook } from './selector';

/** How many levels a range has. */
export const LEVELS_PER_RANGE = 20;

/** The names of the ranges, in order. */
const titles =
  '初出茅庐 拜师学艺 牛刀小试 崭露头角 得心应手 驾轻就熟 青出於蓝 融会贯通 炉火纯青 出类拔萃 技冠群雄 出神入化 傲视群雄 登峰造极 惊世骇俗 震古铄今 威镇寰宇 空前绝后 天人合一 返璞归真'.split(
    ' ',
  );

/** A range of levels, from `min` to `max`. */
export interface Range {
  readonly min: number;
  readonly max: number;
}

/** What the buttons of `LevelSelectSceneV2` show. */
export const LevelSelectSceneV2Style = {
  /** Returns the look of a range's button. */
  onAddedRange: ({ min, max }: Range): ButtonLook => ({
    look: statusOf(min, max),
    title: titles[(min - 1) / LEVELS_PER_RANGE] ?? '无标题',
    describe: `${min} ~ ${max}`,
  }),
  /** The look of the button that stands for levels still to come. */
  oneMoreThing: {
    look: 'more',
    title: '敬请期待',
    describe: '更多关卡哦，敬请期待\n或\n广告推荐',
  } satisfies ButtonLook,
  /** Returns the look of a level's button. */
  onResetParticular: (level: number): ButtonLook => levelLook(level),
};
