/**
 * Plays the game without a screen: `const play = await open('LevelKa9_3'); play.drag('hole', 'arc')`. The game's time
 * passes only through these calls, and takes no real time.
 */
import type { Component } from '#engine/component';
import { engine, startEngine, TICK } from '#engine/engine';
import { deviceEvents, gameEvents } from '#engine/events';
import type { Finger } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { library, openScene, sceneName, startLibrary } from '#engine/loader';
import type { Motion } from '#engine/motion';
import { Node, type NodeEvent } from '#engine/node';
import { TextBox } from '#engine/textBox';
import { OnlineConfig } from '#shell/onlineConfig';
import { assertGetsTouch, middleOf, nodesNamed } from './parts';
import { type TestOptions, TestPlatform, UPRIGHT } from './platform';

/** A node (the middle of its rectangle), a part's name, also `hats.1`, or a point of the world. */
export type At = Node | Point | string;

/** Units a tick of a move. */
const STEP = 10;
/** The motion sensor reports ten times a second. */
const TICKS_PER_READING = 6;

/** Starts a new game with all bundles loaded, and opens one of its scenes. */
export async function open(scene: string, options: TestOptions = {}): Promise<Play> {
  const { startGame } = await import('../src/start');
  const play = new Play(new TestPlatform(options));
  startGame(play.platform);
  switchOffOffers();
  play.listen();
  for (const bundle of library.bundles) await library.openBundle(bundle);
  for (const path of library.prefabs) await library.fetch('prefabs', path);
  await library.fetch('scenes', scene);
  openScene(scene);
  play.wait(3 * TICK);
  if (sceneName() !== scene) throw new Error(`"${scene}" did not open`);
  return play;
}

/** Switches off what the operators may offer, so that each test switches on what it is about. */
export function switchOffOffers(): void {
  const settings = OnlineConfig.Instance;
  Object.assign(settings, {
    status: OnlineConfig.Status.InReview,
    compensateStorageClearError: false,
    encourageShare: false,
    feedback: { kefuIsOpen: 0, qqCode: '' },
    peripheralShowMoreGame: false,
    privacyAgreement: { show: false },
    useEasterEgg: false,
  });
  settings.presentMoney.status = 0;
}

/** Shows one component alone, without the game. */
export function show(Kind: new () => Component, options: TestOptions = {}): Play {
  const play = new Play(new TestPlatform(options));
  startEngine(play.platform);
  startLibrary();
  play.listen();
  engine.swap(() => {
    const { width, height } = engine.stage;
    const root = Object.assign(new Node(), { name: 'Canvas', width, height, x: width / 2, y: height / 2 });
    root.attach(Kind);
    return root;
  });
  return play;
}

/** Calls `listener` once the scene itself is ready; its panels say so too. Returns a function that stops listening. */
export const onSceneReady = (root: Node, listener: () => void): (() => void) =>
  root.on('onReady', ({ data }: NodeEvent) => {
    if (data === root.components[0]) listener();
  });

/** A running game under test: its time, the player's fingers, and its nodes by name. */
export class Play {
  /** In order: the sounds, and the marks, losses and wins that a level notes. */
  readonly record: string[] = [];
  #pose = UPRIGHT;
  #sensorTicks = 0;

  constructor(readonly platform: TestPlatform) {
    platform.heard = (sound) => this.record.push(sound);
  }
  /** Starts recording a level's notes. Call it after each start of the game, which drops all listeners. */
  listen(): void {
    gameEvents.on<string>('note', (what) => this.record.push(what));
  }

  get root(): Node {
    // A scene that could not be built has logged why.
    if (!engine.root)
      throw new Error(
        this.platform.logged.filter(({ level }) => level === 'error').at(-1)?.text ?? 'There is no scene',
      );
    return engine.root;
  }
  /** The scene's own component. */
  get component(): Component & Record<string, unknown> {
    return this.root.components[0] as Component & Record<string, unknown>;
  }

