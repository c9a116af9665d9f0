/** The base classes and scene parts that dialogs share. */
import { eased, scaleTo } from '#engine/actions';
import { onClick } from '#engine/button';
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { shield } from '#engine/fingers';
import { findPrefab } from '#engine/loader';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { button, curtain, layer, type Part, type Place, picture, type SceneParts } from '#engine/scene';
import { AudioManager } from '#shell/audioManager';
import { EagerResRequirer } from '#shell/resRequirer';
import { Toast } from '#shell/toast';
import { CaptionButton, type CaptionButtonOptions } from '../scene/buttons';

/** The base of everything that opens over a level or a screen. Shows each of its pictures as soon as it arrives. */
export abstract class Dialog extends EagerResRequirer {}

/** A dialog that is added to its level hidden, and opens each time its node is made active. */
export abstract class WaitingDialog extends Dialog {
  /** The number of the dialog's level; 0 until `setLevelIndex`. */
  level = 0;

  /** Called each time the dialog opens. */
  abstract opened(): void;

  /** Stores the level's number and hides the dialog. Called once, right after the dialog is added. */
  setLevelIndex(level: number): void {
    this.level = level;
    this.node.active = false;
  }

  /** Calls `opened`, except when the dialog is first added. */
  override onEnable(): void {
    if (this.level !== 0) this.opened();
  }

  /** Hides the dialog. Can be passed as a callback. */
  readonly shut = (): void => {
    this.node.active = false;
  };
}

/** Opens a waiting dialog of the running level, or shows a toast if that dialog has not been loaded yet. */
export function openDialog(name: 'LevelTips' | 'LevelTipsCards'): void {
  const dialog = findPrefab(`levels/${name}`);
  if (dialog) dialog.node.active = true;
  else Toast.show('网络异常，请稍后重试');
}

/**
 * A scene part: a sheet of paper with a title, a `close` button and the parts `inside`, in front of a dark curtain. It
 * lets no touch through to the level.
 * @param title The key of the title's picture.
 * @param height The height of the paper, in units.
 */
export function sheet<const I extends SceneParts>(title: string, height: number, inside: I) {
  const parts = {
    touchEventPropagationStopper: curtain(),
    background: paper(height),
    ...inside,
    title: picture(title, { y: height / 2 }),
    close: button('dialog.close', { x: 212, y: height / 2 - 12 }),
  };
  const make = () => {
    const container = new Node();
    // Also stops the touches that a disabled button lets through.
    shield(container);
    return container;
  };
  return { ...layer(parts), make };
}

/** A scene part: the paper of a dialog, stretched to `height` units, and to `width` if that is given. */
export const paper = (height: number, width?: number): Part<Picture> => ({
  make: (dialog) => {
    const node = Object.assign(new Picture(), { slices: { left: 45, right: 45, top: 45, bottom: 45 } });
    node.show(dialog.addressOf('commentImage.smallbg'));
    return Object.assign(node, { height }, width && { width });
  },
});

/** Makes `node` a button like `onClick`, and plays the click sound before each callback. */
export function onAudibleClick(node: Node, callback: () => void): void {
  onClick(node, () => {
    AudioManager.Instance.playEffectWX('click');
    callback();
  });
}

/** A scene part: a dialog's button with a caption. Its width defaults to 180 units, so that neighbours match. */
export function captionButton(
  caption: string,
  { colour = 'amber', width = 180, ...place }: Place & CaptionButtonOptions,
): Part<CaptionButton> {
  return { make: (dialog) => new CaptionButton(dialog, caption, { colour, width }), place };
}

/** Lets a dialog spring from 85% to its full size. Does nothing while the game is paused, since no action runs then. */
export function springUp(container: Node): void {
  if (engine.paused) return;
  container.scale = 0.85;
  container.runAs('spring', eased(scaleTo(1, 0.25), 'backOut'));
}

/**
 * Keeps touches from `node` for some `seconds` (default: 0.35). Called when something opens: the second half of a
 * double tap would press what has come under the finger.
 */
export function ignoreDoubleTap(owner: Component, node = owner.node, seconds = 0.35): void {
  node.ignoresTouches = true;
  const takeTouches = () => {
    node.ignoresTouches = false;
  };
  // `after` would stand still if what has opened pauses the game.
  engine.later(seconds, owner.guard(takeTouches));
}
