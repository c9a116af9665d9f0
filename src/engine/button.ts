/** Buttons and toggles: components that turn touches on their node into clicks. */
import { Component } from './component';
import { engine } from './engine';
import { type Finger, type FingerEvent, phases } from './fingers';
import type { Point } from './geometry';
import { attempt } from './log';
import type { Node } from './node';
import { Picture } from './picture';

/** The argument of a click listener. */
export interface Click {
  /** The finger's `'end'` event. */
  readonly event: FingerEvent;
  /** Where the finger lifted, in world space. */
  readonly point: Point;
  /** The button's node. */
  readonly node: Node;
  /** The `data` of the handler that is being called. */
  readonly data?: string | undefined;
}

/** An entry of `Button.clicks`. */
export interface ClickHandler {
  /** Called with each click. */
  readonly listener: (click: Click) => void;
  /** Passed on as `Click.data`; may be changed at run time. */
  data?: string;
}

/** Darkens a pressed button that has no `pressed` picture. */
const PRESSED_TINT = 0xd0d0d0;

/**
 * Makes its node a button: a finger that comes down and lifts on it clicks. Each click is told to the node as
 * `'click'`, then to `clicks`. Touches on an enabled button don't bubble further.
 */
export class Button extends Component {
  /** Whether the button reacts; a disabled one lets touches bubble on. Default: true. */
  enabled = true;
  /** The address of the picture shown while the button is held. Default: none, the node is darkened instead. */
  pressed: string | undefined;
  /** The handlers of a click, called in order. `onClick` adds one. */
  readonly clicks: ClickHandler[] = [];
  #held: { readonly finger: Finger; readonly undo: () => void } | undefined;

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
    const click = { event, point: event.point, node: this.node };
    this.node.tell('click', click);
    for (const { listener, data } of [...this.clicks]) {
      attempt(`The click on "${this.node.name}"`, () => listener({ ...click, data }));
    }
  }

  #press(finger: Finger): void {
    this.#release();
    const { node, pressed } = this;
    const { tint } = node;
    if (pressed && node instanceof Picture) {
      const { url } = node;
      node.show(pressed, { keepSize: true });
      this.#held = { finger, undo: () => node.url === pressed && node.show(url, { keepSize: true }) };
    } else {
      node.tint = PRESSED_TINT;
      this.#held = { finger, undo: () => node.tint === PRESSED_TINT && Object.assign(node, { tint }) };
    }
  }
  #release(): void {
    this.#held?.undo();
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
export function onClick(node: Node, listener: (click: Click) => void): Button {
  const button = node.get(Button) ?? node.attach(Button);
  button.clicks.push({ listener });
  return button;
}
