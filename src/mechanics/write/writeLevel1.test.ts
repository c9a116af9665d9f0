/*
 * Plays the operations of `WriteLevel_1` on a small invented level and checks what a player would
 * cause: lines, strokes, walks, a filling bar, rubbing and word tiles. `start` opens the level
 * with a rule that calls the operation under test, lets a second pass, and hands back the play and
 * its level. The callbacks given to the operations are mostly `note`s, which end up in
 * `play.record`; `act` empties that record, performs sentences and returns the notes as one
 * string. An exact string therefore also proves that nothing else was noted. Tests that care about
 * the first moments use `openWith` directly, because `start` would let them pass unseen.
 */
import { describe, expect, test } from 'vitest';
import { gameEvents } from '#engine/events';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { area, label, layer, picture, sketch } from '#engine/scene';
import { levelScene } from '#level/scene/levelScene';
import { openWith } from '#plays';
import { headless } from '../../../test/player';
import { perform } from '../../../test/sentences';
import type { ClickProgressBarOptions } from './puzzles/pumping';
import { WriteLevel_1 } from './writeLevel1';

const size = { width: 100, height: 100 };
/**
 * One scene serves nearly all tests, so a change of a position or size here shifts the numbers
 * they expect. Left and right icons are 100 units square and face each other in two rows. The left
 * ones have a `rope` and the right ones have no child, which the test of the icon without a line
 * relies on.
 */
const TestLevel = WriteLevel_1.on(
  levelScene('画一画', {
    ground: area({ width: 500, height: 700 }),
    lefts: [100, -100].map((y) => area({ x: -150, y, ...size }, { rope: area({ ...size, anchorX: 0 }) })),
    rights: [100, -100].map((y) => area({ x: 150, y, ...size })),
    pattern: layer({ checks: [0, 60].map((x) => area({ x, width: 20, height: 20 })) }),
    bar: picture('levelScene.plus', { y: 300, fill: 'right', share: 0 }),
    graphicsCom: sketch(),
    word: label(''),
  }),
);
/**
 * `isFire` is optional because `drawnSuitableGraphics_1` treats a level without it as one that is
 * not firing.
 */
type TestLevel = InstanceType<typeof TestLevel> & { isFire?: boolean };

/**
 * The rule runs while the level opens, so whatever it notes or changes is already a second old
 * when a test gets the play.
 */
async function start(rule: (level: TestLevel) => void) {
  const play = (await openWith(TestLevel, rule)).ready().wait(1);
  return { play, level: play.component as unknown as TestLevel };
}
type Play = Awaited<ReturnType<typeof start>>['play'];

/** Performs sentences, and returns what is noted until a second later. */
async function act(play: Play, sentences: string): Promise<string> {
  // Empties the record in place. Notes from opening the level or from an earlier `act` would
  // otherwise show up in the returned string.
  play.record.length = 0;
  await perform(headless(play), sentences);
  return play.wait(1).record.join(' ');
}
const note = (what: string) => () => gameEvents.send('note', what);
const warnings = ({ platform }: Play) =>
  platform.logged.filter(({ level }) => level === 'warn').map(({ text }) => text);

test('intersectsResult goes by the distance of the anchors, or by contact', async () => {
  const found: unknown[] = [];
  const { play } = await start((level) => {
    const [target, other] = level.rights as [Node, Node];
    // Puts `other` beside `target` at the same height, so that `x` is the whole distance between
    // the anchors. `width` serves as the height too, which makes the spare size the same both
    // ways.
    const at = (x: number, width = 100, type?: 'distance' | 'contact') => {
      Object.assign(other, { x: target.x + x, y: target.y, width, height: width });
      return level.intersectsResult({ targetNode: target, otherNode: other, ...(type && { type }) });
    };
    // Alike: 5 units. Half the size would allow 12.5, but no more than 10 count. 68 of 100 leaves 8.
    found.push([at(5), at(5.1)], [at(10, 50), at(10.1, 50)], [at(8, 68), at(8.1, 68)]);
    // By contact the size of `other` plays no part. The target reaches 50 units to each side of
    // its anchor, and the edge itself still counts. A type that is neither of the two gives false
    // even at distance 0, with a warning.
    found.push([at(50, 10, 'contact'), at(50.1, 10, 'contact')], at(0, 100, 'near' as 'contact'));
  });
  expect(found).toEqual([...Array(4).fill([true, false]), false]);
  expect(warnings(play)).toContain('类型错误，默认false');
});

