import { area, KaLevel, levelScene, meet, middleOf, moveTo, picture, pulse, stir, wobble } from '#kit';

const scene = levelScene('把便条纸贴到冰箱上', {
  kitchen: picture('kitchen', { y: -40 }),
  // Anchored on the floor before it, to which a note slides down.
  fridge: picture('icebox', { x: -130, y: -300, anchorY: -0.15 }),
  kid: picture(
    { sniffling: 'role', sneezing: 'kidSneezing', relieved: 'kidRelieved', happy: 'kidHappy' },
    { x: 130, y: -190, life: 'breathe' },
  ),
  snot: picture(
    'snot',
    { x: 139, y: -124, anchorY: 1, life: 'sway' },
    { drip: area({ y: -47, width: 40, height: 70 }) },
  ),
  note: picture({ dry: 'paper', sticky: 'paperSticky' }, { x: -140, y: -355, rotation: -8, life: 'sway' }),
  remark: picture({ none: null, sneeze: 'sneeze', stuck: 'stuck', tacky: 'tacky', boast: 'boast' }, { x: 125, y: 75 }),
});

/** "Stick the note on the fridge." Wipe the kid's runny nose with it first: there is no other glue in the kitchen. */
export class LevelKa10_23 extends KaLevel.on(scene) {
  openTouch() {
    const { fridge, kid, snot, drip, note, remark } = this;
    const sneeze = () => {
      if (!snot.active) return;
      this.react(kid, 'sneezing', 0.9);
      this.react(remark, 'sneeze', 0.9);
      kid.runIfIdle(pulse(1, 1.05));
    };
    this.touch([kid, snot], () => snot.runIfIdle(wobble()));
    stir(snot);
    this.touch(snot, 'move', () => this.react(remark, 'stuck'));
    this.drag(note, {
      when: () => !note.busy,
      moved: () => {
        if (!snot.active || !meet(note, drip)) return;
        snot.active = false;
        note.picture = 'sticky';
        kid.picture = 'relieved';
        remark.picture = 'tacky';
      },
      drop: (touch) => {
        const onFridge = meet(middleOf(note, 0.7), fridge);
        if (onFridge && note.picture === 'sticky') {
          this.right(touch, 2);
          this.put(note, { x: fridge.x + 10, y: -40 }, 0.2);
          kid.picture = 'happy';
          remark.picture = 'boast';
        } else if (onFridge && note.y > fridge.y) {
          note.run(moveTo({ y: fridge.y }, 0.5), () => {
            this.wrong(note);
            sneeze();
          });
        } else this.reject(touch, note);
      },
    });
  }
}
