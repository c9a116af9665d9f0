import { area, bob, covers, levelScene, mask, picture, SornLevel, set, wobble } from '#kit';

const scene = levelScene('抓住那条逆流而上的鱼', {
  meadow: picture('meadow', { y: -40 }),
  view: mask(
    { y: -75, width: 502, height: 290 },
    {
      river: picture('river'),
      leaves: [-170, 60, 230].map((x, i) => picture('leaf', { x, y: 90 - 80 * i })),
      fish: picture(
        { racing: 'fish', stunned: 'fishStunned', caught: 'fishCaught' },
        { x: -150, y: 0 },
        { lump: picture('lump', { x: 20, y: 54, active: false, life: 'shiver' }) },
      ),
    },
  ),
  angler: picture(
    { waiting: 'angler', teased: 'anglerTeased', cheering: 'anglerCheering' },
    { x: -110, y: 210, life: 'breathe' },
  ),
  remark: picture(
    {
      fast: 'tooFast',
      slippery: 'slippery',
      notBiting: 'notBiting',
      onTheBank: 'onTheBank',
      neverStops: 'neverStops',
      bonk: 'bonk',
      police: 'police',
    },
    { x: 92, y: 235, life: 'float' },
  ),
  stone: picture('stone', { x: -182, y: -340 }),
  fishingrod: picture('fishingrod', { x: -62, y: -335 }),
  net: picture(
    'net',
    { x: 136, y: -335, emptyCorners: { upperLeft: [200, 45] } },
    // With the near end of the handle.
    { hoop: area({ x: -26, y: -29, width: 232, height: 140 }) },
  ),
});

/** The speeds of the fish and of the river, in units a second. */
const FISH_SPEED = 250;
const RIVER_SPEED = 70;
/** The share of the way to the height of the stone that the fish drifts in a second. */
const DRIFT = 3;
/** Where the stone may come to rest: the fish is seen to its left, and the whole stone on the card. */
const STONE_FROM = -25;
const STONE_TO = 185;
/** Where the net lies when it has caught the fish, from the middle of the fish. */
const NET_ON_FISH = { x: 62, y: 29 };

/**
 * "Catch the fish that swims against the current." Block its way with the stone, and then use the net. The fish bumps
 * its head on it, and wants to see the traffic police.
 */
export class LevelSorn17_344 extends SornLevel.on(scene) {
  #stoneLies = false;
  #fishIsHeld = false;

  openTouch() {
    const { river, fish, angler, remark, stone, fishingrod, net, hoop } = this;
    const slipAway = (why: 'slippery' | 'notBiting' | 'onTheBank' | 'neverStops') => {
      if (this.#fishIsHeld) return;
      this.react(angler, 'teased', 2.5);
      this.react(remark, why, 2.5);
      angler.runIfIdle(wobble(1, 3));
    };

    this.touch(angler, { silent: true }, () => this.react(angler, 'teased', 1));
    this.touch(fish, { on: 'press', silent: true }, () => slipAway('slippery'));
    this.drag(stone, {
      moved: () => {
        this.#stoneLies = covers(river, stone);
      },
      fits: () => this.#stoneLies,
      missed: () => slipAway('onTheBank'),
      hit: () => this.put(stone, { x: Math.max(STONE_FROM, Math.min(stone.x, STONE_TO)) }),
    });
    this.drag(fishingrod, { missed: () => slipAway('notBiting') });
    this.drag(net, {
      by: hoop,
      to: fish,
      fits: () => this.#stoneLies,
      missed: () => slipAway('neverStops'),
      hit: () => {
        this.node.adopt(fish);
        net.z = 1; // so that the fish is seen through its mesh
        this.put(net, { x: fish.x + NET_ON_FISH.x, y: fish.y + NET_ON_FISH.y });
        this.right(fish, 2);
        fish.run('caught', wobble(3, 8));
        angler.run('cheering', bob());
        remark.run('police', set({ x: fish.x + 50, y: fish.y - 100, z: 2 }));
      },
    });
  }

  /** Lets the leaves drift with the river, and the fish swim against it until a stone is in its way. */
  override update(seconds: number) {
    const { river, leaves, fish, lump, stone, remark } = this;
    for (const leaf of leaves) {
      leaf.x -= RIVER_SPEED * seconds;
      if (leaf.x < -(river.width + leaf.width) / 2) leaf.x += river.width + leaf.width;
    }
    if (this.gameOver) return;
    // The fish drifts towards the height of the stone, so that it is seen to be blocked.
    if (this.#stoneLies) fish.y += (stone.placeIn(river).y - fish.y) * Math.min(1, DRIFT * seconds);
    const x = fish.x + FISH_SPEED * seconds;
    const stoneEdge = stone.x - stone.width / 2;
    const isPast = fish.x + fish.width / 2 > stoneEdge;
    const wasHeld = this.#fishIsHeld;
    this.#fishIsHeld = this.#stoneLies && !isPast && x > stoneEdge - fish.width / 2;
    if (this.#fishIsHeld !== wasHeld) {
      fish.picture = wasHeld ? 'racing' : 'stunned';
      remark.picture = wasHeld ? 'fast' : 'bonk';
      lump.active = !wasHeld;
      if (!wasHeld) fish.runIfIdle(wobble(3, 14));
    }
    if (this.#fishIsHeld) return;
    const turnBack = (this.node.width + fish.width) / 2;
    fish.x = x >= turnBack ? -turnBack : x;
  }
}
