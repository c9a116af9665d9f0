import { describe, expect, test } from 'vitest';
import { moveBy } from '#engine/actions';
import type { Point } from '#engine/geometry';
import { ScenePicture } from '#engine/picture';
import { area } from '#engine/scene';
import { answerBox, levelScene } from '#level/scene/levelScene';
import { openWith, type Plays, playing, record } from '#plays';
import { meet, middleOf } from '../core/overlap';
import { onSide, shaken } from '../core/poses';
import { EarlySorn17Level, KaLevel, SornLevel } from './series';
import type { DragOptions } from './touchOptions';

const size = { width: 100, height: 100 };
const scene = levelScene('试试手', {
  ground: area({ y: 100, width: 450, height: 300 }, { thing: area({ x: -100, ...size }) }),
  other: area({ x: 100, y: 100, ...size }),
  text: answerBox(),
});
const TestLevel = SornLevel.on(scene);
type TestLevel = InstanceType<typeof TestLevel>;

const start = (rule: (level: TestLevel) => void) => openWith(TestLevel, rule);
const plays = (what: string, rule: (level: TestLevel) => void, table: Plays) => playing(what, () => start(rule), table);

const wins = (level: TestLevel) => () => level.right();
const clicks = (level: TestLevel) => () => level.play('clickOut');

