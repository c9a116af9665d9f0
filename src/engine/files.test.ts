/*
 * Loads one picture per case in a running test game, then checks the requests made, the single
 * answer, `hasPicture` and the log together.
 */
import { expect, it } from 'vitest';
import { show } from '#play';
import { Component } from './component';
import { hasPicture, loadPicture } from './files';

// `logged` holds a fragment of each message, in order: two failures warn of a retry, the third
// logs an error with the address.
it.each([
  { what: 'that comes is asked for once', url: 'sun', requests: 1, here: true, logged: [] },
  {
    what: 'that fails is asked for three times',
    url: 'lost',
    requests: 3,
    here: false,
    logged: ['失败', '失败', 'lost'],
  },
  { what: 'without an address is not asked for', url: '', requests: 0, here: false, logged: ['without an address'] },
])('a picture $what, and answers once', ({ url, requests, here, logged }) => {
  // `loadPicture` works on the current `engine`, so the game comes first. One second outlasts both
  // 0.1 s retry delays.
  const play = show(class extends Component {});
  const { platform } = play;
  platform.failing.add('lost');
  const answers: boolean[] = [];
  loadPicture(url, (error) => answers.push(!error));
  play.wait(1);
  expect([platform.asked.get(url) ?? 0, answers, hasPicture(url)]).toEqual([requests, [here], here]);
  expect(platform.logged.map(({ text }) => text)).toEqual(logged.map((words) => expect.stringContaining(words)));
});
