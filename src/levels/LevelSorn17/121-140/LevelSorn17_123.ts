import { area, EarlySorn17Level, hopTo, levelScene, meet, moveBy, picture } from '#kit';

const scene = levelScene('没有指南针，点出指向南方的路牌', {
  riverbank: picture('riverbank', { y: -40 }),
  northSign: picture({ leafy: 'signLeafy', read: 'signNorth' }, { x: -160, y: -20 }),
  southSign: picture({ leafy: 'signHidden', read: 'signSouth' }, { x: 150, y: -40 }),
  // The part of the sign that the astronaut must leave clear.
  south: area({ x: 180, y: -30, width: 80, height: 210 }),
  stump: picture('stump', { x: -50, y: -315 }),
  owl: picture({ dozing: 'owl', teaching: 'owlTeaching' }, { x: -170, y: 125, life: 'breathe' }),
  astronaut: picture({ lost: 'boy', startled: 'boyStartled', glad: 'boyGlad' }, { x: 104, y: -10, life: 'breathe' }),
  rings: picture('rings', { x: -20, y: 235, active: false }),
  inTheWay: picture('inTheWay', { x: 70, y: 245, active: false }),
  fright: picture('fright', { y: 225, active: false }),
  behindMe: picture('behindMe', { x: -30, y: 250, active: false }),
  swallows: picture('swallows', { x: -60, y: 320, active: false, life: 'float' }),
});

/**
 * "No compass: tap the sign that points south." The stump's rings are wide on the right, and that sign is behind the
 * astronaut. Drag him away, which startles him, and then tap it.
 */
export class LevelSorn17_123 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { northSign, southSign, south, stump, owl, astronaut, rings, inTheWay, fright, behindMe, swallows } = this;
    const teach = () => {
      inTheWay.active = false;
      fright.active = false;
      this.react(owl, 'teaching', 2.5);
      this.showBriefly(rings, 2.5);
    };

    this.touch([southSign, south], (touch) => {
      rings.active = false;
      fright.active = false;
      if (meet(astronaut, south)) {
        this.showBriefly(inTheWay);
        return;
      }
      this.right(touch);
      astronaut.picture = 'glad';
      astronaut.run(hopTo({ x: -30, y: -10 }, 0.4, { height: 50 }));
      southSign.picture = 'read';
      behindMe.active = true;
      swallows.active = true;
      swallows.run(moveBy({ x: 190 }, 1));
    });
    this.touch(northSign, { silent: true }, () => {
      northSign.picture = 'read';
    });
    this.touch(owl, { silent: true }, teach);
    this.decoy(stump, teach);
    const startle = () => {
      this.react(astronaut, 'startled');
      rings.active = false;
      inTheWay.active = false;
      this.showBriefly(fright);
    };
    this.drag(astronaut, {
      within: 'middle',
      tap: (touch) => {
        this.wrong(touch, 'click');
        startle();
      },
      drop: startle,
    });
  }
}
