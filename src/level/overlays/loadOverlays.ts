/** Loads the overlays (the top bar and the dialogs that all levels share), and says in which order they are stacked. */
import type { Component } from '#engine/component';
import { findPrefab, library, loadPrefab, type PrefabNode, type PrefabPath, type Prefabs } from '#engine/loader';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { type GiftPath, whenGiftsAreDue } from '../gifts/dueGifts';
import type { RunningLevel } from '../runningLevel';

/**
 * The z of the gifts, the red packet and `LevelStrategy`, in front of the other overlays. A level's own parts lie at 0.
 */
export const startGiftNodeLocalZOrder = 31757;
/** The z of the hints dialog. */
export const tipsNodeLocalZOrder = 31747;
/** The z of the result dialog and of the grow system's prompts. */
export const resultNodeLocalZOrder = 31737;
/** The z of `LevelHelpByShare`. */
export const helpByShareNodeLocalZOrder = 31727;
/** The z of the tip-card dialog. */
export const tipsCardsNodeLocalZOrder = 31717;
/** The z of `LevelHelp`. */
export const helpNodeLocalZOrder = 31717;
/** The z of the top bar. */
export const topbarNodeLocalZOrder = 31707;
/** The z of the sentence after a loss, behind the gift that flies out of the top bar. */
export const sentenceNodeLocalZOrder = topbarNodeLocalZOrder - 1;
/** Reserved; no overlay lies there. */
export const commendLayerLocalZOrder = 31697;
/** The z of `LevelForceVideo`. */
export const forceVideoNodeLocalZOrder = 31687;
/** Reserved; no overlay lies there. */
export const shareAlbumNodeLocalZOrder = 31677;
/** The z of the tick and the cross, behind all overlays. */
export const resultIconSpriteLocalZOrder = 31667;

/**
 * Whether a child of a level's node is the top bar, a dialog, a toast or the red packet's button. A thing of the level
 * is none, whatever its z.
 */
export const isOverlay = ({ z, name, components }: Node): boolean =>
  components.length > 0 && (z > resultIconSpriteLocalZOrder || name === 'PresentMoneyButton');

/** The seconds after which an overlay or the result dialog that failed to load is requested again. */
export const RETRY_SECONDS = 3;

/** An overlay is told the number of its level before it starts. */
interface Overlay extends Component {
  setLevelIndex(level: number): void;
}
/** The path of an overlay's prefab. */
type OverlayPath = { [Path in PrefabPath]: Prefabs[Path] extends Overlay ? Path : never }[PrefabPath];

const everywhere = [
  ['levels/LevelTopBar', topbarNodeLocalZOrder],
  ['levels/LevelHelpByShare', helpByShareNodeLocalZOrder],
  ['levels/LevelTips', tipsNodeLocalZOrder],
  ['levels/LevelTipsCards', tipsCardsNodeLocalZOrder],
] as const;
const inMainOrder = [['levels/LevelForceVideo', forceVideoNodeLocalZOrder]] as const;

/** Loads the shared overlays and adds each to `level` when it arrives. The level can be played meanwhile. */
export function loadOverlays(level: RunningLevel): void {
  const mainOrder = LevelOrderManager.getCurrentStartType() === 1;
  for (const [path, z] of [...everywhere, ...(mainOrder ? inMainOrder : [])]) {
    if (isOffered(path)) loadOverlay(level, path, z);
  }
  if (mainOrder) whenGiftsAreDue(level, giftsInTurn(level));
}

/** Loads the prefab at `path`, adds it to `level` at `z` and calls its `setLevelIndex`. Retries until it loads. */
export function loadOverlay(level: RunningLevel, path: OverlayPath, z: number): void {
  loadPrefab(
    path,
    level.guard((root) => {
      if (!root) {
        // Without its overlays the player can neither leave the level nor get help.
        level.after(RETRY_SECONDS, () => loadOverlay(level, path, z));
        return;
      }
      enter(level, root, z);
    }),
  );
}

/**
 * Returns a function that loads the gift at a path. Each gift waits until the player has closed the one before it. The
 * level goes on without a gift that fails.
 */
function giftsInTurn(level: RunningLevel): (path: GiftPath) => void {
  const paths: GiftPath[] = [];
  const loadNext = () => {
    const path = paths[0];
    if (!path) return;
    loadPrefab(
      path,
      level.guard((root) => {
        if (root) enter(level, root, startGiftNodeLocalZOrder);
        else log.warn(`显示${path.split('/').at(-1)?.toLowerCase()}页面 失败`);
        const stop = level.every(0, () => {
          if (root?.child('container')?.inPlay) return;
          stop();
          paths.shift();
          loadNext();
        });
      }),
    );
  };
  return (path) => {
    if (paths.push(path) === 1) loadNext();
  };
}

function enter(level: RunningLevel, root: PrefabNode<OverlayPath>, z: number): void {
  level.node.add(root, { z });
  root.components[0].setLevelIndex(level.levelIndex);
}

/** Whether any bundle has a prefab at `path`. Callers skip an optional dialog that none has. */
export const isOffered = (path: PrefabPath): boolean => library.prefabs.includes(path);

/** The level's top bar, or undefined until it has been loaded. */
export const topBarOf = ({ node }: RunningLevel) => findPrefab('levels/LevelTopBar', node);
/** The level's video badge, or undefined until it has been loaded and outside the main order. */
export const forceVideoOf = ({ node }: RunningLevel) => findPrefab('levels/LevelForceVideo', node);
