/*
 * Plays the start scene's grow panel as a player would: stored progress goes in, taps follow, and
 * the tests read what then shows and what was saved. Progress has to be given before the scene
 * opens, because the panel works out ranks, houses and buttons as it starts. `play.wait` moves the
 * game on through animations and delayed steps. Two tests need no scene and check the arithmetic
 * that places the wives' figures.
 */
import { expect, test, vi } from 'vitest';
import { library, openScene } from '#engine/loader';
import type { Node } from '#engine/node';
import { open, type Play } from '#play';
import { GameConfig } from '#shell/saved/gameConfig';
import { getsTouch } from '../../../test/parts';
import { growPicture } from '../growPictures';
import { StartSceneGrowSystem } from './startSceneGrowSystem';
import { roomiest, slotOf } from './startSceneGrowSystemStyle';

const panelOf = (play: Play) => play.root.find(StartSceneGrowSystem) as StartSceneGrowSystem;

/**
 * Starts a game from this stored progress, with values as strings like those the platform's
 * storage returns. The half second lets the panel start and draw itself before a test looks at it.
 */
async function visit(stored: Record<string, string> = {}): Promise<{ play: Play; panel: StartSceneGrowSystem }> {
  const play = (await open('StartScene', { stored })).wait(0.5);
  return { play, panel: panelOf(play) };
}
/**
 * Whether each upgrade button shows, in the order hero, house, wife, which the expected triples
 * below follow.
 */
const shown = ({ btn_hero, btn_House, btn_wife }: StartSceneGrowSystem) =>
  [btn_hero, btn_House, btn_wife].map(({ active }) => active);

test('A new player frees the hero from a stone, and finds him free at the next visit', async () => {
  const { play, panel } = await visit();
  expect([panel.roleLayer.active, panel.goal.active, ...shown(panel)]).toEqual([false, false, false, false, false]);
  play.tap('stone').wait(1);
  // Freeing the hero gives rank 1. The next rank needs level 2, the next house level 3 and the
  // first wife level 7, so no button shows yet.
  expect([panel.roleLayer.active, panel.goal.active, ...shown(panel)]).toEqual([true, true, false, false, false]);
  play.tap(panel.wives).wait(0.1);
  expect(panel.wifeList.node.active).toBe(true);
  expect([panel.heroNameLabel.text, panel.tipsLabel.text]).toEqual(['书童', '还差1关可晋升']);

  // The second game gets just what the first one stored, so the rank has to come from storage and
  // not from memory.
  const again = await visit(Object.fromEntries(play.platform.stored));
  expect([again.panel.roleLayer.active, again.panel.startAnimation.active]).toEqual([true, false]);
  expect([...again.play.platform.asked.keys()].filter((url) => url.includes('stone'))).toEqual([]);
});

test('A player who has won a level without freeing the hero gets him all the same', async () => {
  const { panel } = await visit({ lastLevel2: '5' });
  expect([GameConfig.Instance.getCurrentHeroID(), panel.heroNameLabel.text]).toEqual([1, '书童']);
  // Level 5 is enough for rank 3 (level 4) and house 3 (level 5), but the first wife needs level
  // 7.
  expect(shown(panel)).toEqual([true, true, false]);
});

test('The hero answers a tap on his head or on his body', async () => {
  const { play, panel } = await visit({ currentHeroIDKey: '3' });
  for (const part of [panel.hero.head, panel.hero.foot]) {
    play.tap(part);
    expect(panel.bubble.active).toBe(true);
    // The bubble stays for 1.5 s and fades for 0.5 s, so 2.5 s outlasts it and the next part
    // starts with it hidden.
    play.wait(2.5);
    expect(panel.bubble.active).toBe(false);
  }
});

test('A picture of the hero that fails is asked for again, and the others show meanwhile', async () => {
  const { play } = await visit({ currentHeroIDKey: '3' });
  const head = growPicture('common/GrowSystem/role/hero_4_1') as string;
  // This has to come before the scene opens again, since the panel asks for the hero's pictures as
  // it starts.
  play.platform.failing.add(head);
  GameConfig.Instance.setCurrentHeroID(4);
  openScene('StartScene');
  play.wait(1);
  const { hero } = panelOf(play);
  expect([hero.foot.url, hero.head.url]).toEqual([growPicture('common/GrowSystem/role/hero_4_2'), undefined]);
  play.platform.failing.clear();
  // The test calls nothing to load the head again; the retry has to come by itself within these 4
  // s.
  play.wait(4);
  expect([hero.head.url, hero.mouth.url]).toEqual([head, hero.mouthFrameArray[0]]);
});

test('Each press builds one house, until the best one allowed stands, and it is shown without its animation too', async () => {
  const { play, panel } = await visit({ lastLevel2: '5', currentHeroIDKey: '3' });
  // The building dialog can't load now. The panel raises and draws the house before it asks for
  // the dialog, so only the animation is lost.
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('No answer'));
  play.tap(panel.btn_House).wait(0.5);
  expect([panel.house.currentID, panel.btn_House.active]).toEqual([2, true]);
  play.tap(panel.btn_House).wait(0.5);
  expect([panel.house.currentID, panel.btn_House.active]).toEqual([3, false]);
});

test('A dialog that does not load says so, and opens at the next press', async () => {
  const { play, panel } = await visit({ lastLevel2: '30', currentHeroIDKey: '3' });
  vi.spyOn(library, 'classOf').mockReturnValue(undefined);
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('No answer'));
  play.tap(panel.btn_wife);
  // Each try also moves the game on by 0.1 s, so that the toast can appear while the loading
  // fails.
  await vi.waitFor(() => expect(play.wait(0.1).root.child('Toast')).toBeDefined(), 60_000);
  vi.restoreAllMocks();
  play.tap(panel.btn_wife).wait(0.1);
  expect(play.root.child('wivePrefab')).toBeDefined();
});

