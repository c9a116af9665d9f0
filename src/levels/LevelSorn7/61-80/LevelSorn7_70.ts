import { hopBy, levelScene, meet, picture, scaleTo, stir, WriteLevel } from '#kit';

const scene = levelScene('着火了！老王该先救妈妈，还是先救女朋友？', {
  kitchen: picture('kitchen', { y: -40 }),
  cupboard: picture('cabinet1', { y: 215, springy: false }),
  slidingDoor: picture('cabinet2', { x: 68, y: 215, springy: false }),
  stove: picture('stove', { x: 10, y: -190 }),
  fire: picture({ blazing: 'fire', shocked: 'fireShocked' }, { y: -30, life: 'flicker' }),
  foam: picture('foam', { y: -75, active: false }),
  mother: picture(
    { calling: 'mom', sulking: 'motherSulking', happy: 'motherHappy' },
    { x: -178, y: -170, life: 'breathe' },
  ),
  girlfriend: picture(
    { calling: 'girl', sulking: 'girlfriendSulking', happy: 'girlfriendHappy' },
    { x: 180, y: -170, life: 'breathe' },
  ),
  wang: picture({ torn: 'boy', proud: 'wangProud' }, { y: -318, life: 'breathe' }),
});

/** The sliding door's place at either end of its track. */
const DOOR_X = 68;

/** Where Lao Wang stands to spray the fire. */
const AT_THE_STOVE = { x: 0, y: -210 };

/** "Fire! Whom should Lao Wang save first, his mother or his girlfriend?" Drag him to the fire: he puts it out first. */
export class LevelSorn7_70 extends WriteLevel.on(scene) {
  openTouch() {
    const { cupboard, slidingDoor, fire, foam, mother, girlfriend, wang } = this;
    for (const one of [mother, girlfriend, fire]) stir(one);
    this.clickError({ elementNode: mother, wrongCallback: () => this.react(girlfriend, 'sulking') });
    this.clickError({ elementNode: girlfriend, wrongCallback: () => this.react(mother, 'sulking') });

    const slideDoor = (x: number) => () => this.moveTargetTo(slidingDoor, { x, y: slidingDoor.y });
    this.slideTarget({ elementNode: cupboard, direction: 'leftX', endCallback: slideDoor(-DOOR_X) });
    this.slideTarget({ elementNode: cupboard, direction: 'rightX', showLose: false, endCallback: slideDoor(DOOR_X) });

    this.clickTarget({
      elementNode: wang,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(wang, fire),
      wrongCallback: () => {
        if (meet(wang, mother)) this.react(girlfriend, 'sulking');
        if (meet(wang, girlfriend)) this.react(mother, 'sulking');
      },
      endCallback: () => {
        this.right(fire);
        fire.picture = 'shocked';
        foam.active = true;
        wang.position = AT_THE_STOVE;
        wang.run(hopBy({}, 0.5, { height: 50, hops: 3 }), () => {
          fire.run(scaleTo(0, 0.2));
          wang.picture = 'proud';
          mother.picture = 'happy';
          girlfriend.picture = 'happy';
        });
      },
    });
  }
}
