import { Node } from '#engine/node';
import type { Part } from '#engine/scene';
import { hideWives } from '#level/growthHooks';
import { AudioManager } from '#shell/audioManager';
import { GameConfig } from '#shell/saved/gameConfig';
import type { GrowTables } from '#shell/saved/growth';
import { wifeData } from '../wife/wifeData';
import { ListSheet } from './listSheet';
import { wifeBox } from './wifeBox';

type Wife = GrowTables['wife'][number];

/** The list of all wives. Those whom the player has are in colour, the others are silhouettes. */
export class wifeSystemList extends ListSheet<Wife> {
  /** The path of the boxes' prefab. */
  static readonly itemPrefabResUrl = 'common/GrowSystem/prefab/wifeBox';

  protected override readonly itemPath = wifeSystemList.itemPrefabResUrl;
  protected override readonly columns = { columns: 4, stepX: 103, stepY: 142 };

  /** Opens the list, or brings an open one up to date. */
  onClickToShow(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    this.open();
  }

  protected override rowsToShow(): readonly Wife[] {
    const hidden = wifeData.NotAllowCompensateAndShowInWifeSystemList;
    return GameConfig.Instance.wife.filter(({ id }) => !hidden.includes(id));
  }
  protected override firstInView(): number {
    return 0;
  }
  protected override summaryOf(wives: readonly Wife[]): string {
    return `已有 ${wives.filter(isOwned).length} 位，共 ${wives.length} 位`;
  }
  protected override fill(node: Node, { id, name }: Wife): void {
    const box = node.get(wifeBox)!;
    box.wife.init(id, false, false, false, false);
    hideWives('WifeSystemList', { wifeSystemListComp: this, wifeBoxNode: node, wifeManager: box.wife });
    box.Label.text = name;
  }
  protected override refresh(node: Node, wife: Wife): void {
    node.get(wifeBox)!.showOwned(isOwned(wife));
  }
}

function isOwned({ id }: Wife): boolean {
  const { getWifeInfo, getEasterEggWifeInfo } = GameConfig.Instance;
  return [getWifeInfo(), getEasterEggWifeInfo()].some(({ IDArray }) => IDArray.includes(id));
}

/** A scene part: the list of all wives, hidden until its `onClickToShow`. */
export const wifeListPart = (): Part<wifeSystemList> => ({
  make: () => new Node().attach(wifeSystemList, { kind: 'wifeSystemList' }),
  place: { active: false },
});
