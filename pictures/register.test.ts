import { expect, test } from 'vitest';
import { type Art, draw, frame, oval, person, rect } from '#draw';
import { describe } from './describe';
import { listed, nameOf, type Recipes, tablesOf } from './recipes';
import { register } from './register';

/** Registers each table as a file of its own, named by its place in the list. */
async function registered(tables: [string, Recipes][]) {
  const manifests = await Promise.all(tables.map(([table, recipes]) => describe({ [table]: recipes })));
  return register(manifests.map((manifest, i) => [`src/levels/${i}.ts`, JSON.parse(JSON.stringify(manifest))]));
}

const [star, moon] = [draw('⭐', 100), draw('🌙', 100)];

test('pictures lie where the game asks for them', async () => {
  const { pictures, problems } = await registered([
    ['LevelKa9_3', { hole: moon, star }],
    ['levelSorn13_1', { cups: [star, moon] }],
    ['StartScene', { sky: { moon } }],
  ]);
  expect([...pictures.keys()]).toEqual([
    '_old_version_/vorsk/file/new/levels/LevelKa9/level_3/level223_hole.png',
    '_old_version_/vorsk/file/new/levels/LevelKa9/level_3/level223_star.png',
    '_old_version_/vorsk/file/new/levels/LevelSorn13/level_1_cups_1.png',
    '_old_version_/vorsk/file/new/levels/LevelSorn13/level_1_cups_2.png',
    'scenes/StartScene/sky.moon.png',
  ]);
  expect(problems).toEqual([]);
});

test('missing, misspelt and contradicting recipes are named', async () => {
  const { problems } = await registered([
    ['LevelKa9_3', { hole: moon, satr: star }],
    ['commentImage', { mainbg: moon, smallbg: moon }],
    ['startNoticeImage', { titel: star }],
    ['levelSorn13_17', { boy1: moon, boy2: star, boy3: star }],
    ['levelSorn13_49', { boy1: star, boy2: star, boy3: draw('⭐', 100) }],
  ]);
  expect(problems).toEqual([
    'src/levels/4.ts: Two recipes for one picture: levelSorn13_17.boy1 and levelSorn13_49.boy1',
    'src/levels/0.ts: No recipe for LevelKa9_3.star',
    'src/levels/2.ts: No recipe for startNoticeImage.title',
    'src/levels/2.ts: No picture is called startNoticeImage.titel',
  ]);
});

const boy = person('boy', 200);
const head = boy.ink().crop(150, 120, 0, 60);

test.each<[string, Art, string]>([
  ['whole', boy, ''],
  ['cropped', head, 'bottom'],
  ['cropped and mirrored', head.scale(1, -1), 'top'],
  ['cropped where it is meant to end', head.endsAt('bottom'), ''],
  ['mirrored after such a crop', head.endsAt('bottom').scale(1, -1), ''],
  ['cropped before it gets its outline', boy.crop(150, 120, 0, 60), ''],
  ['in a frame that is too low', frame(200, 180, boy), 'bottom and top'],
  ['tilted in a frame that is too narrow', frame(40, 100, rect(60, 20, 'red').turn(20)), 'left and right'],
  ['in front of a backdrop that fills the frame', frame(200, 180, rect(300, 300, 'sky'), boy), ''],
  ['wider than its box', oval(60, 60, 'red').ink().boxed({ left: -20, right: 40, bottom: -40, top: 40 }), 'left'],
])('the edges that cut off a drawing are named: %s', async (_, art, edges) => {
  const { problems } = await registered([['StartScene', { art }]]);
  expect(problems.map((problem) => /is cut off at the (.*?)\./.exec(problem)?.[1])).toEqual(edges ? [edges] : []);
});

test.each([
  ['LevelKa9_3', ['LevelKa9_3.bird', 'LevelKa9_3.moon']],
  ['LevelSorn17_129', ['levelSorn17_129.bird', 'LevelSorn17_129.moon']],
  ['LevelPel2_7', ['levelpel2_7.bird', 'levelpel2_7.moon']],
])('the one table of %s is sorted into the catalogue', (level, names) => {
  expect(listed(tablesOf(`${level}.pictures.ts`, { pictures: { bird: star, moon } })).map(nameOf)).toEqual(names);
});

test.each([
  ['LevelKa9_3.pictures.ts', { pictures: { star }, extras: { moon } }, 'the one export'],
  ['LevelKa9_3.pictures.ts', {}, 'the one export'],
  ['pictures.ts', { pictures: { levelPel2_7: { star } } }, "its level's own recipes file"],
])('a table that would be lost in %s is refused', (file, module, message) => {
  expect(() => tablesOf(file, module)).toThrow(message);
});

test.each(['levelSorn5_72', 'levelSorn5_76'])(
  'a borrowed picture needs one recipe, which %s may have',
  async (drawer) => {
    const tables = ['levelSorn5_72', 'levelSorn5_76'];
    const { measured, problems } = await registered(
      tables.map((table) => [table, table === drawer ? { hammer: star } : {}]),
    );
    const [lent, borrowed] = tables.map((table) => measured.levels[table]?.hammer);
    expect(problems).toEqual([]);
    expect(lent).toEqual([expect.stringMatching(/level_72_hammer\.png$/), expect.any(Number), expect.any(Number)]);
    expect(borrowed).toEqual(lent);
    expect((await registered([[drawer, {}]])).problems).toEqual([`src/levels/0.ts: No recipe for ${drawer}.hammer`]);
  },
);
