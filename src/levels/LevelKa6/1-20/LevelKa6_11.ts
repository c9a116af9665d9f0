import { area, KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('怎样让小狗和河马保持平衡？', {
  playground: picture('playground', { y: -40 }),
  stand: picture('seesaw2', { y: -310 }),
  plank: picture(
    'seesaw1',
    { y: -225, rotation: 22, springy: false },
    { dogSeat: area({ x: -120, y: 82, width: 1, height: 1 }), hippoSeat: area({ x: 114, y: 72, width: 1, height: 1 }) },
  ),
  dog: picture({ scared: 'dog', happy: 'dogHappy', dizzy: 'dogDizzy' }, { life: 'shiver' }),
  hippo: picture({ seated: 'hippo', happy: 'hippoHappy' }, { life: 'breathe' }),
  remark: picture({ help: 'help', heavy: 'heavy', hold: 'hold' }, { x: -30, y: 90 }),
});

/** The plank follows only a finger that lies within this many degrees of straight left of its pivot. */
const REACH = 40;
/** The tilt below which the plank counts as level, in degrees. */
const LEVEL = 5;

/** "How do the dog and the hippo stay in balance?" Pull the dog's end of the plank down, and hold it. */
export class LevelKa6_11 extends KaLevel.on(scene) {
  openTouch() {
    const { plank, dogSeat, hippoSeat, dog, hippo, remark } = this;
    /** Sets the two onto the plank, as it lies now. */
    const seatRiders = () => {
      for (const [rider, seat] of [
        [dog, dogSeat],
        [hippo, hippoSeat],
      ] as const) {
        rider.position = seat.placeIn(this.node);
        rider.startPos = rider.position;
        rider.rotation = plank.rotation;
      }
    };

    seatRiders();
    this.drag([dog, hippo], {
      missed: () => {
        this.react(dog, 'dizzy');
        this.react(remark, 'heavy');
        hippo.runIfIdle(wobble(1));
      },
    });
    this.touch(plank, 'move', (touch) => {
      const tilt = (Math.atan2(touch.y - plank.y, plank.x - touch.x) * 180) / Math.PI;
      if (Math.abs(tilt) > REACH) return;
      plank.rotation = Math.abs(tilt) < LEVEL ? 0 : tilt;
      seatRiders();
      if (plank.rotation !== 0) return;
      this.right(touch);
      dog.picture = 'happy';
      hippo.picture = 'happy';
      remark.picture = 'hold';
    });
  }
}
