import { describe, expect, test } from 'vitest';
import { gameEvents } from '#engine/events';
import type { Motion } from '#engine/motion';
import { area, mask } from '#engine/scene';
import { findHosts, type Hosts } from '#hosts/hosts';
import { levelScene } from '#level/scene/levelScene';
import { openWith, type Plays, playing, record } from '#plays';
import { GameConfig } from '#shell/saved/gameConfig';
import type { ClickTargetOptions } from './tapAndDrag';
import { type OnGravityOptions, WriteLevel } from './writeLevel';

const size = { width: 100, height: 100 };
const TestLevel = WriteLevel.on(
  levelScene('照单子办事', {
    ground: area({ width: 500, height: 700 }),
    thing: area({ x: -150, ...size }),
    other: area({ x: 150, ...size }),
    lens: mask({ width: 10, height: 10 }, {}),
  }),
);
type TestLevel = InstanceType<typeof TestLevel>;

const start = (rule: (level: TestLevel) => void) => openWith(TestLevel, rule);
const plays = (what: string, rule: (level: TestLevel) => void, table: Plays) => playing(what, () => start(rule), table);
/** Stands for what a level does when it is called back. */
const note = (what: string) => () => gameEvents.send('note', what);

describe('clickTarget judges a release', () => {
  const over = 'drag thing to other';
  const beside = 'drag thing 0 100';
  const table: [end: ClickTargetOptions['endType'], tap: string, over: string, beside: string, home: boolean][] = [
    ['error', 'click cross lost end', '', '', false],
    ['errorBack', 'click cross lost end', 'click cross lost end', 'click cross lost end', true],
    ['userCallback', 'end', 'end', 'end', false],
    ['crashCallback', 'click cross lost tap', 'end', 'click cross lost drop', true],
    ['crashCallbackNotBack', 'click cross lost tap', 'end', 'click cross lost drop', false],
    ['crashCallbackNotClick', 'drop', 'end', 'drop', true],
    ['none', '', '', '', false],
  ];
  for (const [endType, ...said] of table)
    test(`under "${endType}"`, async () => {
      const heard: string[] = [];
      for (const sentences of ['tap thing', over, beside]) {
        const play = await start((level) =>
          level.clickTarget({
            elementNode: level.thing,
            limitedRange: 'default',
            ...(endType && { endType }),
            endCallback: note('end'),
            crashOtherEndCallback: (_event, tap) => note(tap ? 'tap' : 'drop')(),
            crashResultFun: () => level.isIntersectsRect([level.thing], [level.other]),
          }),
        );
        heard.push(await record(play, sentences));
        if (sentences === beside) expect(play.node('thing')?.y === 0).toBe(said[3]);
      }
      expect(heard).toEqual(said.slice(0, 3));
    });
});

describe('a drag by clickTarget', () => {
  const table: [options: ClickTargetOptions, x: number, y: number][] = [
    [{}, -150, 0],
    [{ limitedRange: 'default' }, -50, -540],
    [{ limitedRange: 'default', moveX: false }, -150, -540],
    [{ limitedRange: 'visible' }, -50, -518],
    [{ limitedRange: 'custom', limitedCustomArr: { yMin: -20 }, moveX: false }, -150, -20],
    [{ limitedRange: 'callback' }, -150, 0],
    [{ limitedRange: 'default', twoFinger: true }, -150, 0],
  ];
  for (const [options, x, y] of table)
    test(`under ${JSON.stringify(options)} ends at ${x}, ${y}`, async () => {
      const play = await start((level) => level.clickTarget({ ...options, elementNode: level.thing, endType: 'none' }));
      await record(play, 'drag thing 100 -540');
      expect(play.node('thing')?.x).toBeCloseTo(x);
      expect(play.node('thing')?.y).toBeCloseTo(y);
    });
});

