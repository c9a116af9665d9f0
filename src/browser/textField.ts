/** Lays a real `<input>` over a scene's text box while it is typed in. */
import { engine } from '#engine/engine';
import { INK } from '#engine/label';
import { worldBox } from '#engine/node';
import type { TypingBox } from '#engine/platform';
import type { Stage } from './stage';
import { cssColour } from './textCanvas';

/** In CSS pixels. Some phones zoom the whole page, and stay zoomed, when a field has a smaller font. */
const MIN_FONT_SIZE = 16;

/** The page's one input field, which serves each `TextBox` in turn. */
export class TextField {
  #open: { readonly box: TypingBox; readonly input: HTMLInputElement } | undefined;
  /** A box that was opened during a press. It waits for the lift, since only then does a browser show the keyboard. */
  #waiting: TypingBox | undefined;
  /** Whether `duringLift` is running. */
  #lifting = false;

  constructor(private readonly stage: Stage) {}

  /** Shows the field over `box`: at once, or with the next lift if a finger is down. */
  open(box: TypingBox): void {
    if (this.#lifting || engine.fingers.down.length === 0) this.#show(box);
    else this.#waiting = box;
  }
  /** Closes the field if it belongs to `box`. */
  close(box: TypingBox): void {
    if (this.#waiting === box) this.#waiting = undefined;
    if (this.#open?.box === box) this.finish();
  }
  /** Whether the field is open. */
  get typing(): boolean {
    return this.#open !== undefined;
  }

  /** Calls `lift`, which tells the game of a lifted finger, then shows the field for a box that was waiting. */
  duringLift(lift: () => void): void {
    this.#lifting = true;
    try {
      lift();
      if (this.#waiting?.node.inPlay) this.#show(this.#waiting);
    } finally {
      this.#lifting = false;
      this.#waiting = undefined;
    }
  }

  /** Gives the field's text to its box and closes the field. `byReturn` says that Enter was pressed. */
  finish(byReturn = false): void {
    const open = this.#open;
    if (!open) return;
    this.#open = undefined;
    open.box.typed(open.input.value);
    open.input.remove();
    this.stage.typingIn = undefined;
    this.stage.fit();
    // Called last, because a listener may open the next field.
    open.box.ended(byReturn);
  }

  /** Keeps the field over its box, which may move. Call once a frame. */
  follow(): void {
    const open = this.#open;
    if (!open) return;
    const { x, y, width, height } = worldBox(open.box.node);
    const { scale } = this.stage;
    Object.assign(open.input.style, {
      left: `${x * scale}px`,
      bottom: `${y * scale}px`,
      width: `${width * scale}px`,
      height: `${height * scale}px`,
      fontSize: `${Math.max(MIN_FONT_SIZE, open.box.fontSize * scale)}px`,
    });
  }

  #show(box: TypingBox): void {
    this.finish();
    const input = document.createElement('input');
    Object.assign(input, {
      type: 'text',
      value: box.text,
      placeholder: box.placeholder,
      autocomplete: 'off',
      spellcheck: false,
    });
    input.enterKeyHint = 'done';
    input.style.font = `${box.fontSize}px Quorvane, sans-serif`;
    input.style.color = cssColour(INK);
    const typed = (composing: boolean) => {
      box.typed(input.value);
      // The box cuts text that is too long, but the field must not change while an input method composes.
      if (!composing && input.value !== box.text) input.value = box.text;
    };
    input.addEventListener('input', (event) => typed((event as InputEvent).isComposing));
    input.addEventListener('compositionend', () => typed(false));
    input.addEventListener('keydown', (event) => {
      // Safari ends the composition before it reports the Enter that confirmed it. The key code 229 still tells.
      if (event.key === 'Enter' && !event.isComposing && event.keyCode !== 229) this.finish(true);
    });
    input.addEventListener('blur', () => this.#open?.input === input && this.finish());
    this.#open = { box, input };
    this.stage.element.append(input);
    this.stage.typingIn = worldBox(box.node);
    this.follow();
    box.began();
    input.focus();
    this.stage.fit();
  }
}
