/** The upgrade rule: which rank, house and number of wives the player's progress allows. */
import type { UpgradeRule } from '#level/growthHooks';
import { GameConfig } from '#shell/saved/gameConfig';
import { BuildingTitle, type Ladder, NameTitle, type Rung, WifeTitle } from './tables';

/** The highest upgrades that the player's progress allows, whether or not they have been taken. */
interface Reached {
  /** The `id` of the highest rank. */
  readonly hero: number;
  /** The `id` of the best house. */
  readonly house: number;
  /** The number of wives allowed. */
  readonly wifenum: number;
  /** The `id` of the rung of `WifeTitle` that allows `wifenum`. */
  readonly wife: number;
}

const game = () => GameConfig.Instance;

/** Compares the upgrades that progress in the main order allows with those that the player has taken. */
export const judgeUpgrade = {
  /** Returns the highest upgrades that the player's progress allows. */
  getLastData: (): Reached => ({
    hero: reached(NameTitle).id,
    house: reached(BuildingTitle).id,
    wifenum: reached(WifeTitle).wifenum,
    wife: reached(WifeTitle).id,
  }),

  /** Whether a higher rank is waiting to be taken. */
  canUpGradeHero: () => game().getCurrentHeroID() < reached(NameTitle).id,

  /** Whether a better house is waiting to be taken. */
  canUpGradeHouse: () => game().getCurrentHouseID() < reached(BuildingTitle).id,
  /** Whether the player has yet to be told of the best house allowed. */
  shouldTipsUpGradeHouse: () => game().didTipsHouseID(reached(BuildingTitle).id),
  /** Records that the player has been told of the best house allowed. */
  tippedLastUpGradeHouse: () => void game().setCurrentHouseIDTips(reached(BuildingTitle).id),

  /** Whether the hero may recruit another wife. */
  canUpGradeWife: () => game().getWifeInfo().count < reached(WifeTitle).wifenum,
  /** Whether the player has yet to be told of the number of wives allowed. */
  shouldTipsUpGradeWife: () => game().didTipsWifeNum(reached(WifeTitle).wifenum),
  /** Records that the player has been told of the number of wives allowed. */
  tippedLastUpGradeWife: () => void game().setWifeNumTipsKey(reached(WifeTitle).wifenum),

  /** Whether a rank, a house or a wife is waiting to be taken. */
  canUpGradeAnyOne: (): boolean =>
    judgeUpgrade.canUpGradeHero() || judgeUpgrade.canUpGradeHouse() || judgeUpgrade.canUpGradeWife(),

  /** Returns the text that says how many levels remain to the nearest upgrade; `''` at the top of all ladders. */
  getTipsLabel(): { readonly tipsString: string } {
    const steps = [
      { levels: distance(NameTitle), what: '晋升' },
      { levels: distance(BuildingTitle), what: '买房' },
      { levels: distance(WifeTitle), what: '招贤纳士' },
    ];
    const nearest = steps.reduce((a, b) => (b.levels < a.levels ? b : a));
    return { tipsString: nearest.levels === Infinity ? '' : `还差${nearest.levels}关可${nearest.what}` };
  },
} satisfies UpgradeRule & { getLastData(): Reached };

/** Returns the highest rung that the player has reached; the first rung always counts as reached. */
function reached<Gain>(ladder: Ladder<Gain>): Rung & Gain {
  const ahead = ladder.findIndex(({ level }, i) => i > 0 && level > game().getLastLevel());
  return ladder.at(ahead === -1 ? -1 : ahead - 1)!;
}

/** Returns how many more levels must be unlocked for the next rung; `Infinity` at the top. */
function distance(ladder: Ladder): number {
  const next = ladder[reached(ladder).nextId - 1];
  return next ? next.level - game().getLastLevel() : Infinity;
}