plays(
  'rubbing',
  (level) => level.rubTarget({ elementNode: level.thing, showLose: true, rubCallback: note('rubbed') }),
  {
    'rub thing 10': 'rubbed',
    'rub thing 9, wait 0.4, rub thing 1': 'rubbed',
    'rub thing 9, wait 0.6, rub thing 9': '',
    'pinch thing 40 300': '',
    'tap thing': 'click cross lost',
  },
);
plays(
  'wearing off',
  (level) => level.rubTarget({ elementNode: level.thing, rubType: 'opacity', rubCallback: note('worn') }),
  {
    'rub thing 54, rub thing 16': 'worn',
    'rub thing 66': '',
  },
);
plays(
  'a finger that rests while another one moves makes no mistake',
  (level) => {
    level.clickError({ elementNode: level.ground, wrongCallback: note('joke') });
    level.rotateTarget_1({ elementNode: level.other, eventNode: level.ground });
    level.rubTarget({ elementNode: level.thing, showLose: true, rubCallback: note('rubbed') });
  },
  {
    'press 0/-200, press 0/200, pull 0/200 90 0, lift 0/200, lift 0/-200': 'click',
    'press -190/40, rub thing 10, lift -190/40': 'rubbed',
    'tap 0/-200': 'click cross lost joke cross lost click',
  },
);
plays(
  'rubbing against',
  (level) => level.rubTargetCrash({ elementNode: level.thing, crashNode: level.other, rubCallback: note('rubbed') }),
  { 'rub thing 12': '', 'drag thing to other, rub thing 10': 'rubbed' },
);
plays(
  'rubbing in any direction',
  (level) => level.rubTarget({ elementNode: level.thing, axis: 'any', rubCallback: note('rubbed') }),
  { 'press thing, pull thing via 0/40 0/0 0/40 0/0 0/40 0/0 0/40 0/0 0/40 0/0': 'rubbed', 'rub thing 10': 'rubbed' },
);
plays(
  'quick taps',
  (level) => level.tapMoreTarget({ elementNode: level.thing, winCount: 3, endCallback: note('done') }),
  {
    'tap thing, wait 0.25, tap thing, wait 0.25, drag thing 40 0': 'click click click done',
    'tap thing 4': 'click click click done click cross lost',
    'tap thing, tap thing, wait 0.4, tap thing': 'click click cross lost click cross lost',
  },
);
plays(
  'quick taps whose count the level resets',
  (level) =>
    level.tapMoreTarget({
      elementNode: level.thing,
      winCount: 2,
      endCallback: () => {
        note('done')();
        Object.assign(level.thing, { tapIsWin: false, tapCount_SORN: 0 });
      },
    }),
  { 'tap thing 4': 'click click done click click done' },
);
plays(
  'swiping',
  (level) =>
    level.slideTarget({
      elementNode: level.thing,
      direction: 'topY',
      endCallback: note('swept'),
      missCallback: note('missed'),
      wrongCallback: note('joke'),
    }),
  {
    'sweep thing up 55': 'swept',
    'sweep thing up 54': 'missed',
    'sweep thing down 80': 'missed',
    'tap thing': 'click cross lost joke',
  },
);
plays(
  'swiping with one finger or two',
  (level) => {
    const swept = (direction: 'topY' | 'bottomY') => (_event: unknown, fingers: string) =>
      note(`${direction} by ${fingers}`)();
    for (const direction of ['topY', 'bottomY'] as const)
      level.slideTarget({ elementNode: level.thing, direction, showLose: false, endCallback: swept(direction) });
  },
  {
    'drag2 thing 0 -60, sweep thing down 60': 'bottomY by two bottomY by one',
    // The first finger to lift has not gone far enough.
    'press thing, press -140/0, pull thing 0 30, pull -140/0 0 60, lift thing, lift -140/0': 'topY by two',
  },
);
test('a finger that is taken away is not judged, but the level learns of it, and a tap after it is a tap', async () => {
  const play = await start((level) =>
    level.clickTarget({
      elementNode: level.thing,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: level.thing.x + 1 },
      twoFinger: true,
      endType: 'error',
      takenCallback: note('taken'),
    }),
  );
  play.ready().wait(1).record.length = 0;
  const [first, second] = [play.press('thing'), play.press('thing')];
  first.move({ x: 300, y: 300 });
  first.lift();
  second.cancel();
  expect(play.node('thing')?.position).toEqual({ x: -150, y: 0 });
  expect(play.tap('thing').record).toEqual(['taken', 'click', 'lose', 'cross', 'lost']);
});
plays(
  'two fingers on a thing, which are one act',
  (level) => level.clickTarget({ elementNode: level.thing, limitedRange: 'default', twoFinger: true }),
  { 'drag2 thing 0 90': 'click cross lost', 'drag thing 0 90': 'click cross lost' },
);
plays(
  'a drop by one finger, while another rests on the thing',
  (level) => level.clickTarget({ elementNode: level.thing, limitedRange: 'default' }),
  {
    'press -190/40, drag thing 0 90': 'click cross lost',
    'press -190/40, drag thing 0 90, lift -190/40': 'click cross lost',
    'press -190/40, press thing, pull thing 0 90, lift -190/40, lift thing': 'click cross lost',
  },
);
plays(
  'the joke of a mistake, until the win',
  (level) => {
    level.clickError({ elementNode: level.thing, wrongCallback: note('joke') });
    level.clickCallBack({ elementNode: level.other, endCallback: (event) => level.right(event) });
  },
  {
    'tap thing, tap other, tap thing': 'click cross lost joke click tick won',
    'drag thing 0 -40, drag other 0 -40': 'joke',
  },
);
plays('a long press', (level) => level.longPressTarget({ elementNode: level.thing, winCallback: note('held') }), {
  'hold thing 1.6': 'held',
  'hold thing 1.4': 'click cross lost',
});
test.each<[where: string, hosts: Hosts, far: number, said: string]>([
  ['a browser', {}, 24, 'held'],
  ['the WeChat-type host', { weChat: {} }, 20, 'held'],
  ['the WeChat-type host', { weChat: {} }, 24, 'slid'],
])('a long press in %s (%j) that slips by %d is %s', async (_, hosts, far, said) => {
  const play = await start((level) =>
    level.longPressTarget({ elementNode: level.thing, winCallback: note('held'), endCallback: note('slid') }),
  );
  findHosts({ hosts });
  const hand = play.ready().press('thing');
  hand.move({ ...hand.finger.start, x: hand.finger.start.x + far }, 4);
  expect(play.wait(1.5).record.at(-1)).toBe(said);
});
plays(
  'scaling',
  (level) => {
    level.thing.scale = 0.6;
    level.scaleTarget({ elementNode: level.thing, eventNode: level.ground, scaleCallback: note('big') });
  },
  {
    'pinch ground 100 135': 'big',
    'pinch ground 100 120': '',
    'pinch ground 100 30, pinch ground 100 130': '',
    // The other finger lies still.
    'press -50/0, press 50/0, pull 50/0 55 0': '',
    'press -50/0, press 50/0, pull 50/0 70 0': 'big',
  },
);
test('scaling goes on if scaleCallback clears isScaleOver', async () => {
  let times = 0;
  const play = await start((level) =>
    level.scaleTarget({
      elementNode: level.thing,
      eventNode: level.ground,
      scaleCallback: () => {
        level.isScaleOver = false;
        times += 1;
      },
    }),
  );
  await record(play, 'pinch ground 100 150, pinch ground 150 100, pinch ground 100 200');
  expect(times).toBeGreaterThan(2);
  expect(play.node('thing')?.scale).toBe(1);
});
plays(
  'turning',
  (level) =>
    level.rotateTarget({
      elementNode: level.thing,
      banRotationRangeArr: [100, 200],
      rotationRangeArr: [
        [350, 360],
        [0, 10],
      ],
      winCallback: note('right'),
      errorCallback: note('wrong'),
    }),
  {
    'circle thing 5': 'click right',
    'circle thing 20': 'click wrong',
    'circle thing -150, circle thing 95': 'click wrong click right',
  },
);
plays(
  'spreading and pinching',
  (level) => {
    level.splitTarget({ elementNode: level.ground, endCallback: note('apart') });
    level.pinchTarget({ elementNode: level.ground, endCallback: note('together') });
  },
  {
    'pinch ground 100 260': 'apart',
    'pinch ground 200 260': '',
    'pinch ground 400 190, pinch ground 400 100': 'together',
  },
);
plays(
  'pressing together',
  (level) =>
    level.pressAtTheSameTime({
      elementArr: [level.thing, level.other],
      showLose: true,
      winCallback: note('both'),
    }),
  {
    'press thing, wait 0.25, press other': 'both',
    'press thing, wait 0.35, lift thing, press thing, press other': 'cross lost both',
    'tap thing, tap other': 'cross lost cross lost',
  },
);
plays(
  'holding together',
  (level) =>
    level.pressAtTheSameTime_2({
      elementArr: [level.thing, level.other],
      winCallback: note('both'),
      errorCallback: note('again'),
    }),
  {
    'press thing, wait 0.05, press other, wait 0.2': 'both',
    'press thing, press other, lift thing, lift other, press thing, press other, wait 0.2': 'again again both',
  },
);

