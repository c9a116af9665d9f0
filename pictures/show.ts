// Draws recipes side by side, chosen by the beginning of their names:
//   node tools/run.js pictures/show LevelKa9_3
// Prints each picture's size, and its spots measured from its middle.
import { sizeOf, spotsOf } from '#draw';
import { listed, nameOf, type RecipesModule, tablesOf } from './recipes';
import { writeSheet } from './sheet';
import { PictureStore } from './store';

const asked = process.argv.slice(2).map((name) => name.toLowerCase());
const isAsked = (name: string) => asked.some((start) => name.toLowerCase().startsWith(start));

const store = new PictureStore();
const { pictures, problems } = await store.read();
const chosen = [...pictures.values()].filter(({ name }) => isAsked(name));
if (chosen.length === 0) {
  console.error(['No recipe has such a name.', ...problems].join('\n'));
  process.exit(1);
}
// The sheet is drawn in this process. A recipe that would kill it is found and named in the store's worker first.
await Promise.all(chosen.map((picture) => store.fileOf(picture)));

const files = [...new Set(chosen.map(({ file }) => file))];
const modules: RecipesModule[] = await Promise.all(files.map((file) => import(/* @vite-ignore */ `/${file}`)));
const recipes = files
  .flatMap((file, i) => listed(tablesOf(file, modules[i]!)))
  .filter((recipe) => isAsked(nameOf(recipe)));
for (const recipe of recipes) {
  const { width, height } = sizeOf(recipe.art);
  const spots = Object.entries(spotsOf(recipe.art)).map(([name, [x, y]]) => `  ${name} (${x}, ${y})`);
  console.log(`${nameOf(recipe)}  ${width} × ${height}${spots.join('')}`);
}
await writeSheet(
  'pictures.png',
  recipes.map((recipe) => [nameOf(recipe).slice(recipe.table.length + 1), recipe.art]),
  192,
);
