/*
 * Checks the engine's node tree, touches, timers, actions and text by playing a scene, not by
 * calling parts in isolation. A new `Small` is shown before each test. Tests then act through
 * `play`, which taps, drags and lets time pass, and look at the nodes or at `told`, the list that
 * handlers write to. Hooks, timers and runs need ticks, so the order of `play.wait` and the
 * expectations matters. `told.splice(0)` reads the list and empties it, so that the next
 * expectation sees only what came later.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { show } from '#play';
import { fadeTo, forever, inTurn, moveBy, moveTo, times, turnTo, wait } from './actions';
import { onClick } from './button';
import { Component } from './component';
import { engine, TICK } from './engine';
import { isTap, shield } from './fingers';
import { deepBox, Node, worldBox } from './node';
import { area, label, layer, pageView, scene, scrollView, textBox } from './scene';
import { textSize } from './text';

/**
 * The tests' numbers come from this layout. The middle of the stage is at (320, 568), so the car's
 * centre lies at (420, 618) in world units. The wheel reaches 20 units below the car, and `back`
 * lies behind both.
 */
const small = scene({
  back: area({ width: 600, height: 600 }),
  car: area({ x: 100, y: 50, width: 100, height: 60 }, { wheel: area({ x: -30, y: -30, width: 40, height: 40 }) }),
  street: layer({ cat: area({ width: 50, height: 50, y: -200 }) }),
  word: label('一二三', { y: 400 }),
  box: textBox({ y: -400, width: 300, height: 80, maxLength: 2 }),
  list: scrollView({ x: 0, y: -300, width: 200, height: 100 }),
});
class Small extends Component.on(small) {
  readonly told: string[] = [];
}
let told: string[];
let on: Small;
let play: ReturnType<typeof show>;
// `told` belongs to the component, so a new play starts with an empty list and nothing needs
// clearing. The cast brings back the types of the parts.
beforeEach(() => {
  play = show(Small);
  on = play.component as unknown as Small;
  told = on.told;
});

describe('the tree', () => {
  it('calls the hooks in order, and those of a hidden node once it is shown', () => {
    const calls: string[] = [];
    // The hooks are arrow functions in fields, created in the constructor. They may use
    // `this.node` only because they read it when called: the node is set after the constructor.
    class Hooked extends Component {
      override onLoad = () => void calls.push(`load ${this.node.name}`);
      override onEnable = () => void calls.push(`enable ${this.node.name}`);
      override start = () => void calls.push(`start ${this.node.name}`);
      override onDisable = () => void calls.push(`disable ${this.node.name}`);
      override onDestroy = () => void calls.push(`destroy ${this.node.name}`);
    }
    const [outer, inner] = ['outer', 'inner'].map((name) => Object.assign(new Node(), { name })) as [Node, Node];
    for (const node of [outer, inner]) node.attach(Hooked);
    outer.add(inner);
    // Hidden before the tree comes into play, so that adding `outer` loads `outer` alone.
    inner.active = false;
    play.root.add(outer);
    expect(calls.splice(0)).toEqual(['load outer', 'enable outer']);
    play.wait(TICK);
    inner.active = true;
    play.wait(TICK);
    expect(calls.splice(0)).toEqual(['start outer', 'load inner', 'enable inner', 'start inner']);
    outer.destroy();
    // `alive` changes at once, while the hooks `onDisable` and `onDestroy` wait for the end of the
    // tick.
    expect(inner.alive).toBe(false);
    expect(calls).toEqual([]);
    play.wait(TICK);
    expect(calls).toEqual(['disable outer', 'destroy outer', 'disable inner', 'destroy inner']);
    expect(play.root.children).not.toContain(outer);
  });

  it('loads the children of a node that hides itself in onLoad only once it is shown', () => {
    class Shy extends Component {
      override onLoad(): void {
        this.node.active = false;
      }
    }
    class Inner extends Component {
      override onLoad = () => void told.push('inner');
    }
    const outer = new Node();
    outer.attach(Shy);
    outer.add(new Node()).attach(Inner);
    play.root.add(outer);
    expect(told).toEqual([]);
    outer.active = true;
    // No tick has passed here: `onLoad` runs within the assignment to `active`.
    expect(told).toEqual(['inner']);
  });

  it('makes parts properties, except those inside the items of a list', () => {
    const spot = area({ width: 10, height: 10 });
    // The name `spot` is used twice without an error, because parts inside list items are not
    // registered. The property is the outer one; the inner one is found with `child`.
    const lists = scene({ spot, hats: [area({ width: 50, height: 50 }, { spot }), area({ width: 50, height: 50 })] });
    class Lists extends Component.on(lists) {}
    const { spot: own, hats, node } = show(Lists).component as unknown as Lists;
    expect(own.parent).toBe(node);
    expect(hats[0].child('spot')).toBeDefined();
  });

  it('converts points through turned, scaled and mirrored parents and back', () => {
    const { car, wheel } = on;
    Object.assign(car, { rotation: 90, scaleX: -2, scaleY: 0.5, anchorX: 0 });
    // The point is (-23, -33) in the car. Scaling by -2 and 0.5 gives (46, -16.5), and the
    // clockwise quarter turn gives (-16.5, -46). Added to (420, 618), that is (403.5, 572). The
    // car's anchor has no part in where its children lie.
    const world = wheel.toWorld({ x: 7, y: -3 });
    // Clockwise: what lay to the left (mirrored to the right) now lies below.
    expect(world.x).toBeCloseTo(420 + (-30 - 3) * 0.5);
    expect(world.y).toBeCloseTo(618 - (-30 + 7) * -2);
    expect(wheel.fromWorld(world).x).toBeCloseTo(7);
    // A scale of 0 can't be undone, so `fromWorld` returns the origin where a division would give
    // no usable number.
    car.scaleX = 0;
    expect(car.fromWorld(world)).toEqual({ x: 0, y: 0 });
    expect(engine.fingers.ownerAt(car.toWorld({ x: 0, y: 0 }), play.root)).not.toBe(car);
  });

  it('keeps the screen position of an adopted node, and the x and y of an added one', () => {
    const { car, street, cat } = on;
    Object.assign(street, { x: 33, scale: 2 });
    const before = worldBox(car);
    street.adopt(car);
    // The position is kept, but not the size. In the doubled street the car is 200 wide instead of
    // 100, so its left edge moves 50 units from the same centre.
    expect(worldBox(car)).toMatchObject({ x: before.x - 50 });
    play.root.add(cat);
    expect(cat.position).toEqual({ x: 0, y: -200 });
  });

  it('includes active children in deepBox, and leaves out nodes without area', () => {
    const { car, wheel, street } = on;
    // The car alone spans 588 to 648. The wheel goes down to 568, which makes the height 80.
    expect(deepBox(car)).toMatchObject({ y: 568, height: 80 });
    wheel.active = false;
    expect(deepBox(car)).toEqual(worldBox(car));
    expect(deepBox(street)).toMatchObject({ width: 50 });
  });
});

