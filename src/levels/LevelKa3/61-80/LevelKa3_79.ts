import {
  area,
  bob,
  button,
  hopTo,
  Ka1Level,
  levelScene,
  middleOf,
  moveTo,
  picture,
  Slots,
  scaleTo,
  set,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('把数字拼起来，让西瓜的重量最小', {
  shop: picture('shop', { y: -40 }),
  melon: picture({ hoping: 'melon', heavy: 'melonHeavy', light: 'melonLight' }, { x: 20, y: 205, life: 'breathe' }),
  balance: picture('scales', { y: 10 }),
  boxes: [-158, -28, 82].map((x) => picture('box', { x, y: -5 })),
  unit: picture('figure_kg', { x: 182, y: -15 }),
  pointPlace: area({ x: -93, y: -42, width: 12, height: 40 }),
  slice: picture({ whole: 'slice', robbed: 'sliceRobbed' }, { x: -150, y: -365, life: 'breathe' }),
  tiles: [
    picture('figure_1', { x: 10, y: -205 }),
    picture('figure_2', { x: 150, y: -205 }),
    picture('figure_3', { x: -130, y: -205 }),
  ],
  seed: picture('seed', { x: -32, y: -392 }),
  ok: button('确定', { x: 140, y: -370 }),
  giveBack: picture('giveBack', { x: 95, y: -170, active: false }),
  remark: picture('remark', { x: -140, y: 245, active: false }),
});

/**
 * "Put the figures together so that the melon weighs the least." 1, 2, 3 and a decimal point: the loose melon seed
 * makes 123 into 1.23.
 */
export class LevelKa3_79 extends Ka1Level.on(scene) {
  openTouch() {
    const { melon, boxes, pointPlace, tiles, slice, seed, ok, remark, giveBack } = this;
    const slots = new Slots(boxes);
    let pointed = false;

    this.drag(tiles, {
      oneFinger: true,
      drop: (_touch, tile) => {
        // One that lies over two boxes belongs to that under its middle.
        const middle = middleOf(tile, 0.3, 1);
        slots.drop(tile, slots.under(middle) ? middle : tile);
      },
    });
    this.drag(seed, {
      miss: 'stay',
      to: pointPlace,
      hit: () => {
        pointed = true;
        seed.ignoresTouches = true; // it lies over the corners of the figures
        this.put(seed, pointPlace);
      },
    });
    this.touch(melon, 'lift', () => this.react(melon, 'heavy', 1));
    // Seeds are loose, as a touch of the slice shows.
    this.touch(slice, 'lift', () => {
      slice.runIfIdle(wobble());
      seed.runIfIdle(bob());
    });
    this.touch(ok, 'release', (touch) => {
      const sorted = slots.hold(tiles);
      if (sorted && pointed) {
        this.right(touch, 2.6);
        // So light that it flies.
        melon.run('light', together(moveTo({ y: 262 }, 1), scaleTo(0.8, 1)), set({ life: 'float' }));
        // Its seed is missed.
        slice.run(wait(0.9), hopTo({ x: -110, y: -235 }, 0.5, { height: 60 }), 'robbed');
        giveBack.run(wait(1.4), show());
        return;
      }
      this.wrong(touch);
      this.react(melon, 'heavy');
      melon.runIfIdle(wobble());
      if (sorted) this.showBriefly(remark);
    });
  }
}