test('Two refreshes in a row draw each wife once', async () => {
  // Drawing goes by `IDArray`, so wife 7 gets two figures; `count` matters only for whether there
  // are wives at all.
  const wives = JSON.stringify({ count: 2, currentID: 7, IDArray: [7, 7, 52, 25] });
  const { play, panel } = await visit({ lastLevel2: '30', wifeInfoKey: wives });
  panel.refreshWife();
  panel.refreshWife();
  play.wait(0.1);
  // Wife 25 has no place in the valley.
  expect(panel.wifeLayer.children.filter(({ alive }) => alive).map(({ name }) => name)).toEqual([
    'wife_0',
    'wife_1',
    'wife_2',
  ]);
});

test('Figures without a slot of their own stand on the last one', () => {
  const grid = { height: 30, rowStep: 92, columnStep: 60, rows: 3 };
  // A width of 600 holds 10 columns, so 3 rows end at slot 29. Slot 10 starts the second row at y
  // = 30 - 92 = -62, and slots 30 and 31 fall back to slot 29.
  expect([0, 9, 10, 29, 30, 31].map((slot) => slotOf(grid, slot, 600))).toEqual([
    { x: -270, y: 30 },
    { x: 270, y: 30 },
    { x: -270, y: -62 },
    { x: 270, y: -154 },
    { x: 270, y: -154 },
    { x: 270, y: -154 },
  ]);
});

test('The first figures stand apart from each other and from the hero, and a full row has one in each column', () => {
  const grid = { height: 30, rowStep: 92, columnStep: 60, rows: 3 };
  // A width of 430 holds 7 columns, from x = -185 to 175. Column 0 is 212 from the hero at 27,
  // then column 6 has 148 of room, then column 2 has 92. Slot 7 is past the first row and stays as
  // it is.
  const order = Array.from({ length: 8 }, (_, slot) => roomiest(grid, slot, 430));
  expect(order.slice(0, 3)).toEqual([0, 6, 2]);
  expect([...order].sort()).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
});

test("The operators' level settings move the steps of the ladders", async () => {
  const { play, panel } = await visit({ lastLevel2: '4', currentHeroIDKey: '3' });
  expect(shown(panel)).toEqual([false, true, false]);
  // Here level 5 becomes the step to rank 2, 9 to house 2 and 3 to the first wife. The key `x`
  // adds no rung to the houses.
  StartSceneGrowSystem.resetData({ 3: 'Q', 5: 'G', 9: 'F', 12: 'AD', x: 'F' });
  const { nameData, buildData, wifeData } = GameConfig.Instance;
  expect([nameData, buildData, wifeData].map((rows) => [rows[1]?.level, rows[1]?.nextId])).toEqual([
    [5, -1],
    [9, -1],
    [3, -1],
  ]);
  // At level 4 only the wives' new step, at level 3, has been reached.
  expect(shown(panel)).toEqual([false, false, true]);
  expect(play.platform.logged.filter(({ text }) => text.includes('配置过少'))).toHaveLength(3);
});

test.each([
  { house: 1, allowed: true, summary: '第 1 座，共 3 座' },
  { house: 3, allowed: false, summary: '第 3 座，共 3 座' },
  // Built before the operators shortened the ladder.
  { house: 8, allowed: false, summary: '共 3 座' },
])('With two codes for houses the third is the last, also for who has house $house', async (player) => {
  const { play, panel } = await visit({ lastLevel2: '200', currentHouseIDKey: String(player.house) });
  // Houses 2 and 3 now come at levels 3 and 22. Level 200 is past both, so the house that the
  // player owns decides about the button.
  StartSceneGrowSystem.resetData({ 3: 'F', 22: 'F' });
  expect([panel.lastHouseID, panel.btn_House.active]).toEqual([3, player.allowed]);
  panel.houseList.onClickToShow();
  play.wait(0.1);
  expect(panel.houseList.summary.text).toBe(player.summary);
});

test('A ladder without a code in the level settings keeps its steps', async () => {
  const { play, panel } = await visit({ lastLevel2: '21', currentHeroIDKey: '7' });
  StartSceneGrowSystem.resetData({ 3: 'F', 22: 'F' });
  // House 3 at level 22 is one level away, nearer than the wives' step at 26 or rank 8 at 27.
  expect(panel.tipsLabel.text).toBe('还差1关可买房');
  panel.rankList.onClickToShow();
  play.wait(0.1);
  expect(panel.rankList.summary.text).toBe('第 7 级，共 24 级');
});

test('The garden opens for a video, stays open, and covers the start button until the player leaves', async () => {
  const { play, panel } = await visit();
  const { garden } = panel;
  garden.onClickShowWifeLayerOther();
  expect([garden.locker.active, garden.content.active]).toEqual([true, false]);
  play.wait(0.1).tap(garden.ok).wait(0.1);
  expect([garden.locker.active, garden.content.active]).toEqual([false, true]);
  expect(play.platform.stored.get('WifeLayerOtherCanShow')).toBe('1');
  const start = play.node('bt') as Node;
  // The button is still there, but the garden lies over it, so the test asks about touch.
  expect(getsTouch(start)).toBe(false);
  play.tap(garden.back).wait(0.1);
  expect(getsTouch(start)).toBe(true);
});
