import type { Component } from '#engine/component';
import type { Finger } from '#engine/fingers';
import type { Node } from '#engine/node';
import { read, write } from '#engine/storage';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { Toast } from '#shell/toast';

const LONG_ENOUGH = 0.2;

/** Keeps the button of a level order away until the player has once done this: `found` shows it for ever. */
export function hideOrder(order: number, button: Node, gesture: (found: () => void) => void): void {
  const key = `StartScene.btnLevelOrder${order}Active`;
  button.active = read(key) !== '';
  if (button.active) return;
  gesture(() => {
    write(key, '1');
    button.active = true;
    Toast.show(`已解锁${LevelOrderManager.titles[order] ?? ''}`);
  });
}

/** Two fingers held on two things of a screen. Once that has succeeded, neither thing hears their lift. */
export function heldTogether(screen: Component, things: readonly [Node, Node], act: () => void): void {
  const held: (Finger | undefined)[] = [];
  let done = false;
  const check = () => {
    if (done || !things.every((_, i) => held[i]?.down)) return;
    done = true;
    act();
  };
  const hear = { capture: true, owner: screen };
  screen.node.on(
    'start',
    ({ finger, point }) => {
      things.forEach((thing, i) => {
        if (!held[i]?.down && thing.inPlay && thing.covers(point)) held[i] = finger;
      });
      if (held.some((one) => one?.down)) screen.after(LONG_ENOUGH, check);
    },
    hear,
  );
  screen.node.on('end', (event) => done && held.includes(event.finger) && event.stop(), hear);
}