plays(
  'of nested singlePoint nodes only the inner one answers',
  (level) => {
    level.ground.add(level.thing);
    for (const elementNode of [level.thing, level.ground])
      level.clickTarget({ elementNode, singlePoint: true, startCallback: note(elementNode.name) });
  },
  { 'tap thing, tap ground': 'thing click cross lost ground click cross lost' },
);

test.each<[options: Pick<OnGravityOptions, 'type' | 'autoClose'>, reading: Motion, said: string, listens: boolean]>([
  [{}, { x: -0.9, y: 0.1, z: 0 }, 'right', false],
  [{}, { x: -0.9, y: -0.3, z: 0 }, 'wrong', true],
  [{ type: 'cover', autoClose: false }, { x: 0, y: 0, z: -0.9 }, 'right', true],
  [{ type: 'down' }, { x: 0, y: 0.8, z: 0.2 }, 'right', true],
  [{ type: 'down' }, { x: 0, y: -0.8, z: 0.1 }, 'wrong', true],
  [{ type: 'down' }, { x: 0, y: 0.2, z: -0.98 }, '', true],
  [{ type: 'custom' }, { x: -0.9, y: 0, z: 0 }, 'wrong', true],
])('onGravity with %j judges the reading %j as "%s"', async (options, accEvent, said, listens) => {
  const play = (await start((level) => level.setAccelerometerEnabled(true))).ready();
  play.record.length = 0;
  const level = play.component as unknown as TestLevel;
  level.onGravity({ ...options, accEvent, winCallback: note('right'), failCallback: note('wrong') });
  expect([play.record.join(' '), play.platform.motionOn]).toEqual([said, listens]);
});

