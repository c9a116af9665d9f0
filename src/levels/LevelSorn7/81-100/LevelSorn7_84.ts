import { area, bob, isTap, levelScene, mask, meet, offer, picture, scaleTo, WriteLevel, wait } from '#kit';

const scene = levelScene('过安检啦！她的琴盒里藏了什么违禁品？', {
  airport: picture('airport', { y: -40 }),
  musician: picture(
    { whistling: 'girl1', caught: 'musicianCaught', startled: 'musicianStartled' },
    { x: -120, y: -90, life: 'breathe' },
  ),
  celloCase: picture(
    'girl2',
    { x: 105, y: -95, springy: false },
    {
      view: mask(
        {},
        {
          lining: picture('lining'),
          banana: picture('banana', { x: 0, y: 140 }),
          teddy: picture('teddy', { x: -30, y: -40 }),
          socks: picture('socks', { x: 42, y: -140 }),
          spear: picture({ bare: 'spear', forbidden: 'spearForbidden' }, { x: 12, y: 34 }),
        },
      ),
    },
  ),
  weaponPlace: area({ x: 117, y: -61, width: 90, height: 90 }),
  remark: picture(
    {
      innocent: 'innocent',
      nervous: 'nervous',
      locked: 'locked',
      banana: 'aboutBanana',
      teddy: 'aboutTeddy',
      socks: 'aboutSocks',
      caught: 'caught',
      forgotten: 'forgotten',
    },
    { x: -110, y: 165, life: 'float' },
  ),
  handle: picture(
    'magnifier',
    // Anchored in the middle of the lens.
    { x: -150, y: -330, anchorX: 0.385, anchorY: 0.615 },
    { lens: area({ width: 54, height: 54 }) },
  ),
});

/** The harmless things, and what she says about them. */
const HARMLESS = ['banana', 'teddy', 'socks'] as const;
/** The radius of the lens. */
const LENS = 60;

/**
 * "Security check! What forbidden thing does she carry in her cello case?" Move the see-through glass over the case and
 * let go where it shows the trident. She has brought everything but the cello.
 */
export class LevelSorn7_84 extends WriteLevel.on(scene) {
  openTouch() {
    const { musician, celloCase, remark } = this;
    const startle = () => this.react(musician, 'startled');
    musician.on('start', startle);
    this.clickError({
      elementNode: celloCase,
      wrongCallback: () => {
        startle();
        this.react(remark, 'locked');
      },
    });
    this.clickMagnifier();
  }

  clickMagnifier() {
    const { musician, celloCase, view, spear, weaponPlace, remark, handle, lens } = this;
    this.clickTarget({
      elementNode: handle,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: () => this.drawCircleInMask(view, lens.toWorld({ x: 0, y: 0 }), LENS),
      endCallback: (event) => {
        if (!meet(lens, weaponPlace)) {
          this.wrong(event, 'click');
          if (isTap(event)) offer(handle);
          if (meet(lens, celloCase)) this.react(remark, HARMLESS.find((thing) => meet(lens, this[thing])) ?? 'nervous');
          return;
        }
        this.right(musician, 2.8);
        handle.active = false;
        this.node.adopt(spear);
        spear.run(scaleTo(1.35, 0.3), 'forbidden', bob(2));
        // With the case wide open, one sees what isn't in it.
        view.run(wait(1.3), () => view.circle({ x: 0, y: 0 }, 300));
        musician.run('caught', wait(1.3), 'startled');
        remark.run('caught', wait(1.3), 'forgotten');
      },
    });
  }
}
