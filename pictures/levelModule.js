// Plain JavaScript, because tools/run.js reads this file without a compiler.

/** What src/levels/index.ts imports for a level: `LevelKa9_3.ts?complete`. */
export const COMPLETE_LEVEL = /\/(Level\w+)\.ts\?complete$/;

/**
 * The code of `LevelKa9_3.ts?complete`: the exports of the level's own module, and a call that makes its texts and
 * pictures known as soon as it loads.
 *
 * @param {string} id the path of the module
 * @param {{ texts: string, pictures: string }} [own] the level's row of `texts.ts` and its tables of pictures, as code.
 *   Default: the module looks them up in those of all levels, which would be far too much for a player to load.
 */
export function levelModule(id, own) {
  const [path, level] = COMPLETE_LEVEL.exec(id);
  const folder = id.slice(0, -path.length);
  const all = `import pictures from 'virtual:pictures/levels'; import { texts } from '${folder}/texts.ts';`;
  return `
    export * from '${folder}/${level}.ts';
    import { addLevel } from '/src/levels/addLevel.ts';
    ${own ? '' : all}
    addLevel('${level}', ${own?.texts ?? `texts.${level}`}, ${own?.pictures ?? 'pictures'});`;
}
