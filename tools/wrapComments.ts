/** Wraps the comments of a module at the width of its code. */
import { parseSync } from 'vite';

/** The line width of biome.json. */
const WIDTH = 120;

/** Lines that stay as they are: headings, tables, and instructions to tools. */
const FIXED = /^(#|\||biome-ignore|@ts-)/;
const LIST_ITEM = /^(-|\d+\.) +/;

/** A comment that has its lines to itself. */
interface Comment {
  readonly isDoc: boolean;
  /** What stands before it on its first line. */
  readonly indent: string;
  /** Its place in the source. */
  readonly start: number;
  end: number;
  readonly lines: string[];
}

/**
 * Returns a module's source with the paragraphs of its doc comments and `//` comments filling their lines. The items of
 * lists, indented lines, examples and comments behind code stay as they are.
 */
export function wrapComments(source: string): string {
  let result = '';
  let end = 0;
  for (const comment of commentsIn(source)) {
    result += source.slice(end, comment.start) + textOf(comment);
    end = comment.end;
  }
  return result + source.slice(end);
}

function commentsIn(source: string): Comment[] {
  const found: Comment[] = [];
  for (const { type, value, start, end } of parseSync('module.ts', source).comments) {
    const indent = source.slice(source.lastIndexOf('\n', start - 1) + 1, start);
    const isDoc = type === 'Block';
    const isAlone = !indent.trim() && /^(\n|$)/.test(source.slice(end, end + 1));
    if (!isAlone || !(isDoc ? /^\*\s/ : /^( |$)/).test(value)) continue;
    const before = found.at(-1);
    if (isDoc) {
      const lines = value.slice(1).split('\n');
      found.push({ isDoc, indent, start, end, lines: lines.map((line) => line.replace(/^\s*(\* ?)?/, '').trimEnd()) });
    } else if (before && !before.isDoc && source.slice(before.end, start) === `\n${before.indent}`) {
      before.lines.push(value.replace(/^ /, ''));
      before.end = end;
    } else found.push({ isDoc, indent, start, end, lines: [value.replace(/^ /, '')] });
  }
  return found;
}

function textOf({ isDoc, indent, lines }: Comment): string {
  const wrapped = wrap(isDoc ? trimmed(lines) : lines, WIDTH - indent.length - '// '.length);
  if (!isDoc) return wrapped.map((line) => `// ${line}`.trimEnd()).join(`\n${indent}`);
  const short = `/** ${wrapped.join()} */`;
  if (wrapped.length === 1 && indent.length + short.length <= WIDTH) return short;
  return ['/**', ...wrapped.map((line) => ` * ${line}`.trimEnd()), ' */'].join(`\n${indent}`);
}

/** The lines without the empty ones at both ends, where a doc comment has its frame. */
function trimmed(lines: readonly string[]): readonly string[] {
  const isText = (line: string) => line !== '';
  return lines.slice(lines.findIndex(isText), lines.findLastIndex(isText) + 1);
}

/** Fills lines of so many characters with the paragraphs of a text. */
function wrap(lines: readonly string[], width: number): string[] {
  const result: string[] = [];
  /** What the further lines of the running paragraph begin with. Undefined between paragraphs. */
  let indent: string | undefined;
  let isExample = false;
  for (const line of lines) {
    const [marker] = LIST_ITEM.exec(line) ?? [];
    if (line.startsWith('@')) isExample = line.startsWith('@example');
    if (isExample || line === '' || FIXED.test(line) || (line.startsWith(' ') && !indent)) {
      result.push(line);
      indent = undefined;
      continue;
    }
    if (indent === undefined || marker || line.startsWith('@')) {
      indent = ' '.repeat(marker?.length ?? 0);
      result.push('');
    }
    for (const word of line.trim().split(/ +/)) {
      const last = result.pop() as string;
      const longer = last.trim() ? `${last} ${word}` : last + word;
      if (longer.length <= width || !last.trim()) result.push(longer);
      else result.push(last, indent + word);
    }
  }
  return result;
}
