/** Text with colours, sizes and tappable words. */
import type { FingerEvent } from './fingers';
import { indent, Label, type Line, type TextRun } from './label';
import { attempt, log } from './log';
import { lineWidth, wordsOf } from './text';

/** Escapes text so that a `RichLabel` shows it as it is. Use it for whatever players typed. */
export const escapeMarkup = (text: string): string => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
const unescapeMarkup = (text: string): string => text.replaceAll('&lt;', '<').replaceAll('&amp;', '&');

type Style = Omit<TextRun, 'text'>;

/** How each tag changes the style of the text inside it. */
const tags: Record<string, (value: string, style: Style) => Style> = {
  color: (colour, style) => ({ ...style, colour }),
  size: (size, style) => ({ ...style, size: Number(size) || style.size }),
  b: (_, style) => ({ ...style, bold: true }),
  u: (_, style) => ({ ...style, underline: true }),
  tap: (tap, style) => ({ ...style, tap }),
};

/**
 * A label with markup: `<color=red>`, `<color=#E22332>`, `<size=32>`, `<b>`, `<u>` and `<tap=method>`, each up to its
 * closing tag. A tap on the text in `<tap=method>` calls that method on the first of this node's components that has
 * it.
 */
export class RichLabel extends Label {
  constructor(text = '', fontSize = 40) {
    super(text, fontSize);
    // The listener counts as alive only while the text has a tap tag; otherwise touches pass through the label.
    const label = this;
    const owner = {
      get alive(): boolean {
        return label.text.includes('<tap=');
      },
    };
    this.on('end', (event) => this.#tap(event), { owner });
  }

  override get lines(): readonly Line[] {
    const lines: TextRun[][] = [[]];
    let width = 0;
    for (const run of runsOf(this.text, this.fontSize)) {
      for (const word of wordsOf(run.text)) {
        const wordWidth = lineWidth(word, run.size);
        if (word === '\n' || (width > 0 && width + wordWidth > (this.maxWidth ?? Infinity))) {
          lines.push([]);
          width = 0;
        }
        if (word === '\n' || (width === 0 && lines.length > 1 && !word.trim())) continue;
        const line = lines.at(-1) as TextRun[];
        const last = line.at(-1);
        if (last && sameStyle(last, run)) line[line.length - 1] = { ...last, text: last.text + word };
        else line.push({ ...run, text: word });
        width += wordWidth;
      }
    }
    return lines.map((runs) => ({ runs, width: runs.reduce((sum, { text, size }) => sum + lineWidth(text, size), 0) }));
  }
  protected override sizeOfText() {
    const { lines } = this;
    return { width: Math.max(...lines.map((line) => line.width)), height: lines.length * this.lineHeight };
  }
  #tap(event: FingerEvent): void {
    const { x, y } = this.fromWorld(event.point);
    const line = this.lines[Math.floor((this.height * (1 - this.anchorY) - y) / this.lineHeight)];
    if (!line) return;
    let left = this.rectangle.x + indent(this.align, this.width - line.width);
    for (const { text, size, tap } of line.runs) {
      const right = left + lineWidth(text, size);
      if (tap && x >= left && x <= right) this.#call(tap, event);
      left = right;
    }
  }
  #call(name: string, event: FingerEvent): void {
    for (const component of this.components) {
      const method = (component as unknown as Record<string, unknown>)[name];
      if (typeof method !== 'function') continue;
      attempt(`The tap on "${name}"`, () => method.call(component, event));
      return;
    }
    log.warn(`No component of "${this.name}" has a method "${name}"`);
  }
}

/** Parses markup into runs of one style each. An unknown opening tag is shown as text. */
function runsOf(text: string, fontSize: number): TextRun[] {
  const open: { readonly name: string; readonly style: Style }[] = [{ name: '', style: { size: fontSize } }];
  const runs: TextRun[] = [];
  for (const [piece, tag, value = ''] of text.matchAll(/<(\/?\w+)(?:=([^>]*))?>|[^<]+|</g)) {
    const { style } = open.at(-1) as { style: Style };
    const change = tag && tags[tag];
    if (change) open.push({ name: tag, style: change(value.replaceAll(/['"]/g, ''), style) });
    else if (tag?.startsWith('/') && open.length > 1) open.pop();
    else runs.push({ ...style, text: unescapeMarkup(piece) });
  }
  return runs;
}

const sameStyle = (a: TextRun, b: TextRun): boolean =>
  a.size === b.size && a.colour === b.colour && a.bold === b.bold && a.underline === b.underline && a.tap === b.tap;
