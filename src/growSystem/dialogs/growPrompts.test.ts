/*
 * Wins real levels and follows what comes after: the prompt of the grow system first, then the
 * level's result. `win` opens a level with a given saved state, and `promptOf` and `resultShows`
 * read from the scene's root which of the two is there. Time passes only through `play.wait`,
 * while loading runs on real promises, so some tests also await those before they go on. Several
 * tests hand the saved state of one level to the next, as a player's progress would be.
 */
import { expect, it, vi } from 'vitest';
import { forever, moveBy } from '#engine/actions';
import { meets } from '#engine/geometry';
import { library, sceneName } from '#engine/loader';
import { deepBox, type Node, worldBox } from '#engine/node';
import type { Level } from '#level/level';
import { LevelPlayedResult } from '#level/result/levelPlayedResult';
import { Photo } from '#level/result/photo';
import { open, type Play } from '#play';
import { builtInLevels } from '#shell/levelRows';
import { GameConfig } from '#shell/saved/gameConfig';
import { PROMPTS } from '../../../test/road';
import { growPicture } from '../growPictures';
import { upgradeHeroPrefab } from './upgradeHeroPrefab';

// One case plays six levels in a row, which may take longer than vitest's default limit.
vi.setConfig({ testTimeout: 60_000 });

/** The level that is won here has number 22 in the main order. */
const LEVEL = 'LevelKa9_3';

/**
 * Stops 0.2 seconds after the win, when a prompt may already lie over the level but its card is
 * still hidden.
 */
async function win(level: string, stored: Record<string, string>): Promise<Play> {
  const play = (await open(level, { stored })).ready().wait(1);
  (play.component as unknown as Level).win();
  return play.wait(0.2);
}
/** The prompt that lies over the level, and whether its card shows. */
const promptOf = ({ root }: Play) => {
  // A prompt that has been closed no longer counts, even if it is still among the children.
  const prompt = root.children.find(({ name, alive }) => alive && name in PROMPTS);
  return prompt && { name: prompt.name as keyof typeof PROMPTS, shown: (prompt.child('container') as Node).active };
};
const resultShows = ({ root }: Play) => root.find(LevelPlayedResult)?.container.active ?? false;

const [hero, house, wife] = ['upgradeHeroPrefab', 'upgradeHousePrefabTips', 'upgradeWifePrefabTips'];

// Each row holds a description, the saved state before the first win, and the prompts expected
// after the six wins, in order.
it.each([
  ['freed the hero', { currentHeroIDKey: '1' }, [hero, house, hero, house, hero, wife]],
  ['left the hero in his stone', {}, [hero, hero, hero, house, hero, wife]],
])(
  'each of the first six wins leads over its prompt to the result, for a player who has %s',
  async (_, first, seen) => {
    const found = [];
    let stored: Record<string, string> = first;
    for (const level of builtInLevels(1).slice(0, 6)) {
      const play = await win(level, stored);
      // The prompt is looked up twice: at 0.2 seconds its card must be hidden, at 2.2 it must
      // show, and the result must still wait.
      const early = promptOf(play);
      play.wait(2);
      const prompt = promptOf(play);
      expect([early?.shown, prompt?.shown, resultShows(play)]).toEqual([false, true, false]);
      found.push(prompt?.name);
      play.tap(PROMPTS[prompt!.name]).wait(0.5);
      expect([promptOf(play), resultShows(play)]).toEqual([undefined, true]);
      // `level` is here the severity of a log entry, not the level of the loop.
      expect(play.platform.logged.filter(({ level }) => level === 'error')).toEqual([]);
      // Carries the progress on, so each win builds on the ones before it and the order of the
      // prompts matters.
      stored = Object.fromEntries(play.platform.stored);
    }
    expect(found).toEqual(seen);
  },
);

// The saved states are chosen so that the same level leads to a different prompt in each row.
it.each([
  [hero, { currentHeroIDKey: '3' }],
  [house, { currentHeroIDKey: '24' }],
  [wife, { currentHeroIDKey: '24', currentHouseIDTipsKey: '23' }],
])(
  '%s lies below the photo of the solved level, which stays and lives on as the result follows',
  async (name, stored) => {
    const play = await win(LEVEL, stored);
    const thing = play.node('moon') as Node;
    // An endless motion shows whether the level still runs: x has to have grown further after the
    // prompt is closed.
    thing.run(forever(moveBy({ x: 1 }, 1)));
    play.wait(3);
    // Children without a photo give an empty list, which `flatMap` drops. `others` must then be
    // empty, as there may be only one photo.
    const photos = () => play.root.children.flatMap((child) => child.get(Photo) ?? []);
    const [photo, ...others] = photos();
    const place = worldBox(photo!.border);
    expect([promptOf(play)?.name, others]).toEqual([name, []]);
    // Neither the sheet nor the figure may cover any of the photo.
    for (const part of ['sheet', 'figure'])
      expect(meets(place, deepBox(play.node(`${name}.${part}`) as Node))).toBe(false);

    const { x } = thing;
    play.tap(PROMPTS[name as keyof typeof PROMPTS]).wait(0.4);
    expect([promptOf(play), resultShows(play), photos()]).toEqual([undefined, true, [photo]]);
    expect(worldBox(photo!.border)).toEqual(place);
    expect(photo!.confetti.every(({ opacity }) => opacity === 0)).toBe(true);
    expect(thing.x).toBeGreaterThan(x);
  },
);

