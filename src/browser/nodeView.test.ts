import { Texture } from 'pixi.js';
import { beforeEach, expect, it, vi } from 'vitest';
import { engine, startEngine } from '#engine/engine';
import { Node } from '#engine/node';
import { Picture, ScenePicture } from '#engine/picture';
import { testPlatform } from '../../test/platform';
import { NodeView } from './nodeView';
import type { Textures } from './textures';

// PixiJS reads it while it loads, and Node.js 20 has none.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));
beforeEach(() => void startEngine(testPlatform()));

/** A dialog with two pictures and a hidden one, in a scene, and the pictures that are decoded. */
function dialog() {
  const decoded = new Set<string>();
  const textures = { picture: (url: string) => (decoded.has(url) ? Texture.EMPTY : undefined) } as Textures;
  const root = new Node();
  const dialog = root.add(Object.assign(new Node(), { appearsWhole: true }));
  const container = dialog.add(new Node());
  container.add(Object.assign(new Node(), { active: false })).add(Object.assign(new Picture(), { url: 'later' }));
  for (const url of ['paper', 'title']) container.add(Object.assign(new Picture(), { url }));
  const view = new NodeView(root, textures);
  const isSeenAt = (seconds: number) => {
    view.update({ seconds, calm: true, touched: undefined, strains: new Map() });
    return view.container.children[0]?.visible;
  };
  return { decoded, container, isSeenAt };
}

it('shows a dialog when all that is to be seen of it is decoded', () => {
  const { decoded, isSeenAt } = dialog();
  decoded.add('paper');
  expect(isSeenAt(5)).toBe(false);
  decoded.add('title');
  expect(isSeenAt(5.1)).toBe(true);
});

it('shows a dialog after a second, whatever is missing, and does not hide it again', () => {
  const { isSeenAt } = dialog();
  expect([5, 5.9, 6, 6.1].map(isSeenAt)).toEqual([false, false, true, true]);
});

it('waits anew when a dialog opens that had nothing to show', () => {
  const { container, isSeenAt } = dialog();
  container.active = false;
  isSeenAt(5);
  container.active = true;
  expect([7, 8].map(isSeenAt)).toEqual([false, true]);
});

it('shows the words of a scene no sooner than its pictures, which the scene shows together', () => {
  const { decoded, container, isSeenAt } = dialog();
  for (const url of ['paper', 'title', 'rabbit']) decoded.add(url);
  engine.files.add('rabbit');
  const rabbit = container.add(new ScenePicture(['rabbit', 'nothing'], (look) => (look === 'nothing' ? null : look)));
  expect(isSeenAt(5)).toBe(false);
  rabbit.showLook();
  expect(isSeenAt(5.1)).toBe(true);
});
