import { distance, levelScene, moveTo, picture, SornLevel, scaleTo, stir, together, wobble } from '#kit';

const scene = levelScene('小狗堵着门，怎样让她躲进屋？', {
  garden: picture('garden', { y: -40 }),
  house: picture({ empty: 'house', occupied: 'houseOccupied', inChimney: 'houseChimney' }, { x: 35, y: 75 }),
  dog: picture({ waiting: 'dog', barking: 'dogBarking', puzzled: 'dogPuzzled' }, { x: -15, y: -115, life: 'breathe' }),
  bark: picture('bark', { x: -140, y: 40, active: false }),
  plea: picture('plea', { x: -125, y: 20, active: false, life: 'float' }),
  girl: picture({ uneasy: 'girl', terrified: 'girlTerrified' }, { x: -140, y: -305, scale: 0.9, life: 'breathe' }),
});

/** The top of the chimney, and how near to it she has to be dropped to climb in there, in units. */
const CHIMNEY = { x: 142, y: 246 };
const NEAR = 120;

/**
 * "The dog blocks the door. How can she hide in the house?" Drag her onto the house: she takes the window, or the chimney. The dog
 * only wants to play.
 */
export class LevelSorn5_1 extends SornLevel.on(scene) {
  openTouch() {
    const { house, dog, bark, plea, girl } = this;
    const startle = () => {
      this.react(dog, 'barking');
      this.react(girl, 'terrified');
      this.showBriefly(bark);
    };

    stir(dog);
    this.touch(dog, 'move', startle);
    this.decoy(dog, 'tap', startle);
    this.decoy(house, 'tap', () => {
      house.runIfIdle(wobble(1, 2));
      startle();
    });
    this.drag(girl, {
      to: house,
      orBring: house,
      hit: () => {
        this.right(house, 1.8);
        const climbs = distance(girl, CHIMNEY) < NEAR;
        girl.run(together(moveTo(climbs ? CHIMNEY : house, 0.8), scaleTo(0, 0.8)), () => {
          house.picture = climbs ? 'inChimney' : 'occupied';
          dog.picture = 'puzzled';
          plea.active = true;
        });
      },
      missed: startle,
    });
  }
}
