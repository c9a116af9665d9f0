import { expect, it } from 'vitest';
import { openScene } from '#engine/loader';
import { findFirst, worldBox } from '#engine/node';
import type { MoreGamesOptions } from '#hosts/douyin';
import { findHosts } from '#hosts/hosts';
import type { Level } from '#level/level';
import { LevelTopBar } from '#level/overlays/levelTopBar';
import { open } from '#play';
import { OnlineConfig } from '#shell/onlineConfig';

/** Enters level 22 on a host that notes what happens to its button. */
async function enter(moreGameAfterLevel: number) {
  const heard: (string | MoreGamesOptions)[] = [];
  const note = (what: string) => () => void heard.push(what);
  const moreGamesButton = (options: MoreGamesOptions) => {
    heard.push(options);
    return { onTap() {}, show: note('show'), hide: note('hide'), destroy: note('destroy') };
  };
  const play = await open('StartScene', { width: 568 });
  findHosts({ hosts: { douyin: { moreGamesButton }, weChat: { window: () => ({ width: 1136, height: 2272 }) } } });
  OnlineConfig.Instance.leveltopbarButtonShow.moreGameAfterLevel = moreGameAfterLevel;
  openScene('LevelKa9_3');
  await play.scene();
  play.ready().wait(1);
  return { play, heard, bar: findFirst(LevelTopBar) as LevelTopBar };
}

it('lays the button of the host over its node, and shows and removes it with that node', async () => {
  const { play, heard, bar } = await enter(22);
  const { x, width } = worldBox(bar.moreGameButton);
  expect(heard).toEqual([
    expect.objectContaining({
      type: 'image',
      image: 'res/tt/MoreGamesButton/image.png',
      style: expect.objectContaining({ left: 2 * x, width: 2 * width }),
    }),
    'show',
  ]);
  bar.node.active = false;
  bar.node.active = true;
  (play.component as unknown as Level).win();
  play.wait(0.1);
  expect(heard.slice(2)).toEqual(['hide', 'show', 'hide', 'destroy']);
});

it('hides the button of the host below a dialog, which would lie behind it', async () => {
  const { play, heard } = await enter(22);
  const isShown = () => heard.at(-1) === 'show';
  const shown = [isShown()];
  // This dialog pauses the game.
  for (const press of ['showButton', 'close']) {
    play.tap(press).wait(0.3);
    shown.push(isShown());
  }
  expect(shown).toEqual([true, false, true]);
});

it.each([0, 23])('is not asked for in level 22 if it is offered from level %i on (0: never)', async (from) => {
  expect((await enter(from)).heard).toEqual([]);
});
