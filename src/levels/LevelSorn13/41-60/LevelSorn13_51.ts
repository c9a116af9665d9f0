import {
  bob,
  eased,
  label,
  levelScene,
  meet,
  moveTo,
  picture,
  pointsAt,
  Sorn13Level,
  squash,
  type Touch,
  together,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene(
  { title: '如何进入', nextLevel: '下一关' },
  {
    room: picture('room', { y: -40 }),
    screen: picture('screen', { y: 170 }),
    monster: picture('monster', { x: -45, y: 150, active: false }),
    stars: picture('stars', { x: -31, y: 189, active: false, life: 'flicker' }),
    sign: picture('bt', { x: -31, y: 189 }, { caption: label('上一关', { y: 4, fontSize: 50 }) }),
    table: picture('table', { x: 116, y: -335 }),
    boy: picture(
      { puzzled: 'boy', pouting: 'boyPouting', cheering: 'boyCheering', amazed: 'boyAmazed' },
      { x: -120, y: -210, life: 'breathe' },
    ),
    game: picture('game', { x: 118, y: -210 }),
    notReady: picture('notReady', { x: 126, y: 337, active: false }),
  },
);

/** The degrees from upside down within which the button counts as turned round. */
const TURNED_ROUND = 30;
/** A finger nearer to the button's middle than this many units pulls at it, and turns nothing. */
const HUB = 40;

/**
 * "How to get to / the next level?" Drag the words "next level" onto the button "previous level", and press it. Upside
 * down, 上 ("previous") looks like 下 ("next"): so the button can be turned round instead, or the whole phone.
 */
export class LevelSorn13_51 extends Sorn13Level.on(scene) {
  openTouch() {
    const { nextLevel, monster, stars, sign, caption, boy, game, notReady } = this;
    let renamed = false;
    let turnedRound = false;
    const pout = () => this.react(boy, 'pouting');
    const press = (touch: Touch) => {
      if (!renamed && !turnedRound) {
        this.wrong(touch);
        pout();
        return;
      }
      this.right(sign, 2.6);
      stars.active = true;
      // The monster of the next level hasn't expected anybody so soon.
      this.after(1, () => {
        stars.active = false;
        for (const part of renamed ? [sign, nextLevel] : [sign]) part.run(moveTo({ x: sign.x, y: 122 }, 0.2));
        monster.active = true;
        monster.run(moveTo({ x: monster.x, y: 205 }, 0.3));
        notReady.active = true;
        boy.picture = 'amazed';
      });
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
    const readAnew = () => {
      turnedRound = true;
      sign.rotation = 0;
      caption.text = '下一关';
    };
    let atHub = false;
    this.touch(sign, 'move', ({ x, y }) => {
      atHub = Math.hypot(x - sign.x, y - sign.y) < HUB;
    });
    this.turn(sign, {
      when: () => !renamed && !turnedRound && !atHub,
      turned: () => {
        if (!pointsAt(sign, 180, TURNED_ROUND)) return;
        readAnew();
        sign.runIfIdle(bob());
      },
    });
    this.touch(sign, { on: 'lift', silent: true }, () => sign.runAs('upright', turnTo(0, 0.15)));
    this.tilt(upsideDown, { silent: true }, () => {
      this.right(sign, 2);
      readAnew();
      stars.active = true;
      // He stands on his head to read it.
      boy.picture = 'cheering';
      boy.run(turnTo(180, 0.4));
      // What is down for the phone is down for the game, too.
      game.z = 1;
      game.run(wait(0.5), together(eased(moveTo({ x: 150, y: 288 }, 0.5), 'in'), turnTo(180, 0.5)), squash());
    });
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
      // Two words on top of each other can't be read.
      moved: () => {
        caption.opacity = meet(nextLevel, caption) ? 0 : 255;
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
