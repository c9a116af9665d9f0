import {
  bob,
  distance,
  hide,
  hopTo,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** The middle of the window through which she squeezes. */
const WINDOW = { x: 115, y: -5 };
/** Where the ball comes to lie. */
const AT_ITS_PAWS = { x: -92, y: -192 };

const scene = levelScene('小狗堵着门，怎样让她躲进屋？', {
  garden: picture('garden', { y: -40 }),
  house: picture(
    { empty: 'house', squeezing: 'houseSqueezing', occupied: 'houseOccupied', inChimney: 'houseChimney' },
    { x: 35, y: 75 },
  ),
  dog: picture({ waiting: 'dog', barking: 'dogBarking', puzzled: 'dogPuzzled' }, { x: -15, y: -115, life: 'breathe' }),
  bark: picture('bark', { x: -140, y: 40, active: false }),
  plea: picture('plea', { x: -125, y: 20, active: false, life: 'float' }),
  ball: picture('ball', { x: WINDOW.x, y: WINDOW.y, active: false }),
  girl: picture({ uneasy: 'girl', terrified: 'girlTerrified' }, { x: -140, y: -305, scale: 0.9, life: 'breathe' }),
});

/** The top of the chimney, and how near to it she has to be dropped to climb in there, in units. */
const CHIMNEY = { x: 142, y: 246 };
const NEAR = 120;

/**
 * "The dog blocks the door. How can she hide in the house?" Drag her onto the house: she takes the window, or the
 * chimney. The dog only wants to play.
 */
export class LevelSorn5_1 extends SornLevel.on(scene) {
  openTouch() {
    const { house, dog, bark, plea, ball, girl } = this;
    const startle = () => {
      this.react(dog, 'barking');
      this.react(girl, 'terrified');
      this.showBriefly(bark);
    };
    this.decoy(dog, 'tap', startle);
    this.decoy(house, 'tap', () => {
      house.runIfIdle(wobble(1, 2));
      startle();
    });
    this.drag(girl, {
      to: house,
      hit: () => {
        this.right(house, 3.4);
        const climbs = distance(girl, CHIMNEY) < NEAR;
        const hole = climbs ? CHIMNEY : WINDOW;
        girl.run(together(moveTo(hole, 0.5), scaleTo(climbs ? 0 : 0.5, 0.5)), hide());
        if (climbs) house.run(wait(0.5), 'inChimney');
        else house.run(wait(0.5), 'squeezing', wobble(3, 1), 'occupied');
        dog.run(wait(1.2), 'puzzled', wait(1.2), 'waiting', bob(2));
        plea.run(wait(1.2), show(), wait(1.2), hide());
        // Where she has hidden, there lies what the dog has been waiting for.
        ball.position = hole;
        ball.run(wait(1.8), show(), hopTo(AT_ITS_PAWS, 0.6, { height: 90 }), bob(2));
      },
      missed: startle,
    });
  }
}
