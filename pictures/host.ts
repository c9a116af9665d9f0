// The resource host's list: all recipes of the game, found and checked.
import { measured, type Recipes, type Sizes } from './recipes';
import { register } from './register';

type Tables = Record<string, Recipes>;
const files = import.meta.glob<{ pictures: Tables }>('/src/**/pictures.ts');

const broken: string[] = [];
const read = await Promise.all(
  Object.entries(files).map(async ([file, load]) => {
    try {
      return { file, tables: Object.entries((await load()).pictures) };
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
