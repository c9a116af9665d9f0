/*
 * Plays the hidden gestures in a headless game and checks which easter-egg wife is offered and
 * which is stored. `visit` opens the game with chosen levels, sets the shared config objects and
 * only then opens the screen under test; `perform` plays a sentence of finger moves, and `offered`
 * and `found` read the outcome. The table `finds` drives two tests: at its levels a gesture gives
 * the wife once, and one level lower it does not. The tests after it cover near misses, refusals,
 * ordinary taps, and offers that need no gesture.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { library, openScene, sceneName } from '#engine/loader';
import type { LevelSelectSceneV2 } from '#game/scenes/levelSelectSceneV2';
import type { StartScene } from '#game/scenes/startScene';
import { StartSceneStyle } from '#game/scenes/startSceneStyle';
import { findHosts } from '#hosts/hosts';
import { offerLevelWife } from '#level/growthHooks';
import type { Level } from '#level/level';
import { open, type Play } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { branch } from '../../../test/parts';
import { headless } from '../../../test/player';
import { perform } from '../../../test/sentences';
import { wifeManager } from '../wife/wifeManager';
import { EasterEggWifeStyle } from './easterEggWifeStyle';
import { growPanel } from './hiding';
import type { HidingPlaces } from './hidingPlaces';
import { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab';

vi.setConfig({ testTimeout: 60_000 });

/**
 * Read before any test runs, because `visit` overwrites this static field and later tests would
 * inherit the change.
 */
const { LevelOrderMainCount } = StartSceneStyle;
afterEach(() => void Object.assign(StartSceneStyle, { LevelOrderMainCount }));

/** What a player does in one of the screens, with these highest open levels of the level orders. */
interface Visit {
  readonly open?: Readonly<Record<number, number>>;
  /** Default: the start scene. */
  readonly scene?: string;
  /** Brings the screen into the state in which the gesture begins. */
  readonly prepare?: (play: Play) => void;
}

async function visit({ open: levels = {}, scene = 'StartScene', prepare }: Visit): Promise<Play> {
  // `{ 6: 3 }` becomes the entry `lastLevel2_6: '3'`. An order that is left out gets no entry at
  // all.
  const progress = Object.entries(levels).map(([order, level]) => [`lastLevel2_${order}`, String(level)]);
  const play = await open('StartScene', { stored: { lastLevel2: '70', ...Object.fromEntries(progress) } });
  // `useEasterEgg` in hiding.ts is true only with both values: a status other than `InReview`, and
  // the flag.
  Object.assign(OnlineConfig.Instance, { status: OnlineConfig.Status.OnMarket, useEasterEgg: true });
  StartSceneStyle.LevelOrderMainCount = 30;
  // The start scene is opened by name too, although the game began there: the first one opened
  // before the settings above were made.
  await library.fetch('scenes', scene);
  openScene(scene);
  play.wait(0.5);
  prepare?.(play);
  return play;
}
const found = () => GameConfig.Instance.getEasterEggWifeInfo().IDArray;

/** Points in the valley, from the middle of the scene. */
const [HERO, HOUSE, GARDEN] = ['30/-98', '-66/180', '200/60'];
/**
 * The fingers go down 0.1 seconds apart, then rest together for 0.8 seconds. Each lift names its
 * finger by the place where it was pressed.
 */
const hold = (one: string, other: string) =>
  `press ${one}, wait 0.1, press ${other}, wait 0.8, lift ${one}, lift ${other}`;

/** Opens the drawer of level orders, and scrolls to the button of one. */
const drawerAt = (order: number) => (play: Play) => {
  const { style, [`btnLevelOrder${order}` as const]: button } = play.component as unknown as StartScene;
  style.setMoreOldLevelOrderState(1, false);
  // The offset is the button's y with the sign turned: a button at -300 needs 300. Without such a
  // button the drawer goes to 0.
  style.subButtonsScrollView.scrollTo(-(button?.y ?? 0));
};
/** Opens the list of wives, scrolls to one of them, and names her figure `wanted`. */
const listAt = (id: number) => (play: Play) => {
  const list = growPanel()!.wifeList;
  list.onClickToShow();
  play.wait(0.1);
  const { content } = list.items;
  // Ids count in groups of four. Wife 13 is in group 4, so the offset is 4/14 - 0.5, about -0.21
  // of the content's height; wife 45 is in group 12 and gets about 0.36.
  list.items.scrollTo((Math.ceil(id / 4) / 14 - 0.5) * content.height);
  play.wait(0.5);
  // The sentences can then tap `wanted.head`. If her figure is not in the list, the test throws
  // here and not at a later tap.
  branch(content).find((node) => node.get(wifeManager)?.id === id)!.name = 'wanted';
};
const firstPage = (play: Play) => (play.component as unknown as LevelSelectSceneV2).rangeSelector.pageView.turnTo(0);

/**
 * `open` holds the lowest levels that suffice, because the second test takes one off each. Wife 42
 * hides with `above: 12`, so 13 brings her and 12 does not. A row without `open` is left out of
 * that second test.
 */