it.each([
  [hero, { currentHeroIDKey: '3' }],
  [house, { currentHeroIDKey: '24' }],
  [wife, { currentHeroIDKey: '24', currentHouseIDTipsKey: '23' }],
])('%s leaves a result that ignores a second tap by habit, but not the next one', async (name, stored) => {
  const play = (await win(LEVEL, stored)).wait(3);
  play.tap(PROMPTS[name as keyof typeof PROMPTS]).wait(0.5);
  // Remembers the length of the record, so that only what the next taps add is compared.
  const before = play.record.length;
  const result = play.root.find(LevelPlayedResult) as LevelPlayedResult;
  for (const button of [result.traitFunction, result.gift, result.selectLevel]) play.tap(play.point(button));
  expect([sceneName(), play.record.slice(before)]).toEqual([LEVEL, []]);
  // After another half second the same button works and leads on to the next level.
  play.wait(0.5).tap('traitFunction');
  expect(await play.scene()).toBe('LevelKa9_15');
});

it('tells of each new house once, and shows the one that is built next', async () => {
  const told = [];
  let stored: Record<string, string> = { currentHeroIDKey: '24' };
  for (const level of builtInLevels(1).slice(0, 7)) {
    const play = (await win(level, stored)).wait(2);
    if (promptOf(play)?.name === house) told.push((play.node('houseNameLabel') as unknown as { text: string }).text);
    // The player goes home once, after the second tip.
    if (told.length === 2) GameConfig.Instance.setCurrentHouseID(2);
    // Read after the house is set, so the next win starts with the new house. Until then nothing
    // is built, which is why the first name is told twice.
    stored = Object.fromEntries(play.platform.stored);
  }
  expect(told).toEqual(['茅草屋', '茅草屋', '土坯房']);
});

it('promotes the hero by one rank, before the card shows', async () => {
  const play = await win(LEVEL, { currentHeroIDKey: '3' });
  // Checked before the longer wait: the new rank is saved while the card is still hidden.
  expect(GameConfig.Instance.getCurrentHeroID()).toBe(4);
  play.wait(2);
  expect(
    ['heroNameLabel', 'id', 'subtitle'].map((name) => (play.node(name) as unknown as { text: string }).text),
  ).toEqual(['秀才', '4', '恭喜你，成为秀才！']);
});

it('shows the promoted hero without a picture that fails, and the whole one once it has come', async () => {
  const play = (await open(LEVEL, { stored: { currentHeroIDKey: '3' } })).ready().wait(1);
  const head = growPicture('common/GrowSystem/role/hero_4_1') as string;
  play.platform.failing.add(head);
  (play.component as unknown as Level).win();
  play.wait(1);
  // Lets real promises settle, here the failed loading of the head, which the game's own clock
  // does not do.
  await new Promise((resolve) => setTimeout(resolve));
  play.wait(2);
  const { figure, hero } = play.root.find(upgradeHeroPrefab) as upgradeHeroPrefab;
  expect([figure.active, hero.foot.url !== undefined, hero.head.url]).toEqual([true, true, undefined]);
  play.platform.failing.clear();
  // `wait` returns the play, so the expression gives the address of the head as it is after the
  // four seconds.
  expect(play.wait(4) && hero.head.url).toBe(head);
});

it('goes on to the result if the picture of the new house fails, but lets the level end first', async () => {
  const stored = { currentHeroIDKey: '7' };
  const play = (await open(LEVEL, { stored })).ready().wait(1);
  play.platform.failing.add(growPicture('common/GrowSystem/house/house_2') as string);
  (play.component as unknown as Level).win();
  play.wait(0.5);
  await Promise.resolve();
  play.wait(0.1);
  // At 0.6 seconds the prompt has been given up, but the result must not come before the level has
  // ended.
  expect([promptOf(play), resultShows(play)]).toEqual([undefined, false]);
  play.wait(2);
  expect(resultShows(play)).toBe(true);
});

it('goes home from a tip without a result', async () => {
  const play = (await win(LEVEL, { currentHeroIDKey: '7' })).wait(2).tap('goHome');
  expect(await play.scene()).toBe('StartScene');
  // Another second makes sure that no late result appears over the start scene.
  play.wait(1);
  expect([sceneName(), play.root.find(LevelPlayedResult)]).toEqual(['StartScene', undefined]);
  expect(play.platform.logged.filter(({ level }) => level === 'error')).toEqual([]);
});

it('shows a prompt at once that arrives after the level has ended', async () => {
  const play = (await open(LEVEL, { stored: { currentHeroIDKey: '3' } })).ready().wait(1);
  const path = 'common/GrowSystem/prefab/upgradeHeroPrefab';
  // The real method is kept before it is replaced. Called through `library`, it would be the mock
  // calling itself.
  const classOf = library.classOf.bind(library);
  let arrived = false;
  let arrive = () => {};
  vi.spyOn(library, 'classOf').mockImplementation((one) => (one === path && !arrived ? undefined : classOf(one)));
  // No fetch ends by itself here. The one for the prompt hands out its `resolve`, so the test
  // decides when it arrives.
  vi.spyOn(library, 'fetch').mockImplementation(
    (_, one) =>
      new Promise((resolve) => {
        if (one === path) arrive = resolve;
      }),
  );
  (play.component as unknown as Level).win();
  play.wait(3);
  // Set before `arrive`, so that the class can be found as soon as the waiting code goes on.
  arrived = true;
  arrive();
  await new Promise((resolve) => setTimeout(resolve));
  expect(promptOf(play.wait(0.1))).toEqual({ name: hero, shown: true });
});
