import { expect, test, vi } from 'vitest';
import { loadPrefab } from '#engine/loader';
import { findHosts } from '#hosts/hosts';
import { open } from '#play';
import type { RankingRow } from '#services/remote/serviceHost';
import { ProductConfig } from '#shell/productConfig';
import type { TestPlatform } from '../../../../test/platform';
import { TopVideoLayer } from './topVideoLayer';

const TODAY = '2026-01-02';

const row = (rank: number, cover_url = ''): RankingRow => ({ video_id: `v${rank}`, rank, cover_url, digg_count: 7 });
const ranking = (rows: readonly RankingRow[], { date = TODAY, lastWeek = 'new' } = {}) => ({
  last_week_rank: { rank_id: lastWeek, data: [row(1)] },
  week_rank: { rank_id: 'now', data: rows },
  date,
});
type Answer = ReturnType<TestPlatform['answer']>;
const ok = (d: unknown): Answer => ({ status: 200, text: JSON.stringify({ d }) });

/** Opens the panel with a stored ranking. The service host then gives these answers, the last one again and again. */
async function enter(stored: object, answers: readonly Answer[] = [], more: Readonly<Record<string, string>> = {}) {
  const play = await open('StartScene', { stored: { top50_VideoRank_Data: JSON.stringify(stored), ...more } });
  const { platform } = play;
  platform.answer = () => answers[Math.min(platform.requests.length, answers.length) - 1] as Answer;
  loadPrefab('common/Top50Video/Top50Video', (panel) => panel && play.root.add(panel, { z: 10 }));
  play.wait(0.5);
  const panel = play.root.child('Top50Video')?.get(TopVideoLayer) as TopVideoLayer;
  const list = panel.topVideoRank;
  return {
    play,
    panel,
    list,
    /** What the list shows: the number of its videos, or a text. */
    shown: () => {
      const labels = [list.tipsLabel, list.requestLabel].filter(({ active }) => active);
      return labels[0]?.text ?? list.scrollview.content.children.length;
    },
  };
}

const NONE = '当前排行榜无数据 请上传视频';
const FAILED = '网络异常，\n请稍后重试';
const eight = Array.from({ length: 8 }, (_, i) => row(i + 1));
const yesterday = ranking(eight, { date: '2026-01-01', lastWeek: 'old' });
const { date: _, ...dateless } = ranking(eight);
const onlyThisWeek = { ...ranking(eight), last_week_rank: { data: [] } };

test.each<[string, object, readonly Answer[], number, unknown, string | number]>([
  ["takes today's ranking from storage", ranking(eight), [], 0, 8, 'new'],
  ['asks anew on the next day', yesterday, [ok(ranking([row(1)]))], 1, 1, 'new'],
  [
    'asks again after errors',
    yesterday,
    [{ status: 500, text: '' }, { status: 200, text: '<' }, ok(ranking(eight))],
    3,
    8,
    'new',
  ],
  ['takes an empty week at the third try', yesterday, [ok(ranking([]))], 3, NONE, 'new'],
  ['says so when the server has a fault', yesterday, [{ status: 500, text: '' }], 3, FAILED, 'old'],
  ['says so when the server answers with a page', yesterday, [{ status: 200, text: '<html>' }], 3, FAILED, 'old'],
  ['says so when an answer holds no ranking', ranking([], { date: '', lastWeek: 'old' }), [ok({})], 3, FAILED, 'old'],
  ["takes this week's videos where last week's are incomplete", yesterday, [ok(onlyThisWeek)], 1, 8, 0],
  ["keeps yesterday's ranking when the new one lacks its date", yesterday, [ok(dateless)], 3, 8, 'old'],
])('The list %s', async (_, stored, answers, requests, shows, lastWeek) => {
  const { play, shown } = await enter(stored, answers, { top50_VideoAward: '1', top50_VideoID_Arr: '["v1"]' });
  play.tap('Button_rank').wait(0.5);
  expect([play.platform.requests.length, shown()]).toEqual([requests, shows]);
  expect(JSON.parse(play.platform.stored.get('top50_VideoRank_Data') ?? '').last_week_rank.rank_id).toBe(lastWeek);
  // The award of a new week is due again.
  expect(play.platform.stored.get('top50_VideoAward')).toBe(requests > 0 && lastWeek === 'new' ? '0' : '1');
});

test('The request tells the server about the game, and the list waits for it', async () => {
  const { play, panel, shown } = await enter(yesterday, [ok(ranking(eight))]);
  panel.onClickRank();
  expect(shown()).toBe('数据请求中...');
  expect(play.platform.requests[0]).toMatchObject({
    url: `${ProductConfig.ServeDomainName}api/stat/video-like/rank`,
    headers: { chn: ProductConfig.Channel, 'app-ver': ProductConfig.WXReleaseVersion },
  });
});

test('An answer that comes after the panel was closed is stored', async () => {
  const { play, panel } = await enter(yesterday, [ok(ranking(eight))]);
  panel.onClickRank();
  panel.onClickClose();
  play.wait(0.5);
  expect(JSON.parse(play.platform.stored.get('top50_VideoRank_Data') ?? '').date).toBe(TODAY);
  expect(play.platform.logged.filter(({ level }) => level === 'error')).toEqual([]);
});

test('A long list is made little by little, and anew after it was closed half way', async () => {
  const { play, list, shown } = await enter(ranking(Array.from({ length: 50 }, (_, i) => row(i + 1))));
  play.tap('Button_rank').wait(0.1);
  const begun = shown();
  list.onClickClose();
  play.wait(1);
  expect([begun, shown()]).toEqual([expect.any(Number), begun]);
  expect(begun).toBeLessThan(20);
  play.tap('Button_rank').wait(1);
  expect(shown()).toBe(50);
});

test("The award for a video of last week's ranking is a wife, and there is one", async () => {
  const { play, list } = await enter(ranking(eight), [], { top50_VideoID_Arr: '["v1"]' });
  play.tap('Button_rank').wait(0.5).tap('awardNode').wait(0.5).tap('btn_Receive').wait(0.5);
  expect(JSON.parse(play.platform.stored.get('easterEggWifeInfoKey') ?? '').IDArray).toEqual([47]);
  list.onClickClose();
  play.tap('Button_rank').wait(0.5);
  expect(list.awardNode.active).toBe(false);
});

test('Only covers from the web are asked for', async () => {
  const covers = ['https://v.example/1?x=2', 'http://v.example/2', 'res/own.png', 'javascript:alert(1)', ''];
  const { play, list } = await enter(ranking(covers.map((cover, i) => row(i + 1, cover))));
  play.tap('Button_rank').wait(1);
  expect([...play.platform.asked.keys()].filter((url) => covers.includes(url))).toEqual(covers.slice(0, 2));
  expect(list.alive).toBe(true);
});

test.each([
  [undefined, []],
  [1006, [['网络错误']]],
  [7, [['视频已经被删除']]],
])('On Douyin a tap on a video opens it; after the error %s the toasts are %j', async (code, toasts) => {
  const { play, list } = await enter(ranking(eight));
  const toast = vi.fn();
  const openVideo = vi.fn((_: string, done: (errorCode?: number) => void) => done(code));
  findHosts({ hosts: { douyin: { toast, openVideo } } });
  const button = play.point('Button_rank');
  // The second tap of a double tap must not open what has come under the finger.
  play.tap(button).wait(0.15).tap(button).wait(0.4);
  play.tap(list.scrollview.content.children[1]!);
  expect(openVideo.mock.calls.map(([id]) => id)).toEqual(['v2']);
  expect(toast.mock.calls).toEqual(toasts);
});
