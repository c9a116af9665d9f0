import { expect, test } from 'vitest';
import { Component } from '#engine/component';
import { Node } from '#engine/node';
import { show } from '#play';
import { ProductConfig } from '#shell/productConfig';
import { StartNotice } from './startNotice';

class Screen extends Component {}
const released = ProductConfig.WXReleaseVersion;

test('A notice is remembered, and one of another release goes by itself', () => {
  const play = show(Screen, { stored: { StartNoticedVersions: '["0.9.0"' } });
  expect(StartNotice.getNoticedVersions()).toEqual([]);
  StartNotice.setNoticedVersion('');
  expect([StartNotice.didNoticedVersion(released), StartNotice.didNoticedVersion('other')]).toEqual([true, false]);

  for (const noticeVersion of [released, 'other']) {
    const node = Object.assign(new Node(), { name: noticeVersion });
    node.attach(StartNotice, { kind: 'StartNotice', noticeVersion });
    play.root.add(node);
  }
  play.wait(0.1);
  expect([play.root.child(released)?.alive, play.root.child('other')]).toEqual([true, undefined]);
});
