// The resource host's list: all recipes of the game, found and checked.
import { catalogueName } from '#catalogue/addresses';
import { measured, type Recipes, type Sizes } from './recipes';
import { register } from './register';

type Tables = Record<string, Recipes>;
/** `pictures.ts` holds tables by name; `<level>.pictures.ts` holds the pictures of that one level. */
const files = import.meta.glob<{ pictures?: Recipes; extras?: Recipes }>([
  '/src/**/pictures.ts',
  '/src/**/*.pictures.ts',
]);

function tablesOf(file: string, { pictures = {}, extras = {} }: { pictures?: Recipes; extras?: Recipes }): Tables {
  const level = /(\w+)\.pictures\.ts$/.exec(file)?.[1];
  if (!level) return pictures as Tables;
  const table = catalogueName(level);
  return table === level ? { [level]: { ...pictures, ...extras } } : { [table]: pictures, [level]: extras };
}

const broken: string[] = [];
const read = await Promise.all(
  Object.entries(files).map(async ([file, load]) => {
    try {
      return { file, tables: Object.entries(tablesOf(file, await load())) };
    } catch (error) {
      // One unfinished file leaves the pictures of all others alone.
      broken.push(`${file}: ${error instanceof Error ? error.message : error}`);
      return { file, tables: [] };
    }
  }),
);

const registered = register(read.flatMap(({ tables }) => tables));

/** What each picture shows, by its address below the resource base. */
export const { recipes } = registered;
export const problems: readonly string[] = [...broken, ...registered.problems];
export const fileNames: readonly string[] = Object.keys(files);

/** The sizes of all pictures, by table: those of the levels, or all others. */
export const sizes = (which: 'levels' | 'screens'): Record<string, Sizes> =>
  Object.fromEntries(
    read
      .filter(({ file }) => file.startsWith('/src/game/level/levels/') === (which === 'levels'))
      .flatMap(({ tables }) => tables)
      .map(([table, content]) => [table, measured(content)]),
  );
