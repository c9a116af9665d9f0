import {
  area,
  eased,
  hopBy,
  hopTo,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  picture,
  set,
  show,
  stir,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/**
 * The blocks of the second house: where each is built in, from the middle of the house, and where it lies in the end.
 */
const BLOCKS = [
  { look: 'blockRoof', at: { x: 64, y: 28 }, lies: { x: 146, y: -278 }, rotation: 8 },
  { look: 'blockTower', at: { x: 64, y: -16 }, lies: { x: 212, y: -236 }, rotation: 12 },
  { look: 'blockTower', at: { x: -64, y: -16 }, lies: { x: 22, y: -296 }, rotation: 90 },
  { look: 'blockRoof', at: { x: -64, y: 28 }, lies: { x: -50, y: -318 }, rotation: -14 },
  { look: 'blockWall', at: { x: 0, y: -35 }, lies: { x: 66, y: -352 }, rotation: -20 },
] as const;
const HOUSE = { x: 105, y: -205 };

const scene = levelScene('小猫躲在箱子后面出不来，怎么办？', {
  bedroom: picture('bedroom', { y: -40 }),
  // It has hidden there as well, and better than anybody.
  dog: picture('dog', { x: -95, y: 60, active: false }),
  // It naps behind the first box, and looks out if somebody touches that.
  mouse: picture({ sleepy: 'mouse', gleeful: 'mouseGleeful' }, { x: -195, y: 158, active: false }),
  firstBox: picture('coffin_1', { x: -125, y: 70 }),
  firstHouse: picture('house_1', { x: 90, y: 35 }),
  teddies: picture('hug', { x: 90, y: 40, active: false }),
  kitten: picture('boy', { x: -115, y: -190, active: false, life: 'breathe' }),
  tail: picture('tail', { x: -206, y: -170, life: 'sway' }),
  secondBox: picture('coffin_2', { x: -100, y: -170 }),
  secondHouse: picture('house_2', HOUSE),
  blocks: BLOCKS.map(({ look, at }) => picture(look, { x: HOUSE.x + at.x, y: HOUSE.y + at.y, active: false })),
  mew: picture(
    { calling: 'mew', blocked: 'blocked', found: 'found', forgotten: 'forgotten' },
    { x: -20, y: 220, life: 'float' },
  ),
  tractor: picture('axe', { x: 165, y: -362 }, { bonnet: area({ width: 120, height: 50 }) }),
});

/**
 * "The kitten can't come out from behind the box. What now?" Knock down the house of blocks beside that box with the
 * toy tractor: it keeps the box from sliding away. Two teddies live in the other house. The kitten was playing
 * hide-and-seek with the mouse.
 */
export class LevelKa12_100 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      dog,
      mouse,
      firstBox,
      firstHouse,
      teddies,
      kitten,
      tail,
      secondBox,
      secondHouse,
      blocks,
      mew,
      tractor,
      bonnet,
    } = this;

    const knockDown = () => {
      this.win(2.8);
      secondHouse.active = false;
      tail.active = false;
      for (const [i, { lies, rotation }] of BLOCKS.entries())
        blocks[i]!.run(show(), together(hopTo(lies, 0.5, { height: 110 }), turnTo(rotation, 0.5)));
      kitten.run(show());
      secondBox.run(moveBy({ x: 150 }, 0.5), () => this.showTick(kitten));
      mouse.run(show(), 'gleeful', hopBy({}, 0.8, { height: 40, hops: 2 }));
      dog.run(wait(1.2), show(), eased(moveTo({ y: 192 }, 0.3), 'backOut'));
      mew.run(set({ x: -82, y: 262 }), 'found', wait(1.2), set({ x: 5, y: 325 }), 'forgotten');
    };
    const complain = () => this.react(mew, 'blocked');
    // Whoever pulls the kitten's tail hears what it is stuck behind.
    this.clickTarget({
      elementNode: tail,
      limitedRange: 'callback',
      endType: 'none',
      startCallback: () => {
        complain();
        tail.runIfIdle(wobble(3, 12));
      },
    });
    const wake = () => {
      if (mouse.active) return;
      this.showBriefly(mouse);
      mouse.runIfIdle(hopBy({}, 0.4, { height: 45 }));
    };
    const protest = () => {
      if (!teddies.active) this.showBriefly(teddies);
    };
    for (const thing of [firstBox, firstHouse, secondHouse, secondBox]) {
      stir(thing);
      this.clickTarget({
        elementNode: thing,
        endType: 'none',
        startCallback: thing === firstHouse ? protest : thing === firstBox ? wake : complain,
      });
      if (thing !== secondBox) this.clickError({ elementNode: thing });
    }
    /** Whether the tractor has been at the teddies' house. A finger there only makes them look out for a moment. */
    let disturbed = false;
    this.clickTarget({
      elementNode: tractor,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => {
        if (!disturbed && meetAlone(bonnet, teddies)) {
          disturbed = true;
          teddies.active = true;
          return false;
        }
        if (meetAlone(bonnet, firstBox)) wake();
        return meetAlone(bonnet, secondHouse);
      },
      endCallback: () => {
        knockDown();
        this.moveTargetTo(tractor);
      },
    });
  }
}