plays(
  'after the win only what says so answers',
  (level) => {
    level.decoy(level.thing, { silent: true }, clicks(level));
    level.touch(level.other, { silent: true, afterWin: true }, wins(level));
  },
  { 'tap thing': 'cross lost clickOut', 'tap other, tap thing, tap other': 'tick won tick' },
);
playing(
  "a missed drop's joke can depend on what the thing was dropped on",
  () =>
    openWith(KaLevel.on(scene), (level) => {
      const missed = () => meet(level.thing, level.text) && level.play('clickOut');
      level.drag(level.thing, { to: level.other, hit: () => level.right(), missed });
    }),
  {
    'drag thing to text, see thing at -100/100': 'clickOut cross lost',
    'drag thing 0 -150': 'cross lost',
    'drag thing to other': 'tick won',
  },
);
plays(
  'a thing stays under the finger in a layer that is drawn turned and larger',
  (level) => {
    Object.assign(level.ground, { rotation: 180, scale: 2 });
    level.drag(level.thing, { miss: 'stay' });
  },
  { 'drag thing -60 -40, see thing at 140/60': '' },
);
/** Makes the thing a level plank, 100 by 40, that belongs on the other. */
const carryPlank = (level: TestLevel) => {
  level.thing.height = 40;
  level.drag(level.thing, { to: level.other, hit: wins(level) });
};
plays('a finger beside a thin thing carries it, but taps nothing', carryPlank, {
  'drag -100/135 200 0': 'tick won',
  'press -100/135, pull -100/135 10 0, see thing at -90/100': '',
  'drag -100/145 200 0': '',
  'drag -165/100 200 0': '', // beyond the end of the long side
  'tap -100/135': '',
  'tap -100/115': 'click cross lost',
});
plays(
  'a thing is neither tapped nor carried by an empty corner',
  (level) => {
    level.thing.emptyCorners = { upperLeft: [60, 60] };
    level.drag(level.thing, { to: level.other, hit: wins(level) });
  },
  { 'tap -145/145': '', 'drag -145/145 200 0': '', 'drag -55/145 200 0': 'tick won' },
);
plays(
  'the ground under a thin thing hears of a finger beside it once, and keeps the finger if it listens to moves',
  (level) => {
    carryPlank(level);
    level.ground.on('start', clicks(level));
    level.other.on('start', () => level.ground.on('move', () => {}));
  },
  { 'drag -100/135 200 0': 'clickOut tick won', 'tap other, drag -100/135 200 0': 'clickOut' },
);
plays(
  'a missed drop can lose where the thing lies, with a sound of its own',
  (level) => level.drag(level.thing, { miss: 'wrong', missSound: 'click' }),
  { 'drag thing 0 -200, see thing at -100/-100': 'click cross lost' },
);
plays(
  'decoys that are judged as one, wherever on them the finger lifts',
  (level) => level.decoyAsOne([level.thing, level.other]),
  { 'tap thing': 'click cross lost', 'drag thing to other': 'click cross lost', 'drag thing 0 -200': '' },
);
plays(
  'a pull is no tap; at a decoy it shows the joke and costs nothing, unless the mistake would end the level',
  (level) => {
    level.touch(level.ground, 'tap', clicks(level));
    level.decoy(level.thing, 'tap', clicks(level));
    level.decoy(level.other, 'tap', () => level.oneChance());
  },
  {
    'drag 0/200 50 0': '',
    'drag thing 0 -200': 'clickOut',
    'tap thing': 'click cross lost clickOut',
    'drag other 0 -120, drag thing 0 -200': '',
  },
);
plays(
  'a decoy that can be carried is no decoy where it is dropped',
  (level) => {
    level.drag(level.thing, { tap: 'nothing', miss: 'stay' });
    level.decoy(level.thing, 'tap', clicks(level));
  },
  { 'drag thing 0 -200': '', 'tap thing': 'click cross lost clickOut' },
);
plays(
  'a target that may be brought to the thing',
  (level) => {
    level.decoy(level.other);
    level.drag(level.thing, { to: level.other, orBring: level.other, hit: (touch) => level.right(touch) });
  },
  {
    'drag thing to other': 'tick won',
    'drag other to thing, wait 0.3, see other at 100/100, see thing at 100/100': 'tick won',
    'drag other 0 -200, wait 0.3, see other at 100/100': '',
    'tap other': 'click cross lost',
    // A hand for each: they meet halfway, and whichever lifts first decides.
    'press thing, press other, pull thing 80 0, pull other -80 0, lift thing, wait 0.3, see other at 100/100':
      'tick won',
    'press thing, press other, pull thing 80 0, pull other -80 0, lift other, lift thing': 'tick won',
  },
);
plays(
  'a target with a drag of its own keeps to that',
  (level) => {
    level.drag(level.thing, { to: level.other, orBring: level.other, hit: (touch) => level.right(touch) });
    level.drag(level.other);
  },
  { 'drag other to thing': 'cross lost' },
);
plays(
  'something that may be brought in place of a touch',
  (level) => {
    level.decoy(level.ground);
    level.touch(level.other, { orBring: level.thing }, wins(level));
  },
  {
    'tap other': 'click tick won',
    'drag thing to other, wait 0.3, see thing at -100/100': 'click tick won',
    'drag thing 0 -150, wait 0.3, see thing at -100/100': '',
    'tap thing': 'click cross lost',
    'press thing, pull thing 0 -150, tap other, wait 0.3, see thing at -100/100': 'click tick won',
  },
);
plays('rubbing', (level) => level.rub(level.thing, 3, { silent: true }, clicks(level)), {
  'rub thing 3, rub thing 4': 'clickOut clickOut',
  'rub thing 2, wait 0.4, rub thing 1': 'clickOut',
  'rub thing 2, wait 0.6, rub thing 2': '',
  'pinch thing 40 200, pinch thing 200 40': '',
  // With a second finger that rests on the thing, from before or from within the rub.
  'press -60/60, rub thing 3': 'clickOut',
  'press -60/60, pull -60/60 6 0, rub thing 3': 'clickOut',
  'press thing, pull thing 20 0, pull thing -20 0, press -60/60, pull thing 20 0': 'clickOut',
  'press thing, pull thing 20 0, pull thing -20 0, press -60/60, lift thing, pull -60/60 20 0': 'clickOut',
});
plays(
  'a rub that is taken up in time goes on, and a late one begins anew',
  (level) => level.rub(level.thing, 10, { silent: true }, clicks(level)),
  {
    'rub thing 9, wait 0.4, tap thing, wait 0.4, rub thing 1': 'clickOut',
    'rub thing 9, wait 0.6, rub thing 9': '',
    'rub thing 9, wait 0.6, rub thing 10': 'clickOut',
  },
);
plays(
  'rubbing with a dragged thing',
  (level) => {
    level.drag(level.thing, { miss: 'stay' });
    level.rub(level.thing, 3, { over: level.other, silent: true }, wins(level));
  },
  {
    'rub thing 4': '',
    'drag thing 200 90, press 100/190, pull 100/190 0 -9, pull 100/190 0 9, pull 100/190 0 -9': 'tick won',
  },
);
plays(
  'a tapped thing hops, and can be carried at once',
  (level) => level.drag(level.thing, { to: level.other, when: (thing) => !thing.busy, hit: wins(level) }),
  {
    'tap thing, drag thing to other': 'click cross lost tick won',
    'tap thing, tap thing, wait 1, see thing at -100/100': 'click cross lost click cross lost',
  },
);
plays('rubbing in any direction', (level) => level.rub(level.thing, 4, { silent: true }, wins(level)), {
  'rub thing 4 up': 'tick won',
  'rub thing 3 up': '',
  'circle thing 720': 'tick won',
  'drag thing via 0/0 200/0 200/100': '',
});
plays('a rub begun anywhere', (level) => level.rub(level.node, 3, { over: level.other, silent: true }, wins(level)), {
  'rub -100/-150 4': '',
  'press 0/100, pull 0/100 100 0, pull 0/100 -20 0, pull 0/100 20 0': 'tick won',
});
plays(
  'a layer that is rubbed away lets touches through',
  (level) => {
    level.decoy(level.ground);
    level.rubAway(level.other, { by: 100 }, clicks(level));
  },
  {
    'tap 100/100': '',
    'rub other 5, wait 0.5, tap 100/100': 'clickOut click cross lost',
    // Steps of up to 7 units wear nothing off.
    [`press other${', pull other 7 0, pull other -7 0'.repeat(4)}`]: '',
  },
);
plays(
  'a lift in the middle of a rub is judged once the rub is given up',
  (level) => {
    level.drag(level.thing, { miss: 'lose' });
    level.rub(level.thing, 6, { silent: true }, wins(level));
    level.rubAway(level.other, { by: 10 }, wins(level));
    level.decoy(level.other, 'lift');
  },
  {
    'rub thing 4, wait 0.4, rub thing 3': 'tick won',
    'rub thing 4, wait 0.6, see thing at -100/100': 'cross lost',
    'drag thing 0 100, wait 0.1, see thing at -100/100': 'cross lost',
    'rub thing 4, wait 0.3, tap thing, wait 0.6, see thing at -100/100': 'click cross lost cross lost',
    'rub other 4, wait 0.4, rub other 4': 'click cross lost',
  },
);
plays(
  'rubbing away stops with `when`, even before its last step',
  (level) => level.rubAway(level.other, { by: 200, when: () => level.other.opacity === 255 }, wins(level)),
  { 'rub other 5': '' },
);
plays(
  'rubbing away with a tool',
  (level) => {
    level.drag(level.thing, { miss: 'stay' });
    level.rubAway(level.other, { by: 100, tool: level.thing }, wins(level));
  },
  { 'rub thing 5': '', 'drag thing to other': 'tick won' },
);
playing(
  'a quick swipe counts once for each finger',
  () => openWith(KaLevel.on(scene), (level) => level.swipe(level.thing, 'up', 25, () => level.play('clickOut'))),
  { 'sweep thing up 90, sweep thing up 90': 'clickOut clickOut' },
);
plays(
  'a finger that rests while another one moves makes no mistake',
  (level) => {
    level.decoy([level.ground, level.thing], clicks(level));
    level.drag(level.other, { miss: 'home' });
  },
  {
    'press -130/60, drag other 0 -150, lift -130/60': '',
    'press -130/60, tap other, lift -130/60': 'click cross lost click cross lost clickOut',
    'press other, pull other 0 -150, tap thing': 'click cross lost clickOut',
  },
);
plays(
  'pinching',
  (level) => {
    const { thing, ground } = level;
    const isThin = () => thing.scaleX === 0.4 && thing.scaleY === 1;
    level.pinch(thing, { where: ground, axis: 'x', min: 0.4, max: 1, scaled: () => isThin() && level.right() });
  },
  {
    'pinch ground 400 40': 'tick won',
    'pinch ground 400 300': '',
    'pinch ground 40 400, pinch ground 400 120': 'tick won',
    // With a thumb that rests on the screen.
    'press 0/-290, pinch ground 400 40': 'tick won',
  },
);
plays(
  'pinching a mirrored thing',
  (level) => {
    const { thing, ground } = level;
    thing.scaleX = -1;
    const isSmall = () => thing.scaleX === -0.4 && thing.scaleY === 0.4;
    level.pinch(thing, { where: ground, min: 0.4, max: 1, scaled: (to) => to === 0.4 && isSmall() && level.right() });
  },
  { 'pinch ground 400 300': '', 'pinch ground 400 40': 'tick won' },
);
plays(
  'touching together',
  (level) => level.touchTogether([level.thing, level.other], { alone: (touch) => level.wrong(touch) }, wins(level)),
  {
    'press thing, press other': 'tick won',
    'press thing, wait 0.25, press other': 'tick won',
    'press thing, wait 0.35, press other': 'cross lost cross lost',
    'tap thing, tap other': 'cross lost',
  },
);
plays(
  'dragging with two fingers, of which the first moves the thing and is judged',
  (level) => level.drag(level.thing, { fingers: 2, fits: () => Math.round(level.thing.y) === 50, hit: wins(level) }),
  {
    'drag thing 0 50': 'cross lost',
    'press thing, press -90/90, pull -90/90 0 50, pull thing 0 50, lift -90/90, lift thing': 'tick won',
  },
);
plays(
  'dragging by a part of the thing',
  (level) => level.drag(level.thing, { by: (thing) => middleOf(thing, 0.2), to: level.other, hit: wins(level) }),
  { 'drag thing 120 0': 'cross lost', 'drag thing 150 0': 'tick won' },
);
plays(
  'dragging to a node alone, without the child that is dragged',
  (level) => level.drag(level.thing, { alone: true, to: [level.thing, level.ground], hit: wins(level) }),
  { 'drag thing 0 -250': 'cross lost', 'drag thing 0 -150': 'tick won' },
);
playing(
  'the early Sorn17 levels forgive a missed drop, but no tap',
  () => openWith(EarlySorn17Level.on(scene), (level) => level.drag(level.thing)),
  { 'drag thing 0 -150, tap -100/100': 'click cross lost' },
);
test('a finger that is taken away does not lift, and a thing that was pressed learns of it', async () => {
  const play = await start((level) => {
    level.touch(level.thing, 'taken', clicks(level));
    level.touch(level.thing, { on: 'lift', silent: true }, wins(level));
  });
  play.ready().wait(1).record.length = 0;
  play.press('thing').cancel();
  expect(play.record).toEqual(['clickOut']);
  play.press('thing').lift();
  expect(play.record).toEqual(['clickOut', 'tick', 'win', 'won']);
});
plays('holding', (level) => level.hold(level.thing, 1, wins(level)), {
  'hold thing 1.1': 'click tick won',
  'hold thing 0.9': '',
  'press thing, pull thing 100 0, wait 1.1': '',
  'hold thing 0.6, hold thing 0.6': '',
  // A second finger neither ends the hold nor begins another.
  'press thing, wait 0.6, tap -90/90, press -110/90, wait 0.5': 'click tick won',
});
plays('quick taps', (level) => level.quickTaps([level.thing, level.other], 3, wins(level)), {
  'tap thing, tap thing, tap thing': 'click click click tick won',
  'tap thing, wait 0.3, tap thing, wait 0.3, tap thing': 'click click click tick won',
  'tap thing, tap thing, wait 0.4, tap thing, tap thing': 'click click cross lost click click cross lost',
  'tap thing, tap other, tap thing': 'click click click cross lost',
});
plays(
  'turning',
  (level) =>
    level.turn(level.thing, {
      within: (angle) => angle < 50,
      turned: () => level.thing.rotation > 40 && level.thing.rotation < 90 && level.right(),
    }),
  {
    'circle thing 48': 'tick won',
    'circle thing 30': '',
  },
);
plays(
  'turning in a mirrored parent, with the finger',
  (level) => {
    level.ground.scaleX = -1;
    level.turn(level.thing, { turned: (by) => by < 0 && level.thing.rotation < 320 && level.right() });
  },
  { 'circle thing 48': 'tick won', 'circle thing -48': '' },
);
plays(
  'tilting',
  (level) => {
    let ready = false;
    level.touch(level.thing, { silent: true }, () => {
      ready = true;
    });
    level.tilt(onSide('left'), { when: () => ready }, wins(level));
    level.tilt(shaken(), clicks(level));
  },
  { 'tilt left': '', 'tap thing, tilt left, shake': 'tick won', 'shake, tap thing, tilt left': 'clickOut' },
);
plays(
  'bubbling from a child to its parent',
  (level) => {
    let open = true;
    level.decoy(level.ground);
    level.touch(level.thing, { on: 'press', silent: true, when: () => open }, () => {
      open = false;
    });
    level.touch(level.other, { pass: true }, wins(level));
  },
  { 'tap thing': '', 'tap thing, tap thing': 'click cross lost' },
);
plays('the finger that has won is not judged again', (level) => level.drag(level.thing, { moved: wins(level) }), {
  'drag thing 0 50': 'tick won',
  'drag thing 0 50, drag thing 0 50': 'tick won',
});

