import { expect, test } from 'vitest';
import type { Part } from '#engine/scene';
import { TextBox } from '#engine/textBox';
import { answerBox, area, counter, KaLevel, keypad, levelScene, type Node, SornLevel } from '#kit';
import { openWith, type Plays, playing } from '#plays';
import type { AnswerInput } from './answerInputs';

/** Declares the plays of a level whose only part is `input`. */
function plays<I extends AnswerInput>(
  what: string,
  input: Part<I>,
  rule: (level: KaLevel, input: I) => void,
  table: Plays,
) {
  const TestLevel = KaLevel.on(levelScene('?', { input: input as Part<AnswerInput> }));
  playing(what, () => openWith(TestLevel, (level) => rule(level, level.input as I)), table);
}

plays('a keypad', keypad({ longest: 3, prompt: '请输入密码' }), (level, pad) => level.answer(pad, '042'), {
  'type input 042': 'tick won',
  'type input 0427': 'tick won',
  'type input 42, type input 042': 'cross lost tick won',
  'tap 7, tap CE, see display 请输入密码, type input 042': 'tick won',
  'type input 042, tap CE, tap 7, see display 042': 'tick won',
});
plays(
  'a keypad for a number',
  keypad({ longest: 2, leadingZero: false, keepsText: true, on: 'press' }),
  (level, pad) => {
    level.answer(pad, 10);
    pad.onOverflow = (event) => level.wrong(event);
    pad.onKey = (caption) => {
      if (caption === 'CE') pad.locked = true;
    };
  },
  {
    'tap 0, tap 1, tap 0, press OK': 'tick won',
    'type input 1, type input 0': 'cross lost tick won',
    'type input 105': 'cross lost tick won',
    'tap CE, type input 10': '',
  },
);
plays('a phone without OK', keypad({ phone: true, longest: 3, ok: false }), (level, pad) => level.answer(pad, '*5#'), {
  'type input *5': '',
  'type input 555, type input *5#': 'cross lost tick won',
});

plays(
  'a counter that holds a word',
  counter(),
  (level, input) => {
    level.answer(input, '半');
    input.value = '半';
  },
  {
    'tap plus, tap 确定': 'click tick won',
    'tap 清除, tap plus, see input 1': 'click click',
    'tap 确定, tap 清除, tap minus, see input 半': 'click tick won',
  },
);
plays(
  'a counter that only counts down, with a loose button',
  counter({ start: 7, clear: false }),
  (level, input) => {
    level.answer(input, 6);
    input.allowsStep = (by) => by < 0;
    level.drag(input.ok, { tap: 'nothing', miss: 'stay' });
  },
  { 'tap plus, tap minus, drag 确定 0 300, tap 确定': 'click click click tick won' },
);

const countingFrom5 = levelScene('?', { input: counter({ start: 5 }) });
test.each([
  ['only clicks in a Sorn level', SornLevel.on(countingFrom5), '5'],
  ['counts in a Ka level', KaLevel.on(countingFrom5), '6'],
])('before the pictures have arrived, plus %s', async (_, TestLevel, value) => {
  const play = await openWith<SornLevel | KaLevel>(TestLevel, () => {});
  play.tap('plus');
  expect(play.record).toContain('click');
  expect(play.ready().component).toMatchObject({ input: { value } });
  play.tap('plus');
  expect(play.component).toMatchObject({ input: { value: String(Number(value) + 1) } });
});

plays('a counter whose plus is held', counter(), (level, input) => level.answer(input, 6), {
  'hold plus 0.3, see input 1': 'click',
  'tap plus, hold minus 3, see input 0, tap minus, see input -1': 'click click click',
  'hold plus 1.1, tap 确定': 'click click click click click click click tick won',
  'hold plus 2.5, see input 20': 'click '.repeat(20).trim(),
  'press plus, wait 0.41, pull plus 0 200, wait 1, pull plus 0 -200, wait 1, lift plus, see input 1': 'click',
});

plays('a box that keeps its text', answerBox({ keepsText: true }), (level, box) => level.answer(box, '门'), {
  'type input 窗, wait 1, see input 窗': 'cross lost',
});
plays(
  'a box that is judged while typing',
  answerBox({ start: '左', ok: false }),
  (level, box) => {
    box.onChange = (text) => text === '右' && level.right();
  },
  { 'see input 左, type input 上': '', 'type input 右': 'tick won' },
);

const asking = levelScene('?', { input: answerBox({ ok: false }) });
test.each(['right', 'wrong'] as const)('typing that ends the level with "%s" closes the text field', async (ending) => {
  const play = await openWith(KaLevel.on(asking), (level) => {
    level.oneChance();
    level.input.onChange = () => level[ending]();
  });
  play.ready();
  const box = play.node('input')?.find(TextBox) as TextBox;
  box.focus();
  box.typed('右');
  expect([box.typing, box.text]).toEqual([false, '右']);
});

test('the return key confirms the text, unless the button lies below something else', async () => {
  const scene = levelScene('?', { input: answerBox(), lid: area({ width: 640, height: 300, y: -330, active: false }) });
  const play = await openWith(KaLevel.on(scene), (level) => {
    level.answer(level.input, '门');
    level.touch(level.lid, () => {});
  });
  play.ready();
  const lid = play.node('lid') as Node;
  const enter = (text: string) => {
    const box = play.node('input')?.find(TextBox) as TextBox;
    box.focus();
    box.typed(text);
    box.ended(true);
  };
  lid.active = true;
  enter('窗');
  expect(play.record).toEqual([]);
  lid.active = false;
  enter('门');
  expect(play.record).toContain('won');
});
