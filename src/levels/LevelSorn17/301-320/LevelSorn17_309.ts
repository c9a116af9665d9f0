/*
 * Hides a shrunken ant among crumbs and lets the player search with a magnifier. While it is
 * dragged, its lens is compared with the cake and the ant; reaching the ant solves the level at
 * once, without waiting for the finger to lift. The other things only make the girl or the spider
 * react.
 */
import { area, bob, hopBy, levelScene, meet, moveTo, picture, place, SornLevel, show, wait, wobble } from '#kit';

/** The middle of the lens, from the middle of the magnifier. */
const LENS = { x: -34, y: 34 };

/**
 * At 0.13 the ant's size of 88 comes to about 11, between a crumb's 9 and 15. The lens is a child
 * of the magnifier and so travels with it; the cake's area lies over the cake in the picnic
 * drawing.
 */
const scene = levelScene('小蚂蚁来偷点心了，找到它', {
  forest: picture('forest', { y: -40 }),
  girl: picture(
    { puzzled: 'girl', dizzy: 'girlDizzy', inTheDark: 'girlInTheDark', hungry: 'girlHungry', cheering: 'girlCheering' },
    { x: -105, y: 150, life: 'breathe' },
  ),
  telescope: picture('telescope1', { x: 130, y: 120, scaleX: -1 }),
  picnic: picture('picnic', { y: -110 }, { cake: area({ x: -115, y: 5, width: 90, height: 90 }) }),
  ant: picture('ant', { x: 100, y: -90, scale: 0.13, life: 'shiver' }),
  spider: picture('spider', { x: -30, y: -62, life: 'breathe' }),
  eightLegs: picture('eightLegs', { x: 45, y: 40, active: false }),
  binoculars: picture('telescope2', { x: 170, y: -290 }),
  sunglasses: picture('sunglass', { x: 70, y: -390 }),
  magnifier: picture('magnifier', { x: -115, y: -326 }, { lens: area({ ...LENS, width: 90, height: 90 }) }),
  tooSmall: picture('tooSmall', { x: 60, y: 290, active: false }),
  porters: [35, 165].map((x) => picture('porter', { x, y: -105, active: false })),
  caught: picture({ pretending: 'caught', carried: 'carried' }, { x: 40, y: 25, active: false }),
});

/**
 * "A little ant is stealing the snacks. Find it." Move the magnifier over the crumbs: one of them has legs. The insect
 * in full view is a spider.
 */
export class LevelSorn17_309 extends SornLevel.on(scene) {
  openTouch() {
    const {
      spider,
      eightLegs,
      girl,
      telescope,
      picnic,
      cake,
      ant,
      binoculars,
      sunglasses,
      magnifier,
      lens,
      tooSmall,
      porters,
      caught,
    } = this;
    this.touch(girl, { silent: true }, () => this.react(girl, 'hungry', 1));
    this.decoy([telescope, binoculars], () => {
      girl.runIfIdle(wobble(3, 5));
      this.react(girl, 'dizzy');
    });
    this.decoy(sunglasses, () => this.react(girl, 'inTheDark'));
    // The hop is skipped while the spider is still moving, but the bubble is shown at each touch.
    this.touch(spider, { silent: true }, () => {
      spider.runIfIdle(hopBy({}, 0.5, { height: 45, hops: 2 }));
      this.showBriefly(eightLegs);
    });
    const find = () => {
      // The spider's bubble may still be open, and the ant's appears in nearly the same place.
      eightLegs.active = false;
      ant.scale = 1;
      this.right(ant, 2.8);
      // It claims to be a crumb, and its fellows believe it.
      magnifier.run(moveTo({ x: ant.x - LENS.x, y: ant.y - LENS.y }, 0.2), wait(1.1), moveTo(magnifier.startPos, 0.2));
      caught.run(show(), wait(1.3), 'carried', place({ x: 70, y: -205 }));
      girl.run('cheering', bob(), wait(0.7), 'dizzy');
      spider.run(wait(1.3), moveTo({ y: -28 }, 0.3)); // out of their way
      ant.run(wait(1.3), moveTo({ y: -30 }, 0.3));
      for (const porter of porters) porter.run(wait(1.3), show());
    };
    this.touch(picnic, { on: 'tap', silent: true }, (touch) => {
      girl.runIfIdle(wobble(3, 5));
      this.react(girl, touch.over(cake) ? 'hungry' : 'dizzy');
      // Beside the cake a tap lands among the crumbs, so she complains that they are too small.
      if (!touch.over(cake)) this.showBriefly(tooSmall);
    });
    this.drag(magnifier, {
      within: 'middle',
      moved: () => {
        // Passing over the cake only makes her hungry; the search goes on.
        if (meet(cake, lens)) this.react(girl, 'hungry', 1);
        if (meet(ant, lens)) find();
      },
      missSound: 'click',
    });
  }
}
