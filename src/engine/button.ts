/** Buttons and toggles: components that turn touches on their node into clicks. */
import { Component } from './component';
import { engine } from './engine';
import { type Finger, type FingerEvent, phases } from './fingers';
import { attempt } from './log';
import type { Node } from './node';

/** Darkens a pressed button. */
const PRESSED_TINT = 0xd0d0d0;

/**
 * Makes its node a button: a finger that comes down and lifts on it clicks. Touches on an enabled button don't bubble
 * further.
 */
export class Button extends Component {
  /** Whether the button reacts; a disabled one lets touches bubble on. Default: true. */
  enabled = true;
  /** Called in order with the `'end'` event of each click. `onClick` adds one. */
  readonly listeners: ((event: FingerEvent) => void)[] = [];
  #held: { readonly finger: Finger; readonly tint: number } | undefined;

  override onLoad(): void {
    this.node.on(phases, (event) => this.#onTouch(event), { owner: this });
  }
  override update(): void {
    // The release never arrives when the finger's owner was destroyed.
    if (this.#held && !this.#held.finger.down) this.#release();
  }
  override onDisable(): void {
    this.#release();
  }

  #onTouch(event: FingerEvent): void {
    if (!this.enabled) return;
    event.stop();
    if (event.phase === 'start') this.#press(event.finger);
    if (event.phase === 'end' || event.phase === 'cancel') this.#release();
    // No click if another finger has meanwhile hidden the button or opened something over it.
    const reached = engine.root && engine.fingers.ownerAt(event.point, engine.root) === event.owner;
    if (event.phase === 'end' && reached) this.click(event);
  }

  /** Delivers one click. */
  protected click(event: FingerEvent): void {
    for (const listener of [...this.listeners]) attempt(`The click on "${this.node.name}"`, () => listener(event));
  }

  #press(finger: Finger): void {
    this.#release();
    this.#held = { finger, tint: this.node.tint };
    this.node.tint = PRESSED_TINT;
  }
  #release(): void {
    // A tint that was set meanwhile stays.
    if (this.#held && this.node.tint === PRESSED_TINT) this.node.tint = this.#held.tint;
    this.#held = undefined;
  }
}

/** A button whose `checked` changes with each click. */
export class Toggle extends Button {
  #checked = false;
  /** Whether the toggle is on. Each change is told to its node as `'toggle'`. Default: false. */
  get checked(): boolean {
    return this.#checked;
  }
  set checked(checked: boolean) {
    if (checked === this.#checked) return;
    this.#checked = checked;
    this.node?.tell('toggle', checked);
  }
  protected override click(event: FingerEvent): void {
    this.checked = !this.checked;
    super.click(event);
  }
}

/**
 * Adds a click listener to a node, and makes the node a `Button` if it isn't one yet.
 *
 * @example
 * onClick(this.close, () => this.node.destroy());
 */
export function onClick(node: Node, listener: (event: FingerEvent) => void): Button {
  const button = node.get(Button) ?? node.attach(Button);
  button.listeners.push(listener);
  return button;
}
