import { expect, it } from 'vitest';
import { engine } from '#engine/engine';
import { worldBox } from '#engine/node';
import type { Scene } from '#engine/scene';
import { openWith } from '#plays';
import { Level } from '../level';
import { choices, levelScene, type Question } from './levelScene';

async function asked(question: Question) {
  const scene = levelScene(question, {}) as Scene<Record<never, never>>;
  const { component } = await openWith(Level.on(scene), () => {});
  return (component as unknown as Level).questionLabels;
}

it.each<[string, Question, number]>([
  ['a short one', '点这里', 1],
  ['one as wide as the screen', '一二三四五六七八九十一二三四', 1],
  ['a long one', '小明有5个苹果，吃掉了2个，又买了3个，他现在一共有几个苹果？', 2],
  ['words', { a: '点击', b: '任意位置', c: '过关' }, 1],
  ['many words', { a: '把爆炸头放在', b: '忍者', c: '头上，再给他倒一杯', d: '热热的奶茶' }, 2],
  ['one long word', { title: '小明有5个苹果，吃掉了2个，又买了3个，他现在一共有几个苹果？' }, 2],
])('lays out %s between the top bar and the scene', async (_, question, lines) => {
  const words = await asked(question);
  const boxes = words.map(worldBox);
  const rows = new Set(boxes.map(({ y }) => Math.round(y))).size;
  expect(Math.max(rows, ...words.map((word) => word.lines.length))).toBe(lines);
  const [middle, half] = [engine.stage.width / 2, 568];
  for (const { x, y, width, height } of boxes) {
    expect(Math.min(x - middle + 250, middle + 250 - x - width)).toBeGreaterThan(0);
    expect([y - half > 370, y + height - half < 474]).toEqual([true, true]);
  }
  for (const [i, a] of boxes.entries())
    for (const b of boxes.slice(i + 1)) {
      const apart = a.x + a.width <= b.x + 0.01 || b.y + b.height <= a.y + 0.01 || a.y + a.height <= b.y + 0.01;
      expect(apart).toBe(true);
    }
});

it('refuses a line break in a question', () =>
  expect(() => levelScene({ first: '救救\n', second: '小人' }, {})).toThrow('breaks its own lines'));

it.each([[['2', '3', '4', '5']], [['蝙蝠侠', '独行侠', '钢铁侠']], [['大喊救命', '跑得比刘翔还快', '躺下装死']]])(
  'lays out the answers %j within the screen',
  async (captions) => {
    const scene = levelScene('?', { answers: choices(...captions) });
    const { root } = await openWith(Level.on(scene), () => {});
    const boxes = root.children.filter(({ name }) => name === 'answers').map(({ parentBox }) => parentBox);
    for (const { x, width, height } of boxes) expect([x >= -262, x + width <= 262, height >= 75]).not.toContain(false);
    expect(new Set(boxes.map(({ x, y }) => `${x} ${y}`)).size).toBe(captions.length);
  },
);
