import { area, eased, levelScene, moveTo, picture, place, SornLevel, set, show, wait, wobble } from '#kit';

/** The man without the corners beside his hair, his neck and his belly. */
const MAN = [
  [-80, 225],
  [80, 225],
  [135, 165],
  [135, 20],
  [70, -30],
  [135, -130],
  [135, -165],
  [80, -225],
  [-80, -225],
  [-135, -165],
  [-135, -130],
  [-70, -30],
  [-135, 20],
  [-135, 165],
] as const;

const scene = levelScene('停暖气了，手都冻僵了，一个人怎么取暖？', {
  room: picture('room', { y: -40 }),
  radiator: area({ x: 150, y: -120, width: 150, height: 125 }),
  man: picture(
    { freezing: 'girl1', sneezing: 'girlSneezing', thawing: 'girlThawing', tingling: 'manTingling', warm: 'girl2' },
    { y: -30, life: 'shiver' },
    { figure: area({ y: -20, width: 270, height: 450, outline: MAN, exact: true }) },
  ),
  feet: picture('foot', { x: -162, y: -385, active: false, life: 'shiver' }),
  remark: picture({ none: null, charged: 'charged', feet: 'ourTurn' }, { x: 60, y: 268 }),
  table: picture('table', { y: -40 }),
  steam: picture('steam', { y: -165, anchorY: 0, scale: 0, life: 'float' }),
  coat: picture({ soft: 'coat', frozen: 'coatFrozen' }, { x: -165, y: -318 }),
  tea: picture({ hot: 'match', frozen: 'teaFrozen' }, { y: -325 }),
  gloves: picture({ soft: 'scarf', frozen: 'scarfFrozen' }, { x: 165, y: -318 }),
});

/** The movements of a finger that warm the hands, in one touch or several. */
const MOVES = 85;

/**
 * "The heating is off and your hands are frozen. How do you get warm alone?" Rub the hands: all else is frozen too.
 * Then his feet come for their turn.
 */
export class LevelSorn5_24 extends SornLevel.on(scene) {
  openTouch() {
    const { radiator, man, figure, feet, remark, steam, coat, tea, gloves } = this;
    const sneeze = () => {
      if (man.picture === 'freezing') this.react(man, 'sneezing');
    };

    // It is cold.
    this.touch(radiator, { silent: true }, sneeze);

    let moves = 0;
    this.touch(figure, 'move', () => {
      moves += 1;
      steam.scale = 0.4 + (0.6 * moves) / MOVES;
      man.runIfIdle(wobble(1, 1));
      if (moves >= MOVES * 0.2) man.picture = moves < MOVES * 0.5 ? 'thawing' : 'tingling';
      if (man.picture === 'tingling') remark.picture = 'charged';
      if (moves < MOVES) return;
      this.right(man, 2.4);
      man.run('warm', set({ life: 'breathe' }));
      // His feet have seen it.
      feet.run(wait(0.6), show(), eased(moveTo({ y: -188 }, 0.5), 'out'));
      remark.run('none', wait(1.1), place({ x: -155, y: -62 }), 'feet');
    });
    this.touch(figure, 'lift', () => {}); // clicks
    this.decoy(figure, { on: 'tap', silent: true }, sneeze);
    this.drag([coat, tea, gloves], {
      missSound: 'click',
      missed: (_touch, thing) => {
        if (thing === tea) this.react(tea, 'frozen');
        else this.react(thing === coat ? coat : gloves, 'frozen');
        sneeze();
      },
    });
  }
}
