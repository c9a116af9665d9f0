import { expect, test } from 'vitest';
import { Component } from '#engine/component';
import { Node } from '#engine/node';
import { show } from '#play';
import { StartNotice } from './startNotice';

class Screen extends Component {}

test('A notice is remembered, and one of another release goes by itself', () => {
  const play = show(Screen, { stored: { StartNoticedVersions: '["0.9.0"' } });
  expect(StartNotice.getNoticedVersions()).toEqual([]);
  StartNotice.setNoticedVersion('');
  expect([StartNotice.didNoticedVersion('1.0.0'), StartNotice.didNoticedVersion('1.1.0')]).toEqual([true, false]);

  for (const noticeVersion of ['1.0.0', '1.1.0']) {
    const node = Object.assign(new Node(), { name: noticeVersion });
    node.attach(StartNotice, { kind: 'StartNotice', noticeVersion });
    play.root.add(node);
  }
  play.wait(0.1);
  expect([play.root.child('1.0.0')?.alive, play.root.child('1.1.0')]).toEqual([true, undefined]);
});
