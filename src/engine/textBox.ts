import { Component } from './component';
import { engine } from './engine';
import { phases } from './fingers';
import { INK, Label } from './label';

/** A place to type in. Its node sends 'began', 'changed', 'ended' and 'return'. */
export class TextBox extends Component {
  /** The most characters it takes. */
  maxLength: number | undefined;
  enabled = true;
  /** Whether a touch opens it; otherwise `focus` alone does. */
  focusOnTouch = true;
  fontSize = 40;
  typing = false;
  #text = '';
  #placeholder = '';
  #label: Label | undefined;

  override onLoad(): void {
    this.#label = this.node.add(new Label('', this.fontSize));
    this.#write();
    this.node.on(
      phases,
      (event) => {
        event.stop();
        if (event.phase === 'end' && this.focusOnTouch) this.focus();
      },
      { owner: this },
    );
  }
  override onDisable(): void {
    if (this.typing) engine.platform.textField.close(this);
  }

  /** What the field shows now, unfinished input included. */
  get text(): string {
    return this.#text;
  }
  set text(text: string) {
    this.#text = this.#cut(text);
    this.#write();
  }
  /** Shown while nothing is typed. */
  get placeholder(): string {
    return this.#placeholder;
  }
  set placeholder(placeholder: string) {
    this.#placeholder = placeholder;
    this.#write();
  }
  focus(): void {
    if (this.enabled && !this.typing) engine.platform.textField.open(this);
  }

  // What the platform's field tells.

  began(): void {
    this.typing = true;
    this.#write();
    this.node.tell('began', this);
  }
  typed(text: string): void {
    if (text === this.#text) return;
    this.text = text;
    this.node.tell('changed', this.#text);
  }
  ended(byReturn = false): void {
    if (!this.typing) return;
    this.typing = false;
    this.#write();
    this.node.tell('ended', this);
    if (byReturn) this.node.tell('return', this);
  }

  /** Never through the middle of a character. */
  #cut(text: string): string {
    return this.maxLength === undefined ? text : [...text].slice(0, this.maxLength).join('');
  }
  #write(): void {
    const label = this.#label;
    if (!label) return;
    // The field over the node shows the text while it is open.
    label.active = !this.typing;
    label.text = this.#text || this.#placeholder;
    label.tint = INK;
    label.opacity = this.#text ? 255 : 110;
  }
}
