import {
  fadeTo,
  hopTo,
  isTap,
  levelScene,
  picture,
  SornLevel,
  scaleTo,
  set,
  show,
  stir,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('有两杯水，一杯苦药，一杯洗脚水，你选哪杯？', {
  table: picture('table', { y: -40 }),
  fox: picture(
    { sly: 'foxSly', laughing: 'foxLaughing', beaten: 'foxBeaten', drinking: 'foxDrinking' },
    { y: 105, life: 'breathe' },
  ),
  waters: [-128, 128].map((x) => picture('water', { x, y: -203, opacity: 175 })),
  medicine: picture('drug', { x: -122, y: -295 }, { bitterFumes: picture('bitterFumes', { y: 170, life: 'sway' }) }),
  footBath: picture('pee', { x: 122, y: -295 }, { smellyFumes: picture('smellyFumes', { y: 170, life: 'float' }) }),
  tooBitter: picture('tooBitter', { x: -165, y: 190, active: false }),
  tooSmelly: picture('tooSmelly', { x: 160, y: 190, active: false }),
  lifted: picture('lifted', { x: -120, y: 235, active: false }),
  myRound: picture('myRound', { x: -135, y: 235, active: false }),
  sparkles: picture('sparkles', { x: -190, y: -150, active: false, life: 'flicker' }),
});

/**
 * "There are two glasses of water, one of bitter medicine, one from a foot bath. Which do you take?" Tap a glass of
 * water, and the foot bath is left for the fox: the list makes four glasses, not two, and the water stands behind the
 * others.
 */
export class LevelSorn17_282 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, waters, medicine, footBath, tooBitter, tooSmelly, lifted, myRound, sparkles } = this;

    this.drag([medicine, footBath], {
      within: 'middle',
      tap: 'drop',
      miss: 'wrong',
      missSound: 'click',
      missed: ({ event }, drink) => {
        this.react(fox, 'laughing');
        this.showBriefly(!isTap(event) ? lifted : drink === medicine ? tooBitter : tooSmelly);
      },
    });
    this.touch(fox, { silent: true }, () => this.react(fox, 'laughing', 1));
    for (const water of waters) stir(water);
    this.touch(waters, (touch, water) => {
      this.right(touch, 2.8);
      for (const drink of [...waters, medicine]) if (drink !== water) drink.run(fadeTo(0, 0.3));
      water.run(
        set({ z: 1, opacity: 255 }),
        together(hopTo({ x: -120, y: -280 }, 0.4, { height: 70 }), scaleTo(1.3, 0.4)),
      );
      sparkles.run(wait(0.4), show());
      // Somebody has to drink the rest.
      this.sendHome(footBath);
      fox.run('beaten', wait(1.1), 'drinking', wobble(3, 4));
      myRound.run(wait(1.1), show());
    });
  }
}
