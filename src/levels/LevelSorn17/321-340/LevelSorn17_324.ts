import { area, label, levelScene, moveBy, picture, row, SornLevel, stir, WHITE, wobble } from '#kit';

const WRITING = { y: 197, fontSize: 66, tint: WHITE } as const;

/** The opacity of the "无" at the start, of 255: its chalk is half gone already, so it looks easy to rub off. */
const WORN = 185;

const scene = levelScene('太危险了，前面是悬崖！快提醒小兔', {
  sky: picture('sky', { y: -40 }),
  sign: picture('sign', { y: 20 }),
  ahead: label('前方', WRITING),
  no: label('无', { ...WRITING, opacity: WORN }),
  danger: label('危险', WRITING),
  chalkArea: area({ y: 197, width: 110, height: 130 }),
  mountain: picture('mountain', { x: -82, y: -319 }),
  car: picture({ merry: 'car', carefree: 'carSinging', braking: 'carBraking' }, { x: -130, y: -133, life: 'breathe' }),
  remark: picture({ reading: 'reading', ignoring: 'ignoring', braking: 'phew' }, { x: -110, y: 12, life: 'float' }),
});

/** "Too dangerous: a cliff ahead! Warn the rabbit." Rub the "无" off the sign, and it no longer says "no danger". */
export class LevelSorn17_324 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    row([this.ahead, this.no, this.danger]);
  }

  openTouch() {
    const { sign, no, chalkArea, mountain, car, remark } = this;
    stir(car);
    this.decoy([mountain, car, sign], 'tap', () => {
      this.react(car, 'carefree');
      this.react(remark, 'ignoring');
      car.runIfIdle(wobble(2, 3));
    });
    this.touch(chalkArea, { silent: true }, () => no.runIfIdle(wobble()));
    this.rubAway(no, { where: chalkArea }, () => {
      this.right(no);
      car.picture = 'braking';
      car.run(moveBy({ x: 40 }, 0.25), moveBy({ x: -60 }, 0.3));
      remark.picture = 'braking';
    });
  }
}
