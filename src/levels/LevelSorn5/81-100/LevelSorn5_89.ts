import {
  bob,
  covers,
  hide,
  levelScene,
  meet,
  middleOf,
  moveBy,
  offer,
  picture,
  SornLevel,
  show,
  wait,
  wobble,
} from '#kit';

/** The boy's head and shoulders, without the corners beside his hair, where the door is seen. */
const BOY = [
  [-90, -117],
  [-90, 35],
  [-55, 85],
  [-20, 117],
  [35, 117],
  [55, 85],
  [90, 35],
  [90, -117],
] as const;

const scene = levelScene('捉迷藏啦！妈妈来敲门，小男孩躲哪儿好？', {
  room: picture('room', { y: -40 }),
  wardrobe: picture('doorBG', { x: -130, y: 55 }),
  dad: picture({ hiding: 'kiss', forgotten: 'dadForgotten' }, { x: -118, y: 15, active: false, life: 'breathe' }),
  wardrobeDoor: picture({ shut: 'door_1', open: 'door_2' }, { x: -130, y: 55, springy: false }),
  sign: picture({ hanging: 'sign', none: null }, { x: -130, y: 125 }),
  taken: picture('taken', { x: -115, y: 215, active: false, life: 'shiver' }),
  doorway: picture('doorBG', { x: 130, y: 55 }),
  mother: picture({ found: 'mother', seeking: 'motherSeeking' }, { x: 142, y: 28, active: false, life: 'breathe' }),
  door: picture({ shut: 'door_1', open: 'door_2' }, { x: 130, y: 55, springy: false }),
  knocking: picture('bubble', { x: 130, y: 125, life: 'shiver' }),
  boy: picture(
    { waiting: 'role1', ducking: 'roleDucking', hidden: 'role2', found: 'roleFound' },
    { y: -172, outline: BOY, exact: true },
  ),
  desk: picture('desk', { y: -355 }),
  mains: picture('line', { x: 226, y: -330 }),
  computer: picture({ cat: 'computer', blind: 'computerBlind', amused: 'computerAmused' }, { x: 180, y: -225 }),
  book: picture('book', { x: -135, y: -240 }),
  where: picture('where', { x: 12, y: 196, active: false }),
  forgotten: picture('forgotten', { x: -112, y: 196, active: false }),
  boySays: picture({ nothing: null, underDesk: 'underDesk', halfHidden: 'halfHidden' }, { y: -40 }),
  key: picture('key', { x: -10, y: -395 }),
});

/** The x between which the book can be pushed along the desk. */
const BOOK_X = { min: -200, max: -35 };

/**
 * "Hide and seek! Mum knocks: where does the boy hide?" Bring him and the book together, then open the door: whoever
 * sees nothing can't be seen, and Mum plays along. Found, he has lost for good. The wardrobe is taken. It is Dad, for
 * whom nobody looks.
 */
export class LevelSorn5_89 extends SornLevel.on(scene) {
  openTouch() {
    const { wardrobe, dad, wardrobeDoor, sign, taken, mother, door, knocking } = this;
    const { boy, desk, computer, book, where, forgotten, boySays, key } = this;
    const isHidden = () => covers(boy, book);
    const openDoor = () => {
      door.picture = 'open';
      knocking.active = false;
      mother.active = true;
      if (!isHidden()) {
        boy.picture = 'found';
        this.oneChance();
        this.wrong(boy);
        return;
      }
      this.right(boy, 2.9);
      boy.run('hidden', moveBy({ y: -38 }, 0.2));
      computer.picture = 'amused';
      mother.run('seeking', bob());
      where.run(show(), wait(1.3), hide());
      // Somebody else has hidden much too well.
      sign.run(wait(1.3), 'none');
      wardrobeDoor.run(wait(1.3), 'open');
      dad.run(wait(1.3), 'forgotten', show(), bob());
      forgotten.run(wait(1.3), show());
    };
    this.touch(door, { on: 'press', silent: true }, openDoor);

    this.decoy(desk, { on: 'press', silent: true }, () => boy.runIfIdle(wobble(1, 4)));
    const rattleWardrobe = () => {
      dad.runIfIdle(wobble(2, 4));
      this.showBriefly(taken);
      wardrobeDoor.runIfIdle(wobble(2, 2));
    };
    this.decoy(wardrobe, { on: 'press', silent: true }, rattleWardrobe);
    this.touch(computer, { on: 'press', silent: true }, () => this.react(computer, 'blind'));
    const duck = () => {
      boy.picture = isHidden() ? 'ducking' : 'waiting';
    };
    const say = (words: 'underDesk' | 'halfHidden') => {
      boySays.x = boy.x;
      this.react(boySays, words, 2);
    };
    const isHalfHidden = () => !isHidden() && meet(middleOf(boy, 0.5), book);
    this.drag(boy, {
      axis: 'x',
      within: ({ x }) => Math.abs(x) < desk.width / 2,
      tap: () => offer(boy),
      miss: 'stay',
      moved: duck,
      // He has thought of the wardrobe and the desk himself.
      missed: (touch) => {
        if (touch.over(wardrobe)) rattleWardrobe();
        else if (isHalfHidden()) say('halfHidden');
        else if (touch.over(desk)) say('underDesk');
      },
    });
    this.drag(book, {
      axis: 'x',
      within: ({ x }) => x >= BOOK_X.min && x <= BOOK_X.max,
      miss: 'stay',
      moved: duck,
      missed: () => isHalfHidden() && say('halfHidden'),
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
