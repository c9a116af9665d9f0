import type { UpgradeRule } from '#level/growth';
import { GameConfig } from '#shell/gameConfig';
import { BuildingTitle, NameTitle, type Rung, WifeTitle } from './tables';

/** What the player's progress allows: the highest rank and house, by their numbers from 1 on, and how many wives. */
interface Reached {
  readonly hero: number;
  readonly house: number;
  readonly wifenum: number;
}

const game = () => GameConfig.Instance;

/** Turns progress in the main order into steps of the hero, the house and the wives. */
export const judgeUpgrade = {
  getLastData: (): Reached => ({
    hero: climbed(NameTitle),
    house: climbed(BuildingTitle),
    wifenum: climbed(WifeTitle) - 1,
  }),

  canUpGradeHero: () => game().getCurrentHeroID() < climbed(NameTitle),

  canUpGradeHouse: () => game().getCurrentHouseID() < climbed(BuildingTitle),
  /** Whether the player hasn't heard of the house yet. */
  shouldTipsUpGradeHouse: () => game().didTipsHouseID(climbed(BuildingTitle)),
  tippedLastUpGradeHouse: () => void game().setCurrentHouseIDTips(climbed(BuildingTitle)),

  canUpGradeWife: () => game().getWifeInfo().count < climbed(WifeTitle) - 1,
  shouldTipsUpGradeWife: () => game().didTipsWifeNum(climbed(WifeTitle) - 1),
  tippedLastUpGradeWife: () => void game().setWifeNumTipsKey(climbed(WifeTitle) - 1),

  canUpGradeAnyOne: (): boolean =>
    judgeUpgrade.canUpGradeHero() || judgeUpgrade.canUpGradeHouse() || judgeUpgrade.canUpGradeWife(),

  /** The nearest step ahead, in words; nothing at the top. */
  getTipsLabel(): { readonly tipsString: string } {
    const steps = [
      { far: distance(NameTitle), what: '晋升' },
      { far: distance(BuildingTitle), what: '买房' },
      { far: distance(WifeTitle), what: '招贤纳士' },
    ];
    const nearest = steps.reduce((a, b) => (b.far < a.far ? b : a));
    return { tipsString: nearest.far === Infinity ? '' : `还差${nearest.far}关可${nearest.what}` };
  },
} satisfies UpgradeRule & { getLastData(): Reached };

/** How many rungs are reached in a row; the first always is. */
function climbed(ladder: readonly Rung[]): number {
  const next = ladder.findIndex(({ level }) => level > game().getLastLevel());
  return next === -1 ? ladder.length : Math.max(1, next);
}

/** Levels from here to the next rung. */
function distance(ladder: readonly Rung[]): number {
  const next = ladder[climbed(ladder)];
  return next ? next.level - game().getLastLevel() : Infinity;
}
