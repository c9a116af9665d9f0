import type { FingerEvent } from './fingers';
import { indent, Label, type Line, type TextRun } from './label';
import { attempt, log } from './log';
import { lineWidth, wordsOf } from './text';

/** Text that players typed is shown as it is, never as markup. */
export const escapeMarkup = (text: string): string => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
const plain = (text: string): string => text.replaceAll('&lt;', '<').replaceAll('&amp;', '&');

type Look = Omit<TextRun, 'text'>;
const looks: Record<string, (value: string, look: Look) => Look> = {
  color: (colour, look) => ({ ...look, colour }),
  size: (size, look) => ({ ...look, size: Number(size) || look.size }),
  b: (_, look) => ({ ...look, bold: true }),
  u: (_, look) => ({ ...look, underline: true }),
  tap: (tap, look) => ({ ...look, tap }),
};

/**
 * Writing with markup: `<color=red>`, `<color=#E22332>`, `<size=32>`, `<b>`, `<u>`, `<tap=method>`,
 * each up to its `</color>` and so on. A tap calls that method of the components of this node.
 */
export class RichLabel extends Label {
  constructor(text = '', fontSize = 40) {
    super(text, fontSize);
    // Takes touches only while a word answers them.
    const words = this;
    const owner = {
      get alive(): boolean {
        return words.text.includes('<tap=');
      },
    };
    this.on('end', (event) => this.#tap(event), { owner });
  }

  override get lines(): readonly Line[] {
    const lines: TextRun[][] = [[]];
    let width = 0;
    for (const run of runsOf(this.text, this.fontSize)) {
      for (const word of wordsOf(run.text)) {
        const wide = lineWidth(word, run.size);
        if (word === '\n' || (width > 0 && width + wide > (this.maxWidth ?? Infinity))) {
          lines.push([]);
          width = 0;
        }
        if (word === '\n' || (width === 0 && lines.length > 1 && !word.trim())) continue;
        const line = lines.at(-1) as TextRun[];
        const last = line.at(-1);
        if (last && sameLook(last, run)) line[line.length - 1] = { ...last, text: last.text + word };
        else line.push({ ...run, text: word });
        width += wide;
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

function runsOf(text: string, fontSize: number): TextRun[] {
  const open: { readonly name: string; readonly look: Look }[] = [{ name: '', look: { size: fontSize } }];
  const runs: TextRun[] = [];
  for (const [piece, tag, value = ''] of text.matchAll(/<(\/?\w+)(?:=([^>]*))?>|[^<]+|</g)) {
    const { look } = open.at(-1) as { look: Look };
    const change = tag && looks[tag];
    if (change) open.push({ name: tag, look: change(value.replaceAll(/['"]/g, ''), look) });
    else if (tag?.startsWith('/') && open.length > 1) open.pop();
    else runs.push({ ...look, text: plain(piece) });
  }
  return runs;
}

const sameLook = (a: TextRun, b: TextRun): boolean =>
  a.size === b.size && a.colour === b.colour && a.bold === b.bold && a.underline === b.underline && a.tap === b.tap;