describe('fingers', () => {
  const listen = (node: Node, name: string) =>
    node.on(['start', 'move', 'end', 'cancel'], (event) => told.push(`${name} ${event.phase}`));

  // The wheel has no listener, so the touch belongs to the car, its parent. `back` lies under the
  // same point but is no ancestor, so it hears nothing.
  it('belong to the front-most listener and its ancestors, never to siblings behind', () => {
    listen(on.back, 'back');
    listen(on.car, 'car');
    listen(play.root, 'root');
    play.tap('wheel');
    expect(told.splice(0)).toEqual(['car start', 'root start', 'car end', 'root end']);
    on.back.z = 1;
    play.tap('back');
    expect(told).toEqual(['back start', 'root start', 'back end', 'root end']);
  });

  it("end when lifted over their owner's current position, and cancel elsewhere", () => {
    listen(on.car, 'car');
    play.drag('car', { by: { x: 300, y: 0 } });
    expect(told.splice(0).at(-1)).toBe('car cancel');
    // Now the car follows the finger. Its old right edge was at 470 and the finger lifts near 520,
    // so this ends well only if the hit test uses the present position.
    on.car.on('move', ({ step }) => Object.assign(on.car, { x: on.car.x + step.x }));
    play.drag('car', { by: { x: 100, y: 0 } });
    expect(told.at(-1)).toBe('car end');
  });

  it('reach capture listeners first, and bubble no further than the node that stops them', () => {
    play.root.on('start', () => told.push('root first'), { capture: true });
    on.car.on('start', (event) => {
      told.push('car');
      event.stop();
    });
    on.car.on('start', () => told.push('car too'));
    listen(play.root, 'root');
    play.tap('car');
    // Stopping keeps the event from the ancestors, not from other listeners of the same node. It
    // holds for that one event: the later `end` bubbles to the root again.
    expect(told).toEqual(['root first', 'car', 'car too', 'root end']);
  });

  it('count as a tap if the last report before the lift is where they came down', () => {
    const taps: boolean[] = [];
    on.car.on('end', (event) => taps.push(isTap(event)));
    play.tap('car');
    play.stroke('car', { x: 425, y: 620 });
    const hand = play.press('car');
    // The finger is lifted slightly off its starting point with no move reported in between, so
    // the place of the lift itself does not spoil the tap.
    engine.fingers.lift(hand.finger, { x: 421, y: 619 });
    expect(taps).toEqual([true, false, true]);
  });

  it('list the other fingers in a move, with no movement for those', () => {
    const other = play.press({ x: 1, y: 1 });
    on.car.on('start', ({ fingers }) => told.push(`start ${fingers.length}`));
    on.car.on('move', ({ fingers, moved }) => told.push(`move ${fingers.map((finger) => moved(finger).x)}`));
    play.drag('car', { by: { x: 8, y: 0 } });
    other.lift();
    // A list in a template is joined with commas: `8,0` is the dragged finger's movement, then
    // that of the resting one. The start names only its own finger.
    expect(told).toEqual(['start 1', 'move 8,0']);
  });

  it('are let go when their owner is destroyed, and an error in a handler ends that call alone', () => {
    listen(on.car, 'car');
    on.car.on('start', () => {
      throw new Error('broken');
    });
    play.root.on('start', () => told.push('root start'));
    const hand = play.press('car');
    expect(told.splice(0)).toEqual(['car start', 'root start']);
    expect(play.platform.logged.at(-1)?.text).toContain('A touch on "car" failed');
    // The finger is still down, so the lift that follows finds no owner to tell.
    on.car.destroy();
    hand.lift();
    expect(told).toEqual([]);
  });

  it('skip listeners that were added, or whose node was destroyed, during the event', () => {
    on.car.on('start', () => {
      play.root.on('start', () => told.push('come'));
      on.car.destroy();
    });
    on.car.on('start', () => told.push('gone'));
    play.press('car');
    expect(told).toEqual([]);
  });

  it('never pass a shield, and click a button through its children', () => {
    const dialog = play.root.add(Object.assign(new Node(), { name: 'dialog', width: 900, height: 1200 }));
    shield(dialog);
    listen(play.root, 'root');
    const ok = dialog.add(Object.assign(new Node(), { name: 'ok', width: 100, height: 100 }));
    const picture = ok.add(Object.assign(new Node(), { width: 300, height: 50 }));
    // This listener makes the picture the owner of the touch, so the button gets it only by
    // bubbling.
    picture.on('start', () => {});
    const button = onClick(ok, () => {
      told.push('click');
      dialog.destroy();
    });
    // A disabled button lets the touch bubble on. It is then the shield that keeps it from the
    // root.
    button.enabled = false;
    play.tap(picture);
    button.enabled = true;
    play.tap(picture);
    expect(told).toEqual(['click']);
  });

  it('hit an exact thing inside its outline alone, and what lies behind it elsewhere', () => {
    for (const name of ['back', 'car'] as const) on[name].on('end', () => told.push(name));
    // The lower left half of its rectangle.
    // biome-ignore format: a row of corners
    Object.assign(on.car, { outline: [[-50, 30], [-50, -30], [50, -30]], exact: true });
    // The slanted edge follows y = -0.6x. The point (-40, -20) lies below it and hits the car;
    // (40, 20) lies above it, inside the rectangle but outside the outline.
    for (const side of [-1, 1]) play.tap(on.car.toWorld({ x: 40 * side, y: 20 * side }));
    expect(told).toEqual(['car', 'back']);
  });

  it('miss a thing in its empty corners', () => {
    for (const name of ['back', 'car'] as const) on[name].on('end', () => told.push(name));
    on.car.emptyCorners = { upper: [40, 30], upperRight: [10, 10] };
    // The point at -20 is inside the 40 by 30 rectangle of the corner and still hits, so the
    // corner is not cut out as a rectangle. The point at 40 mirrors the one at -40 but hits,
    // because `upperRight` takes the place of `upper` on that side.
    for (const x of [-40, -20, 40]) play.tap(on.car.toWorld({ x, y: 20 }));
    expect(told).toEqual(['back', 'car', 'car']);
  });

  it('miss a drawing where it is not drawn', () => {
    for (const name of ['back', 'car'] as const) on[name].on('end', () => told.push(name));
    // An upper row with its left half drawn, and a whole lower row.
    on.car.touchShape = { width: 100, height: 60, silhouette: '0h0z' };
    for (const [x, y] of [
      [-40, 20],
      [40, 20],
      [40, -20],
    ] as const)
      play.tap(on.car.toWorld({ x, y }));
    expect(told).toEqual(['car', 'back', 'car']);
  });

  it('reach what lies behind a thing until its untouched run is over or stopped', () => {
    listen(on.back, 'back');
    listen(on.car, 'car');
    // Returns the first thing told by a tap and drops the rest, so that the taps don't mix. The
    // point is clear of the wheel.
    const touched = () => {
      play.tap(on.car.toWorld({ x: 40, y: 20 }));
      return told.splice(0)[0];
    };
    on.car.runUntouched(wait(0.5));
    expect(touched()).toBe('back start');
    play.wait(0.6);
    expect(touched()).toBe('car start');
    on.car.runUntouched(wait(0.5));
    on.car.stopRuns();
    expect(touched()).toBe('car start');
  });

  it('do nothing to a button that another finger has hidden or covered meanwhile', () => {
    onClick(on.cat, () => {
      told.push('cat');
      on.cat.active = false;
    });
    onClick(on.car, () => {
      told.push('car');
      shield(play.root.add(Object.assign(new Node(), { width: 900, height: 1200 })));
    });
    // The list is built before the loop starts, so both fingers are down before the first lifts.
    // The first click hides or covers the button, and the second lift must do nothing. The cat
    // comes first because the car's shield would cover it.
    for (const button of [on.cat, on.car]) for (const hand of [play.press(button), play.press(button)]) hand.lift();
    expect(told).toEqual(['cat', 'car']);
  });

  it('are taken over by a scroll view after ten units', () => {
    const { list } = on;
    Object.assign(list.content, { width: 200, height: 500 });
    list.toStart();
    const item = list.content.add(Object.assign(new Node(), { name: 'item', y: 200, width: 200, height: 100 }));
    item.on(['move', 'end', 'cancel'], ({ phase, taken }) => told.push(`${phase} ${taken}`));
    play.tap(item);
    const top = list.content.y;
    const hand = play.press(item);
    hand.move({ x: hand.finger.start.x, y: hand.finger.start.y + 60 });
    // The item hears of no move, only of the cancel, with `taken` set.
    expect(told).toEqual(['end false', 'cancel true']);
    // The content follows the whole 60 units; the ten that decide the takeover are not lost.
    expect(list.content.y).toBeCloseTo(top + 60);
    hand.lift();
    play.wait(0.1);
    // The content glides on after the lift, beyond the 60 units of the drag.
    expect(list.content.y).toBeGreaterThan(top + 70);
    // What has left the window can't be touched, though it lies there.
    expect(engine.fingers.ownerAt({ x: 320, y: 568 - 300 + 70 }, play.root)).not.toBe(item);
  });
});

