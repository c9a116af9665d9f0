import { hopBy, levelScene, meet, middleOf, picture, scaleTo, stir, WriteLevel } from '#kit';

const scene = levelScene('锅着火了！消防员先救爷爷，还是先救奶奶？', {
  kitchen: picture('kitchen', { y: -40 }),
  cupboard: picture('cabinet1', { y: 215, springy: false }),
  slidingDoor: picture('cabinet2', { x: 68, y: 215, springy: false }),
  stove: picture('stove', { x: 10, y: -190 }),
  fire: picture({ blazing: 'fire', shocked: 'fireShocked' }, { y: -30, life: 'flicker' }),
  foam: picture('foam', { y: -75, active: false }),
  grandpa: picture(
    { calling: 'mom', sulking: 'grandpaSulking', happy: 'grandpaHappy' },
    { x: -178, y: -170, life: 'breathe' },
  ),
  grandma: picture(
    { calling: 'girl', sulking: 'grandmaSulking', happy: 'grandmaHappy' },
    { x: 180, y: -170, life: 'breathe' },
  ),
  firefighter: picture({ torn: 'boy', proud: 'firefighterProud' }, { y: -290, life: 'breathe' }),
});

/** The sliding door's place at either end of its track. */
const DOOR_X = 68;

/** Where the firefighter stands to spray the fire. */
const AT_THE_STOVE = { x: 0, y: -210 };

/**
 * "The pan is on fire! Does the firefighter save Grandpa first, or Grandma?" Drag her to the fire: she puts it out first.
 */
export class LevelSorn7_70 extends WriteLevel.on(scene) {
  openTouch() {
    const { cupboard, slidingDoor, fire, foam, grandpa, grandma, firefighter } = this;
    for (const one of [grandpa, grandma, fire]) stir(one);
    this.clickError({ elementNode: grandpa, wrongCallback: () => this.react(grandma, 'sulking') });
    this.clickError({ elementNode: grandma, wrongCallback: () => this.react(grandpa, 'sulking') });

    const slideDoor = (x: number) => () => this.moveTargetTo(slidingDoor, { x, y: slidingDoor.y });
    this.slideTarget({ elementNode: cupboard, direction: 'leftX', endCallback: slideDoor(-DOOR_X) });
    this.slideTarget({ elementNode: cupboard, direction: 'rightX', showLose: false, endCallback: slideDoor(DOOR_X) });

    this.clickTarget({
      elementNode: firefighter,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(middleOf(fire, 0.6), firefighter),
      wrongCallback: () => {
        if (meet(firefighter, grandpa)) this.react(grandma, 'sulking');
        if (meet(firefighter, grandma)) this.react(grandpa, 'sulking');
      },
      endCallback: () => {
        this.right(fire);
        fire.picture = 'shocked';
        foam.active = true;
        firefighter.position = AT_THE_STOVE;
        firefighter.run(hopBy({}, 0.5, { height: 50, hops: 3 }), () => {
          fire.run(scaleTo(0, 0.2));
          firefighter.picture = 'proud';
          grandpa.picture = 'happy';
          grandma.picture = 'happy';
        });
      },
    });
  }
}
