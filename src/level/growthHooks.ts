/** The hooks through which levels and screens reach the grow system, which lies in a higher layer. */
import { attempt } from '#engine/log';

/** The questions that a level asks the grow system about the player's hero, house and wives. */
export interface UpgradeRule {
  /** Whether the player's progress allows a higher rank. */
  canUpGradeHero(): boolean;
  /** Whether the player's progress allows a better house. */
  canUpGradeHouse(): boolean;
  /** Whether the player has yet to be told of that house. */
  shouldTipsUpGradeHouse(): boolean;
  /** Saves that the player has been told of that house. */
  tippedLastUpGradeHouse(): void;
  /** Whether the player's progress allows one more wife. */
  canUpGradeWife(): boolean;
  /** Whether the player has yet to be told of that wife. */
  shouldTipsUpGradeWife(): boolean;
  /** Saves that the player has been told of that wife. */
  tippedLastUpGradeWife(): void;
  /** Whether any of the three upgrades is possible now. */
  canUpGradeAnyOne(): boolean;
  /** The sentence that says how many levels remain until the next upgrade; empty after the last one. */
  getTipsLabel(): { readonly tipsString: string };
}

// The type of a method, so that each hook may name the context that it expects.
type EasterEggHook = { hide(context: object): void }['hide'];
/** The functions that hide easter-egg wives in screens and dialogs, by hiding place and then by method name. */
export type EasterEggHooks = Readonly<Record<string, Readonly<Record<string, EasterEggHook>>>>;

/** A wife who may wait in a level. */
export interface LevelCase {
  /** Whether she is on offer in the level. */
  isStateOpen(context: { readonly levelComp: object; readonly levelIndex: number }): boolean;
  /** Whether the player has already received her. */
  isGotEasterEggWife(): boolean;
  /** Offers her over the running scene. */
  wiveEasterEggWife(): void;
}

/** What follows from the offer of a wife. Everything may be left out. */
export interface WifeOutcome {
  /** Called when the wife has been saved. */
  readonly onReceived?: (() => void) | undefined;
  /** Called when the player leaves her. */
  readonly onClose?: () => void;
  /**
   * Called if she can't be offered, because the dialog fails to load or another wife is on offer. Default: `onClose`.
   */
  readonly onFailed?: () => void;
}

/**
 * The grow system's hooks. `src/start.ts` sets `judgeUpgrade`; without it a win leads straight to its result. The grow
 * system's bundle sets `offerWife`, which offers the wife with an id over the running scene. The start scene's panel
 * brings `easterEggs` and `levelCases`.
 */
export const growth: {
  judgeUpgrade?: UpgradeRule;
  offerWife?: (id: number, outcome: WifeOutcome) => void;
  easterEggs?: EasterEggHooks;
  levelCases?: Readonly<Record<string, LevelCase>>;
} = {};

/**
 * Runs the grow system's hooks that hide wives in a screen or a dialog: those whose hiding place begins with its name.
 * The full name of a place runs its hooks alone. An error in one hook doesn't stop the others.
 */
export function hideWives(screen: string, context: object): void {
  for (const [place, hooks] of Object.entries(growth.easterEggs ?? {})) {
    if (place !== screen && !place.startsWith(`${screen}_`)) continue;
    for (const hook of Object.values(hooks)) attempt(`Hiding a wife at ${place}`, () => hook(context));
  }
}

/** Offers the wife who may wait in a level, if the grow system offers her there and the player has yet to meet her. */
export function offerLevelWife(level: { readonly levelIndex: number }, name: string): void {
  const levelCase = growth.levelCases?.[name];
  const open = levelCase?.isStateOpen({ levelComp: level, levelIndex: level.levelIndex });
  if (open && !levelCase?.isGotEasterEggWife()) levelCase?.wiveEasterEggWife();
}

/** The prefab path of the start scene's panel, where upgrades are made. */
export const GROW_PANEL = 'common/GrowSystem/StartSceneGrowSystem';

/** A dialog of the grow system that announces an upgrade. */
interface Prompt {
  /** The prefab path of the dialog. */
  readonly path: `common/GrowSystem/prefab/upgrade${'HeroPrefab' | 'HousePrefabTips' | 'WifePrefabTips'}`;
  /** Saves that the player has seen the prompt, so that it is not shown again. */
  readonly markShown?: () => void;
}

/** The prompt to show between a win and its result dialog, if one is due: hero first, then house, then wife. */
export function duePrompt(): Prompt | undefined {
  const rule = growth.judgeUpgrade;
  if (!rule) return undefined;
  const folder = 'common/GrowSystem/prefab';
  if (rule.canUpGradeHero()) return { path: `${folder}/upgradeHeroPrefab` };
  if (rule.canUpGradeHouse() && rule.shouldTipsUpGradeHouse())
    return { path: `${folder}/upgradeHousePrefabTips`, markShown: rule.tippedLastUpGradeHouse };
  if (rule.canUpGradeWife() && rule.shouldTipsUpGradeWife())
    return { path: `${folder}/upgradeWifePrefabTips`, markShown: rule.tippedLastUpGradeWife };
  return undefined;
}
