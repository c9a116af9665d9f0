import { addressOf, namedTables } from '../src/catalogue/addresses';
import { sceneArt } from '../src/catalogue/paths';
import { screens } from '../src/catalogue/screens';
import { listed, type Recipe, type Recipes } from './recipes';

/** Catalogue tables of which all keys are known. Elsewhere any key has an address. */
const exactTables: Readonly<Record<string, object>> = { ...namedTables, ...screens };

/** The recipes of tables by the address at which the game asks for their pictures, and what is wrong with them. */
export function register(tables: readonly (readonly [table: string, recipes: Recipes])[]) {
  const recipes = new Map<string, Recipe>();
  const problems: string[] = [];
  for (const [table, content] of tables) {
    const all = listed(table, content);
    for (const recipe of all) {
      const address = addressOf(table, recipe.key, recipe.index) ?? sceneArt(table, recipe.key, recipe.index);
      const other = recipes.get(address);
      if (other && other.art.svg !== recipe.art.svg)
        problems.push(`Two recipes for one picture: ${nameOf(other)} and ${nameOf(recipe)}`);
      recipes.set(address, recipe);
    }
    if (!(table in exactTables)) continue;
    const given = new Set(all.map(nameOf));
    const asked = new Set(namesIn(exactTables[table]!, table));
    for (const name of asked) if (!given.has(name)) problems.push(`No recipe for ${name}`);
    for (const name of given) if (!asked.has(name)) problems.push(`No picture is called ${name}`);
  }
  return { recipes, problems };
}

const nameOf = ({ table, key, index }: Recipe) => [table, key, ...(index === undefined ? [] : [index])].join('.');

/** The names of all addresses in a table. Where it says null, the scene has a picture of its own. */
const namesIn = (value: unknown, name: string): string[] =>
  typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([key, inner]) => namesIn(inner, `${name}.${key}`))
    : typeof value === 'string'
      ? [name]
      : [];