const finds: readonly (Visit & { readonly wife: number; readonly does: string })[] = [
  { wife: 13, open: { 5: 1 }, prepare: listAt(13), does: 'tap wanted.head 5' },
  { wife: 14, open: { 3: 1 }, scene: 'LevelSelectSceneV2', prepare: firstPage, does: 'drag 41~60 5 30' },
  { wife: 15, open: { 2: 1 }, does: 'drag foot 60 20' },
  { wife: 16, open: { 2: 1 }, scene: 'LevelSelectSceneV2', prepare: firstPage, does: 'drag 1~20 5 -80' },
  { wife: 17, open: { 2: 1 }, does: 'press bt, wait 0.3, pull bt 0 200, lift bt' },
  { wife: 18, open: { 4: 1 }, does: hold(HERO, HOUSE) },
  {
    wife: 23,
    open: { 6: 3 },
    scene: 'LevelKa9_3',
    prepare: (play) => play.wait(2).tap('preferredUseTipsCardTipsButton').wait(0.3),
    does: 'drag 0/260 250 0',
  },
  { wife: 27, open: { 5: 6 }, does: 'hold head 0.7' },
  { wife: 27, open: { 5: 6 }, does: 'press head, pull head 80 40, wait 0.7, lift head' },
  {
    wife: 31,
    open: { 6: 6 },
    does: 'press 40/-276, press -40/-276, wait 0.3, pull 40/-276 -60 260, pull -40/-276 -60 260, lift 40/-276, lift -40/-276',
  },
  { wife: 32, open: { 7: 7 }, does: hold('bt', HOUSE) },
  {
    wife: 37,
    scene: 'LevelKa9_3',
    prepare(play) {
      // Order and level are set before `win`, which ends the level without playing it. The title
      // to be tapped belongs to the result shown after that.
      LevelOrderManager.currentOrder = 12;
      LevelOrderManager.setCurrentGameCurrentLevel(8);
      (play.component as unknown as Level).win();
      play.wait(3);
    },
    does: 'tap LevelPlayedResult.upper.title 5',
  },
  {
    wife: 41,
    open: { 11: 6 },
    prepare: drawerAt(11),
    does: 'press btnLevelOrder11, wait 0.6, pull btnLevelOrder11 0 60, lift btnLevelOrder11',
  },
  {
    wife: 42,
    open: { 12: 13 },
    prepare: drawerAt(12),
    does: 'press btnLevelOrder12, wait 0.6, pull btnLevelOrder12 40 0, lift btnLevelOrder12',
  },
  { wife: 43, open: { 14: 11 }, prepare: drawerAt(14), does: hold('btnLevelOrder14', HERO) },
  {
    wife: 44,
    open: { 15: 13 },
    prepare() {
      // This node is the cover that gets carried, and the toucher lies inside it, so it has to be
      // active before the press.
      growPanel()!.wifeLayerOtherBtnNode.active = true;
    },
    does: `press ${GARDEN}, wait 0.6, pull ${GARDEN} 0 200, lift ${GARDEN}`,
  },
  { wife: 45, open: { 16: 9 }, prepare: listAt(45), does: 'tap wanted.head 5' },
  { wife: 46, open: { 16: 16 }, prepare: drawerAt(16), does: hold('btnLevelOrder16', GARDEN) },
  { wife: 48, open: { 17: 1 }, prepare: drawerAt(17), does: hold('btnLevelOrder17', HOUSE) },
  { wife: 49, open: { 17: 16 }, prepare: drawerAt(17), does: hold('btnLevelOrder17', GARDEN) },
  { wife: 50, open: { 18: 1 }, prepare: drawerAt(18), does: hold('btnLevelOrder18', GARDEN) },
  { wife: 51, open: { 18: 11 }, prepare: drawerAt(18), does: hold('btnLevelOrder18', HERO) },
  { wife: 52, open: { 19: 1 }, prepare: drawerAt(19), does: 'hold btnLevelOrder19 0.6' },
  { wife: 53, open: { 19: 9 }, prepare: drawerAt(19), does: hold('btnLevelOrder19', GARDEN) },
];

/**
 * Undefined while no offer is open.
 */
const offered = (play: Play) => play.root.find(wiveByEasterEggPrefab)?.wifeID;

test.each(finds)('Wife $wife comes to "$does", and only once', async ({ wife, does, ...screen }) => {
  const play = await visit(screen);
  // Noted before the gesture, so that the check below also catches a gesture that leads to another
  // screen.
  const scene = sceneName();
  await perform(headless(play), does);
  play.wait(2.5).tap('btn_Receive').wait(0.1);
  // The whole list is compared, so a second wife received by the same gesture would fail too.
  expect([found(), sceneName()]).toEqual([[wife], scene]);
  await perform(headless(play), does);
  expect(offered(play.wait(2.5))).not.toBe(wife);
});

test.each(finds.filter(({ open }) => open))('Wife $wife stays hidden one level earlier', async (find) => {
  const { wife, does, open = {}, ...screen } = find;
  // `{ 4: 1 }` becomes `{ 4: 0 }`, a locked order.
  const earlier = Object.fromEntries(Object.entries(open).map(([order, level]) => [order, level - 1]));
  const play = await visit({ ...screen, open: earlier });
  await perform(headless(play), does);
  expect(offered(play.wait(2.5))).not.toBe(wife);
});

