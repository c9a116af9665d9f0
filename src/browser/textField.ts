/** Real input fields over the boxes of the stage. */
import { engine } from '#engine/engine';
import { INK } from '#engine/label';
import { worldBox } from '#engine/node';
import type { TextBox } from '#engine/textBox';
import type { Stage } from './stage';
import { cssColour } from './textCanvas';

/** Some phones enlarge the whole page, for good, when smaller writing is typed. */
const READABLE = 16;

export class TextField {
  #open: { readonly box: TextBox; readonly input: HTMLInputElement } | undefined;
  /** A box that asked during a press: the browser opens the keyboard only in a lift. */
  #waiting: TextBox | undefined;
  /** Whether a lift is being told to the game. */
  #lifting = false;

  constructor(private readonly stage: Stage) {}

  open(box: TextBox): void {
    if (this.#lifting || engine.fingers.down.length === 0) this.#show(box);
    else this.#waiting = box;
  }
  close(box: TextBox): void {
    if (this.#waiting === box) this.#waiting = undefined;
    if (this.#open?.box === box) this.finish();
  }
  get typing(): boolean {
    return this.#open !== undefined;
  }

  /** The game hears of a lift: what it opens now gets the keyboard. */
  lift(tell: () => void): void {
    this.#lifting = true;
    try {
      tell();
      if (this.#waiting?.node.inPlay) this.#show(this.#waiting);
    } finally {
      this.#lifting = false;
      this.#waiting = undefined;
    }
  }

  /** Takes over the text and shuts the field. */
  finish(byReturn = false): void {
    const open = this.#open;
    if (!open) return;
    this.#open = undefined;
    open.box.typed(open.input.value);
    open.input.remove();
    this.stage.typingIn = undefined;
    this.stage.fit();
    // Last, for it may open the next field.
    open.box.ended(byReturn);
  }

  /** Keeps the field over its box, which may move. */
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
      fontSize: `${Math.max(READABLE, open.box.fontSize * scale)}px`,
    });
  }

  #show(box: TextBox): void {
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
      // What is too long goes, but never under the hands of an input method.
      if (!composing && input.value !== box.text) input.value = box.text;
    };
    input.addEventListener('input', (event) => typed((event as InputEvent).isComposing));
    input.addEventListener('compositionend', () => typed(false));
    input.addEventListener('keydown', (event) => {
      if (event.key === 'Enter' && !event.isComposing) this.finish(true);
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
