/*
 * Drives the rank, house and wife lists in a running start scene and checks what a player would
 * see. Each test calls `lists` with saved values, opens a list through `onClickToShow`, lets game
 * time pass and reads the items in view. The wait matters because items are built in `update`, one
 * row a tick. `play` is shared: `lists` sets it, so it has to run before any tap, wait or drag.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Component } from '#engine/component';
import { library } from '#engine/loader';
import type { Node } from '#engine/node';
import { scene } from '#engine/scene';
import { growth } from '#level/growthHooks';
import { open, type Play } from '#play';
import { GameConfig } from '#shell/saved/gameConfig';
import { houseList, rankList } from './growSystemList';
import { growSystemListItem } from './growSystemListItem';
import { wifeBox } from './wifeBox';
import { wifeListPart, type wifeSystemList } from './wifeSystemList';

const parts = scene({ ranks: rankList(), houses: houseList(), wives: wifeListPart() });
class Lists extends Component.on(parts) {}

let play: Play;
async function lists(stored = {}): Promise<Lists> {
  play = await open('StartScene', { stored });
  return play.root.attach(Lists);
}
afterEach(() => {
  // The eggs and the spies sit on shared module objects, so they would leak into the next test.
  delete growth.easterEggs;
  vi.restoreAllMocks();
});

type List = Pick<wifeSystemList, 'items'>;

/** The components of the items that are in view. */
const seen = <C extends Component>(list: List, Kind: new () => C): C[] =>
  list.items.content.children.filter((item: Node) => item.active).map((item: Node) => item.get(Kind) as C);

/** The marked steps of a list, and of the shown ones the last in colour and the first silhouette. */
function steps(list: List) {
  // Children stand in the order in which they were built, so sorting by falling y restores top to
  // bottom, which `findLast` and `find` rely on.
  const items = seen(list, growSystemListItem).sort((a, b) => b.node.y - a.node.y);
  const name = (item?: growSystemListItem) => item && `${item.nameLabel.text} ${item.levelLabel.text}`;
  const reached = (item: growSystemListItem) => item.icon.children[0]?.tint === 0xffffff;
  return {
    marked: items.filter(({ backgroundSprite }) => backgroundSprite.picture === 'other').map(name),
    reached: name(items.findLast(reached)),
    next: name(items.find((item) => !reached(item))),
  };
}

it('opens the ranks at the own one, also after a promotion', async () => {
  const { ranks } = await lists({ currentHeroIDKey: '12' });
  ranks.onClickToShow();
  play.wait(1);
  // An item names the level to be won, one below the step's own: level 65 reads 64.
  expect(steps(ranks)).toEqual({
    marked: ['六品通判 完成第64关'],
    reached: '六品通判 完成第64关',
    next: '翰林学士 完成第75关',
  });
  play.tap('close');
  expect(ranks.node.active).toBe(false);
  // The rank changes while the list is hidden, so the second opening has to repaint items already
  // built and scroll anew.
  GameConfig.Instance.setCurrentHeroID(24);
  ranks.onClickToShow();
  play.wait(1);
  expect(steps(ranks)).toEqual({ marked: ['太上皇 完成第379关'], reached: '太上皇 完成第379关', next: undefined });
});

it('begins with the first house, and without a rank', async () => {
  const { ranks, houses } = await lists();
  houses.onClickToShow();
  play.wait(0.5);
  // The first house has an empty level label, hence the trailing space.
  expect(steps(houses)).toEqual({ marked: ['破草屋 '], reached: '破草屋 ', next: '茅草屋 完成第2关' });
  play.tap('close');
  ranks.onClickToShow();
  play.wait(0.5);
  expect(steps(ranks)).toEqual({ marked: [], reached: undefined, next: '书童 ' });
});

const inColour = (wives: wifeSystemList) =>
  seen(wives, wifeBox)
    .filter(({ wife }) => wife.foot.tint === 0xffffff)
    .map(({ wife }) => wife.id);

it('shows the wives that the player has in colour, and scrolls to the last', async () => {
  // Wife 7 is stored twice but counts once, because the summary counts wives, not stored ids.
  const { wives } = await lists({ wifeInfoKey: '{"IDArray":[7,7]}', lastLevel2: '20' });
  GameConfig.Instance.setEasterEggWifeInfo(23);
  wives.onClickToShow();
  play.wait(1);
  expect([inColour(wives), wives.summary.text]).toEqual([[7, 23], '已有 2 位，共 56 位']);
  // The list is still open, so this call only refreshes it and keeps the scroll position.
  GameConfig.Instance.setEasterEggWifeInfo(56);
  wives.onClickToShow();
  for (let i = 0; i < 3; i += 1) play.drag({ x: 320, y: 200 }, { by: { x: 0, y: 700 } });
  play.wait(1);
  // Wives 7 and 23 are scrolled out of view, yet the summary still counts them.
  expect([inColour(wives), wives.summary.text]).toEqual([[56], '已有 3 位，共 56 位']);
});

it('tries again after items that did not load, and fills a list once', async () => {
  const { ranks } = await lists();
  vi.spyOn(library, 'classOf').mockReturnValue(undefined);
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('No answer'));
  ranks.onClickToShow();
  // Each attempt also advances the game by 0.1 seconds, as the rejected load settles outside game
  // time.
  await vi.waitFor(() => expect(play.wait(0.1).root.child('Toast')).toBeDefined(), 60_000);
  vi.restoreAllMocks();
  ranks.onClickToShow();
  // A second call straight after the first must not fill the list twice; repeated names would
  // reveal it.
  ranks.onClickToShow();
  play.wait(0.5);
  const names = seen(ranks, growSystemListItem).map(({ nameLabel }) => nameLabel.text);
  expect(names.slice(0, 3)).toEqual(['书童', '管家', '学究']);
  expect(new Set(names).size).toBe(names.length);
});

it('hides easter eggs in the boxes, also after one that fails', async () => {
  const { wives } = await lists();
  const hidden: number[] = [];
  growth.easterEggs = {
    WifeSystemList_ConsecutiveClick5Num: {
      onLoadWifeBoxRes: () => {
        throw new Error('An egg is broken');
      },
    },
    WifeSystemList_LongPressToCopy: {
      onLoadWifeBoxRes: (context) => hidden.push((context as { wifeManager: wifeBox['wife'] }).wifeManager.id),
    },
  };
  wives.onClickToShow();
  play.wait(0.5);
  // Thirteen boxes span four rows of four columns, so the order holds across ticks.
  expect(hidden.slice(0, 13)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13]);
});