  /** Runs so many seconds of the game. */
  wait(seconds: number): this {
    for (let ticks = Math.round(seconds / TICK); ticks > 0; ticks -= 1) {
      engine.tick();
      this.#sense();
    }
    return this;
  }
  /** Runs the game until a scene that has just opened is ready. Throws after ten seconds of the game's time. */
  ready(): this {
    let ready = false;
    const off = onSceneReady(this.root, () => {
      ready = true;
    });
    for (let ticks = 0; !ready && ticks < 600; ticks += 1) engine.tick();
    off();
    if (!ready) throw new Error(`"${sceneName()}" is not ready after ten seconds`);
    return this;
  }
  /** Runs the game until another scene has opened, and returns its name. Throws after 600 ticks. */
  async scene(): Promise<string> {
    const { root } = this;
    for (let ticks = 0; ticks < 600; ticks += 1) {
      engine.tick();
      if (engine.root !== root) return sceneName();
      // A scene's module loads in real time, and takes none of the game's.
      while (library.change && library.loading > 0) await new Promise((resolve) => setTimeout(resolve));
    }
    throw new Error(`"${sceneName()}" is still there`);
  }

  /** Puts a finger down. Throws if `at` is a node or a part, and the touch goes to something else. */
  press(at: At): Hand {
    const node = this.node(at);
    if (node) assertGetsTouch(node, typeof at === 'string' ? at : node.name);
    return new Hand(this, engine.fingers.press(this.point(at)));
  }
  tap(at: At): this {
    this.press(at).lift();
    return this;
  }
  /** Presses, moves to a place or `by` a distance, and lifts. Makes at least one move, however short. */
  drag(from: At, to: At | { readonly by: Point }, step = STEP): this {
    const hand = this.press(from);
    const { start } = hand.finger;
    hand.move(typeof to === 'object' && 'by' in to ? { x: start.x + to.by.x, y: start.y + to.by.y } : to, step);
    hand.lift();
    return this;
  }
  /** Presses at the first place, moves through the others, and lifts. */
  stroke(...places: readonly At[]): this {
    const [first, ...others] = places;
    const hand = this.press(first as At);
    for (const place of others) hand.move(place);
    hand.lift();
    return this;
  }

  /** Holds the phone in this position from now on. */
  tilt(reading: Motion): this {
    this.#pose = reading;
    return this;
  }
  /** Types a text into a text box, or the first one in a part, and closes the field. */
  type(at: At | TextBox, text: string): this {
    const box = at instanceof TextBox ? at : this.node(at)?.find(TextBox);
    if (!box) throw new Error(`${name(at as At)} takes no text`);
    if (!box.typing) box.focus();
    box.typed(text);
    this.platform.textField.close(box);
    return this;
  }

  #sense(): void {
    if (!this.platform.motionOn) return;
    this.#sensorTicks += 1;
    if (this.#sensorTicks % TICKS_PER_READING === 0) deviceEvents.send('motion', this.#pose);
  }

  /** The node of this name: see `nodesNamed`. Of a list, the first. Undefined for a point. */
  node(at: At): Node | undefined {
    if (at instanceof Node) return at;
    return typeof at === 'string' ? nodesNamed(this.root, at)[0] : undefined;
  }
  /** The middle of a node or a part, in world coordinates. A point is returned as it is. */
  point(at: At): Point {
    const node = this.node(at);
    return node ? middleOf(node) : (at as Point);
  }
}

/** One finger of the player. */
export class Hand {
  constructor(
    private readonly play: Play,
    readonly finger: Finger,
  ) {}
  /** Moves to a place in steps of at most `step` units, one each tick. */
  move(to: At, step = STEP): this {
    const { point } = this.finger;
    const end = this.play.point(to);
    const steps = Math.max(1, Math.ceil(Math.hypot(end.x - point.x, end.y - point.y) / step));
    for (let i = 1; i <= steps; i += 1) {
      const part = i / steps;
      const next = { x: point.x + (end.x - point.x) * part, y: point.y + (end.y - point.y) * part };
      engine.fingers.move(this.finger, next);
      this.play.wait(TICK);
    }
    return this;
  }
  lift(): void {
    engine.fingers.lift(this.finger);
    this.play.wait(TICK);
  }
  /** Cancels the touch, as a browser does when a call comes in. */
  cancel(): void {
    engine.fingers.cancel(this.finger);
    this.play.wait(TICK);
  }
}

const name = (at: At): string =>
  typeof at === 'string' ? `"${at}"` : at instanceof Node ? `"${at.name}"` : JSON.stringify(at);
