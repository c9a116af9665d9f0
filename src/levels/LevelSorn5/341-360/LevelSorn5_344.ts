import { levelScene, type Motion, meet, moveTo, picture, scaleTo, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('该睡觉了，怎么灭掉篝火？', {
  forest: picture('forest', { y: -40 }),
  night: picture('night', { y: -40, active: false }),
  tent: picture({ shut: 'curtain1', open: 'curtain2', empty: 'curtainEmpty' }, { x: -87, y: -60, springy: false }),
  camper: picture(
    { sleepy: 'people', scared: 'camperScared', asleep: 'camperAsleep' },
    { x: 153, y: -55, life: 'breathe' },
  ),
  snores: picture('snores', { x: 5, y: 100, active: false, life: 'float' }),
  bear: picture('bear', { x: -120, y: -220, active: false }),
  fire: picture({ burning: 'fire1', out: 'fire2' }, { x: 95, y: -345 }),
  lid: picture('lid', { x: -150, y: 180, life: 'sway' }),
  dangling: picture('dangling', { x: 90, y: 190, active: false }),
});

/** The y at which the lid lands. */
const GROUND = -300;

/**
 * "Time for bed: how do you put the camp fire out?" Shake the phone until the pot lid falls from its branch, and put it
 * on the fire. Two fingers open the tent, where a bear is asleep. In the end it moves out.
 */
export class LevelSorn5_344 extends WriteLevel.on(scene) {
  openTouch() {
    const { tent, camper, fire, lid, dangling } = this;
    const scare = () => this.react(camper, 'scared');
    camper.on('start', scare);
    fire.on('move', scare);
    this.setAccelerometerEnabled(true);
    for (const thing of [tent, fire]) this.clickError({ elementNode: thing });
    this.splitTarget({ elementNode: tent, endCallback: () => tent.run('open') });
    lid.on('start', () => {
      lid.runIfIdle(wobble(3));
      this.showBriefly(dangling);
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({
      accEvent,
      progressCallback: () => this.lid.runIfIdle(wobble(2)),
      winCallback: () => this.#dropLid(),
    });
  }

  #dropLid() {
    const { night, tent, camper, snores, bear, fire, lid } = this;
    this.offTouchEvent({ elementNode: lid });
    lid.life = undefined;
    lid.run(moveTo({ y: GROUND }, 1.2), () =>
      this.clickTarget({
        elementNode: lid,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(lid, fire),
        wrongCallback: () => this.react(camper, 'scared'),
        endCallback: () => {
          this.right(fire, 2.8);
          lid.active = false;
          fire.picture = 'out';
          night.active = true;
          camper.picture = 'asleep';
          // Nobody can sleep beside such a snorer, not even the bear that has long been in the tent.
          snores.run(show(), scaleTo(1.7, 1));
          tent.run('open', wait(1.3), 'empty');
          bear.run(wait(1.3), show(), wobble(2, 4));
        },
      }),
    );
  }
}
