import {
  area,
  bob,
  borrowKey,
  EarlySorn17Level,
  hide,
  hopTo,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  show,
  stir,
  together,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('圣诞老人来送礼物，快给他开门', {
  snow: picture('snow', { y: -40 }),
  moon: picture('moon', { x: -160, y: 265, life: 'float' }),
  // It took the way over the roof.
  reindeer: picture('reindeer', { x: 65, y: 190, active: false }),
  // The anchor lies on the keyhole, since the key flies to the house's position.
  house: picture({ locked: 'house1', open: 'house2' }, { x: -62, y: -130, anchorX: 0.34, anchorY: 0.22 }),
  snore: picture('snore', { x: 75, y: 70, life: 'float' }),
  bedroom: area({ x: 5, y: 55, width: 110, height: 110 }),
  sack: picture('sack', { x: -5, y: -350 }),
  santa: picture(
    { waiting: 'santa', searching: 'santaSearching', freezing: 'santaFreezing', glad: 'santaGlad' },
    { x: 135, y: -262, life: 'breathe' },
  ),
  remark: picture(
    { none: null, locked: 'locked', emptyPockets: 'emptyPockets', chimney: 'chimney' },
    { x: 65, y: -70 },
  ),
  doorAfterAll: picture('doorAfterAll', { x: 110, y: 326, active: false }),
  girl: picture('girl', { x: -62, y: -140, active: false, life: 'breathe' }),
  present: picture('present', { x: 0, y: -320, active: false }),
});

/** The speed of the key on its way to the door, in units a second. */
const KEY_SPEED = 320;

/**
 * "Santa has brought presents. Open the door for him." Drag the key of the top bar to the door: it is the only key in
 * sight.
 */
export class LevelSorn17_100 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { moon, reindeer, doorAfterAll, house, snore, bedroom, sack, santa, remark, girl, present } = this;
    const openDoor = () => {
      this.right(house, 2.2);
      house.picture = 'open';
      snore.active = false;
      remark.picture = 'none';
      santa.run('glad', bob());
      girl.run(show(), hopTo({ x: -165, y: -315 }, 0.35, { height: 40 }));
      present.run(show(), hopTo({ x: -98, y: -385 }, 0.6, { height: 110 }));
      reindeer.run(wait(1), show(), bob());
      doorAfterAll.run(wait(1), show());
    };

    stir(santa);
    wobbleAtTouch(moon);
    this.touch(sack, { on: 'press', silent: true }, () => {
      sack.runIfIdle(wobble());
      this.react(santa, 'searching');
      this.react(remark, 'emptyPockets');
    });
    // Whoever wants to send him down the chimney learns why he can't.
    this.touch(santa, 'move', () => {
      this.react(santa, 'searching');
      this.react(remark, 'chimney');
    });
    this.decoy(house, (touch) => {
      if (touch.over(bedroom)) {
        snore.runIfIdle(scaleTo(2, 0.3), wait(0.8), scaleTo(1, 0.3));
        return;
      }
      this.react(santa, 'freezing');
      this.react(remark, 'locked');
      house.run(wobble(2, 1));
    });
    this.decoy(santa, () => {
      this.react(santa, 'searching');
      this.react(remark, 'emptyPockets');
      santa.run(wobble());
    });
    borrowKey(this, (key) =>
      this.drag(key, {
        tap: 'drop',
        when: () => !key.busy,
        drop: () => {
          const seconds = Math.hypot(house.x - key.x, house.y - key.y) / KEY_SPEED;
          key.run(together(moveTo(house.position, seconds), scaleTo(2, seconds)), hide(), openDoor);
        },
      }),
    );
  }
}
