import { hide, levelScene, meet, middleOf, picture, place, scaleTo, set, show, WriteLevel, wait } from '#kit';

const scene = levelScene('锅着火了！消防员先救爷爷，还是先救奶奶？', {
  kitchen: picture('kitchen', { y: -40 }),
  cupboard: picture('cabinet1', { y: 215, springy: false }),
  slidingDoor: picture('cabinet2', { x: 68, y: 215, springy: false }),
  stove: picture('stove', { x: 10, y: -190 }),
  fire: picture(
    { blazing: 'fire', laughing: 'fireLaughing', begging: 'fireBegging', shocked: 'fireShocked' },
    { y: -30, life: 'flicker' },
  ),
  foam: picture('foam', { x: 4, y: -75, scale: 0.3, active: false }),
  grandpa: picture(
    { calling: 'mom', sulking: 'grandpaSulking', happy: 'grandpaHappy' },
    { x: -176, y: -178, life: 'breathe' },
  ),
  grandma: picture(
    { calling: 'girl', sulking: 'grandmaSulking', happy: 'grandmaHappy' },
    { x: 176, y: -185, life: 'breathe' },
  ),
  firefighter: picture({ torn: 'boy', proud: 'firefighterProud' }, { y: -290, life: 'breathe' }),
  mercy: picture('mercy', { x: 0, y: 108, active: false }),
  jet: picture('jet', { x: 46, y: -200, active: false, life: 'shiver' }),
  grandpasWords: picture({ meFirst: 'meFirst', hmph: 'hmph' }, { x: -166, y: 22, life: 'float' }),
  grandmasWords: picture({ meFirst: 'meFirst', hmph: 'hmph' }, { x: 166, y: 22, life: 'float' }),
});

/** The sliding door's place at either end of its track. */
const DOOR_X = 68;
/** Where the firefighter stands to spray the fire. */
const IN_FRONT = { x: 0, y: -290 };

/**
 * "The pan is on fire! Does the firefighter save Grandpa first, or Grandma?" Drag her to the fire: she puts it out
 * first.
 */
export class LevelSorn7_70 extends WriteLevel.on(scene) {
  openTouch() {
    const { cupboard, slidingDoor, fire, grandpa, grandma, firefighter, grandpasWords, grandmasWords } = this;
    // Whoever isn't saved first is offended.
    const grandpaSulks = () => {
      this.react(grandpa, 'sulking');
      this.react(grandpasWords, 'hmph');
    };
    const grandmaSulks = () => {
      this.react(grandma, 'sulking');
      this.react(grandmasWords, 'hmph');
    };
    this.clickError({ elementNode: grandpa, wrongCallback: grandmaSulks });
    this.clickError({ elementNode: grandma, wrongCallback: grandpaSulks });
    fire.on('start', () => this.react(fire, 'laughing'));

    const slideDoor = (x: number) => () => this.moveTargetTo(slidingDoor, { x, y: slidingDoor.y });
    this.slideTarget({ elementNode: cupboard, direction: 'leftX', endCallback: slideDoor(-DOOR_X) });
    this.slideTarget({ elementNode: cupboard, direction: 'rightX', showLose: false, endCallback: slideDoor(DOOR_X) });

    this.clickTarget({
      elementNode: firefighter,
      limitedRange: 'default',
      endType: 'crashCallback',
      // She stands close by: her helmet has to reach the pan.
      crashResultFun: () => meet(fire, middleOf(firefighter, 0.5, 0.7)),
      wrongCallback: () => {
        if (meet(firefighter, grandpa)) grandmaSulks();
        else if (meet(firefighter, grandma)) grandpaSulks();
        else this.react(fire, 'laughing');
      },
      endCallback: () => this.#putOut(),
    });
  }

  #putOut() {
    const { fire, foam, grandpa, grandma, firefighter, mercy, jet, grandpasWords, grandmasWords } = this;
    this.right(fire, 3.2);
    for (const words of [grandpasWords, grandmasWords]) words.active = false;
    fire.run('begging', set({ life: 'shiver' }), wait(1), 'shocked', wait(0.8), hide());
    mercy.run(show(), wait(1), hide());
    jet.run(wait(1), show(), wait(0.8), hide());
    foam.run(wait(1), show(), scaleTo(1, 0.8));
    firefighter.run(place(IN_FRONT), wait(1.8), 'proud');
    for (const saved of [grandpa, grandma]) saved.run(wait(1.8), 'happy');
  }
}
