/** Lets a level use the key that the top bar shows. */
import { log } from '#engine/log';
import { findNode, Node } from '#engine/node';
import { AudioManager } from '#shell/audioManager';
import type { Level } from '../level';
import { openDialog } from './dialog';
import { topbarNodeLocalZOrder } from './loadOverlays';

/** The overlays that show a key. A borrowed key lies in front of both. */
const OVERLAYS = ['LevelTopBar', 'LevelTipsCards'];
/** The width and height within which the small icon takes a finger, in units. */
const GRIP = 75;

/**
 * Hides the top bar's key and puts a copy in its place, as a thing of the level with the name `key`. The top bar comes
 * 0.8 s after the level's start, so the key is handed to a callback, with a function that opens the dialog of the keys:
 * a tap on the key does that in all other levels. The player's count of keys is not changed.
 * @param keyPath The path of the icon from the scene's root. Default: that of the top bar's key.
 * @example
 * borrowKey(this, (key) => this.drag(key, { to: door, hit: (touch) => this.right(touch) }));
 */
export function borrowKey(
  level: Level,
  callback: (key: Node, openKeys: () => void) => void,
  keyPath = 'Canvas/LevelTopBar/middle/showButton/keyIcon',
): void {
  let reported = false;
  const stop = level.every(1 / 60, () => {
    const overlays = OVERLAYS.flatMap((name) => level.node.child(name) ?? []);
    if (overlays.length < OVERLAYS.length) return;
    const icon = findNode(keyPath);
    if (!icon) {
      if (reported) return;
      reported = true;
      log.error(
        `未找到「钥匙」图标：关卡${level.kind}要使用外围节点「钥匙」图标拖到门来进行过关，需在属性面板上为keyPath填写正确值（「钥匙」图标节点的路径）`,
      );
      return;
    }
    stop();
    const position = icon.placeIn(level.node);
    const key = Object.assign(new Node(), { name: 'key', width: GRIP, height: GRIP, position, startPos: position });
    key.add(Object.assign(icon.copy(), { x: 0, y: 0 }));
    icon.opacity = 0;
    callback(level.node.add(key, { z: Math.max(...overlays.map(({ z }) => z)) + 1 }), () => {
      // Behind the dialog that opens, and still in front of the top bar.
      key.z = topbarNodeLocalZOrder + 1;
      AudioManager.Instance.playEffectWX('click');
      openDialog('LevelTipsCards');
    });
  });
}
