import {
  hopBy,
  isTap,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  pulse,
  scaleTo,
  stir,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('锅着火了！消防员先救爷爷，还是先救奶奶？', {
  kitchen: picture('kitchen', { y: -40 }),
  cupboard: picture('cabinet1', { y: 215, springy: false }),
  slidingDoor: picture('cabinet2', { x: 68, y: 215, springy: false }),
  stove: picture('stove', { x: 10, y: -190 }),
  fire: picture(
    { blazing: 'fire', laughing: 'fireLaughing', begging: 'fireBegging', shocked: 'fireShocked' },
    { y: -30, life: 'flicker' },
  ),
  foam: picture('foam', { x: 4, y: -75, active: false }),
  grandpa: picture(
    { calling: 'mom', sulking: 'grandpaSulking', happy: 'grandpaHappy' },
    { x: -168, y: -178, life: 'breathe' },
  ),
  grandma: picture(
    { calling: 'girl', sulking: 'grandmaSulking', happy: 'grandmaHappy' },
    { x: 172, y: -185, life: 'breathe' },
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
/** Where she holds the extinguisher, from her own middle, and how near to it a tap counts. */
const EXTINGUISHER = { x: 42, y: -75, radius: 45 };

/**
 * "The pan is on fire! Does the firefighter save Grandpa first, or Grandma?" Drag her to the fire, or tap her
 * extinguisher: she puts it out first.
 */
export class LevelSorn7_70 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      cupboard,
      slidingDoor,
      fire,
      foam,
      grandpa,
      grandma,
      firefighter,
      mercy,
      jet,
      grandpasWords,
      grandmasWords,
    } = this;
    const grandpaSulks = () => {
      this.react(grandpa, 'sulking');
      this.react(grandpasWords, 'hmph');
    };
    const grandmaSulks = () => {
      this.react(grandma, 'sulking');
      this.react(grandmasWords, 'hmph');
    };

    for (const one of [grandpa, grandma, fire]) stir(one);
    // Who is pulled out of the kitchen offends the other. The fire only laughs.
    const answer = (one: Node, startCallback: () => void) =>
      this.clickTarget({ elementNode: one, endType: 'none', startCallback });
    answer(grandpa, grandmaSulks);
    answer(grandma, grandpaSulks);
    answer(fire, () => {
      this.react(fire, 'laughing');
      fire.runIfIdle(pulse());
    });
    this.clickError({ elementNode: grandpa, wrongCallback: grandmaSulks });
    this.clickError({ elementNode: grandma, wrongCallback: grandpaSulks });

    const slideDoor = (x: number) => () => this.moveTargetTo(slidingDoor, { x, y: slidingDoor.y });
    this.slideTarget({ elementNode: cupboard, direction: 'leftX', endCallback: slideDoor(-DOOR_X) });
    this.slideTarget({ elementNode: cupboard, direction: 'rightX', showLose: false, endCallback: slideDoor(DOOR_X) });

    this.clickTarget({
      elementNode: firefighter,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        const tapped = isTap(event);
        const { x, y } = firefighter.fromWorld(event.point);
        const sprays = tapped && Math.hypot(x - EXTINGUISHER.x, y - EXTINGUISHER.y) < EXTINGUISHER.radius;
        if (tapped && !sprays) {
          firefighter.runIfIdle(hopBy({}, 0.3, { height: 30 }));
          this.react(fire, 'laughing');
          return;
        }
        if (!sprays && !meet(middleOf(fire, 0.6), firefighter)) {
          this.wrong(event, 'click');
          if (meet(firefighter, grandpa)) grandmaSulks();
          if (meet(firefighter, grandma)) grandpaSulks();
          this.moveTargetTo(firefighter);
          return;
        }
        this.right(fire, 3.2);
        fire.picture = 'begging';
        fire.life = 'shiver';
        mercy.active = true;
        for (const words of [grandpasWords, grandmasWords]) words.active = false;
        firefighter.position = IN_FRONT;
        firefighter.run(
          wait(1),
          () => {
            mercy.active = false;
            fire.picture = 'shocked';
            jet.active = true;
            foam.scale = 0.3;
            foam.active = true;
            foam.run(scaleTo(1, 0.8));
          },
          wait(0.8),
          () => {
            fire.active = false;
            jet.active = false;
            firefighter.picture = 'proud';
            grandpa.picture = 'happy';
            grandma.picture = 'happy';
          },
        );
      },
    });
  }
}
