/*
 * Ends a level with a win or a loss and checks the photo, the sheet below it and the figure that
 * answers taps. `finish` opens a level, puts the hosts in place, hands the level to the test's own
 * function, and returns the dialog and the photo once they have had time to appear. That function
 * has to end the level itself, after adding whatever the photo should take in.
 */
import { expect, it, vi } from 'vitest';
import { holds, meets } from '#engine/geometry';
import { deepBox, type Node, worldBox } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import { findHosts, type Hosts } from '#hosts/hosts';
import { open } from '#play';
import { Toast } from '#shell/toast';
import { WITHOUT_PROMPTS } from '../../../test/road';
import { growth } from '../growthHooks';
import type { Level } from '../level';
import { LevelPlayedResult } from './levelPlayedResult';
import { Photo } from './photo';

vi.setConfig({ testTimeout: 60_000 });

const plateIn = (level: Level, place: Partial<Plate>) => level.node.add(Object.assign(new Plate(), place));

async function finish(width: number, prepare: (level: Level) => void, hosts: Hosts = {}) {
  const play = (await open('LevelKa9_3', { width, stored: WITHOUT_PROMPTS })).ready().wait(1);
  findHosts({ hosts });
  prepare(play.component as unknown as Level);
  play.wait(2.5);
  const dialog = play.root.find(LevelPlayedResult) as LevelPlayedResult;
  return { play, dialog, photo: play.root.find(Photo) as Photo };
}

const win = (level: Level) => level.win();
/**
 * `Object.assign` returns the level, so the flag is already false when `lose` runs.
 */
const lose = (level: Level) => Object.assign(level, { hasMoreOpportunitiesPlay: false }).lose();

it.each<[string, number, (level: Level) => void, Hosts]>([
  ['a win on the narrowest screen', 524, win, {}],
  ['a win on the widest screen', 852, win, {}],
  ['a loss in a host with banners', 524, lose, { weChat: { share() {}, banner: () => undefined as never } }],
])('shows the whole level above the sheet after %s', async (_, width, end, hosts) => {
  let largestCard!: Node;
  const prepare = (level: Level) => {
    largestCard = plateIn(level, { y: -40, width: 510, height: 820 });
    end(level);
  };
  const { play, dialog, photo } = await finish(width, prepare, hosts);
  const border = worldBox(photo.border);
  expect(holds(worldBox(photo.view), worldBox(largestCard))).toBe(true);
  expect(holds(worldBox(play.root), border)).toBe(true);
  // `deepBox` also takes in what sticks out of the card, so nothing on the sheet may reach over
  // the photo's border.
  expect(meets(border, deepBox(dialog.card))).toBe(false);

  Toast.show('恭喜获得1把钥匙');
  expect(meets(deepBox(play.root.child('Toast') as Node), worldBox(dialog.text))).toBe(false);
});

it('has its height from the first moment on', async () => {
  const { play, dialog } = await finish(640, (level) => level.win(4));
  const heightBefore = dialog.upper.y;
  play.wait(3);
  // Checking `active` as well makes sure that the second height is that of a sheet on show.
  expect([dialog.container.active, dialog.upper.y]).toEqual([true, heightBefore]);
});

it('crops the photo to what the player saw', async () => {
  const viewWith = async (...places: Partial<Plate>[]) => {
    const { photo } = await finish(852, (level) => {
      for (const place of places) plateIn(level, { width: 100, height: 100, ...place });
      level.win();
    });
    return photo.view.rectangle;
  };
  const plain = await viewWith();
  expect(plain.width).toBeLessThan(600);
  // None of these plates may widen the crop: on a screen 852 wide, x = 900 lies beyond the edge at
  // 426, and the other two are inactive or fully transparent. The plate 3000 wide below does
  // count, but only up to the screen's 852.
  expect(await viewWith({ x: 900 }, { x: 350, active: false }, { x: -350, opacity: 0 })).toEqual(plain);
  expect((await viewWith({ width: 3000 })).width).toBe(852);
});

it('leaves an empty look out of the crop', async () => {
  const { photo } = await finish(852, (level) => {
    // A picture without a look still has a box of 100 by 100, so the crop can't go by boxes alone.
    level.node.add(Object.assign(new Picture(), { x: 350, width: 100, height: 100 }));
    level.win();
  });
  expect(photo.view.width).toBeLessThan(600);
});

it('ends the photo at the card, however large the box of a thing on it is', async () => {
  const heightWith = async (...places: Partial<Plate>[]) => {
    const { photo } = await finish(640, (level) => {
      for (const place of [{ y: -40, width: 519, height: 824 }, ...places]) plateIn(level, place);
      level.win();
    });
    return photo.view.height;
  };
  // Taking y as the middle, the card ends at -40 - 412 = -452, while the added plate reaches down
  // to -388 - 231 = -619. The photo must not grow by those 167 units.
  expect(await heightWith({ y: -388, width: 211, height: 462 })).toBe(await heightWith());
});

it('comes after a win, as the hints do at the start, even if the hiding places in them fail', async () => {
  const broken = vi.fn(() => {
    throw new Error('broken');
  });
  growth.easterEggs = { LevelTips_A: { hide: broken }, LevelPlayedResult_A: { hide: broken } };
  const { play, dialog } = await finish(640, win);
  delete growth.easterEggs;
  // Two calls prove that both hooks ran and threw, one at the start and one after the win;
  // otherwise the checks below would say nothing about failures.
  expect(broken).toHaveBeenCalledTimes(2);
  expect([play.root.child('LevelTips')?.active, dialog.container.active]).toEqual([false, true]);
  play.tap('traitFunction');
  expect(await play.scene()).toBe('LevelKa9_15');
});

it('has a figure that answers a tap: it throws the confetti once more after a win, and shakes its head after a loss', async () => {
  const answer = async (end: (level: Level) => void) => {
    const { play, dialog, photo } = await finish(640, end);
    const flies = () => photo.confetti.some(({ opacity }) => opacity > 0);
    // Lets the first confetti fade out: a piece waits at most 0.4 seconds and flies at most 1.4.
    // Opacity above zero after the tap therefore means a new throw.
    play.wait(3);
    const before = flies();
    // After 0.1 seconds a shaking figure has turned by about 9 degrees, while a leaping one
    // doesn't turn. The further 0.4 seconds outlast the longest wait of a piece.
    play.tap(dialog.figure).wait(0.1);
    const shakes = Math.abs(dialog.figure.rotation) > 1;
    play.wait(0.4);
    return { before, flies: flies(), shakes };
  };
  expect(await answer(win)).toEqual({ before: false, flies: true, shakes: false });
  expect(await answer(lose)).toEqual({ before: false, flies: false, shakes: true });
});
