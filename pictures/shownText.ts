/** Finds the text that players can see in the game's sources, so that the font is cut to it. */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { type ESTree, normalizePath, parseSync, Visitor } from 'vite';

/** Tests, plays and recipes never reach a player's browser. */
const NOT_SHIPPED = /(\.test|\.d|[./]pictures|\/plays)\.ts$/;
/** The mark of a module that draws for recipes: its words are in the pictures. */
const DRAWS = /from '#draw'/;

/**
 * The text of every TypeScript file below `src`, by its path from there. A level's row of `texts.ts` counts as text of
 * the level's own file.
 */
export function shownText(src: string): Map<string, string> {
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' })
    .map(normalizePath)
    .filter((file) => file.endsWith('.ts') && !NOT_SHIPPED.test(`/${file}`))
    .sort();
  const texts = new Map(files.map((file) => [file, '']));
  for (const file of files) {
    const code = readFileSync(join(src, file), 'utf8');
    if (DRAWS.test(code)) continue;
    for (const { text, level } of stringsIn(file, code)) {
      const owner = level && basename(file) === 'texts.ts' ? file.replace(/texts\.ts$/, `${level}.ts`) : file;
      texts.set(owner, (texts.get(owner) ?? '') + text);
    }
  }
  return texts;
}

/** A string in the code, and the last property named like a level that began before it. */
interface Found {
  readonly text: string;
  readonly level: string | undefined;
}

/** The strings of a module, without the messages of `log`, `console` and errors. */
function stringsIn(file: string, code: string): Found[] {
  const found: Found[] = [];
  let level: string | undefined;
  let messageEnd = 0;
  const add = (text: string, { start }: ESTree.Span) => {
    if (start >= messageEnd) found.push({ text, level });
  };
  const skipMessage = ({ callee, end }: ESTree.CallExpression | ESTree.NewExpression) => {
    if (/^(log\.|console\.|Error$)/.test(code.slice(callee.start, callee.end))) messageEnd = Math.max(messageEnd, end);
  };
  new Visitor({
    CallExpression: skipMessage,
    NewExpression: skipMessage,
    Property({ key }) {
      if (key.type === 'Identifier' && key.name.startsWith('Level')) level = key.name;
    },
    Literal(node) {
      if (typeof node.value === 'string') add(node.value, node);
    },
    TemplateElement: (node) => add(node.value.cooked ?? '', node),
  }).visit(parseSync(file, code).program);
  return found;
}
