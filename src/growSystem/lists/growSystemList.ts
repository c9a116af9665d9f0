import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import type { Part } from '#engine/scene';
import { AudioManager } from '#shell/audioManager';
import { GameConfig } from '#shell/saved/gameConfig';
import type { Ladder } from '#shell/saved/growth';
import { growSystemListItem } from './growSystemListItem';
import { ListSheet } from './listSheet';
import { headIcon, houseIcon } from './stepIcons';

type Step = Ladder<{ name: string }>[number];

const GrowType = { none: 1, hero: 2, house: 3 } as const;

/** What the list shows of each ladder. */
const ladders = {
  [GrowType.none]: { steps: (): readonly Step[] => [], current: () => 0, unit: '', icon: () => new Picture() },
  [GrowType.hero]: {
    steps: (): readonly Step[] => GameConfig.Instance.nameData,
    current: () => GameConfig.Instance.getCurrentHeroID(),
    unit: '级',
    icon: headIcon,
  },
  [GrowType.house]: {
    steps: (): readonly Step[] => GameConfig.Instance.buildData,
    current: () => GameConfig.Instance.getCurrentHouseID(),
    unit: '座',
    icon: houseIcon,
  },
};

/** The list of all ranks or all houses, each with the level that opens it. The player's own is marked. */
export class growSystemList extends ListSheet<Step> {
  static readonly GrowType = GrowType;
  /** The path of the items' prefab. */
  static readonly itemPrefabResUrl = 'common/GrowSystem/prefab/growSystemListItem';
  /** The ladder that is listed, one of `GrowType`. Default: none, and an empty list. */
  mGrowType: (typeof GrowType)[keyof typeof GrowType] = GrowType.none;

  protected override readonly itemPath = growSystemList.itemPrefabResUrl;
  protected override readonly columns = { columns: 1, stepX: 0, stepY: 119 };

  /** Opens the list at the player's own step. */
  onClickToShow(): void {
    AudioManager.Instance.playEffectWX('click');
    this.open();
  }

  protected override rowsToShow(): readonly Step[] {
    const steps = this.#ladder.steps();
    const last = steps.findIndex(({ nextId }) => nextId === -1);
    return last < 0 ? steps : steps.slice(0, last + 1);
  }
  protected override firstInView(steps: readonly Step[]): number {
    return Math.max(
      0,
      steps.findIndex(({ id }) => id === this.#ladder.current()),
    );
  }
  protected override summaryOf(steps: readonly Step[]): string {
    const { current, unit } = this.#ladder;
    const own = steps.some(({ id }) => id === current()) ? `第 ${current()} ${unit}，` : '';
    return steps.length > 0 ? `${own}共 ${steps.length} ${unit}` : '';
  }
  protected override fill(node: Node, step: Step): void {
    const item = node.get(growSystemListItem)!;
    item.write(step.name, step.level);
    item.icon.add(this.#ladder.icon(step.id));
  }
  protected override refresh(node: Node, step: Step): void {
    const item = node.get(growSystemListItem)!;
    const current = this.#ladder.current();
    if (step.id === current) item.setOtherBackgroundFrame();
    else item.setNormalBackgroundFrame();
    item.showReached(step.id <= current);
  }

  get #ladder() {
    return ladders[this.mGrowType];
  }
}

const listOf = (kind: string, mGrowType: growSystemList['mGrowType']): Part<growSystemList> => ({
  make: () => new Node().attach(growSystemList, { kind, mGrowType }),
  place: { active: false },
});

/** A scene part: the list of the hero's ranks, hidden until its `onClickToShow`. */
export const rankList = (): Part<growSystemList> => listOf('rankList', GrowType.hero);
/** A scene part: the list of the hero's houses, hidden until its `onClickToShow`. */
export const houseList = (): Part<growSystemList> => listOf('houseList', GrowType.house);
