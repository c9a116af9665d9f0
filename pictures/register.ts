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
  }
  for (const [table, content] of tables) {
    const exact = exactTables[table];
    if (!exact) continue;
    const asked = new Map(picturesIn(exact, table));
    for (const [name, address] of asked) if (!recipes.has(address)) problems.push(`No recipe for ${name}`);
    // A table that bears its level's own name holds the pictures that this level alone shows too.
    if (table.startsWith('Level')) continue;
    const given = listed(table, content).map(nameOf);
    for (const name of given) if (!asked.has(name)) problems.push(`No picture is called ${name}`);
  }
  return { recipes, problems };
}

const nameOf = ({ table, key, index }: Recipe) => [table, key, ...(index === undefined ? [] : [index])].join('.');

/** The names and addresses of all pictures in a table. Where it says null, the scene has a picture of its own. */
const picturesIn = (value: unknown, name: string): [name: string, address: string][] => {
  if (typeof value === 'string') return [[name, value]];
  return Object.entries(value ?? {}).flatMap(([key, inner]) => picturesIn(inner, `${name}.${key}`));
};