it('a half-turned page goes back when the browser takes the finger away', () => {
  class Book extends Component.on(scene({ book: pageView({ width: 300, height: 300 }) })) {}
  const play = show(Book);
  const { book } = play.component as unknown as Book;
  // Two pages, so that there is one to turn to. The finger then moves 120 of the 300 units before
  // it is taken away.
  for (let i = 0; i < 2; i += 1) book.addPage(new Node());
  const hand = play.press('book');
  hand.move({ x: 200, y: 568 });
  hand.cancel();
  play.wait(0.3);
  expect(book.content.x).toBeCloseTo(0);
});

describe('time', () => {
  it('runs timers in order, without drift, and sets a pending function once', () => {
    const tell = () => void told.push('tell');
    on.after(0.5, tell);
    play.wait(0.3);
    // Ignored, as `tell` is still pending from the first call. It therefore runs at 0.5 seconds,
    // not at 0.8. The clock compares the functions themselves, so both calls must pass the same
    // one.
    on.after(0.5, tell);
    play.wait(0.2);
    expect(told.splice(0)).toEqual(['tell']);
    let count = 0;
    on.every(0.01, () => {
      count += 1;
    });
    play.wait(1);
    // The interval is shorter than a tick of 1/60 second, so the clock calls the timer several
    // times in some ticks to catch up. Due times are multiples of the interval, so rounding errors
    // don't add up.
    expect(count).toBe(100);
  });

  it('runs a timer in the next tick at the earliest, and ends it with its owner', () => {
    // The inner timer is set during the first tick, and the clock passes over timers that were set
    // in the current one.
    on.after(0, () => on.after(0, () => told.push('second')));
    play.wait(TICK);
    expect(told).toEqual([]);
    play.wait(TICK);
    expect(told.splice(0)).toEqual(['second']);
    // A component on the car, because a timer of `on` would outlive the car.
    const own = on.car.attach(class extends Component {});
    own.after(0.1, () => told.push('gone'));
    on.car.destroy();
    play.wait(0.2);
    expect(told).toEqual([]);
  });

  it('does not run a timer in the tick whose start hook set it', () => {
    class Early extends Component {
      override start = () => void this.after(0, () => told.push('timer'));
    }
    on.car.attach(Early);
    play.wait(TICK);
    expect(told).toEqual([]);
    play.wait(TICK);
    expect(told).toEqual(['timer']);
  });

  it('stops runs and timers in a pause, but not engine.later', () => {
    on.car.run(moveBy({ x: 60 }, 1));
    on.after(0.1, () => told.push('timer'));
    engine.later(0.1, () => told.push('later'));
    engine.paused = true;
    play.wait(0.5);
    // 100 is the x that the scene gives the car, so the paused run has not moved it at all.
    expect([on.car.x, told]).toEqual([100, ['later']]);
  });
});

