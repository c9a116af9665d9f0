/** What lies round a level: the dialogs and buttons that all levels share, and how they are stacked. */
import type { Component } from '#engine/component';
import { library, loadPrefab } from '#engine/loader';
import { LevelOrderManager } from '#progression/levelOrderManager';
import type { RunningLevel } from '../runningLevel';
import type { LevelForceVideo } from './levelForceVideo';
import type { LevelTopBar } from './levelTopBar';

// The front-most first. A level's own things lie at 0.
export const startGiftNodeLocalZOrder = 31757;
export const tipsNodeLocalZOrder = 31747;
/** Also for the sentence after a loss and the prompts of the grow system. */
export const resultNodeLocalZOrder = 31737;
export const helpByShareNodeLocalZOrder = 31727;
export const tipsCardsNodeLocalZOrder = 31717;
export const helpNodeLocalZOrder = 31717;
export const topbarNodeLocalZOrder = 31707;
export const forceVideoNodeLocalZOrder = 31687;
/** The tick and the cross. */
export const resultIconSpriteLocalZOrder = 31667;

/** Seconds until what did not load is asked for again. */
export const ASK_AGAIN = 3;

/** An overlay is told the number of its level before it starts. */
interface Overlay extends Component {
  setLevelIndex(level: number): void;
}

const everywhere = [
  ['levels/LevelTopBar', topbarNodeLocalZOrder],
  ['levels/LevelHelpByShare', helpByShareNodeLocalZOrder],
  ['levels/LevelTips', tipsNodeLocalZOrder],
  ['levels/LevelTipsCards', tipsCardsNodeLocalZOrder],
] as const;
const inMainOrder = [['levels/LevelForceVideo', forceVideoNodeLocalZOrder]] as const;

/** Each comes when it is loaded, in any order; the level plays on meanwhile. */
export function loadOverlays(level: RunningLevel): void {
  const mainOrder = LevelOrderManager.getCurrentStartType() === 1;
  for (const [path, z] of [...everywhere, ...(mainOrder ? inMainOrder : [])]) {
    if (isOffered(path)) loadOverlay(level, path, z);
  }
}

export function loadOverlay(level: RunningLevel, path: string, z: number): void {
  loadPrefab(
    path,
    level.guard((root) => {
      if (!root) {
        // The way back and all help hang on them.
        level.after(ASK_AGAIN, () => loadOverlay(level, path, z));
        return;
      }
      level.node.add(root, { z });
      (root.components[0] as Overlay).setLevelIndex(level.levelIndex);
    }),
  );
}

/** Whether any bundle has it; what comes later is no fault yet. */
export const isOffered = (path: string): boolean => library.prefabs.includes(path);

// By the names of their nodes, once they are there.
export const topBarOf = ({ node }: RunningLevel) => node.child('LevelTopBar')?.components[0] as LevelTopBar | undefined;
export const forceVideoOf = ({ node }: RunningLevel) =>
  node.child('LevelForceVideo')?.components[0] as LevelForceVideo | undefined;
