/** The upgrade rule: which rank, house and number of wives the player's progress allows. */
import type { UpgradeRule } from '#level/growthHooks';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { GameConfig } from '#shell/saved/gameConfig';
import type { Ladder, Rung } from '#shell/saved/growth';

/** The highest upgrades that the player's progress allows, whether or not they have been taken. */
interface Reached {
  /** The `id` of the highest rank. */
  readonly hero: number;
  /** The `id` of the best house. */
  readonly house: number;
  /** The number of wives allowed. */
  readonly wifenum: number;
  /** The `id` of the rung of `wifeData` that allows `wifenum`. */
  readonly wife: number;
}

const game = () => GameConfig.Instance;

/** Compares the upgrades that progress in the main order allows with those that the player has taken. */
export const judgeUpgrade = {
  /** Returns the highest upgrades that the player's progress allows. */
  getLastData: (): Reached => ({
    hero: reached(game().nameData).id,
    house: reached(game().buildData).id,
    wifenum: reached(game().wifeData).wifenum,
    wife: reached(game().wifeData).id,
  }),

  /** Whether a higher rank is waiting to be taken. */
  canUpGradeHero: () => game().getCurrentHeroID() < reached(game().nameData).id,

  /** Whether a better house is waiting to be taken. */
  canUpGradeHouse: () => game().getCurrentHouseID() < reached(game().buildData).id,
  /** Whether the player has yet to be told of the best house allowed. */
  shouldTipsUpGradeHouse: () => game().didTipsHouseID(reached(game().buildData).id),
  /** Records that the player has been told of the best house allowed. */
  tippedLastUpGradeHouse: () => void game().setCurrentHouseIDTips(reached(game().buildData).id),

  /** Whether the hero may recruit another wife. */
  canUpGradeWife: () => game().getWifeInfo().count < reached(game().wifeData).wifenum,
  /** Whether the player has yet to be told of the number of wives allowed. */
  shouldTipsUpGradeWife: () => game().didTipsWifeNum(reached(game().wifeData).wifenum),
  /** Records that the player has been told of the number of wives allowed. */
  tippedLastUpGradeWife: () => void game().setWifeNumTipsKey(reached(game().wifeData).wifenum),

  /** Whether a rank, a house or a wife is waiting to be taken. */
  canUpGradeAnyOne: (): boolean =>
    judgeUpgrade.canUpGradeHero() || judgeUpgrade.canUpGradeHouse() || judgeUpgrade.canUpGradeWife(),

  /** Returns the text that says how many levels remain to the nearest upgrade; `''` if no level will bring one. */
  getTipsLabel(): { readonly tipsString: string } {
    const steps = [
      { levels: distance(game().nameData), what: '关可晋升' },
      { levels: distance(game().buildData), what: '关可买房' },
      { levels: distance(game().wifeData), what: '关可招贤纳士' },
    ];
    const nearest = steps.reduce((a, b) => (b.levels < a.levels ? b : a));
    return { tipsString: nearest.levels === Infinity ? '' : `还差${nearest.levels}${nearest.what}` };
  },
} satisfies UpgradeRule & { getLastData(): Reached };

/** Returns the highest rung that the player has reached. The first one always counts as reached. */
function reached<Gain>(ladder: Ladder<Gain>): Rung & Gain {
  // The operators may have ended the ladder before its last rung.
  return ladder.find(({ id, nextId }) => nextId === -1 || ladder[id]!.level > game().getLastLevel())!;
}

/** Returns how many more levels must be won for the next rung; `Infinity` if there is none within the main order. */
function distance(ladder: Ladder): number {
  const next = ladder[reached(ladder).nextId - 1];
  // The last win unlocks the number after the last level.
  const highest = LevelOrderManager.getGameLevelCount(1) + 1;
  return next && next.level <= highest ? next.level - game().getLastLevel() : Infinity;
}