test('flash keeps a value that the level has changed meanwhile', async () => {
  const play = (await start(() => {})).ready();
  const level = play.component as unknown as TestLevel;
  const { thing, other } = level;
  for (const one of [thing, other]) level.flash(one, { opacity: 100 }, 0.5);
  other.opacity = 0;
  play.wait(0.6);
  expect([thing.opacity, other.opacity]).toEqual([255, 0]);
});

test('flash gives a mirrored thing its scale and its position back', async () => {
  const play = (await start(() => {})).ready();
  const level = play.component as unknown as TestLevel;
  const pose = { x: 10, y: 20, scaleX: -1, scaleY: 1 };
  level.flash(Object.assign(level.thing, pose), { scale: 2, position: { x: 0, y: 0 } }, 0.5);
  play.wait(0.6);
  expect(level.thing).toMatchObject(pose);
});

test('a second flash replaces the first, and its time runs anew', async () => {
  const play = (await start(() => {})).ready();
  const level = play.component as unknown as TestLevel;
  level.flash(level.thing, { opacity: 100 }, 0.5);
  play.wait(0.3);
  level.flash(level.thing, { opacity: 50 }, 0.5);
  expect([0, 0.3, 0.3].map((seconds) => play.wait(seconds).node('thing')?.opacity)).toEqual([50, 50, 255]);
});

