/*
 * Drives `ImageManager` with a test platform on which single addresses can fail or hang, while
 * `play.wait` moves the time on. The first test covers pictures that compete for one target. The
 * others set the host kind to 'oppo', for which the manager passes `requestUntilAnswered` to the
 * loader, and count requests and answers.
 */
import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { Picture } from '#engine/picture';
import { findHosts } from '#hosts/hosts';
import { show } from '#play';
import { ImageManager } from './imageManager';

it('shows the picture that was asked for last, whichever comes last', () => {
  const play = show(class extends Component {});
  ImageManager.start();
  const target = new Picture();
  const answers: string[] = [];
  const ask = (url: string) =>
    ImageManager.instance.setNetWorkTexture2D(url, target, (error) =>
      answers.push(`${url} ${error ? 'failed' : 'came'}`),
    );
  // The first one comes at its third try.
  play.platform.failing.add('slow');
  // Asked for first but answered last: 'slow' keeps failing until it is taken out of the failing
  // set below.
  ask('slow');
  ask('quick');
  // A look that the catalogue lacks.
  ImageManager.instance.setNetWorkTexture2D(undefined, target, () => answers.push('nothing came'));
  // The call without an address has returned at once, so its callback stays silent and 'quick'
  // remains the latest request for the target.
  play.wait(0.15);
  play.platform.failing.delete('slow');
  play.wait(0.2);
  // Both callbacks run, in order of arrival: `done` is also called for a picture that is no longer
  // wanted.
  expect(answers).toEqual(['quick came', 'slow came']);
  // 'slow' came last, yet `isLatest` refuses it, because the target's last request was 'quick'.
  expect(target.url).toBe('quick');
});

it('on a host that may stay silent, a picture comes although the first request for it fails late', () => {
  const play = show(class extends Component {});
  findHosts({ hosts: { kind: 'oppo' } });
  ImageManager.start();
  const requests: ((error?: Error) => void)[] = [];
  // Keeps the callbacks instead of answering, so that the test decides which request ends when,
  // and how.
  play.platform.pictures.load = (_, done) => void requests.push(done);
  const answers: string[] = [];
  ImageManager.instance.setNetWorkTexture2D('sun', undefined, (error) => answers.push(error ? 'failed' : 'came'));
  // Long enough without an answer for a second request to go out.
  play.wait(6);
  // The failure of the first request comes while the second is still open. It must not be
  // reported, or the caller would hear 'failed' for a picture that then arrives.
  requests[0]?.(new Error('too late'));
  requests[1]?.();
  expect(answers).toEqual(['came']);
});

// Each row gives the platform's set that the address is put into, the expected number of requests,
// and the seconds until the failure is reported.
it.each([
  ['never answers is asked for again and fails after 20 s', 'hanging', 4, 20],
  ['fails is not asked for again', 'failing', 1, 0],
] as const)('on a host that may stay silent, a picture that %s', (_, kind, requests, seconds) => {
  const play = show(class extends Component {});
  findHosts({ hosts: { kind: 'oppo' } });
  ImageManager.start();
  play.platform[kind].add('sun');
  const answers: string[] = [];
  ImageManager.instance.setNetWorkTexture2D('sun', undefined, (error) => answers.push(error ? 'failed' : 'came'));
  // Looks just before the deadline and just after it: for 20 s, at 19.9 s and at 20.1 s.
  play.wait(seconds - 0.1);
  const early = answers.length;
  play.wait(0.2);
  // A long wait after the failure would bring to light a further request or a second answer.
  play.wait(30);
  expect([early, answers, play.platform.asked.get('sun')]).toEqual([0, ['failed'], requests]);
});
