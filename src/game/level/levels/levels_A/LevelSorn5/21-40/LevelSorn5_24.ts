import { levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('停暖气了，手都冻僵了，一个人怎么取暖？', {
  room: picture('room', { y: -40 }),
  girl: picture(
    { freezing: 'girl1', sneezing: 'girlSneezing', thawing: 'girlThawing', warm: 'girl2' },
    { y: -80, life: 'shiver' },
  ),
  table: picture('table', { y: -40 }),
  steam: picture('steam', { y: -165, anchorY: 0, scale: 0, life: 'float' }),
  coat: picture({ soft: 'coat', frozen: 'coatFrozen' }, { x: -165, y: -318 }),
  match: picture({ lit: 'match', out: 'matchOut' }, { y: -338, rotation: 50 }),
  scarf: picture({ soft: 'scarf', frozen: 'scarfFrozen' }, { x: 165, y: -318 }),
});

/** The steps of the finger after which the hands are warm. */
const STEPS = 85;

/** "The heating is off and your hands are frozen. How do you get warm alone?" Rub the hands: all else is frozen too. */
export class LevelSorn5_24 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, steam, coat, match, scarf } = this;
    let steps = 0;
    const sneeze = () => {
      if (girl.picture === 'freezing') this.react(girl, 'sneezing');
    };

    this.touch(girl, 'move', () => {
      steps += 1;
      steam.scale = steps / STEPS;
      if (steps > STEPS / 3) girl.picture = 'thawing';
      if (steps < STEPS) return;
      this.right(girl);
      girl.picture = 'warm';
      girl.life = 'breathe';
    });
    this.touch(girl, 'lift', () => {}); // clicks
    this.decoy(girl, { on: 'tap', silent: true }, sneeze);
    this.drag([coat, match, scarf], {
      afterWin: false,
      missSound: 'click',
      missed: (_touch, thing) => {
        if (thing === match) this.react(match, 'out');
        else this.react(thing === coat ? coat : scarf, 'frozen');
        sneeze();
      },
    });
  }
}
