/** Motion that is only drawn: a node's `life`, the dip of a touched thing and the bounce of a new look. */
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import type { Life } from '#engine/life';
import type { Node } from '#engine/node';
import { Picture, ScenePicture } from '#engine/picture';
import { type Opacity, pivotOf, seenPartOf, springs } from './belongings';
import { type Strain, Strains } from './strain';

/** How a node is drawn differently from what it is, in the node's own space. */
export interface Stir {
  /** The point that stays in place while the node is stretched and turned. */
  readonly pivot: Point;
  readonly x: number;
  readonly y: number;
  readonly scaleX: number;
  readonly scaleY: number;
  /** Degrees, clockwise. */
  readonly rotation: number;
}

/** What all nodes of one frame share. */
export interface Moment {
  /** The seconds of game time since the page opened. */
  readonly seconds: number;
  /** Whether the device asks for less motion. */
  readonly calm: boolean;
  /** The owner of a finger that has come down since the last frame. */
  readonly touched: Node | undefined;
  /** The strain of each node that a finger pulls at in vain, or that is still swinging back. */
  readonly strains: ReadonlyMap<Node, Strain>;
}

const NO_STIR: Stir = { pivot: { x: 0, y: 0 }, x: 0, y: 0, scaleX: 1, scaleY: 1, rotation: 0 };

/** Life moves this often a second. It is slow and small, and half the frames spare the battery. */
const LIFE_FPS = 30;
/** The seconds in which a life grows to its full size, so that it doesn't begin with a jump. */
const FADE_IN = 0.3;
const DIP_SECONDS = 0.22;
const BOUNCE_SECONDS = 0.4;
/** The size that a node without one, such as a layer, is taken to have. */
const USUAL_SIZE = 200;

/** The amount of each change, where 0 is none: `wider` and `taller` are shares of the node's size. */
interface Swing {
  readonly x?: number;
  readonly y?: number;
  readonly wider?: number;
  readonly taller?: number;
  readonly rotation?: number;
}

const wave = (seconds: number, period: number) => Math.sin((2 * Math.PI * seconds) / period);

/**
 * Each life at a time in seconds. `share(most, units)` is `most`, or less if that would move an edge beyond `units`.
 */
const lives: Record<Life, (time: number, share: (most: number, units: number) => number) => Swing> = {
  breathe(time, share) {
    const breath = share(0.025, 6) * wave(time, 2.8);
    return { taller: breath, wider: -0.4 * breath };
  },
  sway: (time, share) => ({ rotation: (180 / Math.PI) * share(0.06, 9) * wave(time, 3.4) }),
  float: (time) => ({ x: 2 * wave(time, 6.2), y: 6 * wave(time, 3.1) }),
  flicker(time, share) {
    const flare = share(0.09, 12) * (0.6 * wave(time, 0.47) + 0.4 * wave(time, 0.29));
    return { taller: flare, wider: -0.5 * flare, rotation: 25 * share(0.09, 12) * wave(time, 0.71) };
  },
  shiver: (time) => ({ x: wave(time, 0.13) * (1.8 + wave(time, 1.3)) }),
  hop: (time) => ({ y: 12 * Math.abs(wave(time, 1.4)) }),
};

/** Works out, frame by frame, how one node is stirred. */
export class Stirring {
  #life: Life | undefined;
  #lifeBegan = 0;
  #url: string | undefined;
  #look: string | undefined;
  #dipBegan = Number.NEGATIVE_INFINITY;
  #bounceBegan = Number.NEGATIVE_INFINITY;
  /** Seconds added to the time of the node's life, so that things of one kind don't move in step. */
  readonly #lead: number;

  constructor(private readonly node: Node) {
    const { x, y } = node.startPos;
    this.#lead = Math.abs(x * 0.37 + y * 0.23) % 7;
  }

