/*
 * These tests open the start scene with a stored player, lay the dialog of the three doors over it
 * and play it with taps and waits. Each goes through `recruit`, then compares the candidates in
 * `resultIDList`, the pictures of the doors or the stored wives with what the touches should have
 * caused. The seed steers the draw, so expected ids are read from the dialog instead of being
 * written down.
 */
import { afterEach, expect, it } from 'vitest';
import { loadPrefab } from '#engine/loader';
import { open, type Play } from '#play';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { wivePrefab } from './wivePrefab';

/**
 * A copy made before any test runs. The hook writes its values back into the same object, which
 * the game's modules share.
 */
const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

/**
 * Reads the store anew at each call, so an expectation sees what the last touch has saved.
 */
const wives = () => GameConfig.Instance.getWifeInfo();
const owning = (count: number) =>
  JSON.stringify({ count, currentID: 9, IDArray: Array.from({ length: count }, () => 9) });

/** Opens the dialog for a player who may have two wives, and has one unless told otherwise. */
async function recruit({ seed = 1, count = 1, wives = owning(count) } = {}): Promise<{
  play: Play;
  dialog: wivePrefab;
}> {
  // Here `wives` is the JSON text given to `recruit`, not the function above. If it is passed,
  // `count` has no effect.
  const stored = { lastLevel2: '20', currentHeroIDKey: '7', wifeInfoKey: wives };
  const play = await open('StartScene', { seed, stored });
  loadPrefab('common/GrowSystem/prefab/wivePrefab', (root) => root && play.root.add(root, { z: 9 }));
  const dialog = play.wait(1.5).root.find(wivePrefab) as wivePrefab;
  return { play, dialog };
}
const doorsOf = ({ houseNodeArray }: wivePrefab) => houseNodeArray.map(({ picture }) => picture).join(' ');

// `comic` gathers how many ids up to 6 each draw held, not the ids. Over the twelve seeds both 1
// and 2 must turn up, and nothing else.
it('hides three different candidates, one or two of them comic', async () => {
  const comic = new Set<number>();
  for (let seed = 1; seed <= 12; seed += 1) {
    const { resultIDList } = (await recruit({ seed })).dialog;
    expect(new Set(resultIDList).size).toBe(3);
    comic.add(resultIDList.filter((id) => id <= 6).length);
  }
  expect([...comic].sort()).toEqual([1, 2]);
});

// The rows leave three wives with one comic, three with none, and a single one. In the last row
// other ids must fill two doors, hence `arrayContaining`.
it.each([
  { owned: [1, 2, 3, 4, 5, 7, 8, 9, 10], hidden: [6, 11, 12] },
  { owned: [1, 2, 3, 4, 5, 6, 7, 8, 9], hidden: [10, 11, 12] },
  { owned: [1, 2, 3, 4, 5, 6, 8, 9, 10, 11, 12], hidden: [7] },
])('hides $hidden from a player who has $owned, also at another pick', async ({ owned, hidden }) => {
  for (const seed of [1, 2, 3]) {
    const { play, dialog } = await recruit({ seed, wives: JSON.stringify({ IDArray: owned }) });
    expect(dialog.resultIDList).toEqual(expect.arrayContaining(hidden));
    play.tap(play.point(dialog.houseNodeArray[1]!)).wait(1).tap('Btn_again').wait(0.1);
    expect(dialog.resultIDList).toEqual(expect.arrayContaining(hidden));
  }
});

it('adds the wife behind the picked door, and replaces her by the pick after a video', async () => {
  const { play, dialog } = await recruit();
  let closed = 0;
  dialog.closeCallBack = () => {
    closed += 1;
  };
  const first = dialog.resultIDList[2];
  play.tap(play.point(dialog.houseNodeArray[2]!));
  // No wait comes before this: the wife is stored at the tap, while the doors are still shut.
  expect(wives()).toMatchObject({ count: 2, IDArray: [9, first] });
  // The picked door opens before the others.
  expect(doorsOf(dialog.node.find(wivePrefab)!)).toBe('shut shut shut');
  play.wait(0.45);
  expect([doorsOf(dialog), dialog.btnLayer.active]).toEqual(['shut shut open', false]);
  play.wait(0.6).tap('Btn_again').wait(0.1);
  expect([doorsOf(dialog), dialog.btnLayer.active]).toEqual(['shut shut shut', false]);

  // Read again, because the second draw has replaced the list. The count stays 2 below, as the new
  // pick takes the place of `first`.
  const last = dialog.resultIDList[0];
  play.tap(play.point(dialog.houseNodeArray[0]!)).wait(1);
  expect(wives()).toMatchObject({ count: 2, IDArray: [9, last] });
  play.tap('Btn_ok').wait(0.1);
  expect([closed, play.root.find(wivePrefab)]).toEqual([1, undefined]);
});

it('keeps all wives of a player who can have no more', async () => {
  const { play, dialog } = await recruit({ count: 20 });
  // `Btn_ok` must come last, since it closes the dialog that both rounds use.
  for (const button of ['Btn_again', 'Btn_ok']) {
    play.tap(play.point(dialog.houseNodeArray[1]!)).wait(1).tap(button).wait(0.1);
    expect(wives().IDArray).toEqual(Array.from({ length: 20 }, () => 9));
  }
});

it('keeps the pick if the video is not watched to its end', async () => {
  const { play, dialog } = await recruit();
  play.tap(play.point(dialog.houseNodeArray[1]!)).wait(1);
  // Set only for the second draw; the hook above restores it.
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false });
  play.tap('Btn_again').wait(0.1);
  expect([play.root.find(Toast)?.text.text, dialog.btnLayer.active]).toEqual(['中途退出视频\n无法进行重选', true]);
});

it('picks the door on which the first finger lifts', async () => {
  const { play, dialog } = await recruit();
  const [left, middle, right] = dialog.houseNodeArray.map((door) => play.point(door));
  const [first, second] = [play.press(left!), play.press(middle!)];
  // The second finger lifts on a door while the first is still down, and this must not pick.
  second.lift();
  // Lifting beside the doors, or losing the finger to a call, picks none.
  first.move(play.point(dialog.hero.node)).lift();
  play.press(left!).cancel();
  expect(wives().count).toBe(1);
  // Pressed on the left and lifted on the right: the door under the lift counts, so index 2 is
  // expected.
  play.drag(left!, right!);
  expect(wives().currentID).toBe(dialog.resultIDList[2]);
});
