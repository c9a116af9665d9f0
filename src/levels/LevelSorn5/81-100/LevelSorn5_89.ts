import { bob, covers, levelScene, meet, middleOf, moveBy, moveTo, picture, pulse, SornLevel, wobble } from '#kit';

const scene = levelScene('捉迷藏啦！妈妈来敲门，小男孩躲哪儿好？', {
  room: picture('room', { y: -40 }),
  ready: picture('ready', { y: 290 }),
  wardrobe: picture('doorBG', { x: -130, y: 55 }),
  dad: picture({ hiding: 'kiss', forgotten: 'dadForgotten' }, { x: -118, y: 15, active: false, life: 'breathe' }),
  wardrobeDoor: picture({ shut: 'door_1', open: 'door_2' }, { x: -130, y: 55, springy: false }),
  sign: picture({ hanging: 'sign', none: null }, { x: -130, y: 125 }),
  taken: picture('taken', { x: -115, y: 215, active: false, life: 'shiver' }),
  doorway: picture('doorBG', { x: 130, y: 55 }),
  mother: picture({ found: 'mother', seeking: 'motherSeeking' }, { x: 142, y: 28, active: false, life: 'breathe' }),
  door: picture({ shut: 'door_1', open: 'door_2' }, { x: 130, y: 55, springy: false }),
  knocking: picture('bubble', { x: 130, y: 125, life: 'shiver' }),
  boy: picture({ waiting: 'role1', ducking: 'roleDucking', hidden: 'role2', found: 'roleFound' }, { x: 5, y: -172 }),
  desk: picture('desk', { y: -355 }),
  mains: picture('line', { x: 226, y: -330 }),
  computer: picture({ cat: 'computer', blind: 'computerBlind', amused: 'computerAmused' }, { x: 180, y: -225 }),
  book: picture('book', { x: -135, y: -240 }),
  where: picture('where', { x: 12, y: 196, active: false }),
  seen: picture('seen', { x: -10, y: 196, active: false }),
  forgotten: picture('forgotten', { x: -112, y: 196, active: false }),
  homework: picture('homework', { x: 40, y: -50, active: false }),
  key: picture('key', { x: -10, y: -395 }),
});

/** The x between which the book can be pushed along the desk. */
const BOOK_X = { min: -200, max: -10 };
/** How far the boy can be pushed to either side before the card's edge would cut off his head. */
const BOY_X = 160;
/** The screen moves over and hides his face if their middles lie no further apart than this. */
const BEHIND_SCREEN = 85;
/** The units that a finger sinks when it tries to put the boy under the desk. */
const UNDER_DESK = 70;
/** The x between which the computer can be pushed along the desk. */
const COMPUTER_X = { min: 0, max: 180 };
/**
 * The seconds after which Mum comes in by herself, once the boy is hidden or thinks that he is, and nobody moves him.
 */
const KNOCKS = 1.6;
/** The seconds for which Mum looks in when she finds him at once. */
const PEEP = 1.6;

/**
 * "Hide and seek! Mum knocks: where does the boy hide?" Bring him and the book or the screen together first: whoever
 * sees nothing can't be seen, and Mum plays along. She comes in at a touch of the door or of "Ready!", or after another
 * knock. The wardrobe is taken, and who carries the boy there hears so. It is Dad, for whom nobody looks.
 */
