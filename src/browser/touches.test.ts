/*
 * Checks what a scene hears when pointers are pressed, moved and lifted through `Touches` or
 * `SecondFinger`. Before each test a new scene fills `heard` with one string an event, and
 * `engine.input` runs `touches.tick`. Moves wait in `touches` for a tick or a lift, so separate
 * steps need ticks between them. Tests that show a scene of their own set `engine.input` again and
 * begin while it takes no press.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { isTap, phases } from '#engine/fingers';
import { Node } from '#engine/node';
import { area, curtain, scene } from '#engine/scene';
import { show } from '#play';
import { TICK_MS } from './frames';
import { SecondFinger } from './secondFinger';
import { Touches } from './touches';

const SLOP = 6;
let heard: string[];
let touches: Touches;

/**
 * Notes the length of the step for a move, but the place for other phases: `1 move 5` is five
 * units to the right, not x = 5.
 */
class Ground extends Component.on(scene({ ground: area({ width: 1000, height: 1000 }) })) {
  override onLoad(): void {
    this.ground.on(phases, (event) => {
      const { phase, finger, step, point } = event;
      const word = phase === 'end' && isTap(event) ? 'tap' : phase;
      heard.push(`${finger.id} ${word} ${phase === 'move' ? step.x : point.x}`);
    });
  }
}
beforeEach(() => {
  heard = [];
  const play = show(Ground);
  touches = new Touches();
  engine.input = () => touches.tick();
  // Outlasts the 0.4 s in which a new scene takes no press.
  play.wait(0.5);
});

const at = (x: number) => ({ x, y: 500 });

