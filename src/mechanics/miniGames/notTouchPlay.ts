/** What the variants of the don't-touch game share: the best level, the losing touch, and the water pistol. */
import { blink, moveTo, scaleTo, turnTo } from '#engine/actions';
import { onClick } from '#engine/button';
import type { Point } from '#engine/geometry';
import { distance } from '#engine/geometry';
import { log } from '#engine/log';
import { Node } from '#engine/node';
import { NodePool } from '#engine/nodePool';
import type { Flip, Picture } from '#engine/picture';
import { read, write } from '#engine/storage';
import type { Level } from '#level/level';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { secondsFor } from '../write/puzzles/walking';
import type { LayerType, NotTouchDialog } from './levelNotTouch';

/** What distinguishes the variants. */
export interface Variant {
  /** The key under which the best level is saved. */
  readonly storageKey: string;
  /** The seconds from the end of the play to the dialog. */
  readonly gameOverTime: number;
}
/** What distinguishes the variants with an animal. */
export interface AnimalVariant extends Variant {
  /** The animal, as the keys of its pictures name it. */
  readonly animal: 'dog' | 'cat';
  /** How the water comes: as a drop that flies from the gun, which turns, or as a jet that grows out of it. */
  readonly water: 'drop' | 'jet';
}

/** The parts of a level that every variant needs. */
export interface NotTouchParts {
  /** The backdrop. The node that it lies in is the main layer. */
  readonly bg: Node;
  /** The variant's dialog: `LevelNotTouch`, or that with the variant's number. Without it nothing is offered. */
  readonly levelNotTouchPrefab?: new () => NotTouchDialog;
}

/** The parts of a level that the variants with an animal need. */
export interface GunParts extends NotTouchParts {
  /** The button that starts the play. */
  readonly startBT: Node;
  /** The layer that covers the level until the play starts. */
  readonly startLayer: Node;
  /** The water pistol, which points to the right in its picture. */
  readonly gun: Node;
  /** The water, which also points to the right. A jet has its anchor at its left end. */
  readonly gunFire: Node;
  /** Called when a touch has lost. */
  readonly clickScreen: () => void;
  /** Called when the play starts. */
  readonly clickStart: () => void;
}

/** The speed of the water, in design units per second. */
const WATER_SPEED = 2000;

/** The base of all variants: the best level that was reached, and the dialogs that lead back to it. */
export abstract class NotTouch<P extends NotTouchParts, V extends Variant> {
  /** The seconds from the end of the play to the dialog. */
  gameOverTime: number;
  /** The node that the backdrop lies in. Set by `initData`. */
  mainLayer: Node | undefined;
  /** The table of the level's pictures. Set by `initData`. */
  levelName_NotTouch = '';
  /** The dialog after the end of the play, once it is there. */
  levelNotTouchLayerNode: Node | undefined;

  constructor(
    protected readonly level: Level,
    protected readonly parts: P,
    protected readonly variant: V,
  ) {
    this.gameOverTime = variant.gameOverTime;
  }

  /** Prepares the saved best level. Call it first. */
  initLoad(): void {
    this.initMaxLevel();
  }
  /** Saves 1 as the best level if none is saved. */
  initMaxLevel(): void {
    if (!read(this.variant.storageKey)) write(this.variant.storageKey, '1');
  }
  /** Returns the number of the best level; `NaN` if something else was saved. */
  getMaxLevel(): number {
    return Number.parseInt(read(this.variant.storageKey), 10);
  }
  /** Saves the level after the running one as the best, even if a higher one was saved. */
  refreshMaxLevel(): void {
    write(this.variant.storageKey, `${LevelOrderManager.getCurrentGameCurrentLevel() + 1}`);
  }
  /** Call it at each win: it saves the best level. */
  winCallFun(): void {
    this.refreshMaxLevel();
  }

  /**
   * Prepares the play, and offers a jump to the best level if that lies ahead.
   * @param levelName The table of the level's pictures, such as `'levelSorn17_305'`.
   */
  initData(levelName: string): void {
    const current = LevelOrderManager.getCurrentGameCurrentLevel();
    const isLast = current >= LevelOrderManager.getCurrentGameLevelCount();
    if (!isLast && this.getMaxLevel() > current && this.parts.levelNotTouchPrefab) this.#offer('MAX_LEVEL');
    this.mainLayer = this.parts.bg.parent;
    this.levelName_NotTouch = levelName;
  }

  /** Ends the play for good, and then offers another try. Call it where the level itself decides a loss. */
  gameOverFun(): void {
    this.level.gameOver = true;
    this.level.after(this.gameOverTime, this.#offerRevival);
  }

  /** A constant function, so that a second call of `gameOverFun` sets no second timer. */
  readonly #offerRevival = (): void => {
    // The player may have skipped the level meanwhile.
    if (this.level.playedResultType === 'Win') return;
    this.levelNotTouchLayerNode = this.#offer('REVIVE');
  };
  #offer(layerType: LayerType): Node | undefined {
    const Dialog = this.parts.levelNotTouchPrefab;
    if (!Dialog) {
      log.error(`${this.level.kind} has no dialog to offer another try`);
      return undefined;
    }
    const node = this.level.node.add(Object.assign(new Node(), { name: 'LevelNotTouch' }), { z: Infinity });
    node.attach(Dialog).initData({ layerType, maxLevel: this.getMaxLevel() });
    return node;
  }
}

/** A flip-book of the animal's legs. */
export class Walk {
  #flip: Flip | undefined;

