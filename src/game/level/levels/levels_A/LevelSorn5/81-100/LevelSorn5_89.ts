import { bob, covers, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('妈妈在敲门！别让她发现他在玩电脑', {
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
  boy: picture({ playing: 'role1', reading: 'role2', caught: 'roleCaught' }, { x: 5, y: -172 }),
  desk: picture('desk', { y: -355 }),
  mains: picture('line', { x: 226, y: -330 }),
  computer: picture({ game: 'computer', updating: 'computerUpdating' }, { x: 180, y: -225 }),
  book: picture('book', { x: -135, y: -240 }),
  key: picture('key', { x: -10, y: -395 }),
});

/** The x between which the book can be pushed along the desk. */
const BOOK_X = { min: -200, max: -35 };

/**
 * "Mum is knocking! Don't let her see that he is playing on the computer." Bring the boy and his book together, then
 * open the door for her. The wardrobe is no hiding place: it is taken.
 */
export class LevelSorn5_89 extends SornLevel.on(scene) {
  openTouch() {
    const { wardrobe, dad, wardrobeDoor, sign, taken, mother, door, knocking, boy, desk, computer, book, key } = this;
    const letMotherIn = () => {
      door.picture = 'open';
      knocking.active = false;
      mother.active = true;
      if (covers(boy, book)) {
        this.right(boy, 2);
        boy.picture = 'reading';
        mother.picture = 'proud';
        mother.run(bob());
      } else {
        boy.picture = 'caught';
        this.oneChance();
        this.wrong(boy);
      }
    };

    this.touch(door, { on: 'press', silent: true, afterWin: false }, letMotherIn);
    this.decoy(desk, { on: 'press', silent: true }, () => boy.runIfIdle(wobble(1, 4)));
    this.decoy(wardrobe, { on: 'press', silent: true }, () => {
      if (!dad.active) this.showBriefly(taken);
    });
    this.touch(computer, { silent: true, afterWin: false }, () => this.react(computer, 'updating'));
    this.drag(boy, {
      axis: 'x',
      within: ({ x }) => Math.abs(x - desk.x) < desk.width / 2,
      afterWin: false,
      tap: 'nothing',
      miss: 'stay',
    });
    this.drag(book, {
      axis: 'x',
      within: ({ x }) => x >= BOOK_X.min && x <= BOOK_X.max,
      afterWin: false,
      miss: 'stay',
    });
    this.drag(key, {
      to: wardrobe,
      afterWin: false,
      hit: () => {
        key.active = false;
        sign.picture = 'none';
        wardrobeDoor.picture = 'open';
        dad.active = true;
      },
    });
  }
}
