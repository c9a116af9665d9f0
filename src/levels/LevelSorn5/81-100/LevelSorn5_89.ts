import { bob, covers, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('正玩着电脑，妈妈来敲门！怎么开门才不露馅？', {
  room: picture('room', { y: -40 }),
  wardrobe: picture('doorBG', { x: -130, y: 55 }),
  dad: picture('kiss', { x: -118, y: 15, active: false, life: 'breathe' }),
  wardrobeDoor: picture({ shut: 'door_1', open: 'door_2' }, { x: -130, y: 55, springy: false }),
  sign: picture({ hanging: 'sign', none: null }, { x: -130, y: 125 }),
  taken: picture('taken', { x: -115, y: 215, active: false, life: 'shiver' }),
  doorway: picture('doorBG', { x: 130, y: 55 }),
  mother: picture({ cross: 'mother', proud: 'motherProud' }, { x: 142, y: 28, active: false, life: 'breathe' }),
  door: picture({ shut: 'door_1', open: 'door_2' }, { x: 130, y: 55, springy: false }),
  knocking: picture('bubble', { x: 130, y: 125, life: 'shiver' }),
  boy: picture(
    { playing: 'role1', studying: 'roleStudying', reading: 'role2', caught: 'roleCaught' },
    { x: 5, y: -172 },
  ),
  desk: picture('desk', { y: -355 }),
  mains: picture('line', { x: 226, y: -330 }),
  computer: picture({ game: 'computer', updating: 'computerUpdating', lesson: 'computerLesson' }, { x: 180, y: -225 }),
  book: picture('book', { x: -135, y: -240 }),
  key: picture('key', { x: -10, y: -395 }),
});

/** The x between which the book can be pushed along the desk. */
const BOOK_X = { min: -200, max: -35 };

/**
 * "He is playing on the computer, and Mum knocks! How to open the door without being found out?" Bring the boy and his
 * book together first. The wardrobe is no hiding place: it is taken.
 */
export class LevelSorn5_89 extends SornLevel.on(scene) {
  openTouch() {
    const { wardrobe, dad, wardrobeDoor, sign, taken, mother, door, knocking, boy, desk, mains, computer, book, key } =
      this;
    const letMotherIn = () => {
      door.picture = 'open';
      knocking.active = false;
      mother.active = true;
      if (covers(boy, book)) {
        this.right(boy, 2);
        boy.picture = 'reading';
        computer.picture = 'lesson';
        mother.picture = 'proud';
        mother.run(bob());
      } else {
        boy.picture = 'caught';
        this.oneChance();
        this.wrong(boy);
      }
    };
    const lookBusy = () => {
      boy.picture = covers(boy, book) ? 'studying' : 'playing';
    };

    this.touch(door, { on: 'press', silent: true }, letMotherIn);
    this.decoy(desk, { on: 'press', silent: true }, (touch) => {
      if (touch.over(mains)) this.react(computer, 'updating');
      else boy.runIfIdle(wobble(1, 4));
    });
    this.decoy(wardrobe, { on: 'press', silent: true }, () => {
      if (!dad.active) this.showBriefly(taken);
    });
    this.touch(computer, { silent: true }, () => this.react(computer, 'updating'));
    this.drag(boy, {
      axis: 'x',
      within: ({ x }) => Math.abs(x - desk.x) < desk.width / 2,
      tap: 'nothing',
      miss: 'stay',
      moved: lookBusy,
    });
    this.drag(book, {
      axis: 'x',
      within: ({ x }) => x >= BOOK_X.min && x <= BOOK_X.max,
      miss: 'stay',
      moved: lookBusy,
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
