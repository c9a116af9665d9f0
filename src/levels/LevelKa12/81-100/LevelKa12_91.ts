import { area, bob, levelScene, meetAlone, picture, pulse, show, WriteLevel, wait } from '#kit';

/** What shows of the sister's face beside the lady's hat. */
const BESIDE_HAT = [
  [-27, 25],
  [28, 25],
  [28, -25],
  [0, -25],
  [-6, -5],
  [-14, 9],
] as const;

const scene = levelScene('后排有人看不到演出，怎么办？', {
  park: picture('park', { y: -40 }),
  grandpa: picture({ watching: 'boy_2', dodging: 'grandpaDodging' }, { x: -185, y: -70, life: 'breathe' }),
  sister: picture({ sad: 'girl_5', thrilled: 'girl_4' }, { x: 75, y: -125, life: 'breathe' }),
  kid: picture('boy_3', { x: 185, y: -150, active: false, life: 'breathe' }),
  boy: picture({ watching: 'boy_1', shrugging: 'boyShrugging' }, { x: -180, y: -322, life: 'breathe' }),
  lady: picture({ watching: 'girl_1', unhatted: 'hatOff', moved: 'moved' }, { x: 55, y: -235, life: 'breathe' }),
  sistersFace: area({ x: 122, y: -57, width: 56, height: 50, outline: BESIDE_HAT, exact: true }),
  auntie: picture(
    { watching: 'girl_3', startled: 'girl_2' },
    { x: 185, y: -285, life: 'breathe', emptyCorners: { upperLeft: [50, 45] } },
  ),
  plea: picture('plea', { x: 75, y: 90, life: 'float' }),
  thanks: picture('dialogue', { x: 95, y: 90, active: false, life: 'float' }),
  moving: picture('moving', { x: -60, y: 175, active: false }),
  full: picture('full', { x: 110, y: 165, active: false }),
  nesting: picture('nesting', { x: 60, y: 120, active: false }),
});

/**
 * "Somebody in the back row can't see the show. What now?" Slide the lady with the sun hat to the left, beside the boy:
 * nobody stands behind that place. The hat has to stay on: a hen broods under it, and isn't pleased to be moved.
 */
export class LevelKa12_91 extends WriteLevel.on(scene) {
  openTouch() {
    const { grandpa, sister, sistersFace, kid, boy, auntie, lady, plea, thanks, moving, full, nesting } = this;
    this.clickTarget({
      elementNode: boy,
      singlePoint: true,
      limitedRange: 'default',
      wrongCallback: () => this.react(boy, 'shrugging'),
    });
    this.clickCallBack({ elementNode: grandpa, endCallback: () => this.react(grandpa, 'dodging', 1) });
    this.clickCallBack({
      elementNode: auntie,
      endCallback: () => {
        auntie.picture = 'startled';
        auntie.x -= 25;
        kid.active = true;
      },
    });
    this.clickTarget({
      elementNode: lady,
      singlePoint: true,
      limitedRange: 'default',
      moveY: false,
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(lady, boy),
      wrongCallback: ({ point, start }) => {
        if (point.x - start.x > Math.abs(point.y - start.y)) {
          this.showBriefly(full);
          return;
        }
        this.react(lady, 'unhatted');
        this.showBriefly(nesting);
        this.flash(plea, { active: false }, 2);
      },
      endCallback: (event) => {
        this.right(event, 2.8);
        this.moveTargetTo(lady, { x: boy.x + 120, y: lady.y });
        sister.x += 20;
        sister.run('thrilled', bob(3));
        plea.active = false;
        thanks.active = true;
        lady.run(wait(1.5), 'moved', bob(2));
        moving.run(wait(1.5), show(), pulse());
      },
    });
    // She hops to see over the hat.
    for (const part of [sister, sistersFace])
      this.clickCallBack({ elementNode: part, endCallback: () => sister.runIfIdle(bob(2, 60)) });
  }
}
