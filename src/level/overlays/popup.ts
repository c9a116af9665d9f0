/** Where a popup opens: a dialog that any screen may show in front of itself. */
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';

/** Where a popup is added to the scene. Everything may be left out. */
export interface PopupPlace {
  /** The node that receives the popup. Default: the root of the running scene. */
  readonly parent?: Node | undefined;
  /** The popup's position in the space of its parent, in units. Default: the parent's origin. */
  readonly position?: Point | undefined;
  /** The popup's z under its parent. Default: in front of all overlays of a level, and behind toasts. */
  readonly zIndex?: number | undefined;
}

/** The z of a popup, in front of the overlays of a level. */
const FRONT = 32667;

/**
 * Adds the popup's node to the scene, unless one of its name is open: a second tap may have requested it again while it
 * was loading. Returns whether it was added.
 */
export function placePopup(popup: Node, options: PopupPlace = {}): boolean {
  const { parent = engine.root, position, zIndex = FRONT } = options;
  if (!parent || parent.child(popup.name)) return false;
  if (position) popup.position = position;
  parent.add(popup, { z: zIndex });
  return true;
}
