import { bob, label, levelScene, meet, picture, Sorn13Level, type Touch, wobble } from '#kit';

const scene = levelScene(
  { title: '如何进入', nextLevel: '下一关' },
  {
    room: picture('room', { y: -40 }),
    screen: picture('screen', { y: 170 }),
    stars: picture('stars', { x: -31, y: 189, active: false, life: 'flicker' }),
    sign: picture('bt', { x: -31, y: 189 }, { caption: label('上一关', { y: 4, fontSize: 50 }) }),
    table: picture('table', { x: 116, y: -335 }),
    boy: picture(
      { puzzled: 'boy', pouting: 'boyPouting', cheering: 'boyCheering' },
      { x: -120, y: -210, life: 'breathe' },
    ),
    game: picture('game', { x: 118, y: -210 }),
  },
);

/** "How to get to / the next level?" Drag the words "next level" onto the button "previous level", and press it. */
export class LevelSorn13_51 extends Sorn13Level.on(scene) {
  openTouch() {
    const { nextLevel, stars, sign, caption, boy, game } = this;
    let renamed = false;
    const pout = () => this.react(boy, 'pouting');
    const press = (touch: Touch) => {
      if (!renamed) {
        this.wrong(touch);
        pout();
        return;
      }
      this.right(sign);
      stars.active = true;
      boy.picture = 'cheering';
      // If another finger still holds him, he goes home first.
      this.after(0.2, () => boy.run(bob()));
    };

    this.drag([game, boy], {
      tap: 'drop',
      missed: (_touch, thing) => {
        thing.runIfIdle(wobble(1));
        pout();
      },
    });
    this.touch(sign, press);
    nextLevel.z = 1;
    this.drag(nextLevel, {
      // The words lie over the button, so a tap on them presses it.
      tap: (touch) => {
        if (!renamed) {
          nextLevel.runIfIdle(wobble());
          return;
        }
        this.play('click');
        press(touch);
      },
      drop: () => {
        renamed = meet(nextLevel, caption);
        caption.active = !renamed;
        if (renamed) this.put(nextLevel, sign);
        else this.sendHome(nextLevel);
      },
    });
  }
}
