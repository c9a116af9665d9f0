import { hopTo, isTap, levelScene, moveTo, picture, set, show, turnBy, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('马上开演，怎样把主角叫上台？', {
  circus: picture('setting', { y: -40 }),
  director: picture(
    { worried: 'boy_1', happy: 'boy1Happy', tossed: 'directorTossed' },
    { x: -184, y: -128, life: 'breathe' },
  ),
  drummer: picture({ worried: 'girl_1', happy: 'girl1Happy' }, { x: -80, y: -108, life: 'breathe' }),
  shyGirl: picture('girl_2', { x: 200, y: -95, active: false }),
  usher: picture('boy_3', { x: 190, y: -105, life: 'breathe' }),
  star: picture('boy_2', { x: 62, y: -183, active: false, life: 'breathe' }),
  applicant: picture({ none: null, bear: 'bear', seal: 'seal' }, { x: 62, y: -170 }),
  bell: picture('bell', { x: 95, y: 330, anchorY: 1 }),
  remark: picture(
    {
      none: null,
      hurry: 'hurry',
      noAnswer: 'noAnswer',
      notHer: 'notHer',
      lunch: 'lunch',
      fishFirst: 'fishFirst',
      noFire: 'noFire',
      gently: 'gently',
    },
    { x: 60, y: 80 },
  ),
  extinguisher: picture('annihilator', { x: -205, y: -375 }),
  baseball: picture({ lying: 'baseball', taken: null }, { x: -20, y: -395 }),
  phone: picture('phone', { x: 190, y: -385 }),
  help: picture('help', { x: 172, y: 118, active: false }),
  diabolo: picture({ asBow: 'diabolo_1', spinning: 'diabolo_2' }, { x: 95, y: 322, scale: 0.8, life: 'sway' }),
});

/** How far the usher can be pushed aside, and from where on the girl behind him shows, in units. */
const FURTHEST = 45;
const SHOWS_GIRL = 40;

/** Where the diabolo dances above the star's head. */
const ON_STRING = { x: 62, y: -22 };

/**
 * "The show is about to begin. How do you call the star on stage?" Touch the diabolo: he can't resist its hum. The
 * poster shows what he is famous for. It is tied to the bell like a bow, and spins when that rings. The bell only calls
 * the circus bear, to lunch, and the ball a seal.
 */
export class LevelKa12_57 extends WriteLevel.on(scene) {
  openTouch() {
    const { star, director, drummer, shyGirl, usher, applicant, bell, remark } = this;
    const { extinguisher, baseball, phone, diabolo, help } = this;
    const props = [
      { thing: extinguisher, reply: 'noFire' },
      { thing: baseball, reply: 'fishFirst' },
      { thing: phone, reply: 'noAnswer' },
    ] as const;
    for (const { thing, reply } of props)
      this.clickTarget({
        elementNode: thing,
        singlePoint: true,
        limitedRange: 'visible',
        wrongCallback: () => {
          this.react(remark, reply, 2.2);
          if (thing !== baseball) return;
          this.react(applicant, 'seal', 2.2);
          this.react(baseball, 'taken', 2.2);
        },
      });
    bell.on('start', () => {
      if (this.gameOver) return;
      bell.runIfIdle(wobble(4, 12));
      diabolo.runIfIdle(turnBy(720, 0.8));
      this.react(applicant, 'bear', 2.2);
      this.react(remark, 'lunch', 2.2);
    });
    for (const one of [director, drummer])
      this.clickError({
        elementNode: one,
        wrongCallback: () => {
          this.react(remark, 'hurry');
          one.runIfIdle(wobble());
        },
      });

    const home = usher.x;
    this.clickTarget({
      elementNode: usher,
      singlePoint: true,
      moveY: false,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: home - FURTHEST, xMax: home },
      endType: 'crashCallback',
      moveCallback: () => {
        shyGirl.active = usher.x < home - SHOWS_GIRL;
        remark.picture = shyGirl.active ? 'notHer' : 'none';
      },
    });
    diabolo.on(['end', 'cancel'], (event) => {
      if (this.gameOver || isTap(event)) return;
      diabolo.runIfIdle(turnBy(360, 0.5));
      this.react(remark, 'gently', 2.2);
    });
    this.clickCallBack({
      elementNode: diabolo,
      endCallback: () => {
        this.right(usher, 3);
        remark.picture = 'none';
        drummer.picture = 'happy';
        diabolo.run('spinning', set({ life: undefined, scale: 1 }), hopTo(ON_STRING, 0.5, { height: 110 }));
        star.run(wait(0.3), show());
        // He can't leave anything on the ground, or anybody.
        baseball.run(wait(0.9), hopTo({ x: ON_STRING.x, y: ON_STRING.y + 80 }, 0.5, { height: 90 }));
        bell.run(wait(1.2), moveTo({ x: 184 }, 0.3));
        director.run('happy', wait(1.4), 'tossed', set({ z: 1 }));
        director.run(
          wait(1.4),
          hopTo({ x: ON_STRING.x, y: ON_STRING.y + 215 }, 0.5, { height: 40 }),
          set({ life: 'float' }),
        );
        help.run(wait(1.9), show());
      },
    });
  }
}
