import { expect, it } from 'vitest';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import type { WeChat } from '#hosts/weChat';
import { OnlineConfig } from '#shell/onlineConfig';
import { testPlatform } from '../../../test/platform';
import { startGame } from '../../start';
import { LevelAlbumShareImagePublisher } from './levelAlbumShareImagePublisher';

/** Opens the panel on a host, with shares encouraged, and notes what the host shows. */
function openPanel(answers: { readonly path?: string; readonly error?: Error }, encourageShare = true) {
  const heard: string[] = [];
  const weChat: WeChat = {
    toast: (text) => void heard.push(text),
    confirm: ({ title, content, no }) => void heard.push(`${title}: ${content}${no ?? ''}`),
    screenshot: (done) => done(answers.path),
    saveToAlbum: (_, done) => done(answers.error),
  };
  startGame(Object.assign(testPlatform(), { hosts: { weChat } }));
  Object.assign(OnlineConfig.Instance, { status: OnlineConfig.Status.OnMarket, encourageShare });
  const kind = 'LevelAlbumShareImagePublisher';
  const panel = engine.swap(() => new Node()).attach(LevelAlbumShareImagePublisher, { kind });
  return { panel, heard };
}

it.each([
  ['saved', { path: 'a' }, '截屏已存入相册'],
  ['without a place in the album', { path: 'a', error: new Error('full') }, '截屏图片: 保存到相册时失败'],
  ['without a file', {}, '截屏图片: 保存到临时文件路径时失败'],
])('takes the picture without its buttons, tells the outcome and closes: %s', (_, answers, message) => {
  const { panel, heard } = openPanel(answers);
  const state = () => [panel.container.active, panel.buttons.active, panel.showButton.active];
  panel.onClickShowButton();
  panel.onClickPublishButton();
  expect([state(), heard]).toEqual([[true, false, false], []]);
  for (let ticks = 0; ticks < 8; ticks += 1) engine.tick();
  expect([state(), heard]).toEqual([[false, true, true], [message]]);
});

it('stays hidden while shares are not encouraged', () => {
  expect(openPanel({}, false).panel.node.active).toBe(false);
});
