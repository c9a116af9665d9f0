/** Level orders whose buttons stay away until the player has found a gesture. No screen has such a button yet. */
import type { Component } from '#engine/component';
import type { Finger } from '#engine/fingers';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import { read, write } from '#engine/storage';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';

const LONG_ENOUGH = 0.2;
/** Moves of one finger. */
const RUBS = { kuaishou: 50, elsewhere: 80 };

type LevelOrderButton = `btnLevelOrder${22 | 23 | 24 | 25 | 26 | 27 | 28}`;
type Thing = 'hero' | 'house' | 'wifeLayerOther' | 'easterEggLevelOrder28ActiveToucher' | LevelOrderButton;
/** A thing that it lacks is never hit. */
type Screen = Component & { readonly [T in Thing]?: Node };
type Gesture = (screen: Screen, found: () => void) => void;

const gestures = {
  23: heldTogether('btnLevelOrder22', 'hero'),
  24: heldTogether('btnLevelOrder23', 'wifeLayerOther'),
  25: heldTogether('btnLevelOrder24', 'hero'),
  26: heldTogether('btnLevelOrder24', 'wifeLayerOther'),
  27: heldTogether('house', 'hero'),
  28: rubbedAway('easterEggLevelOrder28ActiveToucher'),
};

interface Context {
  readonly startScene: Screen;
  readonly showOldLevelOrder: boolean;
  readonly isOnMarket: boolean;
}

/** Once for each visit of the screen. What was found stays found; the operators may also give it away. */
export function hideOrder(order: keyof typeof gestures, { startScene, showOldLevelOrder, isOnMarket }: Context): void {
  const button = startScene[`btnLevelOrder${order}`];
  if (!button) return;
  const key = `StartScene.btnLevelOrder${order}Active`;
  if (!OnlineConfig.Instance.order(order).levelOrderActiveControl.useEasterEggOperation) write(key, '1');
  const offered = showOldLevelOrder && isOnMarket;
  const known = read(key) !== '';
  button.active = offered && known;
  if (known) return;
  gestures[order](startScene, () => {
    write(key, '1');
    button.active = offered;
    if (offered) Toast.show(`已解锁${LevelOrderManager.titles[order] ?? ''}`);
  });
}

/** Two fingers held on two things. When that succeeds, neither thing hears their lift. */
function heldTogether(...things: readonly [Thing, Thing]): Gesture {
  return (screen, found) => {
    const held: (Finger | undefined)[] = [];
    let done = false;
    const check = () => {
      done = things.every((_, i) => held[i]?.down);
      if (done) found();
    };
    const listener = { capture: true, owner: screen };
    screen.node.on(
      'start',
      ({ finger, point }) => {
        if (done) return;
        things.forEach((thing, i) => {
          if (!held[i]?.down && screen[thing]?.covers(point)) held[i] = finger;
        });
        if (held.some((one) => one?.down)) screen.after(LONG_ENOUGH, check);
      },
      listener,
    );
    screen.node.on(
      ['end', 'cancel'],
      (event) => {
        if (!held.includes(event.finger)) return;
        screen.cancel(check);
        if (done && event.phase === 'end') event.stop();
      },
      listener,
    );
  };
}

/** One touch that rubs a thing long enough, and lifts over it. */
function rubbedAway(thing: Thing): Gesture {
  return (screen, found) => {
    const node = screen[thing];
    if (!node) {
      log.warn(`There is no "${thing}" to rub`);
      return;
    }
    let moves = 0;
    node.on(['start', 'move', 'end', 'cancel'], (event) => {
      const enough = moves >= (hosts.kuaishou ? RUBS.kuaishou : RUBS.elsewhere);
      moves = event.phase === 'move' ? moves + 1 : 0;
      if (event.phase !== 'end' || !enough) return;
      found();
      event.stop();
      node.destroy();
    });
  };
}
