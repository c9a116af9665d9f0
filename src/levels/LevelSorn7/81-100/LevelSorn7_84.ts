import {
  area,
  bob,
  firstMet,
  isTap,
  levelScene,
  mask,
  meet,
  moveTo,
  offer,
  picture,
  scaleTo,
  WriteLevel,
  wait,
} from '#kit';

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
          spear: picture({ bare: 'spear', loaded: 'fruitFork' }, { x: 12, y: 34 }),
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
  handle: area(
    { x: -150, y: -330, width: 250, height: 250 },
    { glass: picture('magnifier', { x: 22, y: -22 }), lens: area({ width: 54, height: 54 }) },
  ),
});

/** What she says about the harmless things, from the top of the case down. */
const ABOUT = ['banana', 'teddy', 'socks'] as const;
/** Where she holds the trident in the end, so that the open case is in sight. */
const IN_HER_HAND = { x: -10, y: -215 };
/** The radius of the lens. */
const LENS = 60;

/**
 * "Security check! What forbidden thing does she carry in her cello case?" Move the see-through glass over the case and
 * let go where it shows the trident. She has brought everything but the cello.
 */
export class LevelSorn7_84 extends WriteLevel.on(scene) {
  openTouch() {
    const { musician, celloCase, remark } = this;
    this.clickError({ elementNode: celloCase, wrongCallback: () => remark.runIfIdle(bob()) });
    celloCase.on('end', (event) => {
      if (this.gameOver || isTap(event)) return;
      this.react(musician, 'startled');
      this.react(remark, 'locked', 2);
    });
    this.clickMagnifier();
  }

  clickMagnifier() {
    const { musician, celloCase, view, banana, teddy, socks, spear, weaponPlace, remark, handle, lens } = this;
    this.clickTarget({
      elementNode: handle,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: () => this.drawCircleInMask(view, lens.toWorld({ x: 0, y: 0 }), LENS),
      endCallback: (event) => {
        if (!meet(lens, weaponPlace)) {
          // Looking into the case is free.
          if (isTap(event) || !meet(lens, celloCase)) this.wrong(event, 'click');
          if (isTap(event)) return offer(handle);
          if (!meet(lens, celloCase)) return;
          const seen = firstMet(lens, [banana, teddy, socks]);
          this.react(remark, seen ? (ABOUT[[banana, teddy, socks].indexOf(seen)] ?? 'nervous') : 'nervous', 2);
          return;
        }
        this.right(musician, 2.8);
        musician.picture = 'caught';
        remark.picture = 'caught';
        this.node.adopt(spear);
        spear.run(
          scaleTo(1.9, 0.3),
          () => {
            spear.picture = 'loaded';
          },
          bob(2),
          wait(0.3),
          moveTo(IN_HER_HAND, 0.2),
        );
        // With the case wide open, one sees what isn't in it.
        this.after(1.3, () => {
          view.circle({ x: 0, y: 0 }, 300);
          musician.picture = 'startled';
          remark.picture = 'forgotten';
        });
        handle.active = false;
      },
    });
  }
}