  constructor(
    private readonly level: Level,
    private readonly animal: Picture,
    private readonly name: string,
    keys: readonly string[],
  ) {
    level.setNetWorkAnimationFrames(
      name,
      keys.map((key) => level.addressOf(key)),
    );
    level.addNetWorkAnimation(animal, name, { seconds: 0.4, times: Infinity });
  }
  /** Plays the flip-book until it is stopped. */
  run(): void {
    this.#flip = this.level.playNetWorkAnimation(this.animal, this.name);
  }
  /** Stops the flip-book at its current picture. */
  stop(): void {
    this.#flip?.stop();
  }
}

/** The base of the variants with an animal: a touch of the screen ends the play, and the animal gets wet. */
export abstract class AnimalNotTouch<P extends GunParts> extends NotTouch<P, AnimalVariant> {
  /** The seconds that the level may take for the animal's way. The game doesn't read them. */
  walkDt = 10;
  /** The pool of `getPoolNode_1`. */
  readonly mPool_1 = new NodePool();
  /** The height of the animal when `initData` was called. */
  protected startY = 0;
  /** The height of the goal. */
  protected endY = 0;
  /** The height halfway between the two. */
  protected centerY = 0;
  /** The height at which the animal is just below the screen. */
  protected bottomY = 0;
  /** The animal's legs on the way to the goal; undefined until `prepareWalk`. */
  protected up: Walk | undefined;
  /** The animal's legs on the way back; undefined until `prepareWalk`. */
  protected down: Walk | undefined;

  constructor(
    level: Level,
    parts: P,
    variant: AnimalVariant,
    private readonly animal: Picture,
    private readonly goal: Node,
  ) {
    super(level, parts, variant);
  }

  /**
   * Prepares the play, and offers a jump to the best level if that lies ahead. From now on each touch of the screen
   * loses, except on a button or another thing that stops it.
   * @param levelName The table of the level's pictures, such as `'levelSorn17_305'`.
   */
  override initData(levelName: string): void {
    super.initData(levelName);
    const { level, animal, goal, variant } = this;
    const { startBT, gunFire, clickScreen } = this.parts;
    this.startY = animal.y;
    this.endY = goal.y;
    this.centerY = (animal.y + goal.y) / 2;
    this.bottomY = -(level.node.height + animal.height) / 2;
    if (variant.water === 'jet') gunFire.scale = 0;
    else gunFire.active = false;
    level.node.on('start', ({ point }) => {
      if (level.gameOver) return;
      level.play('click');
      level.showErrorSprite(level.node.fromWorld(point));
      level.lose(this.gameOverTime);
      this.gameOverFun();
      clickScreen();
    });
    if (variant.animal === 'cat') onClick(startBT, () => this.onClickStart());
  }

  /** Returns a node for the level's moving things: one that was put back, or a copy of `prefab`. */
  getPoolNode_1(prefab: Node): Node {
    return this.mPool_1.take(() => prefab.copy());
  }
  /** Takes a node off the screen and keeps it for `getPoolNode_1`. */
  putPoolNode_1(node: Node): void {
    this.mPool_1.put(node);
  }

  /**
   * Starts the play. The cats' start button calls it; for the dog's, write `onClick(startBT, () =>
   * game.onClickStart())`.
   */
  onClickStart(): void {
    this.parts.startLayer.active = false;
    this.parts.clickStart();
  }

  /** Ends the play for good: the animal stops and gets wet. Then another try is offered. */
  override gameOverFun(): void {
    super.gameOverFun();
    this.up?.stop();
    this.down?.stop();
    this.animal.stopRuns();
    this.gunFireAction();
  }

  /** Turns the water pistol on the animal, which then shows how wet it is. */
  gunFireAction(): void {
    const { gun } = this.parts;
    if (this.variant.water === 'jet') this.#squirt();
    else gun.run(turnTo(-direction(this.#placeOf(gun), this.#placeOf(this.animal)), 0.2), () => this.#squirt());
  }

  /** Loads the two pictures of a way, and prepares them as a flip-book of the animal. */
  protected prepareWalk(way: 'up' | 'down'): void {
    const { animal } = this.variant;
    const pictures = `${this.levelName_NotTouch}.${animal}${way === 'up' ? '' : 'Back'}`;
    this[way] = new Walk(this.level, this.animal, `animName_${animal}_${way}`, [`${pictures}1`, `${pictures}2`]);
  }

  #squirt(): void {
    const { gunFire } = this.parts;
    const { position } = gunFire;
    const target = gunFire.parent ? this.animal.placeIn(gunFire.parent) : position;
    const seconds = secondsFor(this.#placeOf(gunFire), this.#placeOf(this.animal), WATER_SPEED);
    gunFire.active = true;
    gunFire.angle = direction(position, target);
    const reach = distance(position, target) / gunFire.width;
    const flight = this.variant.water === 'jet' ? scaleTo({ x: reach, y: 1 }, seconds) : moveTo(target, seconds);
    gunFire.run(flight, () => this.#soak());
  }
  #soak(): void {
    const { level, animal, variant } = this;
    const { gunFire } = this.parts;
    level.displayNetWorkSpriteImage(animal, level.addressOf(`${this.levelName_NotTouch}.${variant.animal}Die`));
    if (variant.animal === 'dog') gunFire.active = false;
    else {
      gunFire.scaleX = 0;
      animal.run(blink(5, 1));
    }
  }
  #placeOf(node: Node): Point {
    return node.placeIn(this.mainLayer ?? this.level.node);
  }
}

/** The direction from one point to another, in degrees counter-clockwise from the right. */
const direction = (from: Point, to: Point): number => (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