describe('a finger', () => {
  // `>` is a movement, `|` a tick, the last place is that of the lift.
  const cases: Record<string, { way: string; told: readonly string[] }> = {
    'that trembles taps where it came down': { way: '100 > 103 | > 98 | > 105 | 104', told: ['start 100', 'tap 100'] },
    'that leaves its circle brings all that was held back, step by step': {
      way: '100 > 103 | > 105 | > 110 | 110',
      told: ['start 100', 'move 3', 'move 2', 'move 5', 'end 110'],
    },
    'that pulls slowly lets the thing catch up, a few steps a tick': {
      way: '100 > 101 | > 102 | > 103 | > 104 | > 105 | > 107 | | 107',
      told: ['start 100', ...Array(5).fill('move 1'), 'move 2', 'end 107'],
    },
    'that pulls fast after trembling takes the thing along at once': {
      way: '100 > 101 | > 100 | > 101 | > 100 | > 140 | 140',
      told: ['start 100', 'move 1', 'move -1', 'move 1', 'move -1', 'move 40', 'end 140'],
    },
    'moves once a tick': {
      way: '100 > 110 > 120 > 130 | > 135 | 135',
      told: ['start 100', 'move 30', 'move 5', 'end 135'],
    },
    'brings its last move before the lift': {
      way: '100 > 120 | > 130 132',
      told: ['start 100', 'move 20', 'move 10', 'end 132'],
    },
    'that jumps off as it lifts has moved': { way: '100 150', told: ['start 100', 'move 50', 'end 150'] },
  };
  // A number after `>` is a move, any other the lift. In the slow pull the slop is left at 107
  // with six moves held back: that tick tells three, which cuts the lag from 7 to 4, and the empty
  // tick tells the rest.
  it.each(Object.entries(cases))('%s', (_, { way, told }) => {
    const [first, ...words] = way.split(' ');
    touches.down('a', at(Number(first)), SLOP);
    words.forEach((word, i) => {
      if (word === '|') engine.tick();
      else if (words[i - 1] === '>') touches.move('a', at(Number(word)));
      else if (word !== '>') touches.up('a', at(Number(word)));
    });
    expect(heard).toEqual(told.map((event) => `1 ${event}`));
  });

  it.each([60, 30, 10])('is worth the same at %i frames a second, up to a lift between two frames', (frames) => {
    // Four reports a tick, one unit apart.
    const ticks = 11;
    touches.down('a', at(100), SLOP, 0);
    let told = 0;
    // Sends the reports made before a tick. The half keeps each off the border between two ticks.
    const follow = (until: number) => {
      for (; told < 4 * until; told += 1) touches.move('a', at(101 + told), ((told + 0.5) / 4) * TICK_MS);
    };
    const ticksPerFrame = 60 / frames;
    for (let tick = 1; tick <= ticks; tick += 1) {
      // The last tick of the frame that runs this one. At 10 frames a second tick 7 belongs to a
      // frame that ends at 12, after the lift at 11, so `up` must make good five ticks.
      const frame = Math.ceil(tick / ticksPerFrame) * ticksPerFrame;
      if (frame > ticks) break;
      follow(frame);
      touches.tick(tick * TICK_MS);
    }
    follow(ticks);
    touches.up('a', at(144), ticks * TICK_MS);
    expect(heard).toEqual(['1 start 100', ...Array(ticks).fill('1 move 4'), '1 end 144']);
  });

  it('that comes down in the first 0.4 s of a scene is ignored until it lifts', () => {
    const play = show(Ground);
    engine.input = () => touches.tick();
    const pressAfter = (seconds: number) => {
      heard = [];
      play.wait(seconds);
      touches.down('a', at(100), SLOP);
      play.wait(0.2);
      touches.up('a', at(100));
      return heard.length > 0;
    };
    // Each call also takes 0.2 s, so the presses come 0, 0.3 and 0.5 s after the scene was shown.
    expect([pressAfter(0), pressAfter(0.1), pressAfter(0)]).toEqual([false, false, true]);
    // Now the scene has its pictures.
    play.root.send('onReady');
    // `onReady` starts the 0.4 s anew; these presses come 0.3 and 0.5 s after it.
    expect([pressAfter(0.3), pressAfter(0)]).toEqual([false, true]);
  });

  it('that comes down while the last scene is still to be seen is ignored', () => {
    const play = show(Ground);
    // Must be set before the first tick, which reads it and adds `LONGEST_WAIT` to the 0.4 s.
    play.root.appearsWhole = true;
    engine.input = () => touches.tick();
    play.wait(0.9);
    touches.down('a', at(100), SLOP);
    expect(heard).toEqual([]);
  });

  it('that closes a dialog with a double tap presses nothing behind it, but soon can', () => {
    class Sheet extends Component.on(scene({ shade: curtain() })) {
      override onLoad(): void {
        this.shade.on('end', () => this.node.destroy());
      }
    }
    const play = show(Ground);
    engine.input = () => touches.tick();
    play.root.add(new Node()).attach(Sheet);
    play.wait(0.5);
    const tapAfter = (seconds: number) => {
      heard = [];
      play.wait(seconds);
      touches.down('a', at(100), SLOP);
      touches.up('a', at(100));
      return heard.length > 0;
    };
    // The first tap closes the dialog. The second is dropped without restarting the count, so the
    // third, 0.4 s after the first, gets through.
    expect([0, 0.2, 0.2].map(tapAfter)).toEqual([false, false, true]);
  });

  it('that the browser takes away judges nothing', () => {
    touches.down('a', at(100), SLOP);
    touches.cancelAll();
    touches.up('a', at(300));
    expect(heard).toEqual(['1 start 100', '1 cancel 100']);
  });
});

describe('a mouse with a second finger', () => {
  let mouse: SecondFinger;
  beforeEach(() => {
    mouse = new SecondFinger(touches);
  });

  it.each([
    [false, -20],
    [true, 20],
  ])('presses and lifts it on the ring; with Shift (%s) it goes the same way', (parallel, way) => {
    // While the mouse moves 20 units, the finger on the ring moves 20 the other way, or with
    // `parallel` the same way.
    Object.assign(mouse, { ring: at(300), parallel });
    mouse.down('a', at(100), SLOP);
    mouse.move('a', at(120));
    engine.tick();
    mouse.up('a', at(120));
    expect(heard).toEqual([
      '1 start 100',
      '2 start 300',
      '1 move 20',
      `2 move ${way}`,
      '1 end 120',
      `2 end ${300 + way}`,
    ]);
  });

  it('leaves one finger resting and is free for another', () => {
    mouse.down('a', at(100), SLOP);
    // From here the mouse no longer lifts this finger, so the next `up` is not heard.
    mouse.rest();
    mouse.up('a', at(100));
    expect(mouse.resting).toEqual(at(100));
    mouse.down('a', at(200), SLOP);
    mouse.up('a', at(200));
    // With no other finger down, this lifts the resting one, which never moved and so taps.
    mouse.rest();
    expect(heard).toEqual(['1 start 100', '2 start 200', '2 tap 200', '1 tap 100']);
    expect(mouse.resting).toBeUndefined();
  });
});