describe('actions', () => {
  // A title, what begins the runs, the seconds to wait and the values then expected of the car,
  // which starts at (100, 50). Two moves at half time give 100 + 30 + 15 = 145. With left-over
  // time passed on, 0.475 seconds remain for the second move: 100 + 1 + 47.5 = 148.5.
  const cases: [string, () => void, number, object][] = [
    ['go exactly to the target', () => on.car.run(moveTo({ x: 7.3 }, 0.35)), 0.4, { x: 7.3, y: 50 }],
    [
      'add up when two relative moves run at once',
      () => [on.car.run(moveBy({ x: 60 }, 1)), on.car.run(moveBy({ x: 30 }, 1))],
      0.5,
      { x: 145 },
    ],
    [
      'pass left-over time on to the next step',
      () => on.car.run(moveBy({ x: 1 }, 0.025), moveBy({ x: 100 }, 1)),
      0.5,
      { x: 148.5 },
    ],
    ['turn through several full turns', () => on.car.run(turnTo(1440, 1)), 0.5, { rotation: 720 }],
    ['repeat', () => on.car.run(times(3, moveBy({ y: 10 }, 0.1))), 1, { y: 80 }],
    ['go on for ever', () => on.car.run(forever(inTurn(moveBy({ y: 10 }, 0.1), wait(0.1)))), 1, { y: 100 }],
    [
      'repeat an endless step of no duration once a tick',
      () =>
        on.car.run(
          forever(() => {
            // Six ticks pass in 0.1 seconds, hence 106. Without the limit of one round a tick, an
            // endless step that takes no time would never return.
            on.car.x += 1;
          }),
        ),
      0.1,
      { x: 106 },
    ],
    ['keep the opacity within 0 and 255', () => on.car.run(fadeTo(-50, 0.1)), 0.2, { opacity: 0 }],
  ];
  it.each(cases)('%s', (_, begin, seconds, end) => {
    begin();
    play.wait(seconds);
    for (const [key, value] of Object.entries(end)) expect(on.car[key as 'x']).toBeCloseTo(value as number, 5);
  });

  it('go on after a step that fails, but not when the node is gone', () => {
    on.car.run(
      () => {
        throw new Error('broken');
      },
      () => told.push('goes on'),
      () => on.car.destroy(),
      () => told.push('never'),
    );
    play.wait(0.1);
    expect(told).toEqual(['goes on']);
    expect(play.platform.logged.at(-1)?.text).toContain('A step of "car" failed');
  });

  it('make a node busy at once, and a stopped run does none of its later steps', () => {
    // The wait has to come first: the second step reads `run`, which is assigned only when this
    // call has returned.
    const run = on.car.run(
      wait(0.1),
      () => run.stop(),
      () => told.push('never'),
    );
    expect(on.car.busy).toBe(true);
    play.wait(0.3);
    expect([on.car.busy, told]).toEqual([false, []]);
  });
});

describe('text', () => {
  it('is measured at once, and wraps between Chinese characters and at spaces', () => {
    // A character is 0.92 of the font size of 40 wide, so two take 73.6 units and fit into 80,
    // while three take 110.4.
    expect(on.word.width).toBeCloseTo(3 * 0.92 * 40);
    on.word.maxWidth = 80;
    expect(on.word.lines.map(({ runs }) => runs[0]?.text)).toEqual(['一二', '三']);
    // Two lines of 48 units: the text was broken at its space.
    expect(textSize('ab cd', 40, { maxWidth: 60 }).height).toBe(96);
  });
  it('is typed without cutting a character in half', () => {
    // The emoji takes two units of a JavaScript string. Counted in those, the limit of 2 would
    // fall in its middle; `maxLength` counts whole characters.
    play.type('box', '一😀三');
    expect(on.box.text).toBe('一😀');
  });
});
