import { area, bob, borrowKey, hide, levelScene, meet, moveTo, picture, SornLevel, wobble } from '#kit';

/** The floor beside each of the slanting keys. */
const emptyCorners = { upperLeft: [180, 40], lowerRight: [150, 60] } as const;

const scene = levelScene(
  { before: '小熊把自己锁在储藏室了，', search: '快找', keyWord: '钥匙', rest: '开门！' },
  {
    kitchen: picture('kitchen', { y: -40 }),
    door: picture({ locked: 'door1', open: 'door2' }, { x: 85, y: 5, springy: false }),
    bear: picture('girl', { x: 92, y: -52, active: false, life: 'breathe' }),
    lock: area({ x: 150, y: 0, width: 120, height: 120 }),
    knocking: picture({ knocking: 'knocking', disappointed: 'onlyWords' }, { x: 95, y: 215, life: 'shiver' }),
    rabbit: picture(
      { worried: 'boy1', pulling: 'boyPulling', amazed: 'boy2' },
      {
        x: -135,
        y: -110,
        life: 'breathe',
        emptyCorners: { upperRight: [45, 280] },
      },
    ),
    biscuitKey: picture({ whole: 'prop1', spoilt: 'cookieCrumbs' }, { x: -160, y: -360, emptyCorners }),
    iceKey: picture({ whole: 'prop2', spoilt: 'puddle' }, { y: -360, emptyCorners }),
    balloonKey: picture({ whole: 'prop3', spoilt: 'balloonBurst' }, { x: 160, y: -360, emptyCorners }),
  },
);

/** The speed of the key on its way to the lock, in units a second. */
const KEY_SPEED = 500;

/**
 * "The little bear has locked itself in the larder. Quick, find the key!" Drag the key of the top bar to it: those on
 * the floor are a biscuit, a piece of ice and a balloon, and the word "key" of the question opens nothing.
 */
export class LevelSorn5_35 extends SornLevel.on(scene) {
  openTouch() {
    const { door, bear, lock, knocking, rabbit, biscuitKey, iceKey, balloonKey, keyWord } = this;
    const openDoor = () => {
      this.right(lock, 2.5);
      door.picture = 'open';
      knocking.active = false;
      bear.active = true;
      bear.run(bob());
      rabbit.picture = 'amazed';
    };

    this.decoy([rabbit, door], 'tap', () => {
      this.react(rabbit, 'pulling');
      door.runIfIdle(wobble(2, 1));
    });
    this.drag([biscuitKey, iceKey, balloonKey], {
      missSound: 'click',
      missed: (_touch, fake) => this.react(fake, 'spoilt'),
    });
    keyWord.z = 1;
    const disappoint = () => {
      this.react(knocking, 'disappointed');
      door.runIfIdle(wobble(2, 1));
    };
    this.drag(keyWord, { tap: disappoint, miss: 'home', missed: () => meet(keyWord, door) && disappoint() });
    borrowKey(this, (key) => {
      const unlock = () => {
        const way = Math.hypot(lock.x - key.x, lock.y - key.y);
        key.run(moveTo(lock.position, way / KEY_SPEED), hide(), openDoor);
      };
      this.drag(key, { tap: 'drop', when: () => !key.busy, drop: unlock });
    });
  }
}