describe('connectionIcon', () => {
  const game = (initOrderArr: readonly number[], lefts = (level: TestLevel): readonly Node[] => level.lefts) =>
    start((level) =>
      level.connectionIcon({
        leftIconArr: lefts(level),
        rightIconArr: level.rights,
        initOrderArr,
        endCallback: (_event, icon) => note(icon.connect ? 'joined' : 'loose')(),
      }),
    );

  // There are two icons on each side, so the order needs two entries, each 0 or 1.
  test.each([
    ['a list of another length', [0], undefined, '{输入数组长度不合法--0}'],
    ['an index that is none', [0, 2], undefined, '{数组元素数字不合法--0,2}'],
    ['an icon without a line', [0, 1], (level: TestLevel) => level.rights, '没有子节点line'],
  ])('starts nothing with %s', async (_, order, lefts, warning) => {
    const { play, level } = await game(order, lefts);
    expect(level.lefts.some(({ hasTouchListeners }) => hasTouchListeners)).toBe(false);
    expect(warnings(play)).toContain(warning);
  });

  test('a short pull shows no line, and a line to nowhere is no mistake', async () => {
    const { play } = await game([0, 1]);
    // After 50 units the rope is still hidden, and one more unit shows it. The lift then hides it
    // again, and the lone `loose` proves that no loss was noted.
    const pull = 'press lefts.0, pull lefts.0 50 0, see lefts.0.rope hidden, pull lefts.0 1 0, see lefts.0.rope shown';
    expect(await act(play, `${pull}, lift lefts.0, see lefts.0.rope hidden`)).toBe('loose');
  });

  test('a finger that was taken away joins nothing', async () => {
    const { play } = await game([0, 1]);
    // The finger is already over a right icon when it is taken away, so the place alone must not
    // be enough to join.
    play.press('lefts.0').move('rights.0').cancel();
    expect(play.record.at(-1)).toBe('loose');
  });
});

test('drawnSuitableGraphics removes a drawing whose finger was taken away, and does not judge it', async () => {
  const { play, level } = await start((level) => level.drawnSuitableGraphics({ winCallback: note('passed') }));
  const hand = play.press({ x: 300, y: 300 }).move({ x: 400, y: 300 });
  // Makes sure that there is a drawing at all; without this, the zero after the cancel would prove
  // nothing.
  expect(level.graphicsCom.strokes.length).toBeGreaterThan(0);
  hand.cancel();
  expect([level.graphicsCom.strokes.length, play.record.includes('passed')]).toEqual([0, false]);
});

describe('drawnSuitableGraphics_1', () => {
  const game = (checks: (level: TestLevel) => readonly Node[], isFire = false) =>
    start((level) => {
      // Has to differ per game, not per stroke: the operation asks for `isFire` through a
      // function, so it sees the value the level has at that time.
      level.isFire = isFire;
      const endCallback = (_event: unknown, passed: boolean) => note(passed ? 'passed' : 'failed')();
      level.drawnSuitableGraphics_1({ checkNodeArr: checks(level), endCallback });
    });
  const pattern = (level: TestLevel) => level.checks;

  // The checks lie 60 units apart. Tried to the left they stand at -30 and 30 from the start of
  // the stroke, to the right at 30 and 90. A drag of 90 units meets the second pair; one of 60
  // misses -30 as well as 90, and one straight up or down meets neither. With no checks there is
  // nothing to miss, so even a tap passes.
  test.each([
    // The pattern is tried 30 units to the left, and then to the right, of where the stroke begins.
    ['drag 0/-300 90 0', pattern, 'passed'],
    ['drag 0/-300 60 0', pattern, 'failed'],
    ['drag 0/-300 0 90', pattern, 'failed'],
    ['tap 0/-300', pattern, 'failed'],
    ['tap 0/-300', () => [], 'passed'],
  ])('%s', async (sentence, checks, outcome) => {
    expect(await act((await game(checks)).play, sentence)).toBe(outcome);
  });

  test('keeps the drawings of earlier strokes, and ignores all while isFire is set', async () => {
    const { play, level } = await game(pattern);
    await act(play, 'drag 0/-300 60 0');
    // Takes the number now, since the next stroke adds to the same sketch. Unlike
    // `drawnSuitableGraphics`, this operation doesn't clear the sketch when a stroke begins or
    // ends.
    const { length } = level.graphicsCom.strokes;
    await act(play, 'drag 0/-300 60 0');
    expect([length > 0, level.graphicsCom.strokes.length]).toEqual([true, 2 * length]);
    expect(await act((await game(pattern, true)).play, 'drag 0/-300 60 0')).toBe('');
  });
});