  /** The node's stir in this frame. Call it once for each frame. */
  at(moment: Moment): Stir {
    this.#notice(moment);
    const { node } = this;
    const dip = (moment.seconds - this.#dipBegan) / DIP_SECONDS;
    const bounce = (moment.seconds - this.#bounceBegan) / BOUNCE_SECONDS;
    if (moment.calm || (!node.life && dip >= 1 && bounce >= 1)) return NO_STIR;

    const size = Math.max(node.width, node.height) || USUAL_SIZE;
    const share = (most: number, units: number) => Math.min(most, units / size);
    const swings: Swing[] = [];
    if (node.life) swings.push(this.#idle(node.life, moment.seconds, share));
    if (dip < 1) {
      const depth = share(0.08, 12) * Math.sin(Math.PI * dip ** 0.6);
      swings.push({ taller: -depth, wider: -0.3 * depth });
    }
    if (bounce < 1) {
      const stretch = share(0.12, 22) * wave(bounce, 2 / 3) * (1 - bounce) ** 2;
      swings.push({ taller: stretch, wider: -0.5 * stretch });
    }
    const sum = (key: keyof Swing) => swings.reduce((total, swing) => total + (swing[key] ?? 0), 0);
    return {
      pivot: pivotOf(node),
      x: sum('x'),
      y: sum('y'),
      scaleX: 1 + sum('wider'),
      scaleY: 1 + sum('taller'),
      rotation: sum('rotation'),
    };
  }

  /** Notes when a life, a dip or a bounce begins. */
  #notice({ seconds, touched }: Moment): void {
    const { node } = this;
    if (node.life !== this.#life) this.#lifeBegan = seconds;
    this.#life = node.life;
    if (touched === node && springs(node)) this.#dipBegan = seconds;
    if (!(node instanceof Picture)) return;
    const look = node instanceof ScenePicture ? node.picture : undefined;
    // A node's first picture has merely loaded, unless it follows an empty look.
    const follows = this.#url !== undefined || (this.#look !== undefined && look !== this.#look);
    if (follows && node.url !== this.#url && !node.flipping && springs(node)) this.#bounceBegan = seconds;
    this.#url = node.url;
    this.#look = look;
  }

  #idle(life: Life, seconds: number, share: (most: number, units: number) => number): Swing {
    const time = Math.floor(seconds * LIFE_FPS + 1e-6) / LIFE_FPS;
    const strength = Math.min(1, Math.max(0, time - this.#lifeBegan) / FADE_IN);
    const swing = Object.entries(lives[life](time + this.#lead, share));
    return Object.fromEntries(swing.map(([key, amount]) => [key, amount * strength]));
  }
}

/** A node's pose with its stir on top. `x` and `y` are where the pivot is drawn, in the parent's space. */
export function stirred(node: Node, stir: Stir): Stir {
  const { pivot } = stir;
  const [x, y] = [(pivot.x + stir.x) * node.scaleX, (pivot.y + stir.y) * node.scaleY];
  const turn = (node.rotation * Math.PI) / 180;
  return {
    pivot,
    x: node.x + x * Math.cos(turn) + y * Math.sin(turn),
    y: node.y + y * Math.cos(turn) - x * Math.sin(turn),
    scaleX: node.scaleX * stir.scaleX,
    scaleY: node.scaleY * stir.scaleY,
    rotation: node.rotation + stir.rotation,
  };
}

/** Supplies the `Moment` of each frame. */
export class Moments {
  readonly #lessMotion = matchMedia('(prefers-reduced-motion: reduce)');
  readonly #strains: Strains;
  #lastPress: unknown;

  constructor(opacity: Opacity) {
    this.#strains = new Strains(opacity);
  }

  /** Follows the fingers. Call it after each tick of the game. */
  tick(): void {
    if (!this.#lessMotion.matches) this.#strains.tick();
  }

  /** The moment of the frame that is drawn now, at so many seconds of game time. */
  next(seconds: number): Moment {
    const { latest } = engine.fingers;
    const owner = latest && latest !== this.#lastPress ? engine.fingers.ownerOf(latest) : undefined;
    this.#lastPress = latest;
    const calm = this.#lessMotion.matches;
    return { seconds, calm, touched: owner && seenPartOf(owner), strains: calm ? new Map() : this.#strains.all };
  }
}
