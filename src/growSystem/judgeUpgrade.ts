import type { UpgradeRule } from '#level/growthHooks';
import { GameConfig } from '#shell/saved/gameConfig';
import { BuildingTitle, type Ladder, NameTitle, type Rung, WifeTitle } from './tables';

/** What the player's progress allows: the highest rank and house, by their numbers from 1 on, and how many wives. */
interface Reached {
  readonly hero: number;
  readonly house: number;
  readonly wifenum: number;
  /** The rung that allows so many. */
  readonly wife: number;
}

const game = () => GameConfig.Instance;

/** Turns progress in the main order into steps of the hero, the house and the wives. */
export const judgeUpgrade = {
  getLastData: (): Reached => ({
    hero: reached(NameTitle).id,
    house: reached(BuildingTitle).id,
    wifenum: reached(WifeTitle).wifenum,
    wife: reached(WifeTitle).id,
  }),

  canUpGradeHero: () => game().getCurrentHeroID() < reached(NameTitle).id,

  canUpGradeHouse: () => game().getCurrentHouseID() < reached(BuildingTitle).id,
  /** Whether the player hasn't heard of the house yet. */
  shouldTipsUpGradeHouse: () => game().didTipsHouseID(reached(BuildingTitle).id),
  tippedLastUpGradeHouse: () => void game().setCurrentHouseIDTips(reached(BuildingTitle).id),

  canUpGradeWife: () => game().getWifeInfo().count < reached(WifeTitle).wifenum,
  shouldTipsUpGradeWife: () => game().didTipsWifeNum(reached(WifeTitle).wifenum),
  tippedLastUpGradeWife: () => void game().setWifeNumTipsKey(reached(WifeTitle).wifenum),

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

/** The last of the rungs that are reached in a row; the first always is. */
function reached<Gain>(ladder: Ladder<Gain>): Rung & Gain {
  const ahead = ladder.findIndex(({ level }, i) => i > 0 && level > game().getLastLevel());
  return ladder.at(ahead === -1 ? -1 : ahead - 1)!;
}

/** Levels from here to the next rung. */
function distance(ladder: Ladder): number {
  const next = ladder[reached(ladder).nextId - 1];
  return next ? next.level - game().getLastLevel() : Infinity;
}
