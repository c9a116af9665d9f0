import { parseSync, Visitor } from 'vite';

/** Finds what Safari 15 can't run, and no build converts: lookbehind, and parentheses in the first value of a field. */
export function safariFaults(code: string): string[] {
  const faults = [...code.matchAll(/\(\?<[=!].{0,40}/g)].map(([pattern]) => `lookbehind: ${pattern}`);
  // Functions within such a value are safe: https://webkit.org/b/236843
  const inField = [false];
  const enter = (field: boolean) => () => void inField.push(field);
  const leave = () => void inField.pop();
  new Visitor({
    PropertyDefinition: enter(true),
    'PropertyDefinition:exit': leave,
    FunctionExpression: enter(false),
    'FunctionExpression:exit': leave,
    ArrowFunctionExpression: enter(false),
    'ArrowFunctionExpression:exit': leave,
    ParenthesizedExpression: ({ start, end }) => {
      if (inField.at(-1)) faults.push(`parentheses in a field's first value: ${code.slice(start, end)}`);
    },
  }).visit(parseSync('chunk.js', code, { preserveParens: true }).program);
  return faults;
}
