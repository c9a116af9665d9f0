/** What the grow system tells a level of the player's hero, house and wives. */
export interface UpgradeRule {
  canUpGradeHero(): boolean;
  canUpGradeHouse(): boolean;
  shouldTipsUpGradeHouse(): boolean;
  tippedLastUpGradeHouse(): void;
  canUpGradeWife(): boolean;
  shouldTipsUpGradeWife(): boolean;
  tippedLastUpGradeWife(): void;
  canUpGradeAnyOne(): boolean;
  /** How far it is to the next step, in words. */
  getTipsLabel(): { readonly tipsString: string };
}

/** Wives hidden in the dialogs of a level: what each dialog calls, by the place and its method. */
export type Hiding = Readonly<Record<string, Readonly<Record<string, (context: object) => void>>>>;

/** The start of the game fills this in; without it a win leads straight to its result. */
export const growth: { judgeUpgrade?: UpgradeRule; hiding?: Hiding } = {};

/** Where the steps are taken, on the start scene. */
export const GROW_PANEL = 'common/GrowSystem/StartSceneGrowSystem';

interface Prompt {
  readonly path: string;
  /** Remembers that the player has been told. */
  readonly told?: () => void;
}

/** The prompt that comes between a win and its result. */
export function duePrompt(): Prompt | undefined {
  const rule = growth.judgeUpgrade;
  if (!rule) return undefined;
  const folder = 'common/GrowSystem/prefab';
  if (rule.canUpGradeHero()) return { path: `${folder}/upgradeHeroPrefab` };
  if (rule.canUpGradeHouse() && rule.shouldTipsUpGradeHouse())
    return { path: `${folder}/upgradeHousePrefabTips`, told: rule.tippedLastUpGradeHouse };
  if (rule.canUpGradeWife() && rule.shouldTipsUpGradeWife())
    return { path: `${folder}/upgradeWifePrefabTips`, told: rule.tippedLastUpGradeWife };
  return undefined;
}
