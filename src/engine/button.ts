import { Component } from './component';
import { engine } from './engine';
import { type Finger, type FingerEvent, phases } from './fingers';
import type { Point } from './geometry';
import { attempt } from './log';
import type { Node } from './node';
import { Picture } from './picture';

export interface Click {
  readonly event: FingerEvent;
  readonly point: Point;
  readonly node: Node;
  readonly data?: string | undefined;
}
export interface ClickHandler {
  readonly act: (click: Click) => void;
  /** Handed on with the click; may be rewritten at run time. */
  data?: string;
}

/** How much darker a pressed button is that has no look of its own for it. */
const PRESSED = 0xd0d0d0;

/** Answers when a finger lifts over its node, or over what lies in it. Takes the touches that it answers. */
export class Button extends Component {
  enabled = true;
  /** The address of its pressed look. */
  pressed: string | undefined;
  readonly clicks: ClickHandler[] = [];
  #held: { readonly finger: Finger; readonly undo: () => void } | undefined;

  override onLoad(): void {
    this.node.on(phases, (event) => this.#listener(event), { owner: this });
  }
  override update(): void {
    // The release never arrives when the finger's owner was destroyed.
    if (this.#held && !this.#held.finger.down) this.#release();
  }
  override onDisable(): void {
    this.#release();
  }

  #listener(event: FingerEvent): void {
    if (!this.enabled) return;
    event.stop();
    if (event.phase === 'start') this.#press(event.finger);
    if (event.phase === 'end' || event.phase === 'cancel') this.#release();
    // What another finger has opened over it, or hidden, keeps this one from it.
    const reached = engine.root && engine.fingers.ownerAt(event.point, engine.root) === event.owner;
    if (event.phase === 'end' && reached) this.click(event);
  }
  protected click(event: FingerEvent): void {
    const click = { event, point: event.point, node: this.node };
    this.node.tell('click', click);
    for (const { act, data } of [...this.clicks]) {
      attempt(`The click on "${this.node.name}"`, () => act({ ...click, data }));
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
      node.tint = PRESSED;
      this.#held = { finger, undo: () => node.tint === PRESSED && Object.assign(node, { tint }) };
    }
  }
  #release(): void {
    this.#held?.undo();
    this.#held = undefined;
  }
}

/** A button that stays pressed until the next click; its node tells 'toggle'. */
export class Toggle extends Button {
  #checked = false;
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

/** Makes the node a button, if it isn't one yet, and adds what a click does. */
export function onClick(node: Node, act: (click: Click) => void): Button {
  const button = node.get(Button) ?? node.attach(Button);
  button.clicks.push({ act });
  return button;
}
