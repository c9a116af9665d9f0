// Shows how recipes look, by the beginning of their table's name: node tools/run.js pictures/show LevelKa9_3
import { problems, recipes } from './host';
import { writeSheet } from './sheet';

const asked = process.argv.slice(2);
const chosen = [...recipes.values()].filter(({ table }) => asked.some((name) => table.startsWith(name)));
if (chosen.length === 0) console.error(['No recipe in any such table.', ...problems].join('\n'));
else
  await writeSheet(
    'pictures.png',
    chosen.map(({ key, index, art }) => [index === undefined ? key : `${key}.${index}`, art]),
    192,
  );
