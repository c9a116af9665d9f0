/**
 * The don't-touch games: something happens on the screen, and whoever touches it loses. In three of the four variants
 * an animal is on its way to its goal, and a touch turns a water pistol on it.
 */
import type { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import type { Level } from '#level/level';
import {
  AnimalNotTouch,
  type AnimalVariant,
  type GunParts,
  NotTouch,
  type NotTouchParts,
  type Variant,
  type Walk,
} from './notTouchPlay';

/** How the variants differ. */
const variants = {
  first: { storageKey: 'NotTouch_MaxLevel', gameOverTime: 2, animal: 'dog', water: 'drop' },
  second: { storageKey: 'NotTouch_MaxLevel_2', gameOverTime: 2, animal: 'cat', water: 'jet' },
  third: { storageKey: 'NotTouch_MaxLevel_3', gameOverTime: 2, animal: 'cat', water: 'drop' },
  fourth: { storageKey: 'NotTouch_MaxLevel_4', gameOverTime: 0.5 },
} as const;

/** The parts of a level with a dog. */
export interface DogParts extends GunParts {
  /** The dog. Its scene names the look `dogDie` too, so that it is loaded in time. */
  readonly dog: Picture;
  /** The goal of the dog. */
  readonly food: Node;
  /** The mount of the gun. `gunFire` is moved into it, and flies there. Default: the node that `gunFire` lies in. */
  readonly gunBG?: Node;
}
/** The parts of a level with a cat. */
export interface CatParts extends GunParts {
  /** The cat. Its scene names the look `catDie` too, so that it is loaded in time. */
  readonly cat: Picture;
  /** The goal of the cat. */
  readonly house: Node;
}

/** The parts of a level with a cat that may have a companion. */
export interface CatAndDogParts extends CatParts {
  /** A second animal, for the level's own use: the game leaves it alone. */
  readonly otherDog?: Picture;
}

/**
 * The don't-touch game with a dog. The level moves the dog, and calls `winCallFun` when it wins.
 * @example
 * openTouch() {
 *   const game = new WriteLevel_NotTouch(this, { dog, food, gun, gunFire, …, levelNotTouchPrefab: LevelNotTouch });
 *   game.initLoad();
 *   game.initData('levelSorn17_305');
 *   game.initAnimDogUp();
 *   onClick(startBT, () => game.onClickStart());
 * }
 */
export class WriteLevel_NotTouch extends AnimalNotTouch<DogParts> {
  constructor(level: Level, parts: DogParts) {
    super(level, parts, variants.first, parts.dog, parts.food);
    if (parts.gunFire.parent !== parts.gunBG) parts.gunBG?.adopt(parts.gunFire);
  }

  /** The height of the dog when `initData` was called. */
  get dogStartY(): number {
    return this.startY;
  }
  /** The height of the food. */
  get dogEndY(): number {
    return this.endY;
  }
  /** The height halfway between the dog and the food. */
  get dogCenterY(): number {
    return this.centerY;
  }
  /** The height at which the dog is just below the screen. */
  get dogBottomY(): number {
    return this.bottomY;
  }
  /** The dog's legs on the way to the food; undefined until `initAnimDogUp`. */
  get animDogUp(): Walk | undefined {
    return this.up;
  }
  /** The dog's legs on the way back; undefined until `initAnimDogDown`. */
  get animDogDown(): Walk | undefined {
    return this.down;
  }

  /** Prepares the pictures `dog1` and `dog2` for `runDogUp`. Call it after `initData`. */
  initAnimDogUp(): void {
    this.prepareWalk('up');
  }
  /** Moves the dog's legs as on its way to the food. */
  runDogUp(): void {
    this.up?.run();
  }
  /** Stops the dog's legs. */
  stopDogUp(): void {
    this.up?.stop();
  }
  /** Prepares the pictures `dogBack1` and `dogBack2` for `runDogDown`. Call it after `initData`. */
  initAnimDogDown(): void {
    this.prepareWalk('down');
  }
  /** Moves the dog's legs as on its way back. */
  runDogDown(): void {
    this.down?.run();
  }
  /** Stops the dog's legs. */
  stopDogDown(): void {
    this.down?.stop();
  }
}

/** The don't-touch game with a cat, and with a gun that squirts a jet without turning. */
export class WriteLevel_NotTouch_2 extends AnimalNotTouch<CatParts> {
  constructor(level: Level, parts: CatParts, variant: AnimalVariant = variants.second) {
    super(level, parts, variant, parts.cat, parts.house);
  }

  /** The height of the cat when `initData` was called. */
  get catStartY(): number {
    return this.startY;
  }
  /** The height of the house. */
  get catEndY(): number {
    return this.endY;
  }
  /** The height halfway between the cat and the house. */
  get catCenterY(): number {
    return this.centerY;
  }
  /** The height at which the cat is just below the screen. */
  get catBottomY(): number {
    return this.bottomY;
  }
  /** The cat's legs on the way to the house; undefined until `initAnimCatUp`. */
  get animCatUp(): Walk | undefined {
    return this.up;
  }
  /** The cat's legs on the way back; undefined until `initAnimCatDown`. */
  get animCatDown(): Walk | undefined {
    return this.down;
  }

  /** Prepares the pictures `cat1` and `cat2` for `runCatUp`. Call it after `initData`. */
  initAnimCatUp(): void {
    this.prepareWalk('up');
  }
  /** Moves the cat's legs as on its way to the house. */
  runCatUp(): void {
    this.up?.run();
  }
  /** Stops the cat's legs. */
  stopCatUp(): void {
    this.up?.stop();
  }
  /** Prepares the pictures `catBack1` and `catBack2` for `runCatDown`. Call it after `initData`. */
  initAnimCatDown(): void {
    this.prepareWalk('down');
  }
  /** Moves the cat's legs as on its way back. */
  runCatDown(): void {
    this.down?.run();
  }
  /** Stops the cat's legs. */
  stopCatDown(): void {
    this.down?.stop();
  }
}

/** The don't-touch game with a cat, and with a gun that turns and squirts a drop. */
export class WriteLevel_NotTouch_3 extends WriteLevel_NotTouch_2 {
  constructor(level: Level, parts: CatAndDogParts) {
    super(level, parts, variants.third);
  }
}

/** The don't-touch game without an animal. Touches don't lose by themselves: the level calls `gameOverFun`. */
export class WriteLevel_NotTouch_4 extends NotTouch<NotTouchParts, Variant> {
  constructor(level: Level, parts: NotTouchParts) {
    super(level, parts, variants.fourth);
  }
}
