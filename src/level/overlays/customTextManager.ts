/** `customNames`, the scene part with which the player names a level's characters. It loads the dialog for that. */
import { Component } from '#engine/component';
import { gameEvents } from '#engine/events';
import type { Label } from '#engine/label';
import type { PrefabNode } from '#engine/loader';
import { Node } from '#engine/node';
import { curtain, type LabelOptions, label, type Part, scene } from '#engine/scene';
import { Toast } from '#shell/toast';
import { loadDialog } from '#shell/waitingSign';
import type { NamesOptions } from './customTextScene';

/** The seconds after which a dialog that failed to load is requested again. */
const RETRY_SECONDS = 3;

/**
 * Covers a level until the player has closed the dialog, and writes the names that were chosen beside the characters.
 */
export class CustomTextManager extends Component.on(scene({ curtain: curtain() })) {
  /** The level that is covered. */
  declare readonly level: Component & { readonly customLabel?: readonly Label[] };
  /** The number of characters, from 1 to 10. */
  declare readonly count: number;
  declare readonly options: NamesOptions;

  /** Asks for the dialog, and waits for the names. */
  override onLoad(): void {
    const write = (names: readonly string[]) => {
      for (const [i, label] of (this.level.customLabel ?? []).entries()) label.text = names[i] ?? label.text;
    };
    gameEvents.on('CustomText', write, this.level);
    this.#open();
  }

  /** Without the dialog the level can't begin, so a failure is followed by another try. */
  #open(): void {
    const { node, level, count, options } = this;
    const open = (root?: PrefabNode<'levels/CustomTextLayer2'>) => {
      if (!root) {
        Toast.show('网络异常，请稍后重试');
        this.after(RETRY_SECONDS, () => this.#open());
        return;
      }
      const keys = options.iconsString?.length ? options.iconsString : ['customIcon'];
      const icons = keys.flatMap((key) => level.addressOf(key) ?? []);
      // A character that the player leaves unnamed keeps its name.
      const defaultNames = level.customLabel?.map(({ text }) => text) ?? [];
      Object.assign(root.components[0], { inputBoxLength: count, icons, options, defaultNames });
      node.add(root);
    };
    loadDialog('levels/CustomTextLayer2', this.guard(open));
  }
}

/**
 * A scene part: a dialog that covers the level at first and lets the player name `count` characters, 1 to 10. The level
 * needs a picture with the key `customIcon`, which the dialog shows. The names go to the scene's list of labels
 * `customLabel`. To record the screen only after the dialog, the level sets `shouldDelayAutoStartRecord`.
 * @param options The story's premise, other pictures and places. Default: none.
 * @example
 * const scene = levelScene('谁在说谎？', { customLabel: [label('小美'), label('小帅')], names: customNames(2) });
 */
export const customNames = (count: number, options: NamesOptions = {}): Part<Node> => ({
  make: (level) => new Node().attach(CustomTextManager, { kind: 'CustomTextManager', level, count, options }).node,
  place: { z: Infinity },
});

/** A scene part: the label of a character that the player can name. Five wide characters take 130 units. */
export const nameTag = (name: string, place: LabelOptions = {}) => label(name, { fontSize: 26, ...place });
