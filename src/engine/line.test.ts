/*
 * Checks the order in which `engine.line` lets picture requests reach the platform. Each test
 * starts a new play, queues pictures with `ahead` or asks for them directly, and compares the
 * addresses asked for so far.
 */
import { beforeEach, expect, it } from 'vitest';
import { type Play, show } from '#play';
import { Component } from './component';
import { engine, TICK } from './engine';
import type { Ahead } from './line';
import { loadPicture } from './loader';

let play: Play;
beforeEach(() => {
  play = show(class extends Component {});
});
/**
 * Addresses stay listed after their answers, so each expectation repeats the earlier ones.
 */
const asked = () => [...play.platform.asked.keys()].join(' ');
const ahead = (kind: Ahead, ...urls: readonly string[]) =>
  engine.line.ahead(kind, () => {
    for (const url of urls) loadPicture(url);
  });

// `hat` overtakes `button`, which was queued first, because `level` ranks before `picker`.
it('asks for what a player needs at once, and then for the rest, the most urgent first', () => {
  loadPicture('scene');
  ahead('picker', 'button');
  ahead('level', 'hat', 'coat');
  expect(asked()).toBe('scene');
  loadPicture('coat');
  expect(asked()).toBe('scene coat');
  play.wait(3 * TICK);
  expect(asked()).toBe('scene coat hat button');
});

// With five requests open at most, `6` still waits.
it('keeps the line for a scene that is being opened, and leaves a connection free beside what is loaded ahead', () => {
  const scene = {};
  engine.line.open(scene);
  ahead('result', ...'123456');
  expect(asked()).toBe('');
  engine.line.opened(scene);
  expect(asked()).toBe('1 2 3 4 5');
});

// Either way `song` is held back: by a request without a kind, or by `level`, which ranks before
// `music`.
it.each([
  ['that a player needs', () => loadPicture('lost')],
  ['that was made ahead of time', () => ahead('level', 'lost')],
])('goes on after four seconds when a request hangs %s', (_, load) => {
  play.platform.hanging.add('lost');
  load();
  ahead('music', 'song');
  play.wait(3.9);
  expect(asked()).toBe('lost');
  play.wait(0.2);
  expect(asked()).toBe('lost song');
});
