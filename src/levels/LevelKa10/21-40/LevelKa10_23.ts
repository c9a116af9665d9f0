import { area, KaLevel, levelScene, meet, middleOf, moveTo, picture, pulse, wait, wobble } from '#kit';

const scene = levelScene('把便条纸贴到冰箱上', {
  kitchen: picture('kitchen', { y: -40 }),
  // Anchored on the floor before it, to which a note slides down. It stands clear of a note that hangs at the honey.
  fridge: picture({ shut: 'icebox', open: 'iceboxOpen' }, { x: -148, y: -300, anchorY: -0.25, scale: 0.85 }),
  bear: picture(
    { waiting: 'role', pouting: 'bearPouting', curious: 'bearCurious', happy: 'bearHappy' },
    { x: 120, y: -190, life: 'breathe' },
  ),
  honey: picture(
    'snot',
    { x: 8, y: -166, anchorY: 1, life: 'sway' },
    { drip: area({ y: -66, width: 24, height: 40 }) },
  ),
  note: picture({ dry: 'paper', sticky: 'paperSticky' }, { x: -140, y: -355, rotation: -8, life: 'sway' }),
  remark: picture(
    { none: null, slips: 'slips', stuck: 'stuck', tacky: 'tacky', boast: 'boast', full: 'full' },
    { x: 118, y: 85 },
  ),
});

/**
 * "Stick the note on the fridge." Catch the bear's last drop of honey with it first: there is no other glue in the
 * kitchen. Nobody has looked into the fridge.
 */
export class LevelKa10_23 extends KaLevel.on(scene) {
  openTouch() {
    const { fridge, bear, honey, drip, note, remark } = this;
    const slipOff = () => {
      if (!honey.active) return;
      this.react(bear, 'pouting', 1.5);
      this.react(remark, 'slips', 1.5);
      bear.runIfIdle(pulse(1, 1.05));
    };
    this.touch(bear, () => {
      this.react(bear, honey.active ? 'pouting' : 'happy', 1.5);
      honey.runIfIdle(wobble());
    });
    let slides = false;
    const catchHoney = () => {
      honey.active = false;
      note.picture = 'sticky';
      bear.picture = 'curious';
      remark.picture = 'tacky';
    };
    this.touch(honey, () => this.react(remark, 'stuck'));
    this.drag(note, {
      when: () => !slides,
      moved: () => {
        if (honey.active && meet(note, drip)) catchHoney();
      },
      drop: (touch) => {
        // More than a corner of it.
        const onFridge = meet(middleOf(note, 0.75), fridge);
        if (onFridge && note.picture === 'sticky') {
          this.right(touch, 2.8);
          this.put(note, { x: fridge.x + 10, y: -40 }, 0.2);
          fridge.run(wait(1.4), 'open');
          bear.run('happy', wait(1.4), 'curious');
          remark.run('boast', wait(1.4), 'full');
        } else if (onFridge && note.y > fridge.y) {
          slides = true;
          note.run(moveTo({ y: fridge.y }, 0.5), () => {
            slides = false;
            this.wrong(note);
            slipOff();
          });
        } else this.reject(touch, note);
      },
    });
  }
}