describe('oneStroke', () => {
  // `without` is spread last, so a key given as undefined replaces the working option.
  const game = (without = {}) =>
    start((level) =>
      level.oneStroke({
        ...{ zi_content: '写', child: '一', points: [[{ x: 0, y: 0 }]], content: level.ground, frame: level.ground },
        ...{ graphicsNode: level.graphicsCom, contentLab: level.word, rightLab: level.word, boxs: [] },
        button: level.bar,
        ...without,
      }),
    );

  test('names the first option that is missing', async () => {
    // Two options are missing here, and the warning expected is the one for `points`.
    const { play } = await game({ boxs: undefined, points: undefined });
    expect(warnings(play)).toContain('points为undefined');
  });

  test('takes steps of more than 10 and less than 50 units, and forgets a stroke of three points', async () => {
    const { play, level } = await game();
    const hand = play.press({ x: 200, y: 500 });
    // The move to 210 is exactly 10 units and draws nothing. 260 is 50 or more from both 200 and
    // 210, so it draws nothing either. 221 is back within reach and gives the first line; the
    // steps of 28 and 41 units after it give one each.
    const lines = [210, 260, 221, 249, 290].map((x) => {
      hand.move({ x, y: 500 }, Infinity);
      return level.graphicsCom.strokes.length;
    });
    expect(lines).toEqual([0, 0, 1, 2, 3]);
    hand.lift();
    play.press({ x: 200, y: 500 }).move({ x: 220, y: 500 }).lift();
    // An empty record means that confirming with the button brought neither a win nor a loss.
    expect(await act(play, 'tap bar')).toBe('');
  });
});

describe('moveToTarget', () => {
  const corners = [
    { x: 0, y: 0.9 },
    { x: 300, y: 0.9 },
  ];
  test('walks whole units at its speed, and tells where it is', async () => {
    const reached: unknown[] = [];
    // Opened without `start`, whose second of waiting would hide the state after 0.1 s.
    const play = await openWith(TestLevel, (level) => {
      const callback = (what: string) => (at: { x: number }) => reached.push([what, at.x]);
      const told = { moveCallback: callback('on'), endCallback: callback('end') };
      level.moveToTarget({ elementNode: level.ground, pointArr: corners, ...told });
    });
    play.ready().wait(0.1);
    expect(reached).toEqual([['on', 320]]);
    play.wait(1);
    // The callbacks tell places 320 units to the right of the corners' own numbers: 0 becomes 320,
    // and 300 becomes 620. The last corner is told to `endCallback` alone.
    expect(reached).toEqual([
      ['on', 320],
      ['end', 620],
    ]);
  });
  test('ends where the win condition holds', async () => {
    const { play } = await start((level) => {
      const told = { winCallback: note('win'), endCallback: note('end') };
      level.moveToTarget({ elementNode: level.ground, pointArr: corners, winCondition: () => true, ...told });
    });
    // The condition holds from the outset, so the node stays at x 0, and `winCallback` takes the
    // place of `endCallback`.
    expect([play.record, play.node('ground')?.x]).toEqual([['win'], 0]);
  });
});

describe('clickProgressBar', () => {
  const game = (options: Partial<ClickProgressBarOptions>) =>
    start((level) => level.clickProgressBar({ elementNode: level.ground, proBar: level.bar, ...options }));

  test.each([
    ['clickProgressBar——elementNode节点不存在', { elementNode: undefined }],
    ['clickProgressBar——proBar节点不存在', { proBar: undefined }],
    ['clickProgressBar——proBar节点progress属性不存在', { proBar: new Picture() }],
  ])('%s', async (warning, without) => {
    const { play } = await game(without as object);
    expect(warnings(play)).toContain(warning);
  });

  // Ten times 0.1 adds up to 0.9999999999999999 in floating point, so an exact comparison with 1
  // would miss the win. The wait and three further taps check that the win is told once and that
  // the bar no longer drains.
  test('a full bar stays full, even after ten steps that add up to a little less', async () => {
    const { play, level } = await game({ winCount: 10, winCallBack: note('full') });
    expect(await act(play, 'tap ground 10, wait 3, tap ground 3')).toBe('full');
    expect(level.bar.share).toBeCloseTo(1);
  });

  test('without a callback a full bar drains, and a tap fills from where it has come to', async () => {
    const { play, level } = await game({});
    // `wait` returns the play, which is truthy, so the expression yields the share after the wait.
    const shareAfter = (seconds: number) => play.wait(seconds) && level.bar.share;
    for (let taps = 0; taps < 5; taps += 1) play.tap('ground');
    // Half a second to fill, and two to drain.
    expect([shareAfter(0.5), shareAfter(1), shareAfter(1.1)].map((share) => share.toFixed(1))).toEqual([
      '1.0',
      '0.5',
      '0.0',
    ]);
    play.tap('ground').wait(0.6);
    const rest = level.bar.share;
    // The first reading follows the tap itself, and the other eleven come a frame apart, about
    // 0.18 s in all. The highest one counts because the bar drains again once the tap has had its
    // effect.
    const highest = Math.max(
      ...Array.from({ length: 12 }, (_, i) => (i ? play.wait(1 / 60) : play.tap('ground')) && level.bar.share),
    );
    // Five taps fill the bar, so one adds 0.2. It must add to `rest`, the share the bar had
    // drained to, and not to an earlier level.
    expect(highest).toBeCloseTo(rest + 0.2);
  });
});

