import { area, bob, borrowKey, hide, levelScene, moveTo, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('小熊把自己反锁在储藏室了，钥匙就在眼前！', {
  kitchen: picture('kitchen', { y: -40 }),
  door: picture({ locked: 'door1', open: 'door2' }, { x: 85, y: 5, springy: false }),
  girl: picture('girl', { x: 92, y: -52, active: false, life: 'breathe' }),
  doorCheckNode: area({ x: 150, y: 0, width: 120, height: 120 }),
  knocking: picture('knocking', { x: 95, y: 215, life: 'shiver' }),
  boy: picture({ worried: 'boy1', pulling: 'boyPulling', amazed: 'boy2' }, { x: -135, y: -110, life: 'breathe' }),
  prop1: picture({ whole: 'prop1', spoilt: 'cookieCrumbs' }, { x: -160, y: -360 }),
  prop2: picture({ whole: 'prop2', spoilt: 'puddle' }, { y: -360 }),
  prop3: picture({ whole: 'prop3', spoilt: 'balloonBurst' }, { x: 160, y: -360 }),
});

/** The speed of the key on its way to the lock, in units a second. */
const KEY_SPEED = 500;

/**
 * "The little bear has locked itself in the larder, and the key is right before your eyes!" Drag the key of the top bar
 * to the door: those on the floor are a biscuit, a piece of ice and a balloon.
 */
export class LevelSorn5_35 extends SornLevel.on(scene) {
  openTouch() {
    const { door, girl, doorCheckNode, knocking, boy, prop1, prop2, prop3 } = this;
    const openDoor = () => {
      this.right(doorCheckNode, 2.5);
      door.picture = 'open';
      knocking.active = false;
      girl.active = true;
      girl.run(bob());
      boy.picture = 'amazed';
    };

    this.decoy([boy, door], 'tap', () => {
      this.react(boy, 'pulling');
      door.runIfIdle(wobble(2, 1));
    });
    this.drag([prop1, prop2, prop3], {
      afterWin: false,
      missSound: 'click',
      missed: (_touch, prop) => this.react(prop, 'spoilt'),
    });
    borrowKey(this, (key) =>
      this.drag(key, {
        tap: 'drop',
        when: () => !key.busy,
        afterWin: false,
        drop: () => {
          const way = Math.hypot(doorCheckNode.x - key.x, doorCheckNode.y - key.y);
          key.run(moveTo(doorCheckNode.position, way / KEY_SPEED), hide(), openDoor);
        },
      }),
    );
  }
}
