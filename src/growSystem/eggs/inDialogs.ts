/** Wives who hide in the titles of a level's dialogs. */
import { hopTo } from '#engine/actions';
import { engine } from '#engine/engine';
import { type Box, meets } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { LevelTips } from '#level/overlays/levelTips';
import type { LevelPlayedResult } from '#level/result/levelPlayedResult';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { Toast } from '#shell/toast';
import { hiddenFigure, isFound, levelIn, offerWife } from './hiding';
import { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab';

/** Hides a wife behind the title of the hints. She jumps out when it has been pulled aside. */
export function behindTipsTitle({ levelTips }: { levelTips: LevelTips }): void {
  const id = wiveByEasterEggPrefab.WifeID.FollowAweme;
  const { title, title_easterEggWife: place } = levelTips;
  const figure = hiddenFigure(place);
  if (isFound(id) || levelIn(6) < 3) return;
  const home = title.position;
  const cover: Box = place.parentBox;
  let out = false;
  const putBack = () => {
    title.position = home;
  };
  const hide = () => {
    place.active = false;
    putBack();
  };
  title.on('move', ({ step }) => {
    if (out || isFound(id)) return;
    if (meets(cover, title.parentBox)) {
      title.x += step.x;
      return;
    }
    out = true;
    Object.assign(place, { y: 160, active: true });
    figure.init(id);
    engine.paused = false;
    place.run(hopTo({ x: 12, y: 318 }, 1.25, { height: 50 }), () =>
      offerWife(id, {
        onReceived() {
          Toast.show('恭喜获得一位贤才');
          hide();
        },
        onClose: hide,
      }),
    );
  });
  title.on(['end', 'cancel'], () => {
    if (!out) putBack();
  });
}

/** The taps on the title of a result that call wife 37, and the longest pause between two of them, in seconds. */
const TAPS = 5;
const PAUSE = 0.36;

/** Hides wife 37 in the title of a win in level 8 of level order 12. */
export function inResultTitle({
  title,
  levelPlayedResult: dialog,
}: {
  title: Node;
  levelPlayedResult: LevelPlayedResult;
}): void {
  const { getCurrentStartType, getCurrentGameCurrentLevel } = LevelOrderManager;
  if (isFound(37) || getCurrentStartType() !== 12 || getCurrentGameCurrentLevel() !== 8) return;
  let taps = 0;
  const forget = () => {
    taps = 0;
  };
  title.on('start', () => {
    if (isFound(37)) return;
    taps += 1;
    dialog.cancel(forget);
    if (taps < TAPS) {
      dialog.after(PAUSE, forget);
      return;
    }
    forget();
    offerWife(37);
  });
}