test('singlePoint admits one finger, and the next after its lift even if its node was destroyed', async () => {
  const play = await start((level) => {
    for (const elementNode of [level.thing, level.other])
      level.clickTarget({ elementNode, singlePoint: true, startCallback: note(elementNode.name) });
  });
  play.ready();
  const first = play.press('thing');
  play.press('other').lift();
  play.node('thing')?.destroy();
  first.lift();
  play.press('other');
  expect(play.record.filter((what) => what === 'thing' || what === 'other')).toEqual(['thing', 'other']);
});

test('a video for hints in a level outside the order leaves the saved hint counts alone', async () => {
  const play = await start(() => {});
  const opened = GameConfig.Instance.getTipsExistCount();
  play.ready().wait(1);
  (play.component as unknown as TestLevel).showVideoToGetSomething({});
  expect([play.root.child('LevelTips')?.active, GameConfig.Instance.getTipsExistCount()]).toEqual([true, opened]);
});

test('a mark appears at the finger for an event, and on the node for a node', async () => {
  const play = await start((level) => {
    level.thing.add(level.other);
    level.other.y = 40;
    level.clickCallBack({ elementNode: level.thing, endCallback: (event) => level.wrong(event) });
    level.clickCallBack({
      elementNode: level.other,
      stopPropagation: true,
      endCallback: () => level.right(level.other),
    });
  });
  const { node } = play.ready().component;
  play.tap(node.toWorld({ x: -120, y: -30 }));
  expect(node.child('errorSprite')?.position).toEqual({ x: -120, y: -30 });
  play.tap('other');
  expect(node.child('rightSprite')?.position).toEqual({ x: 0, y: 40 });
});

test('the geometry operations resize boxes, find overlaps and convert points', async () => {
  const play = await start(() => {});
  const level = play.component as unknown as TestLevel;
  const { thing, other, ground, lens } = level;
  expect(level.changeRectByScaleValue({ x: 0, y: 0, width: 100, height: 40 }, 0.5)).toEqual({
    x: 25,
    y: 0,
    width: 50,
    height: 40,
  });
  const spot = { x: 10, y: 10, width: 0, height: 0 };
  expect(level.changeRectBySizeValue(spot, 20)).toEqual({ x: 0, y: 10, width: 20, height: 0 });
  expect(level.isIntersectsRect([thing, other], [ground], true)).toEqual([true, thing, ground]);
  expect(level.isIntersectsRect_2({ nodeArr1: [thing, other] })).toEqual({ result: false, targetNodeArr: [] });
  level.add_outside_the_window_left(thing, 5);
  expect([thing.x, level.isOutScreen({ elementNode: thing })]).toEqual([-375, true]);
  expect(level.isOutScreen({ elementNode: thing, extraArr: { xValue: 105 } })).toBe(false);
  level.drawCircleInMask(lens, { x: 330, y: 568 }, 20);
  expect(lens.shapes).toEqual([{ circle: { x: 10, y: 0 }, radius: 20 }]);
});
