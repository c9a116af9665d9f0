/** Wives who stand behind something that the player can carry away. */
import type { Component } from '#engine/component';
import { type Box, meets } from '#engine/geometry';
import { deepBox, type Node } from '#engine/node';
import type { wifeManager } from '../wife/wifeManager';
import { carry } from './carry';
import { growPanel, hiddenFigure, isFound, isIn, levelIn, offerWife } from './hiding';
import type { GrowPanel, StartScreen } from './screens';

/** The size of a wife's figure at scale 1, in design units. */
const FIGURE = { width: 90, height: 145 };

interface Hiding {
  readonly id: number;
  readonly figure: wifeManager;
  /** The thing in front of her. Both have the same parent. */
  readonly cover: Node;
  /** Takes the finger; it lies in `cover`. */
  readonly toucher: Node;
  /** How long the finger has to rest on it, in seconds. */
  readonly rest: number;
  readonly allowed: () => boolean;
}

/** Shows a wife once the thing in front of her is out of her way, and offers her when the finger lifts. */
function hideBehind(owner: Component, { id, figure, cover, toucher, rest, allowed }: Hiding): void {
  const { node } = figure;
  const place: Box = { x: node.x - FIGURE.width / 2, y: node.y, ...FIGURE };
  const hide = () => {
    node.active = false;
  };
  carry(owner, {
    touched: toucher,
    carried: cover,
    rest,
    allowed: () => !isFound(id) && allowed(),
    onMove() {
      if (node.active || meets(cover.parentBox, place)) return;
      Object.assign(node, { active: true, z: cover.z + 1 });
      figure.init(id);
    },
    onDrop(far) {
      if (!node.active) return;
      if (far) offerWife(id, { onReceived: hide, onClose: hide });
      else hide();
    },
  });
}

/** Hides wife 17 behind the start button. */
export function behindStartButton({ startScene }: { startScene: StartScreen }): void {
  const { bt: cover, easterEggWifeToucher: toucher, button3_easterEggWife: place } = startScene;
  place.position = { x: cover.x, y: cover.y - FIGURE.height / 2 };
  const figure = hiddenFigure(place);
  hideBehind(startScene, { id: 17, figure, cover, toucher, rest: 0.25, allowed: () => levelIn(2) > 0 });
}

/** Hides wife 44 behind the button of the garden. */
export function behindGardenButton({ startSceneGrowSystem }: { startSceneGrowSystem: GrowPanel }): void {
  const { garden } = startSceneGrowSystem;
  const { easterEggWife: figure, easterEggWifeToucher: toucher, wifeLayerOtherBtnNode: cover } = garden;
  hideBehind(garden, { id: 44, figure, cover, toucher, rest: 0.5, allowed: () => levelIn(15) > 12 });
}

/** Hides a wife behind the button of a level order. She peeps out after a long press. */
export const behindOrderButton =
  ({ id, order, above }: { readonly id: number; readonly order: number; readonly above: number }) =>
  ({ startScene }: { startScene: StartScreen }): void => {
    const button = startScene[`btnLevelOrder${order}`];
    if (!button) return;
    const { node, style } = startScene;
    const figure = hiddenFigure();
    node.add(figure.node, { index: style.node.index });
    carry(startScene, {
      // The drawer of buttons must not scroll away with the finger, so its touches are watched from outside.
      touched: node,
      carried: button,
      rest: 0.5,
      allowed: ({ owner }) =>
        isIn(owner, button) && !style.moreOldLevelOrderBtns.busy && !isFound(id) && levelIn(order) > above,
      onReady() {
        const { x, y, width, height } = deepBox(button);
        const position = node.fromWorld({ x: x + width / 2, y });
        Object.assign(figure.node, { position, scale: Math.min(1, height / FIGURE.height), z: 0, active: true });
        figure.init(id);
      },
      onMove(far) {
        if (far) figure.node.z = style.node.z + 1;
      },
      onDrop(far) {
        figure.node.active = false;
        if (far) offerWife(id);
      },
    });
  };

/** Lets wife 31 come when two fingers carry the start button into the house, once in each visit of the start scene. */
export function startButtonToHouse({ startScene }: { startScene: StartScreen }): void {
  const { bt: carried, easterEggWifeToucher: touched } = startScene;
  let offered = false;
  carry(startScene, {
    touched,
    carried,
    rest: 0.25,
    fingers: 2,
    allowed: () => !offered && !isFound(31) && levelIn(6) > 5,
    onDrop(far) {
      const house = growPanel()?.house.node;
      if (!far || !house || !meets(deepBox(carried), deepBox(house))) return;
      offered = true;
      offerWife(31);
    },
  });
}