test('a look and a motion never block each other, but a motion blocks its own repetition', async () => {
  const play = (await start(() => {})).ready();
  const level = play.component as unknown as TestLevel;
  const face = level.node.add(new ScenePicture(['calm', 'angry', 'sad'], () => null));
  for (const look of ['angry', 'sad'] as const) {
    level.react(face, look);
    face.runIfIdle(moveBy({ x: 100 }, 0.2));
  }
  play.wait(0.3);
  expect(face).toMatchObject({ picture: 'sad', x: expect.closeTo(100), busy: false });
  face.stopRuns();
  play.wait(1.8);
  expect(face.picture).toBe('calm');
});

test('the win ends the jokes, and leaves what the ending shows', async () => {
  const play = (await start(() => {})).ready();
  const level = play.component as unknown as TestLevel;
  const face = () => level.node.add(new ScenePicture(['calm', 'angry', 'happy'], () => null));
  const [bystander, hero, clown] = [face(), face(), face()];
  const bubble = Object.assign(level.other, { active: false });
  for (const one of [bystander, hero, clown]) level.react(one, 'angry');
  level.showBriefly(bubble);
  hero.picture = 'happy';
  level.flash(clown, { picture: 'happy' }, 0.5);
  level.right();
  expect([bystander.picture, hero.picture, clown.picture, bubble.active]).toEqual(['calm', 'happy', 'happy', false]);
  bubble.active = true;
  play.wait(2);
  expect([clown.picture, bubble.active]).toEqual(['calm', true]);
});

