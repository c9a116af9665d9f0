import { area, bob, fadeTo, hide, hopTo, levelScene, meet, picture, show, WriteLevel, wait } from '#kit';

const scene = levelScene('鸵鸟嫌自己腿短，怎样让腿变长？', {
  gym: picture('gym', { y: -40 }),
  ostrich: picture(
    { sad: 'girl', sweating: 'ostrichSweating', happy: 'ostrichHappy', startled: 'ostrichStartled' },
    { x: 20, y: -25 },
    { figure: area({ x: -19, y: -12, width: 156, height: 544 }) },
  ),
  camper: picture({ upset: 'camper', settled: 'camperSettled' }, { x: -75, y: -262, active: false }),
  cape: picture('clothes', { x: 14, y: -95, springy: false }),
  droppedCape: picture('droppedCape', { x: 155, y: -270, active: false }),
  myTent: picture({ gone: 'myTent', higher: 'higher' }, { x: -130, y: -135, active: false }),
  sigh: picture({ none: null, training: 'sigh', watering: 'waterproof', lifting: 'shrunk' }, { x: -90, y: 215 }),
  dumbbells: picture('dumbbells', { x: -140, y: -385 }),
  rope: picture('rope', { x: 150, y: -385 }),
  wateringCan: picture('wateringCan', { x: 5, y: -375 }),
});

/** The units by which the cape must be lifted to show her legs. */
const SHOWS_LEGS = 50;
/** Where the penguin camps in the end: below her, beside her legs. */
const UNDER_HER = { x: -50, y: -262 };

/**
 * "The ostrich finds her legs too short: how do they grow?" Drag off the long rain cape that hides them. A penguin had
 * pitched camp in it, and now camps below her. Watered like a flower, she stays dry: the cape keeps the rain off.
 */
export class LevelSorn5_135 extends WriteLevel.on(scene) {
  openTouch() {
    const { ostrich, figure, camper, cape, droppedCape, myTent, sigh, dumbbells, rope, wateringCan } = this;
    const sighAt = (effort: 'training' | 'watering') => {
      this.react(ostrich, 'sweating');
      this.react(sigh, effort);
      for (const part of [ostrich, cape]) part.runIfIdle(bob(2));
    };
    for (const tool of [dumbbells, rope])
      this.clickTarget({ elementNode: tool, limitedRange: 'default', wrongCallback: () => sighAt('training') });
    this.clickTarget({
      elementNode: wateringCan,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(wateringCan);
        sighAt('watering');
      },
    });
    const sweat = () => this.react(ostrich, 'sweating', 1);
    this.clickError({ elementNode: ostrich, wrongCallback: sweat });
    this.clickTarget({
      elementNode: cape,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meet(cape, figure),
      wrongCallback: () => {
        sweat();
        if (cape.y > cape.startPos.y + SHOWS_LEGS) this.react(sigh, 'lifting');
      },
      endCallback: () => {
        this.right(ostrich, 3.2);
        cape.run(fadeTo(0, 0.1), hide());
        droppedCape.run(show());
        ostrich.run('happy', bob(3), wait(1), 'startled');
        // Long legs make a high tent.
        camper.run(show(), bob(2, 16), wait(1), 'settled', hopTo(UNDER_HER, 0.5, { height: 40 }));
        myTent.run(show(), wait(2.1), 'higher');
      },
    });
  }
}
