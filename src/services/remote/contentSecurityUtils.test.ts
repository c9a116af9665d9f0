/*
 * Runs the text check against a fake login and a fake `douyin` host, and counts what it asks of
 * each. `check` installs both, sends two texts and returns the outcome with the tokens and
 * requests used. The fakes answer synchronously, so everything has been recorded by the time it
 * returns.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import type { HttpRequest } from '#engine/http';
import { findHosts } from '#hosts/hosts';
import { ProductConfig } from '#shell/productConfig';
import { testPlatform } from '../../../test/platform';
import { startGame } from '../../start';
import { ContentSecurityUtils } from './contentSecurityUtils';
import { type LoginOptions, Platform } from './developerLogin';

/**
 * `check` overwrites members of the shared `Platform`, so they are put back after each test.
 */
const shipped = { ...Platform };
beforeEach(() => startGame(testPlatform()));
afterEach(() => void Object.assign(Platform, shipped));

const harmless = { predicts: [{ prob: 0 }] };
const results = (...data: unknown[]) => JSON.stringify({ data: { data } });

/** Checks two texts, on a host whose answers come in turn, the last one for ever. */
function check(answers: readonly string[], login = true) {
  // Collects every callback, so that a second answer to the same check would show up as an extra
  // entry.
  const heard: unknown[] = [];
  const tokens: boolean[] = [];
  const requests: HttpRequest[] = [];
  Object.assign(Platform, {
    isImplemented: true,
    getDeveloperServiceLoginInfo({ callbackUseCachePriority, callback }: LoginOptions) {
      tokens.push(callbackUseCachePriority);
      if (login) callback.success({ ttAccessToken: `token ${tokens.length}` });
      else callback.fail();
    },
  });
  findHosts({
    hosts: {
      douyin: {
        request(request, done) {
          requests.push(request);
          // The status is 200 even when the service is meant to be down, since the check judges an
          // answer by its text alone.
          done({ status: 200, text: answers[requests.length - 1] ?? answers.at(-1) ?? '' });
        },
      },
    },
  });
  ContentSecurityUtils.detectTexts(['好', '坏'], {
    success: ({ securities }) => heard.push(securities),
    fail: () => heard.push('failed'),
  });
  return { heard, tokens, requests };
}

it('sends the texts with the token of the login', () => {
  expect(check([results(harmless, harmless)]).requests).toEqual([
    {
      url: `${ProductConfig.TextCheckDomainName}api/v2/tags/text/antidirt`,
      method: 'POST',
      headers: { 'X-Token': 'token 1' },
      body: '{"tasks":[{"content":"好"},{"content":"坏"}]}',
    },
  ]);
});

// An answer without a `data` object is asked for again with the same token, up to 9 requests. An
// answer with fewer results than texts counts as an expired token and leads to a fresh login, up
// to 5 tokens. That is why `results()` ends after 5 of each, but an empty text after 1 token and 9
// requests.
it.each([
  ['both are harmless', [results(harmless, harmless)], [true, true], 1, 1],
  ['one is not', [results(harmless, { predicts: [{ prob: 1 }] })], [true, false], 1, 1],
  ['one has no prediction', [results(harmless, { predicts: [] })], [true, false], 1, 1],
  ['the first answers are unreadable', ['', '{}', results(harmless, harmless)], [true, true], 1, 3],
  ['the first token has expired', [results(harmless), results(harmless, harmless)], [true, true], 2, 2],
  ['every token has expired', [results()], 'failed', 5, 5],
  ['the service is down', [''], 'failed', 1, 9],
])('answers once when %s', (_, answers, answer, tokens, requests) => {
  const done = check(answers);
  expect([done.heard, done.tokens.length, done.requests.length]).toEqual([[answer], tokens, requests]);
});

// The recorded values are `callbackUseCachePriority`: after a failed login, a kept token is not
// accepted again.
it('takes a kept token only the first time, and gives up when no login works', () => {
  const { heard, tokens } = check([], false);
  expect([heard, tokens]).toEqual([['failed'], [true, false, false, false, false]]);
});

// This host never answers a request, so "failed" can only come from the test of
// `Platform.isImplemented` before anything is sent.
it('fails at once where the game has no login', () => {
  findHosts({ hosts: { douyin: { request: () => {} } } });
  const heard: string[] = [];
  ContentSecurityUtils.detectTexts(['好'], { success: () => heard.push('done'), fail: () => heard.push('failed') });
  expect(heard).toEqual(['failed']);
});