test('the joke of a mistake outlasts the finger by a second', async () => {
  const play = (
    await start((level) => level.decoy(level.thing, 'press', () => level.showBriefly(level.other)))
  ).ready();
  const { other } = play.component as unknown as TestLevel;
  other.active = false;
  const hand = play.press('thing');
  play.wait(3);
  hand.lift();
  expect([0.9, 0.2].map((seconds) => play.wait(seconds) && other.active)).toEqual([true, false]);
});

test('the joke of a mistake passes, and does not come after the win', async () => {
  const play = (await start(() => {})).ready();
  const level = play.component as unknown as TestLevel;
  const face = level.node.add(new ScenePicture(['calm', 'angry'], () => null));
  const bubble = Object.assign(level.other, { active: false });
  const joke = () => {
    level.react(face, 'angry');
    level.showBriefly(bubble);
    return [face.picture, bubble.active];
  };
  expect(joke()).toEqual(['angry', true]);
  play.wait(2.5);
  expect([face.picture, bubble.active]).toEqual(['calm', false]);
  level.right();
  expect(joke()).toEqual(['calm', false]);
});

plays('the ending of an answer is played once', (level) => level.answer(level.text, 8, { solved: clicks(level) }), {
  'type text 8, tap 确定': 'tick won clickOut',
});

