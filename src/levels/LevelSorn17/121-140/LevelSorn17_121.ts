import {
  area,
  EarlySorn17Level,
  eased,
  hopBy,
  levelScene,
  meet,
  moveTo,
  picture,
  pulse,
  set,
  show,
  stir,
  wait,
} from '#kit';

const scene = levelScene('遇到大熊想装晕，拿什么当借口？', {
  forest: picture('forest', { y: -40 }),
  bear: picture(
    {
      looming: 'bear',
      laughing: 'bearLaughing',
      reading: 'bearReading',
      puzzled: 'bearPuzzled',
      filming: 'bearFilming',
    },
    { x: 78, y: 5, life: 'breathe' },
  ),
  man: picture({ trembling: 'man1', lying: 'man2' }, { x: -145, y: -225, life: 'shiver' }),
  // Narrower than he is, so that a mere nudge doesn't bring the cone to him.
  body: area({ x: -145, y: -225, width: 80, height: 340 }),
  stars: picture('stars', { x: -146, y: -258, active: false, life: 'float' }),
  bearSays: picture(
    { threat: 'threat', tickles: 'tickles', noBump: 'noBump', boring: 'boring', cut: 'cut' },
    { x: -90, y: 245, life: 'float' },
  ),
  manSays: picture({ nothing: null, noExcuse: 'noExcuse', helmetOn: 'helmetOn' }, { x: -135, y: 15 }),
  sickNote: picture({ unsigned: 'sickNote', handedIn: null, stamped: 'sickNoteStamped' }, { x: 165, y: -325 }),
  cone: picture('stone', { x: 32, y: -380 }),
});

/** Where the cone drops from, and where it meets the helmet, measured from the man. */
const ABOVE = { x: 20, y: 300 };
const HELMET = { x: 5, y: 195 };
/** The height of the helmet's brim. */
const BRIM = -117;

/**
 * "He meets a bear and wants to play dead. What is his excuse?" Drop the pine cone on the man's own helmet: it is his
 * cue to faint. The bear doesn't accept his sick note without a bump. It is all a film: no real bear would fall for it.
 */
export class LevelSorn17_121 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { bear, man, body, stars, bearSays, manSays, sickNote, cone } = this;
    const laugh = () => {
      this.react(bear, 'laughing');
      this.react(bearSays, 'tickles');
    };
    const refuseNote = () => {
      this.react(bear, 'reading', 2.5);
      this.react(bearSays, 'noBump', 2.5);
      this.react(sickNote, 'handedIn', 2.5);
      this.sendHome(sickNote);
    };
    const fromMan = ({ x, y }: typeof HELMET) => ({ x: man.x + x, y: man.y + y });

    this.decoy(bear, 'tap', laugh);
    stir(man, 24);
    this.decoy(man, 'tap', ({ y, way }) => this.react(manSays, y - way.y > BRIM ? 'helmetOn' : 'noExcuse', 2.5));
    this.drag(sickNote, { tap: refuseNote, drop: refuseNote });
    this.drag(cone, {
      within: 'middle',
      to: body,
      miss: 'stay',
      missed: () => meet(cone, bear) && laugh(),
      hit: () => {
        this.win(3);
        cone.run(
          moveTo(fromMan(ABOVE), 0.1),
          eased(moveTo(fromMan(HELMET), 0.3), 'backIn'),
          () => this.showTick(),
          hopBy({ x: 195, y: -258 }, 0.4, { height: 60 }),
        );
        man.run(wait(0.4), 'lying', set({ life: 'breathe' }));
        stars.run(wait(0.4), show());
        bear.run(wait(0.4), 'puzzled', wait(1.2), 'filming');
        bearSays.run(wait(0.4), 'boring', wait(1.2), 'cut');
        // Now he has his bump.
        sickNote.run(wait(0.4), 'stamped', pulse());
      },
    });
  }
}
