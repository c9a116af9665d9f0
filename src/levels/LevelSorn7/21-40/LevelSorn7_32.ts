import {
  bob,
  distance,
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('后羿射的是月饼还是月亮？', {
  hills: picture('hills', { y: -40 }),
  sun: picture({ hiding: 'sunlight', hit: 'sunHit' }, { x: 116, y: 222 }),
  mooncake: picture({ whole: 'cake', bitten: 'cakeBitten' }, { x: -120, y: 225, life: 'float' }),
  moon: picture({ asleep: 'moon', munching: 'moonMunching' }, { x: 62, y: 168, life: 'breathe' }),
  fairy: picture({ smiling: 'girl', shy: 'fairyShy', feasting: 'fairyFeasting' }, { x: 125, y: -180, life: 'breathe' }),
  heart: picture('heart', { x: 185, y: 20, active: false, life: 'float' }),
  archer: picture(
    { boasting: 'boy', puzzled: 'archerPuzzled', aiming: 'archerAiming', proud: 'archerProud' },
    { x: -125, y: -170, life: 'breathe' },
  ),
  arrow: picture('arrow', { x: -45, y: -65, active: false }),
});

/** Where the moon nibbles at the mooncake. */
const AT_THE_CAKE = { x: -42, y: 108 };
/** Where the moon makes way to, between the two people. */
const ASIDE = { x: 0, y: 40 };
/** Where the mooncake drops into the fairy's hands. */
const IN_HER_HANDS = { x: 125, y: -160 };

/** "Did Hou Yi shoot at the mooncake or the moon?" Tap the sun, whose rays show behind the moon: the legend says so. */
export class LevelSorn7_32 extends WriteLevel.on(scene) {
  openTouch() {
    const { sun, moon, mooncake, fairy, heart, archer, arrow } = this;
    const wonder = () => this.react(archer, 'puzzled');
    const shoot = () => {
      this.right({ x: 0, y: 60 }, 2.2);
      moon.run(together(moveTo(ASIDE, 0.2), scaleTo(0.7, 0.2)));
      archer.run('aiming', wait(0.35), 'proud', wait(0.2), bob(2));
      arrow.run(wait(0.35), show(), moveTo(sun, 0.2), hide());
      sun.run(wait(0.55), 'hit');
      // Nobody shot at the mooncake, so somebody can have it.
      mooncake.z = 1;
      mooncake.run(wait(0.7), hopTo(IN_HER_HANDS, 0.5, { height: 50 }), hide());
      heart.run(wait(1.2), hide());
      fairy.run(wait(1.2), 'feasting', bob(2));
    };

    this.clickError({
      elementNode: mooncake,
      wrongCallback: () => {
        mooncake.runIfIdle(wobble());
        wonder();
      },
    });
    this.clickError({ elementNode: archer, wrongCallback: wonder });
    this.clickTarget({
      elementNode: moon,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          // Both are round: in some corners of the moon's box, the sun shows.
          const at = this.node.fromWorld(event.point);
          if (distance(moon, at) > moon.width / 2 && distance(sun, at) < sun.width / 2) return shoot();
          this.wrong(event, 'click');
          wonder();
          return;
        }
        if (!meet(middleOf(moon, 0.5), mooncake)) return;
        moon.run(moveTo(AT_THE_CAKE, 0.2));
        mooncake.picture = 'bitten';
        this.react(moon, 'munching');
      },
    });
    this.clickCallBack({
      elementNode: fairy,
      endCallback: (event) => {
        heart.active = true;
        this.react(fairy, 'shy');
        this.wrong(event);
      },
    });
    this.clickCallBack({ elementNode: sun, endCallback: shoot });
  }
}