export class LevelSorn5_89 extends SornLevel.on(scene) {
  openTouch() {
    const {
      ready,
      wardrobe,
      dad,
      wardrobeDoor,
      sign,
      taken,
      mother,
      door,
      knocking,
      boy,
      desk,
      mains,
      computer,
      book,
      where,
      seen,
      homework,
      forgotten,
      key,
    } = this;
    const behindScreen = () => Math.abs(boy.x - computer.x) <= BEHIND_SCREEN;
    const isHidden = () => covers(boy, book) || behindScreen();
    const letMotherIn = () => {
      const hidden = isHidden();
      door.picture = 'open';
      knocking.active = false;
      mother.active = true;
      if (hidden) {
        this.right(boy, 2.9);
        boy.picture = 'hidden';
        boy.run(moveBy({ y: -38 }, 0.2));
        // The cat on the screen does its best to hide him.
        if (behindScreen()) computer.run(moveTo({ x: boy.x }, 0.2));
        computer.picture = 'amused';
        mother.picture = 'seeking';
        where.active = true;
        mother.run(bob());
        // Somebody else has hidden much too well.
        this.after(1.3, () => {
          where.active = false;
          sign.picture = 'none';
          wardrobeDoor.picture = 'open';
          dad.picture = 'forgotten';
          dad.active = forgotten.active = true;
          dad.run(bob());
        });
      } else {
        boy.picture = 'found';
        this.oneChance();
        this.wrong(boy);
      }
    };
    const peepIn = () => {
      this.react(door, 'open', PEEP);
      this.react(boy, 'found', PEEP);
      this.flash(knocking, { active: false }, PEEP);
      for (const part of [mother, seen]) this.showBriefly(part, PEEP);
      boy.runIfIdle(wobble(2, 4));
    };
    let stopWaiting = () => {};
    const duck = () => {
      stopWaiting();
      boy.picture = isHidden() ? 'ducking' : 'waiting';
    };
    const knock = () => {
      stopWaiting();
      door.runIfIdle(wobble(2, 2));
      knocking.runIfIdle(bob(2, 14));
      const behindComputer = meet(middleOf(boy, 0.5), computer);
      if (behindComputer) this.react(computer, 'blind');
      if (!behindComputer && !isHidden()) return;
      stopWaiting = this.after(KNOCKS, () => {
        if (this.gameOver || mother.active) return;
        if (behindComputer && !isHidden()) peepIn();
        else letMotherIn();
      });
    };

    this.touch(door, { on: 'press', silent: true, when: () => !mother.active }, letMotherIn);
    this.touch(ready, { on: 'press', silent: true, when: () => !mother.active }, () => {
      ready.runIfIdle(pulse(1, 1.1));
      if (isHidden()) return letMotherIn();
      peepIn();
      this.wrong(boy);
    });
    this.decoy(desk, { on: 'press', silent: true }, (touch) => {
      if (touch.over(mains)) this.react(computer, 'blind');
      else boy.runIfIdle(wobble(1, 4));
    });
    const sayTaken = () => {
      if (dad.active) dad.runIfIdle(wobble(2, 4));
      else this.showBriefly(taken);
      wardrobeDoor.runIfIdle(wobble(2, 2));
    };
    this.decoy(wardrobe, { on: 'press', silent: true }, sayTaken);
    this.touch(computer, { silent: true }, () => this.react(computer, 'blind'));
    this.drag(boy, {
      axis: 'x',
      within: ({ x }) => Math.abs(x) <= BOY_X,
      tap: 'nothing',
      miss: 'stay',
      moved: duck,
      missed: (touch) => {
        if (touch.way.y < -UNDER_DESK && Math.abs(touch.way.x) < UNDER_DESK) {
          this.showBriefly(homework);
          boy.runIfIdle(moveBy({ y: -60 }, 0.2), wobble(2, 4), moveBy({ y: 60 }, 0.2));
          return;
        }
        if (!touch.over(wardrobe)) return knock();
        sayTaken();
        this.sendHome(boy);
        this.after(0.3, duck);
      },
    });
    this.drag(book, {
      axis: 'x',
      within: ({ x }) => x >= BOOK_X.min && x <= BOOK_X.max,
      miss: 'stay',
      moved: duck,
      missed: knock,
    });
    this.drag(computer, {
      axis: 'x',
      within: ({ x }) => x >= COMPUTER_X.min && x <= COMPUTER_X.max,
      tap: 'nothing',
      miss: 'stay',
      moved: () => {
        mains.x = mains.startPos.x + computer.x - computer.startPos.x;
        duck();
      },
      missed: knock,
    });
    this.drag(key, {
      to: wardrobe,
      hit: () => {
        key.active = false;
        sign.picture = 'none';
        wardrobeDoor.picture = 'open';
        dad.active = true;
      },
    });
  }
}