test('rubTargetCrash_1 counts a stroke for each node under the rubber, and forgets them after a pause', async () => {
  const { play } = await start((level) => {
    const [first, second] = level.rights as [Node, Node];
    // Moves the second node to 20 units from the first, so that a rubber on `rights.0` covers
    // both.
    second.position = { x: first.x + 20, y: first.y };
    const told = { startCallback: note('start'), rubCallback: note('gone'), endCallback: note('end') };
    level.rubTargetCrash_1({ elementNode: level.lefts[0] as Node, crashNodeArr: level.rights, ...told });
  });
  const rub = (strokes: number) => act(play, `rub lefts.0 on rights.0 ${strokes}, wait 1.6`);
  // Eight strokes are too few, and the pause keeps the second eight from adding up to sixteen.
  // Twelve in one go are enough, and `gone` is noted once although two nodes were rubbed.
  expect([await rub(8), await rub(8), await rub(12)]).toEqual(['start end', 'start end', 'start gone end']);
});

test('small helpers', async () => {
  const times: number[] = [];
  const play = await openWith(TestLevel, (level) => {
    times.push(level.calculateMoveTime({ x: 0, y: 0 }, { x: 30, y: 40 }, 2000), level.calculateMoveTime(10, 4, 2));
    level.showMouth(level.ground);
  });
  play.ready();
  // The points are 50 units apart, and 50 / 2000 is 0.025. From 10 down to 4 the time is still
  // positive: 6 / 2 is 3.
  expect(times).toEqual([0.025, 3]);
  const shown = Array.from({ length: 12 }, () => play.wait(1 / 60).node('ground')?.active);
  // Keeps a reading where it differs from the one before. The first is kept as well, since
  // `shown[-1]` is undefined. Twelve frames are 0.2 s, enough for the three waits of 0.05 s.
  expect(shown.filter((now, i) => now !== shown[i - 1])).toEqual([true, false, true, false]);
});

describe('makeUpTextEvent', () => {
  const home = { x: 0, y: -200 };
  const Tiles = WriteLevel_1.on(
    levelScene('拼一拼', {
      frame: area({ width: 300, height: 300, y: 100 }),
      boxLayer: layer({ boxes: [area({ ...home, ...size }, { tile: area({ ...size, x: 10 }) })] }),
      bt: area({ y: -400, ...size }),
    }),
  );
  class OneTile extends Tiles {
    maxDis = 50;
    maxFrameWidth = 300;
    openTouch() {}
  }
  const game = async () => {
    const play = (
      await openWith(OneTile, (level) => {
        // The order matters: `makeUpText_ChangeSize` works on `textNodeArr`, which is empty until
        // `makeUpText_initData` has filled it.
        level.makeUpText_initData();
        level.makeUpText_ChangeSize([0.5]);
        level.makeUpTextEvent();
      })
    ).ready();
    return play.wait(1);
  };

  test('one tile is no word', async () => {
    expect(await act(await game(), 'drag boxes.0.tile to frame, tap bt')).toBe('click click lose cross lost');
  });

  test('a tile whose finger is taken away goes home', async () => {
    const play = await game();
    const [tile] = (play.component as unknown as OneTile).textNodeArr;
    play.press('boxes.0.tile').move('frame').cancel();
    // The tile belongs to its box again at once, while its place and scale are checked 0.2 s
    // later: x 10 comes from the scene, 0.5 from `makeUpText_ChangeSize`.
    expect(tile?.parent?.name).toBe('boxes');
    play.wait(0.2);
    expect(tile).toMatchObject({ x: 10, y: 0, scale: 0.5 });
  });
});