// The second sentence goes 80 out and 60 back, so it ends 20 from the start: what counts is where
// the hero is let go, not how far he has been.
test.each(['drag foot 30 0', 'press foot, pull foot 80 0, pull foot -60 0, lift foot'])(
  'Wife 15 does not come to "%s": the hero is let go at his place',
  async (does) => {
    const play = await visit({ open: { 2: 1 } });
    await perform(headless(play), does);
    expect(offered(play.wait(1))).toBeUndefined();
    // No offer is not enough: a figure that showed during the drag must be hidden again.
    expect(branch(growPanel()!.roleLayer).some((node) => node.get(wifeManager) && node.active)).toBe(false);
  },
);

test('Two fingers on a list find nobody in the valley behind it', async () => {
  // Level and gesture are those that bring wife 18, so only the open list can keep her away.
  const play = await visit({ open: { 4: 1 }, prepare: listAt(1) });
  await perform(headless(play), hold(HERO, HOUSE));
  expect(offered(play.wait(0.5))).toBeUndefined();
});

// The two rows differ in `once`: wife 32 has it and comes a single time in a visit, while wife 43
// can be offered again.
test.each([
  { again: true, open: { 14: 11 }, prepare: drawerAt(14), does: hold('btnLevelOrder14', HERO) },
  { again: false, open: { 7: 7 }, does: hold('bt', HOUSE) },
])('After a refusal "$does" works again: $again', async ({ again, does, ...screen }) => {
  const play = await visit(screen);
  await perform(headless(play), does);
  play.wait(0.5).tap('close').wait(0.1);
  await perform(headless(play), does);
  expect([offered(play.wait(0.5)) !== undefined, found()]).toEqual([again, []]);
});

/**
 * These levels make several wives available, so the taps below compete with live gestures.
 */
const allHidden = { open: { 2: 1, 3: 1, 6: 6, 7: 7, 11: 6, 19: 9 } };
// The second row rests 0.4 seconds, longer than the 0.25 that `carry` asks for, but moves only
// about 8.5 units. That is within `TREMBLE`, so the lift still reaches the button.
test.each([
  { does: 'tap bt', scene: 'LevelSorn17_275' },
  { does: 'press bt, wait 0.4, pull bt 6 6, lift bt', scene: 'LevelSorn17_275' },
  { does: 'tap btnLevelOrder11', prepare: drawerAt(11), scene: 'LevelSelectSceneV2' },
  { does: 'hold btnLevelOrder19 0.4', prepare: drawerAt(19), scene: 'LevelSelectSceneV2' },
])('"$does" still leads to $scene', async ({ does, scene, prepare }) => {
  const play = await visit({ ...allHidden, ...(prepare && { prepare }) });
  await perform(headless(play), does);
  // Waits for the next scene only if the start scene is still shown; otherwise the change has
  // already happened.
  expect(sceneName() === 'StartScene' ? await play.scene() : sceneName()).toBe(scene);
});

test('The award of the ranking is a wife, and its host says where she went', async () => {
  const play = await visit({});
  const toast = vi.fn();
  const collected = vi.fn();
  // Wife 47 is past `FIRST_ANNOUNCED` and not among `ANIMALS`, so the host gets the text for a
  // recruited wife.
  findHosts({ hosts: { douyin: { toast } } });
  EasterEggWifeStyle.Handle.TopVideoRank_Award.onClickAward({ onAwardCallback: collected });
  play.wait(0.5).tap('btn_Receive').wait(0.1);
  expect([found(), collected.mock.calls.length, toast.mock.calls]).toEqual([
    [47],
    1,
    [['已招募贤人\n在首页或御花园查看']],
  ]);
});

test('A place where nobody has hidden yet is asked all the same', async () => {
  const onClickAtTheSameTime = vi.fn();
  const hidden: HidingPlaces = EasterEggWifeStyle.Handle;
  Object.assign(hidden, { StartScene_ClickLevelOrder14And15Button: { onClickAtTheSameTime } });
  const play = await visit({});
  // Cleared before the check, so that a failure does not leave the extra place behind for later
  // tests.
  Object.assign(hidden, { StartScene_ClickLevelOrder14And15Button: undefined });
  // The start scene opens twice during `visit`, so the last call is the one that carries the
  // current component.
  expect(onClickAtTheSameTime).toHaveBeenLastCalledWith({ startScene: play.component });
});

test('A level offers its wife only while she is on offer', async () => {
  const play = await visit({});
  const offer = () => {
    offerLevelWife({ levelIndex: 1 }, 'LevelCase6_ClickHeadAndFeetOfBeauty');
    return offered(play.wait(0.5));
  };
  expect(offer()).toBeUndefined();
  // `levelCase` answers false by default, which the first offer shows. Only this answer changes
  // before the second.
  vi.spyOn(EasterEggWifeStyle.LevelCase.LevelCase6_ClickHeadAndFeetOfBeauty, 'isStateOpen').mockReturnValue(true);
  expect(offer()).toBe(36);
});
