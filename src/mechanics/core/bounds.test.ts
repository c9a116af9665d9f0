import { describe, expect, test } from 'vitest';
import { wait } from '#engine/actions';
import type { Point } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import { area } from '#engine/scene';
import { levelScene } from '#level/scene/levelScene';
import type { Play } from '#play';
import { openWith } from '#plays';
import { SornLevel } from '../trick/series';
import type { DragOptions } from '../trick/touchOptions';
import type { ClickTargetOptions } from '../write/tapAndDrag';
import { WriteLevel } from '../write/writeLevel';
import { beyondEdge } from './bounds';

const scene = levelScene('到此为止', { thing: area({ width: 100, height: 100 }) });
const [Trick, Write] = [SornLevel.on(scene), WriteLevel.on(scene)];
const trick = (rule: (level: InstanceType<typeof Trick>) => void) => () => openWith(Trick, rule);
const write = (rule: (level: InstanceType<typeof Write>) => void) => () => openWith(Write, rule);
const dragged = (options: DragOptions) => trick((level) => level.drag(level.thing, { miss: 'stay', ...options }));
const targeted = (options: ClickTargetOptions) =>
  write((level) =>
    level.clickTarget({ elementNode: level.thing, limitedRange: 'default', endType: 'none', ...options }),
  );

/** Presses 40 units to the right of the thing's middle, moves in one single step, lifts, and waits. */
async function jerk(start: () => Promise<Play>, by: Point): Promise<Node> {
  const play = (await start()).ready();
  const { x, y } = play.point('thing');
  return play
    .drag({ x: x + 40, y }, { by }, 5000)
    .wait(1)
    .node('thing') as Node;
}

describe('a quick step ends at the bound', () => {
  const slanting = { x: 30, y: -200 };
  const quarterTurn = { x: -40, y: -40 };
  test.each<[string, () => Promise<Play>, Point, Partial<Node>]>([
    ['drag', dragged({ within: ({ y }) => y >= -60 }), slanting, { x: 30, y: -60 }],
    ['drag on an axis', dragged({ axis: 'y', within: ({ x, y }) => x === 0 && y >= -60 }), slanting, { x: 0, y: -60 }],
    ['scroll', trick((level) => level.scroll(level.thing, -70, 0)), { x: -200, y: 0 }, { x: -70 }],
    ['turn', trick((level) => level.turn(level.thing, { within: (to) => to <= 50 })), quarterTurn, { rotation: 50 }],
    ['clickTarget', targeted({ limitedRange: 'custom', limitedCustomArr: { yMin: -60 } }), slanting, { x: 30, y: -60 }],
    [
      'clickMainLayer_2',
      write((level) => level.clickMainLayer_2({ elementNode: level.thing, direction: 'y' })),
      { x: 0, y: 1500 },
      { y: 1136 },
    ],
    [
      'rotateTarget',
      write((level) => level.rotateTarget({ elementNode: level.thing, banRotationRangeArr: [0, 310] })),
      quarterTurn,
      { angle: 310 },
    ],
  ])('%s', async (_, start, by, end) => {
    expect(await jerk(start, by)).toMatchObject(end);
  });
});

test('a level hears of the steps that would leave, also of a thing that already stands at the bound', async () => {
  let heard = 0;
  const hear = () => {
    heard += 1;
  };
  for (const start of [
    dragged({ within: ({ y }) => y >= 0, blocked: hear }),
    targeted({ limitedRange: 'custom', limitedCustomArr: { yMin: 0 }, blockedCallback: hear }),
    trick((level) => level.turn(level.thing, { within: (angle) => angle <= 0, blocked: hear })),
  ]) {
    heard = 0;
    await jerk(start, { x: 0, y: 20 });
    expect(heard).toBe(0);
    await jerk(start, { x: 0, y: -20 });
    expect(heard).toBe(1);
  }
});

describe('a thing that is let go out of reach', () => {
  const peeping = trick((level) => {
    level.thing.y = -608;
    level.drag(level.thing, { miss: 'stay' });
  });
  const busyAfterDrop = trick((level) =>
    level.drag(level.thing, { when: (thing) => !thing.busy, drop: (_touch, thing) => thing.run(wait(0.5)) }),
  );
  const sentAway = write((level) =>
    level.clickTarget({ elementNode: level.thing, endType: 'none', startCallback: () => (level.thing.y = 900) }),
  );
  test.each<[string, () => Promise<Play>, number, number]>([
    ['comes back from under the top bar', dragged({}), 530, 428],
    ['comes back from below the screen', targeted({}), -700, -528],
    ['comes back once it may be dragged again', busyAfterDrop, 530, 428],
    ['stays if its level sent it there under the finger', sentAway, 10, 900],
    ['stays while enough of it shows', dragged({}), -570, -570],
    ['goes where its level sends it', dragged({ miss: 'home' }), 530, 0],
    ['stays if drag says so', dragged({ staysOutOfReach: true }), 530, 530],
    ['stays if clickTarget says so', targeted({ staysOutOfReach: true }), 530, 530],
  ])('%s', async (_, start, y, end) => {
    expect((await jerk(start, { x: 0, y })).y).toBe(end);
  });

  test('tells its level where it has come back to', async () => {
    let last = 0;
    await jerk(dragged({ moved: (_touch, thing) => (last = thing.y) }), { x: 0, y: 530 });
    expect(last).toBe(428);
  });

  test('comes back after a tap that made it hop', async () => {
    const play = (await dragged({ tap: 'offer' })()).ready();
    const { x, y } = play.point('thing');
    play.drag({ x: x + 40, y }, { by: { x: 0, y: -600 } }, 5000);
    play.tap({ x: x + 40, y: 5 }).wait(2);
    expect(play.node('thing')?.y).toBe(-528);
  });

  test('stays if no more of it showed when it was picked up', async () => {
    const play = (await peeping()).ready();
    play.drag({ x: play.point('thing').x, y: 5 }, { by: { x: 20, y: 0 } }).wait(1);
    expect(play.node('thing')).toMatchObject({ x: 20, y: -608 });
  });
});

test('a thing beyond an edge touches the screen, or keeps its gap', async () => {
  const play = (await trick(() => {})()).ready();
  const thing = play.node('thing') as Node;
  beyondEdge(thing, 'right');
  expect(worldBox(thing).x).toBe(play.root.width);
  beyondEdge(thing, 'left', 20);
  expect(worldBox(thing).x + thing.width).toBe(-20);
});
