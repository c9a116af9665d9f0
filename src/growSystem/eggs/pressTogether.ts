/** Wives who come when two things are held at the same time. */
import type { Component } from '#engine/component';
import type { FingerEvent } from '#engine/fingers';
import { holds } from '#engine/geometry';
import { heldTogether } from '#engine/heldTogether';
import { deepBox, type Node } from '#engine/node';
import { growPanel, isFound, isIn, levelIn, offerWife } from './hiding';
import type { GrowPanel, StartScreen } from './screens';

/** Who comes, and from which progress on: the highest open level of level order `order` must lie above `above`. */
interface Wife {
  readonly id: number;
  readonly order: number;
  readonly above: number;
  /** Offers her only once in each visit of the start scene. Default: again after the player has left her. */
  readonly once?: boolean;
}

type Thing = (touch: FingerEvent) => boolean;

/** The things that stand in the valley. They need not take touches, nor be seen: the garden's button never is. */
const inValley = {
  hero: (panel: GrowPanel) => panel.hero.node,
  house: (panel: GrowPanel) => panel.house.node,
  garden: (panel: GrowPanel) => panel.garden.wifeLayerOtherBtnNode,
};

const valleyThing =
  (name: keyof typeof inValley): Thing =>
  ({ owner, point }) => {
    const panel = growPanel();
    return panel !== undefined && !isOverScene(owner) && holds(deepBox(inValley[name](panel)), point);
  };

/** Whether a node belongs to a dialog over the running scene. Dialogs are added at a higher z. */
function isOverScene(node: Node): boolean {
  let top = node;
  while (top.parent?.parent) top = top.parent;
  return top.parent !== undefined && top.z > 0;
}

function comesTo(owner: Component, things: readonly [Thing, Thing], { id, order, above, once }: Wife): void {
  if (isFound(id)) return;
  heldTogether(owner, {
    within: owner.node.parent ?? owner.node,
    things,
    allowed: () => !isFound(id) && levelIn(order) > above,
    found: (again) => offerWife(id, once ? {} : { onClose: again }),
  });
}

/** Hides a wife who comes when the start button is held together with a thing in the valley. */
export const withStartButton =
  (thing: keyof typeof inValley, wife: Wife) =>
  ({ startScene }: { startScene: StartScreen }): void =>
    comesTo(startScene, [({ owner }) => isIn(owner, startScene.bt), valleyThing(thing)], wife);

/** Hides a wife who comes when the button of her level order is held together with a thing in the valley. */
export const withOrderButton =
  (thing: keyof typeof inValley, wife: Wife) =>
  ({ startScene }: { startScene: StartScreen }): void => {
    const button = startScene[`btnLevelOrder${wife.order}`];
    if (button) comesTo(startScene, [({ owner }) => isIn(owner, button), valleyThing(thing)], wife);
  };

/** Hides a wife who comes when hero and house are held together. */
export const withHeroAndHouse =
  (wife: Wife) =>
  ({ startSceneGrowSystem }: { startSceneGrowSystem: GrowPanel }): void =>
    comesTo(startSceneGrowSystem, [valleyThing('hero'), valleyThing('house')], wife);
