import { area, eased, label, levelScene, moveBy, picture, row, SornLevel, stir, WHITE, wobble } from '#kit';

const WRITING = { y: 197, fontSize: 66, tint: WHITE } as const;

/** The blackboard and its post, without the sky beside the post. */
const SIGN = [
  [-218, 272],
  [219, 272],
  [219, 97],
  [100, 97],
  [100, -272],
  [20, -272],
  [20, 97],
  [-218, 97],
] as const;

const scene = levelScene('太危险了，前面是悬崖！快提醒小兔', {
  sky: picture('sky', { y: -40 }),
  sign: picture('sign', { y: 20, outline: SIGN, exact: true }),
  ahead: label('前方', WRITING),
  no: label('无', WRITING),
  danger: label('危险', WRITING),
  smear: picture('smear', { y: 197, opacity: 0 }),
  chalkArea: area({ y: 197, width: 72, height: 130 }),
  mountain: picture('mountain', { x: -82, y: -319 }),
  car: picture(
    { merry: 'car', carefree: 'carSinging', braking: 'carBraking', safe: 'carSafe' },
    { x: -130, y: -133, life: 'breathe' },
  ),
  bird: picture('bird', { x: 165, y: -60, life: 'float' }),
  shout: picture('shout', { x: 150, y: 55, active: false }),
  remark: picture({ reading: 'reading', ignoring: 'ignoring', braking: 'phew' }, { x: -110, y: 12, life: 'float' }),
});

/** The opacity with which the first stroke wipes over the word. The word itself fades too slowly to be seen. */
const FIRST_WIPE = 90;
/** How far the car rolls on, in units. It halts before the edge. */
const BRAKING_DISTANCE = 82;

/** "Too dangerous: a cliff ahead! Warn the rabbit." Rub the "无" off the sign, and it no longer says "no danger". */
export class LevelSorn17_324 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    row([this.ahead, this.no, this.danger]);
  }

  openTouch() {
    const { sign, no, smear, chalkArea, mountain, car, bird, shout, remark } = this;
    stir(car);
    const ignore = () => {
      this.react(car, 'carefree');
      this.react(remark, 'ignoring');
      car.runIfIdle(wobble(2, 3));
    };
    this.decoy([mountain, car, sign], 'tap', ignore);
    // However loud the warning is, he believes what is written.
    const warn = () => {
      bird.runIfIdle(wobble(3, 8));
      this.showBriefly(shout);
      ignore();
    };
    this.drag(bird, { tap: warn, miss: 'home', missed: warn });
    this.touch(chalkArea, { silent: true }, () => no.runIfIdle(wobble()));
    const wipe = (share: number) => {
      smear.opacity = FIRST_WIPE + (255 - FIRST_WIPE) * share;
    };
    this.rubAway(no, { where: chalkArea, progress: wipe }, () => {
      this.right(no, 2.4);
      const brake = () => eased(moveBy({ x: BRAKING_DISTANCE }, 0.8), 'out');
      car.run('braking', brake(), 'safe', wobble(1, 3));
      remark.run('braking', brake());
    });
  }
}
