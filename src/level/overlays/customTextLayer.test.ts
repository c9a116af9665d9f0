import { afterEach, expect, it, vi } from 'vitest';
import { gameEvents } from '#engine/events';
import { Label } from '#engine/label';
import { findFirst } from '#engine/node';
import { findHosts } from '#hosts/hosts';
import { open } from '#play';
import { ContentSecurityUtils } from '#services/remote/contentSecurityUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { CustomTextLayer } from './customTextLayer';
import { customNames } from './customTextManager';

afterEach(() => void vi.restoreAllMocks());

/** Receives for each name whether it is acceptable, or nothing if the check failed. */
type Answer = (securities?: readonly boolean[]) => void;

/** Three characters, whose names a host may want to see; tells the names that the level hears, or the notice. */
async function enter(check?: (answer: Answer) => void, customLabel: readonly Label[] = []) {
  const play = (await open('LevelKa9_3')).ready();
  Object.assign(play.component, { customLabel });
  findHosts({ hosts: check ? { douyin: {} } : {} });
  vi.spyOn(ContentSecurityUtils, 'detectTexts').mockImplementation((_, { success, fail }) =>
    check?.((securities) => (securities ? success({ ttRes: {}, securities }) : fail())),
  );
  play.root.add(customNames(3).make(play.component), { z: Infinity });
  play.wait(0.1);
  const heard: unknown[] = [];
  gameEvents.on('CustomText', (names) => heard.push(names));
  const { inputBoxArr, node } = findFirst(CustomTextLayer) as CustomTextLayer;
  return {
    play,
    begin(...names: string[]) {
      for (const [i, name] of names.entries()) if (name) play.type(inputBoxArr[i]!, name);
      play.tap('customStart');
      return this;
    },
    /** What happens once the code of the check has arrived. */
    async checked() {
      await vi.dynamicImportSettled();
      return this.answer;
    },
    get answer() {
      return node.active ? findFirst(Toast)?.text.text : heard;
    },
  };
}

it('replaces an empty name by a letter where the level has none, and cuts a long one', async () => {
  expect((await enter()).begin('', '小白白白白白白').answer).toEqual([['A', '小白白白白', 'C']]);
});

it('writes the names beside the characters, and leaves the others their own', async () => {
  const customLabel = ['小美', '小帅', '路人', '小狗'].map((name) => new Label(name));
  (await enter(undefined, customLabel)).begin('小白');
  expect(customLabel.map(({ text }) => text)).toEqual(['小白', '小帅', '路人', '小狗']);
});

it('tells the premise, names up to ten, and uncovers the level at the end', async () => {
  const play = (await open('LevelKa9_3')).ready();
  const began: string[] = [];
  const note = (step: string) => [() => began.push(step)];
  const options = {
    premise: '小美收到了两封信',
    onLoadEventHandle: note('load'),
    startEventHandle: note('start'),
    firstFrameAfterStartEventHandle: note('next tick'),
  };
  const cover = play.root.add(customNames(10, options).make(play.component), { z: Infinity });
  play.wait(0.1);
  expect([began, cover.find(CustomTextLayer)?.premise.text]).toEqual([['load', 'start', 'next tick'], options.premise]);
  const heard: unknown[] = [];
  gameEvents.on('CustomText', (names) => heard.push(names));
  play.tap('customStart');
  expect([heard, cover.active]).toEqual([[[...'ABCDEFGHIJ']], false]);
});

it('sends no names when the player starts directly', async () => {
  const level = await enter();
  level.play.tap('directStart');
  expect(level.answer).toEqual([]);
});

it.each<[string, string[], readonly boolean[] | undefined, unknown]>([
  ['all fit', ['小白'], [true, true, true], [['小白', 'B', 'C']]],
  ['one does not fit', ['<b>坏', '小白'], [false, true, true], '存在违规文字：\n"&lt;b>坏\n"'],
  ['it cannot tell', ['小白'], undefined, '网络异常，请稍后重试'],
  ['nothing was typed', [], [true, true, true], '未输入自定义内容'],
])('has the host check the names: %s', async (_, names, fits, answer) => {
  const level = await enter((done) => done(fits));
  expect(await level.begin(...names).checked()).toEqual(answer);
});

it('waits five seconds for the host, and ignores a late answer to an earlier check', async () => {
  const asked: Answer[] = [];
  const level = await enter((done) => asked.push(done));
  await level.begin('小白').begin().checked();
  level.play.wait(4.9);
  expect([asked.length, level.answer]).toEqual([1, undefined]);
  level.play.wait(0.2);
  expect(level.answer).toBe('网络异常，请稍后重试');

  await level.begin().checked();
  asked[0]?.([true, true, true]);
  expect(level.answer).toBe('网络异常，请稍后重试');
  asked[1]?.([true, true, true]);
  expect(level.answer).toEqual([['小白', 'B', 'C']]);
});

it('accepts only short names when the strict check is off', async () => {
  const level = await enter(() => {});
  OnlineConfig.Instance.detectContentSecurityStrict = 0;
  expect(level.begin('小白白').answer).toBe('角色名字不能超过两个字');
  expect(level.begin('小白').answer).toEqual([['小白', 'B', 'C']]);
});