describe('answers', () => {
  const table: [right: number | string | readonly (number | string)[], text: string, said: string][] = [
    [8, '08', 'tick won'],
    [8, ' ８ ', 'tick won'],
    [0, '', 'cross lost'],
    ['8', '08', 'cross lost'],
    ['8', '８', 'tick won'],
    [['六', 6], '六', 'tick won'],
  ];
  for (const [right, text, said] of table)
    test(`"${text}" for ${JSON.stringify(right)}`, async () => {
      const play = await start((level) => level.answer(level.text, right));
      expect(await record(play, `type text ${text}`)).toBe(said);
    });

  test('the right answer stays in its box, even just after a wrong one, and the keyboard stays shut', async () => {
    const play = await start((level) => level.answer(level.text, 8));
    expect(await record(play, 'type text 7, type text 8, wait 0.5, see text 8, tap -84/-330')).toBe(
      'cross lost tick won',
    );
    expect(play.platform.field?.typing).toBeFalsy();
  });
});

describe('a dragged thing', () => {
  const lock = (level: TestLevel) => level.drag([level.thing, level.other], { oneFinger: true });

  test.each([0, 1])('glides on if it is tapped on its way home, by a finger that reports %d steps', async (steps) => {
    const play = (await start(lock)).ready();
    play.drag('thing', { by: { x: 0, y: -200 } }).wait(0.05);
    const point = play.point('thing');
    const hand = play.press(point);
    if (steps > 0) hand.move(point);
    hand.lift();
    play.wait(1);
    expect(play.node('thing')).toMatchObject({ x: -100, y: 0 });
  });

  test('goes back unjudged when the finger is taken away', async () => {
    const play = (await start(lock)).ready();
    play.drag('thing', { by: { x: 0, y: 20 } }).wait(1);
    play.record.length = 0;
    play.press('thing').move('other').cancel();
    play.wait(1);
    expect(play.record).toEqual([]);
    expect(play.node('thing')).toMatchObject({ x: -100, y: 0 });
  });

  test('reports its way back to `moved` when the finger is taken away', async () => {
    const seen: number[] = [];
    const play = (await start((level) => level.drag(level.thing, { moved: (_, { x }) => seen.push(x) }))).ready();
    play.press('thing').move('other').cancel();
    expect(seen.slice(-2).map(Math.round)).toEqual([100, -100]);
  });

  test.each<[what: string, options: DragOptions, ending: Partial<Point>, y: number]>([
    ['goes home', {}, {}, 0],
    ['stays where a drop would be right', { fits: () => true }, {}, -200],
    ['stays if a miss leaves it lying', { miss: 'stay' }, {}, -200],
    ['stays if the level follows its steps', { moved: () => {} }, {}, -200],
    ['stays where the ending puts it', {}, { y: 50 }, 50],
  ])('in a second hand at the win %s', async (_, options, ending, y) => {
    const play = await start((level) => {
      level.drag(level.thing, options);
      level.touch(level.other, () => {
        level.right();
        level.put(level.thing, ending, 0);
      });
    });
    await record(play, 'press thing, pull thing 0 -200, tap other');
    expect(play.node('thing')?.y).toBeCloseTo(y);
  });

  test.each(['hidden', 'destroyed'])('frees the one-finger lock at the lift, even if it was %s', async (fate) => {
    const play = (await start(lock)).ready();
    const hand = play.press('thing');
    const thing = play.node('thing');
    if (fate === 'hidden' && thing) thing.active = false;
    else thing?.destroy();
    play.press('other').move('text');
    expect(play.node('other')).toMatchObject({ x: 100, y: 100 });
    hand.lift();
    play.press('other').move('text');
    expect(play.node('other')).not.toMatchObject({ x: 100, y: 100 });
  });
});
