/** What the dialogs round a level have in common. */
import { eased, scaleTo } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { shield } from '#engine/fingers';
import { findNode, Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { button, curtain, layer, type Part, type Place, picture, type SceneParts } from '#engine/scene';
import { AudioManager } from '#shell/audioManager';
import { EagerResRequirer } from '#shell/resRequirer';
import { Toast } from '#shell/toast';
import { type ButtonLook, CaptionButton } from '../scene/buttons';

/** The base of all that opens over a level or a screen. */
export abstract class Dialog extends EagerResRequirer {}

/** Waits in its level, unseen, until its node is made active. */
export abstract class WaitingDialog extends Dialog {
  /** The number of its level; 0 until it has been told. */
  level = 0;

  abstract opened(): void;

  /** Comes once, right after the dialog was added. */
  setLevelIndex(level: number): void {
    this.level = level;
    this.node.active = false;
  }
  override onEnable(): void {
    if (this.level !== 0) this.opened();
  }
  readonly shut = (): void => {
    this.node.active = false;
  };
}
/** It may still be on its way, when the button that opens it is there already. */
export function openDialog(name: 'LevelTips' | 'LevelTipsCards'): void {
  const dialog = findNode(`Canvas/${name}`);
  if (dialog) dialog.active = true;
  else Toast.show('网络异常，请稍后重试');
}

/**
 * A sheet of paper with a title and a close button, before a dark curtain. They show together, as one `container`,
 * and let no touch through to the level.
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
    // Also what a disabled button leaves alone ends here.
    shield(container);
    return container;
  };
  return { ...layer(parts), make };
}

export const paper = (height: number): Part<Picture> => ({
  make: (dialog) => {
    const node = Object.assign(new Picture(), { slices: { left: 45, right: 45, top: 45, bottom: 45 } });
    node.show(dialog.addressOf('commentImage.smallbg'));
    return Object.assign(node, { height });
  },
});

/** As `onClick`, with the sound of a click. */
export function onAudibleClick(node: Node, act: () => void): void {
  onClick(node, () => {
    AudioManager.Instance.playEffectWX('click');
    act();
  });
}

interface How extends Place {
  /** Green for the way on. */
  readonly look?: ButtonLook;
  readonly width?: number;
}
/** As wide as it is told, so that those side by side are alike. */
export function captionButton(caption: string, { look = 'amber', width = 180, ...place }: How): Part<CaptionButton> {
  return { make: (dialog) => new CaptionButton(dialog, caption, { look, width }), place };
}

/** Dialogs come with a little spring. While the game pauses nothing moves, so there they just stand. */
export function springUp(container: Node): void {
  if (engine.paused) return;
  container.scale = 0.85;
  container.runAs('spring', eased(scaleTo(1, 0.25), 'backOut'));
}
