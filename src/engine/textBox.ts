/** Text input. The typing itself happens in a native input that the platform lays over the node. */
import { Component } from './component';
import { engine } from './engine';
import { phases } from './fingers';
import { INK, Label } from './label';
import type { TypingBox } from './platform';

/**
 * Makes its node a box to type into. The node is told `'began'`, `'changed'` (with the text), `'ended'`, and after that
 * `'return'` if the return key ended the typing.
 */
export class TextBox extends Component implements TypingBox {
  /** The most characters that the box accepts. Default: no limit. */
  maxLength: number | undefined;
  /** The font size in design units; set it before `onLoad`. Default: 40. */
  fontSize = 40;
  /** Whether the platform's input is open for this box. */
  typing = false;
  #enabled = true;
  #text = '';
  #placeholder = '';
  #label: Label | undefined;

  override onLoad(): void {
    this.#label = this.node.add(new Label('', this.fontSize));
    this.#updateLabel();
    this.node.on(
      phases,
      (event) => {
        event.stop();
        if (event.phase === 'end') this.focus();
      },
      { owner: this },
    );
  }
  override onDisable(): void {
    if (this.typing) engine.platform.textField.close(this);
  }

  /** Whether the box can be typed into. Setting it to false also ends the typing, and keeps the text. Default: true. */
  get enabled(): boolean {
    return this.#enabled;
  }
  set enabled(enabled: boolean) {
    this.#enabled = enabled;
    if (!enabled && this.typing) engine.platform.textField.close(this);
  }

  /** The text in the box, unfinished input included. Setting it cuts it to `maxLength` and tells no `'changed'`. */
  get text(): string {
    return this.#text;
  }
  set text(text: string) {
    this.#text = this.#truncate(text);
    this.#updateLabel();
  }

  /** The faint text shown while the box is empty. Default: none. */
  get placeholder(): string {
    return this.#placeholder;
  }
  set placeholder(placeholder: string) {
    this.#placeholder = placeholder;
    this.#updateLabel();
  }

  /** Opens the platform's input, unless the box is disabled or already being typed into. */
  focus(): void {
    if (this.enabled && !this.typing) engine.platform.textField.open(this);
  }

  /** Called by the platform when its input has opened. */
  began(): void {
    this.typing = true;
    this.#updateLabel();
    this.node.tell('began', this);
  }

  /** Called by the platform with the whole text, each time it changes. */
  typed(text: string): void {
    if (text === this.#text) return;
    this.text = text;
    this.node.tell('changed', this.#text);
  }

  /** Called by the platform when its input has closed; `byReturn` if the return key closed it. */
  ended(byReturn = false): void {
    if (!this.typing) return;
    this.typing = false;
    this.#updateLabel();
    this.node.tell('ended', this);
    if (byReturn) this.node.tell('return', this);
  }

  /** Counts code points, so that an emoji is never cut in half. */
  #truncate(text: string): string {
    return this.maxLength === undefined ? text : [...text].slice(0, this.maxLength).join('');
  }
  #updateLabel(): void {
    const label = this.#label;
    if (!label) return;
    // While the platform's input is open, that shows the text.
    label.active = !this.typing;
    label.text = this.#text || this.#placeholder;
    label.tint = INK;
    label.opacity = this.#text ? 255 : 110;
  }
}
