import {
  eased,
  hopBy,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  picture,
  squash,
  stir,
  together,
  turnTo,
  wait,
} from '#kit';

/** Where the bear lands: on the haystack. */
const LANDING = { x: -4, y: -150 };
/** Where the startled hen settles down again. */
const ON_HIS_HEAD = { x: 0, y: -15 };

/** Where she leaves him with her egg. */
const BESIDE_HIM = { x: 122, y: -232 };

/** How the bear hangs from one balloon, on the right: how far from its first place, and at which angle. */
const ONE_ARMED = { x: 51, y: -79, rotation: -40 };
/** The units by which one balloon alone sinks under the bear's weight. */
const SINK = 30;

const scene = levelScene('小熊飘在半空，帮它安全落地', {
  farm: picture('bg', { y: -40 }),
  haystack: picture('haystack', { x: -4, y: -320 }),
  hen: picture({ dozing: 'hen', startled: 'henStartled', proud: 'henProud' }, { x: 185, y: -370, life: 'breathe' }),
  sunBalloon: picture('balloon_1', { x: -150, y: 270 }, { sunString: picture('sunString', { x: 21.5, y: -122 }) }),
  cloudBalloon: picture(
    'balloon_2',
    { x: 142, y: 260 },
    { cloudString: picture('cloudString', { x: -22.5, y: -110 }) },
  ),
  bear: picture(
    { worried: 'bear', scared: 'bearScared', landed: 'bearLanded', balancing: 'bearBalancing' },
    { x: -4, y: 45, life: 'breathe' },
  ),
  bang: picture({ orange: 'bang', white: 'puff' }, { active: false }),
  egg: picture('egg', { x: -4, y: -43, active: false, springy: false }),
  hay: picture('flyingHay', { y: -200, active: false, life: 'float' }),
});

/** "The bear hangs in mid-air. Bring it down safely." Pop the sun and the cloud: both are balloons. */
export class LevelKa9_43 extends KaLevel.on(scene) {
  openTouch() {
    const { haystack, hen, sunBalloon, cloudBalloon, bear, bang, egg, hay } = this;
    const balloons: Node[] = [sunBalloon, cloudBalloon];
    // Pulled up towards him, the haystack only throws the hen off.
    stir(haystack);
    this.touch(haystack, 'move', () => {
      this.react(hen, 'startled', 1.2);
      hen.runIfIdle(hopBy({}, 0.6, { height: 130 }));
    });
    this.decoy(bear, () => {
      this.react(bear, 'scared');
      for (const thing of [bear, ...balloons]) {
        thing.runIfIdle(moveBy({ y: -30 }, 0.15), eased(moveBy({ y: 30 }, 0.35), 'out'));
      }
    });
    this.touch(balloons, (touch, balloon) => {
      balloon.active = false;
      bang.picture = balloon === cloudBalloon ? 'white' : 'orange';
      bang.position = balloon.position;
      this.flash(bang, { active: true }, 0.25);
      if (balloons.some(({ active }) => active)) {
        this.react(bear, 'scared');
        const side = cloudBalloon.active ? 1 : -1;
        const { x, y } = bear.startPos;
        const hanging = { x: x + side * ONE_ARMED.x, y: y + ONE_ARMED.y };
        bear.run(
          together(eased(moveTo(hanging, 0.5), 'backOut'), eased(turnTo(side * ONE_ARMED.rotation, 0.5), 'backOut')),
        );
        for (const left of balloons) left.run(eased(moveBy({ y: -SINK }, 0.5), 'backOut'));
        return;
      }
      this.right(touch, 3.4);
      bear.stopRuns();
      bear.picture = 'scared';
      const land = () => {
        bear.picture = 'landed';
        hay.active = true;
        hen.picture = 'startled';
        // The softest place that is left is his head.
        hen.run(hopTo(ON_HIS_HEAD, 0.6, { height: 90 }), () => {
          hen.picture = 'dozing';
          // Now there is somebody else up there who has to come down safely.
          hen.run(
            wait(0.5),
            squash(),
            () => {
              egg.active = true;
              hen.picture = 'proud';
              bear.picture = 'balancing';
            },
            hopTo(BESIDE_HIM, 0.5, { height: 70 }),
          );
        });
      };
      bear.run(together(eased(moveTo(LANDING, 0.5), 'in'), turnTo(0, 0.5)), land, squash());
    });
  }
}
