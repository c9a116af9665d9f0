import { area, bob, levelScene, picture, SornLevel, stir, wait } from '#kit';

const scene = levelScene('猩猩接住了玩具箭，怎么放倒它？', {
  savannah: picture('savannah', { y: -40 }),
  monkey: picture(
    { smug: 'monkey1', laughing: 'monkeyLaughing', drumming: 'monkey2', hit: 'monkey3', down: 'monkey4' },
    { x: 4, y: -50, life: 'breathe' },
  ),
  chest: area({ x: 68, y: -32, width: 170, height: 110 }),
  boy: picture(
    { worried: 'boy', sulking: 'boySulking', cheering: 'boyCheering' },
    { x: -150, y: -296, life: 'breathe' },
  ),
  lastArrow: picture('lastArrow', { x: -115, y: -145, active: false }),
  boast: picture('boast', { x: -20, y: 235, active: false }),
});

/** The seconds for which each picture of the gorilla's fall stands. */
const BEAT = 0.5;

/** "The gorilla has caught the toy arrow. How do you bring it down?" Tap its chest: it drums, arrow in fist. */
export class LevelSorn17_221 extends SornLevel.on(scene) {
  openTouch() {
    const { monkey, chest, boy, lastArrow, boast } = this;
    const stickArrow = () => {
      monkey.picture = 'hit';
    };
    const keelOver = () => {
      monkey.picture = 'down';
      boy.picture = 'cheering';
      boy.run(bob());
    };

    stir(monkey, 8);
    this.decoy(boy, () => {
      this.react(boy, 'sulking');
      this.showBriefly(lastArrow);
    });
    this.decoy(monkey, () => {
      this.react(monkey, 'laughing');
      this.showBriefly(boast);
      monkey.run(bob(2, 18));
    });
    this.touch(chest, { afterWin: false }, (touch) => {
      monkey.picture = 'drumming';
      monkey.run(wait(BEAT), stickArrow, wait(BEAT), keelOver);
      this.right(touch, 2);
    });
  }
}
