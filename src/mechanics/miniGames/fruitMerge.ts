/**
 * The fruit game: fruits fall into a box, and two of a kind that touch become one of the next kind. Two fruits of kind
 * 10 stand at the walls from the start. Merging them wins; a fruit that comes to lie above the line loses.
 */
import { eased, fadeTo, moveBy, scaleTo, together } from '#engine/actions';
import { Component } from '#engine/component';
import type { FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { loadPicture } from '#engine/loader';
import { log } from '#engine/log';
import type { Node, NodeEvent } from '#engine/node';
import { NodePool } from '#engine/nodePool';
import type { Picture } from '#engine/picture';
import type { Level } from '#level/level';
import { randomInt } from '../core/chance';
import { fruitSizes, LARGEST, mergedKind, nextKind } from './fruitKinds';
import { type Collider, FruitPhysics } from './fruitPhysics';

/** A kind of fruit. */
export interface FruitItem {
  /** The kind, from 1 (the smallest) to 11. */
  readonly id: number;
  /** The address of the fruit's picture; undefined if it did not load. */
  iconSF?: string;
}

/** The splash of a kind of fruit. */
export interface JuiceItem {
  /** The address of the splash's picture; undefined if it did not load. */
  slash?: string;
}

/** The data of `'sameContact'`, which a fruit's node is told when it begins to touch another of its kind. */
export interface SameContact {
  /** The body of the fruit that is told. */
  readonly self: Collider;
  /** The body of the fruit that it touches. */
  readonly other: Collider;
}

/** The parts of a level that the game plays with. */
export interface FruitGameParts {
  /** The table of the pictures `fruit1` to `fruit11` and `juice1` to `juice10`. Default: the level's own. */
  readonly levelName_res?: string;
  /** A hidden picture, of which each fruit is a copy. */
  readonly fruitPrefab: Picture;
  /** A hidden picture, of which each splash is a copy. */
  readonly juicePrefab: Picture;
  /** The layer that the fruits lie in. Its anchor is the middle of the level. */
  readonly fruitLayer: Node;
  /** The line from which fruits fall, and above which none may come to lie. */
  readonly line: Node;
  /** Called when the first fruit waits to be dropped. */
  readonly startGame2?: () => void;
  /** Called after the win, with the place where the largest fruit grew. */
  readonly winFun?: (pos: Point) => void;
}

/** The height of the floor above the lower edge of the screen, in design units. */
const FLOOR = 193;
const WALL_THICKNESS = 1;
/** How many fruits fall by themselves at first, and the seconds between them. */
const FIRST_FRUITS = 30;
const FIRST_INTERVAL = 0.1;
/** Seconds from a drop until the next fruit appears. */
const NEXT_AFTER = 1;
/** The size of a fruit whose splash is shown at scale 1, in design units. */
const SPLASH_SIZE = 150;

/** Makes its node a fruit, which tells of the others of its kind that it touches. */
export class WriteLevel_XiGua_Fruit extends Component {
  /** The kind, from 1 to 11; 0 until `init`. */
  id = 0;

  /** Makes the node a fruit of this kind. */
  init({ id, iconSF }: FruitItem): void {
    this.id = id;
    (this.node as Picture).url = iconSF;
  }

  /** Called when the fruit begins to touch another. Tells its node `'sameContact'` if they are of one kind. */
  onBeginContact(self: Collider, other: Collider): void {
    if (other.node.get(WriteLevel_XiGua_Fruit)?.id === this.id) this.node.tell('sameContact', { self, other });
  }
}

/** Makes its node a splash of juice. */
export class WriteLevel_XiGua_Juice extends Component {
  /** The address of the splash's picture. */
  slash: string | undefined;

  /** Makes the node the splash of a kind of fruit. */
  init({ slash }: JuiceItem): void {
    this.slash = slash;
  }

  /** Shows the splash of a fruit of this size, in design units. It fades within a second; then `done` is called. */
  showJuice(position: Point, size: number, done: () => void): void {
    const { node, slash } = this;
    (node as Picture).url = slash;
    Object.assign(node, { active: true, scale: 0, opacity: 255, position, rotation: randomInt(0, 359) });
    node.run(together(scaleTo(size / SPLASH_SIZE, 0.2), fadeTo(0, 1)), () => {
      node.active = false;
      done();
    });
  }
}

/**
 * The fruit game of a level. Call `initLoad`, then `init`, and `updateGame` in each tick.
 * @example
 * openTouch() {
 *   const { fruit, juice, fruitLayer, line } = this;
 *   const game = new WriteLevel_XiGua_Game(this, { fruitPrefab: fruit, juicePrefab: juice, fruitLayer, line });
 *   game.initLoad();
 *   game.init();
 *   this.every(0, () => game.updateGame());
 * }
 */
export class WriteLevel_XiGua_Game {
  /** The height at which fruits appear, in design units. */
  lineY = 0;
  /**
   * Whether fruits above the line lose the level. The level sets it once the first fruits lie still. Default: false.
   */
  isStart = false;
  /** Whether two fruits of kind 10 may merge, and so win. Default: true. */
  isCanXiGua = true;
  /** Keeps the player from dropping, and the next fruit from coming. Default: false. */
  isPuaseGame = false;
  /** Takes the kinds of the dropped fruits from `fruitIDArr`. Default: false, mostly chance among the small ones. */
  isNeedCustomID = false;
  /**
   * The kinds of the dropped fruits under `isNeedCustomID`. The first entry is not used, and kind 10 follows the last.
   */
  fruitIDArr: readonly number[] = [1, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
  /** Whether a fruit drops where the finger lifts, and not always in the middle. Default: true. */
  isCanMoveX = true;

  /** All fruits, including the one that waits to be dropped. */
  readonly fruitArr: Picture[] = [];
  /** The two fruits of kind 10 that stood at the walls at first, even after they have merged. */
  readonly bigFruitArr: Picture[] = [];
  /** The width and height of each kind of fruit, in design units, from kind 1 on. */
  readonly fruitSizeArr = fruitSizes;
  /** The fruits that are out of use. */
  readonly fruitPool = new NodePool<Picture>();
  /** The splashes that are out of use. */
  readonly juicePool = new NodePool<Picture>();
  /** How many kinds of fruit there are. */
  readonly fruitNum = LARGEST;
  /** How many kinds of splash there are. */
  readonly juiceNum = LARGEST - 1;
  /** How many of the game's pictures have loaded or failed. The game begins with the last. */
  imgCount = 0;
  /** The kinds of fruit, from kind 1 on. */
  fruitDataArr: readonly FruitItem[] = [];
  /** The splashes, from that of kind 1 on. */
  juiceArr: readonly JuiceItem[] = [];
  /** Whether a fruit is being dropped, so that no other can be. */
  isCreating = false;
  /** How many fruits the player has been given. */
  fruitCount = 0;
  /** The fruit that waits at the line; undefined while there is none. */
  currentFruit: Picture | undefined;

  readonly #physics = new FruitPhysics();
  #stopPhysics = () => {};

  constructor(
    readonly level: Level,
    readonly parts: FruitGameParts,
  ) {}

  /** Starts the physics, and makes each loss of the level final. */
  initLoad(): void {
    this.level.hasMoreOpportunitiesPlay = false;
    this.lineY = this.parts.line.y;
    this.#stopPhysics();
    this.#stopPhysics = this.level.every(0, () => this.#step());
  }

  /** Stops the physics: all fruits stay where they are. */
  destroyGame(): void {
    this.#stopPhysics();
  }

  /** Builds the walls and loads the pictures. Once all have loaded or failed, the first fruits fall. */
  init(): void {
    this.initPhysics();
    this.fruitDataArr = fruitSizes.map((_, i) => ({ id: i + 1 }));
    this.juiceArr = Array.from({ length: this.juiceNum }, () => ({}));
    for (const item of this.fruitDataArr)
      this.#load(`fruit${item.id}`, (url) => {
        item.iconSF = url;
      });
    for (const [i, item] of this.juiceArr.entries())
      this.#load(`juice${i + 1}`, (url) => {
        item.slash = url;
      });
  }

  /** Builds the floor, the ceiling and the walls at the edges of the level. */
  initPhysics(): void {
    const { width, height } = this.level.node;
    const across = { x: -width / 2, width, height: WALL_THICKNESS };
    const upright = { y: -height / 2, width: WALL_THICKNESS, height };
    for (const y of [FLOOR - height / 2, height / 2]) this.#physics.addWall({ ...across, y: y - WALL_THICKNESS / 2 });
    for (const x of [-width / 2, width / 2]) this.#physics.addWall({ ...upright, x: x - WALL_THICKNESS / 2 });
  }

  /** Lets the first thirty fruits fall, in three seconds, and then calls `done`. */
  initMoreFruit(done: () => void): void {
    for (let i = 0; i < FIRST_FRUITS; i += 1)
      this.level.after(FIRST_INTERVAL * (i + 1), () => {
        const big = i < 2;
        const fruit = this.createFruitOnPos(0, this.lineY, big ? LARGEST - 1 : randomInt(1, 5));
        const end = this.#reach(fruit);
        if (big) this.bigFruitArr.push(fruit);
        fruit.x = big ? [-end, end][i]! : randomInt(Math.ceil(-end), Math.ceil(end) - 1);
        fruit.y += fruit.height / 2;
        this.startFruitPhysics(fruit);
        if (i === FIRST_FRUITS - 1) done();
      });
  }

  /** Gives the player the first fruit, and lets each lift of a finger drop one. */
  startGame(): void {
    this.level.node.on('end', (event) => this.onTouchStart(event));
    this.initOneFruit();
  }

  /** Puts a fruit of a kind on the line, where it waits to be dropped. */
  initOneFruit(id = 1): void {
    this.fruitCount += 1;
    this.currentFruit = this.createFruitOnPos(0, this.lineY, id);
    this.currentFruit.y += this.currentFruit.height / 2;
  }

  /**
   * Drops the waiting fruit where the finger has lifted. A second later the next one appears; if the game was paused by
   * then, it appears with the first touch after the pause.
   */
  onTouchStart(event: FingerEvent): void {
    if (this.isPuaseGame || this.isCreating) return;
    const fruit = this.currentFruit;
    if (!fruit) {
      this.initOneFruit(this.getNextFruitId());
      return;
    }
    this.isCreating = true;
    this.currentFruit = undefined;
    // A fruit whose middle lay beyond a wall would fall out of the box.
    const end = this.#reach(fruit);
    const x = this.isCanMoveX ? Math.min(end, Math.max(-end, this.level.node.fromWorld(event.point).x)) : 0;
    fruit.run(eased(moveBy({ x }, 0.12), 'in', 3), () => {
      this.startFruitPhysics(fruit);
      this.level.after(NEXT_AFTER, () => {
        this.isCreating = false;
        if (!this.isPuaseGame) this.initOneFruit(this.getNextFruitId());
      });
    });
  }

  /** Returns the kind of the next fruit that the player gets. */
  getNextFruitId(): number {
    return nextKind(this.fruitCount, this.isNeedCustomID ? this.fruitIDArr : undefined);
  }

  /** Returns a new fruit of a kind, at a place in `fruitLayer`. It stays there until `startFruitPhysics`. */
  createFruitOnPos(x: number, y: number, id = 1): Picture {
    return Object.assign(this.createOneFruit(id), { position: { x, y } });
  }

  /** Returns a new fruit of a kind in `fruitLayer`. It stays there until `startFruitPhysics`. */
  createOneFruit(id: number): Picture {
    const fruit = this.getFruit();
    const size = fruitSizes[id - 1]!;
    fruit.get(WriteLevel_XiGua_Fruit)?.init(this.fruitDataArr[id - 1] ?? { id });
    Object.assign(fruit, { active: true, scale: 1, rotation: 0, width: size, height: size });
    fruit.on<SameContact>('sameContact', (event) => this.onSameFruitContact(event));
    this.fruitArr.push(fruit);
    return this.parts.fruitLayer.add(fruit);
  }

  /** Lets a fruit fall from where it is. */
  startFruitPhysics(fruit: Picture): void {
    this.#physics.add(fruit, fruit.height / 2);
  }

  /**
   * Merges two fruits of a kind that touch, if they may merge. A fruit merges once: when three touch at the same time,
   * the third stays. The largest fruit sends `'BigXiGua'` on the level's node, with its place as `pos`.
   */
  onSameFruitContact({ data: { self, other } }: Pick<NodeEvent<SameContact>, 'data'>): void {
    if (!this.#physics.has(self) || !this.#physics.has(other)) return;
    const { id = 0 } = other.node.get(WriteLevel_XiGua_Fruit) ?? {};
    const next = mergedKind(id, this.isCanXiGua);
    if (!next) {
      if (id === LARGEST) log.info('Two fruits of the largest kind do not merge');
      return;
    }
    const { width, position } = other.node;
    for (const { node } of [self, other]) this.#putAway(node as Picture);
    this.createFruitJuice(id, position, width);
    this.level.after(0, () => {
      const fruit = this.createFruitOnPos(position.x, position.y, next);
      this.startFruitPhysics(fruit);
      fruit.scale = 0;
      fruit.run(eased(scaleTo(1, 0.5), 'backOut'));
    });
    if (next === LARGEST) this.level.node.tell('BigXiGua', { pos: position });
  }

  /** Shows the splash of a fruit of a kind and a width, in design units, with its sound. */
  createFruitJuice(id: number, position: Point, width: number): void {
    this.level.play('click');
    const splash = this.level.node.add(this.getJuice());
    const juice = splash.get(WriteLevel_XiGua_Juice);
    juice?.init(this.juiceArr[id - 1] ?? {});
    juice?.showJuice(position, width, () => this.juicePool.put(splash));
  }

  /** Returns a splash that is out of use, or a new one. */
  getJuice(): Picture {
    return this.juicePool.take(() => copyWith(this.parts.juicePrefab, WriteLevel_XiGua_Juice));
  }

  /** Returns a fruit that is out of use, or a new one. */
  getFruit(): Picture {
    return this.fruitPool.take(() => copyWith(this.parts.fruitPrefab, WriteLevel_XiGua_Fruit));
  }

  /** Takes a fruit off the list of all fruits. */
  removeForFruitArr(fruit: Node): void {
    const index = this.fruitArr.indexOf(fruit as Picture);
    if (index >= 0) this.fruitArr.splice(index, 1);
  }

  /** Wins the level where the largest fruit has grown, unless it is over. */
  winCallback({ data: { pos } }: Pick<NodeEvent<{ readonly pos: Point }>, 'data'>): void {
    if (this.level.gameOver) return;
    this.level.showRightSprite(pos);
    this.level.win(2);
    this.parts.winFun?.(pos);
  }

  /** Loses the level if a whole fruit lies above the line. Call it in each tick. */
  updateGame(): void {
    if (this.level.gameOver || !this.isStart) return;
    const above = this.fruitArr.filter(({ y, height }) => y > this.parts.line.y + height / 2);
    for (const fruit of above) {
      this.level.showErrorSprite(fruit.position);
      this.level.lose();
    }
  }

  /** Loads a picture and gives its address to `take`. The last answer starts the game. */
  #load(key: string, take: (url: string) => void): void {
    const { levelName_res } = this.parts;
    const url = this.level.addressOf(levelName_res ? `${levelName_res}.${key}` : key);
    const answer = this.level.guard((error?: Error) => {
      if (url && !error) take(url);
      this.imgCount += 1;
      if (this.imgCount === this.fruitNum + this.juiceNum) this.initMoreFruit(() => this.#begin());
    });
    loadPicture(url, answer);
  }

  #begin(): void {
    this.startGame();
    this.parts.startGame2?.();
    this.level.node.on<{ pos: Point }>('BigXiGua', (event) => this.winCallback(event));
  }

  #step(): void {
    for (const [a, b] of this.#physics.step()) {
      a.node.get(WriteLevel_XiGua_Fruit)?.onBeginContact(a, b);
      b.node.get(WriteLevel_XiGua_Fruit)?.onBeginContact(b, a);
    }
  }

  #putAway(fruit: Picture): void {
    fruit.removeHandlers('sameContact');
    this.removeForFruitArr(fruit);
    this.#physics.remove(fruit);
    this.fruitPool.put(fruit);
  }

  /** How far the middle of a fruit can lie from the middle of the box. */
  #reach(fruit: Node): number {
    return (this.level.node.width - fruit.width) / 2;
  }
}

function copyWith(prefab: Picture, Type: new () => Component): Picture {
  const copy = prefab.copy();
  copy.attach(Type);
  return copy;
}
