/*
 * Checks how requests to the service host are built and how its answers are read, against a
 * platform that records requests and answers from `platform.answer`. The game starts afresh before
 * each test, so no address or header carries over. An answer arrives on `engine.tick()`, so a test
 * sets `answer`, sends, ticks and then looks at what was heard. The parsers for the ranking and
 * the city are called directly with texts.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine } from '#engine/engine';
import type { Hosts } from '#hosts/hosts';
import { type TestPlatform, testPlatform } from '../../../test/platform';
import { startGame } from '../../start';
import { DeveloperService } from './developerService';
import { askServerTime, readCity, readRanking } from './serviceHost';

let platform: TestPlatform;
const start = (hosts: Hosts = {}) => {
  platform = testPlatform();
  startGame(Object.assign(platform, { hosts }));
};
beforeEach(() => start());

// The second `setup` still adds `app-ver`, but `chn` stays `a` and its `urlPrefix` is ignored,
// because the first address is kept.
it('keeps the first address and the first value of each header', () => {
  DeveloperService.setup({ domainName: 'one.example', requestHeader: { chn: 'a' } });
  DeveloperService.setup({ urlPrefix: 'https://two.example/', requestHeader: { chn: 'b', 'app-ver': '1.0.0' } });
  const states: number[][] = [];
  platform.answer = () => ({ status: 200, text: 'fine' });
  DeveloperService.postXMLHttpRequest('mail', { to: 'you' }, ({ readyState, status }) =>
    states.push([readyState, status]),
  );
  engine.tick();
  expect(platform.requests).toEqual([
    {
      method: 'POST',
      url: 'https://one.example/mail',
      headers: { 'Content-Type': 'application/json', chn: 'a', 'app-ver': '1.0.0' },
      body: '{"to":"you"}',
    },
  ]);
  // `open` reports 1 at once, while the status is still 0; the 4 comes with the answer.
  expect(states).toEqual([
    [1, 0],
    [4, 200],
  ]);
});

/**
 * Members that are left out here, such as `brand`, must give no header at all.
 */
const info = { appName: 'Douyin', version: '30.1', SDKVersion: '2.1', model: '红米 9', pixelRatio: 2 };
/**
 * Only the run outside ASCII is encoded, so the space and the 9 stay.
 */
const device = { model: '%E7%BA%A2%E7%B1%B3 9', 'pixel-ratio': '2', 'sdk-ver': '2.1' };

it.each<[string, Hosts, object]>([
  ['Douyin', { douyin: { systemInfo: () => info }, weChat: {} }, { 'tt-app-name': 'Douyin', 'tt-ver': '30.1' }],
  ['WeChat', { weChat: { systemInfo: () => info } }, { 'wx-ver': '30.1' }],
])('tells the server about the device on %s, in plain ASCII', (_, hosts, own) => {
  // Replaces the start made by `beforeEach`, which had no hosts.
  start(hosts);
  expect(DeveloperService.getXMLHttpRequest().headers).toEqual({
    'Content-Type': 'application/json',
    ...own,
    ...device,
    'channel-class': '',
    'channel-entry': '',
  });
});

it.each([
  [200, '1767340800', 1767340800],
  [200, '1767340800.5\n', 1767340800.5],
  [200, '<html>', undefined],
  [200, '', undefined],
  [500, '1767340800', undefined],
])('reads the time from status %i and the text "%s" as %s', (status, text, time) => {
  platform.answer = () => ({ status, text });
  const heard: unknown[] = [];
  askServerTime((seconds) => heard.push(seconds));
  engine.tick();
  // The callback hears exactly one value, also after a failure.
  expect(heard).toEqual([time]);
});

it('takes what is usable of an answer, and refuses those that lack what the game relies on', () => {
  const row = { video_id: 'a', rank: 1, cover_url: 'https://a.example/a.png', digg_count: 7 };
  const week = { rank_id: '2', data: [row] };
  const ranking = { last_week_rank: { rank_id: 1, data: [] }, week_rank: week, date: '2026-01-02' };
  const read = (d: unknown) => readRanking(JSON.stringify({ d }));
  expect(read(ranking)).toEqual(ranking);
  const { rank: _, ...unplaced } = row;
  // The `null` row goes, while the row with an unusable `rank` stays without it.
  expect(read({ ...ranking, week_rank: { ...week, data: [null, { ...row, rank: 'x' }, row] } })).toEqual({
    ...ranking,
    week_rank: { ...week, data: [unplaced, row] },
  });
  // A last week without `rank_id` or `data` becomes an empty ranking instead of spoiling the whole
  // answer.
  for (const last_week_rank of [{ data: [row] }, { rank_id: '1' }])
    expect(read({ ...ranking, last_week_rank })).toEqual({ ...ranking, last_week_rank: { rank_id: 0, data: [] } });
  const broken = [null, {}, { ...ranking, date: 7 }, { ...ranking, last_week_rank: null }];
  expect(broken.map(read)).toEqual(broken.map(() => undefined));
  expect(['{"d":{"city":"杭州"}}', '{"d":{"city":null}}', '{"d":[]}', 'null', ''].map(readCity)).toEqual([
    '杭州',
    ...Array(4).fill(undefined),
  ]);
});
