import {
  area,
  EarlySorn17Level,
  eased,
  fingersOn,
  hopBy,
  levelScene,
  moveBy,
  on,
  picture,
  scaleTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('蚊子饿坏了，把它喂饱吧', {
  table: picture('table', { y: -40 }),
  plate: picture('plate', { x: -126, y: -215 }),
  cutlery: picture('cutlery', { x: -126, y: -335 }),
  mosquito: picture(
    { worried: 'mosquito', sipping: 'mosquitoSipping', cross: 'mosquitoCross', full: 'mosquitoFull' },
    {
      x: 25,
      y: -75,
      life: 'breathe',
    },
    { belly: picture('body', { x: 118, y: -5, scale: 0.35, springy: false }) },
  ),
  dish: area({ x: -126, y: -215, width: 220, height: 120 }),
  says: picture(
    {
      waiter: 'waiter',
      more: 'more',
      enough: 'enough',
      comeBack: 'comeBack',
      noPoking: 'noPoking',
      tooHeavy: 'tooHeavy',
      straw: 'straw',
    },
    { x: -20, y: 170, life: 'float' },
  ),
});

/** The seconds in which the belly would grow from nothing to its full size. */
const SECONDS_TO_FILL = 2.3;
/** The scale of the belly from which the mosquito is full. */
const FULL = 0.9;
/** "The mosquito is starving. Feed it." Hold a finger on its plate until its belly is round: you are the meal. */
export class LevelSorn17_112 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { mosquito, belly, dish, cutlery, says } = this;
    const grumble = (words: 'comeBack' | 'noPoking') => {
      this.react(mosquito, 'cross');
      mosquito.run(wobble());
      this.react(says, words);
    };
    const declineCutlery = () => {
      this.react(mosquito, 'full');
      this.react(says, 'straw');
      mosquito.runIfIdle(wobble());
    };
    const stopEating = () => {
      belly.stopRuns();
      mosquito.picture = 'worried';
      says.picture = 'waiter';
    };

    this.decoy(mosquito, 'tap', () => grumble('noPoking'));
    this.drag(cutlery, { tap: declineCutlery, missed: declineCutlery });
    this.touch(dish, { on: 'press', silent: true }, () => {
      mosquito.picture = 'sipping';
      says.picture = 'more';
      belly.runAs('fill', scaleTo(1, SECONDS_TO_FILL * (1 - belly.scaleX)), on(says, 'enough'));
    });
    this.touch(dish, 'taken', stopEating);
    // A second finger may come and go.
    this.touch(dish, { on: 'lift', when: () => belly.scaleX >= FULL || fingersOn(dish) === 1 }, (touch) => {
      stopEating();
      if (belly.scaleX < FULL) {
        this.wrong(touch);
        grumble('comeBack');
        return;
      }
      this.right(mosquito, 3);
      mosquito.run(
        'full',
        eased(moveBy({ y: 90 }, 1), 'out'),
        wait(0.3),
        eased(moveBy({ y: -130 }, 0.25), 'in'),
        hopBy({}, 0.5, { height: 18, hops: 2 }),
      );
      says.run('enough', wait(1.55), 'tooHeavy');
    });
  }
}
