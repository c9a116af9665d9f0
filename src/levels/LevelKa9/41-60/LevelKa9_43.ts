import {
  eased,
  hopBy,
  hopTo,
  isTap,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  type Point,
  picture,
  squash,
  stir,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** Where the bear lands: on the haystack. */
const LANDING = { x: -4, y: -150 };
/** Where the startled hen settles down again. */
const ON_HIS_HEAD = { x: 0, y: -15 };

/** Where she leaves him with her egg. */
const BESIDE_HIM = { x: 122, y: -232 };

/** Where the sun comes back from. */
const BESIDE_THE_CARD = { x: -520, y: 270 };

/** How the bear hangs from one balloon, on the right: how far from its first place, and at which angle. */
const ONE_ARMED = { x: 51, y: -79, rotation: -40 };
/** The units by which one balloon alone sinks under the bear's weight. */
const SINK = 30;
/** How close to a string a finger cuts it, and how close it only makes it quiver, in units. */
const CUTS = 18;
const QUIVERS = 70;
/** How far the bear is pulled down before that counts as an attempt, in units. */
const PULLED_DOWN = 60;

/** The way from a string's middle to its lower end, in the hand of the bear. */
const HALF_STRINGS = { sun: { x: 28, y: -56 }, cloud: { x: -27, y: -59 } };

/** How far `point` is from the straight way between `from` and `to`. */
const distanceToWay = (point: Point, from: Point, to: Point) => {
  const way = { x: to.x - from.x, y: to.y - from.y };
  const along = (point.x - from.x) * way.x + (point.y - from.y) * way.y;
  const share = Math.max(0, Math.min(1, along / (way.x ** 2 + way.y ** 2 || 1)));
  return Math.hypot(from.x + share * way.x - point.x, from.y + share * way.y - point.y);
};

const scene = levelScene('小熊飘在半空，帮它安全落地', {
  farm: picture('bg', { y: -40 }),
  haystack: picture('haystack', { x: -4, y: -320 }),
  hen: picture({ dozing: 'hen', startled: 'henStartled', proud: 'henProud' }, { x: 185, y: -370, life: 'breathe' }),
  sunBalloon: picture(
    { round: 'balloon_1', patched: 'sunPatched' },
    { x: -150, y: 270 },
    { sunString: picture({ whole: 'sunString', cut: 'sunStringCut' }, { x: 21.5, y: -122, springy: false }) },
  ),
  cloudBalloon: picture(
    'balloon_2',
    { x: 142, y: 260 },
    { cloudString: picture({ whole: 'cloudString', cut: 'cloudStringCut' }, { x: -22.5, y: -110, springy: false }) },
  ),
  bear: picture(
    { worried: 'bear', scared: 'bearScared', landed: 'bearLanded', balancing: 'bearBalancing' },
    { x: -4, y: 45, life: 'breathe' },
  ),
  bang: picture({ orange: 'bang', white: 'puff' }, { active: false }),
  egg: picture('egg', { x: -4, y: -43, active: false, springy: false }),
  hay: picture('flyingHay', { y: -200, active: false, life: 'float' }),
});

/**
 * "The bear hangs in mid-air. Bring it down safely." Pop the sun and the cloud, since both are balloons, or cut their
 * strings. Then the hen leaves her egg on his head.
 */
export class LevelKa9_43 extends KaLevel.on(scene) {
  openTouch() {
    const { haystack, hen, sunBalloon, cloudBalloon, sunString, cloudString, bear, bang, egg, hay } = this;
    const balloons: Node[] = [sunBalloon, cloudBalloon];
    /** The balloons that still carry the bear. */
    const carrying = new Set(balloons);
    // Pulled up towards him, the haystack only throws the hen off.
    stir(haystack);
    this.touch(haystack, 'move', () => {
      this.react(hen, 'startled', 1.2);
      hen.runIfIdle(hopBy({}, 0.6, { height: 130 }));
    });
    const letGo = (touch: Touch, balloon: Node) => {
      if (!carrying.delete(balloon)) return;
      if (carrying.size > 0) {
        this.react(bear, 'scared');
        const side = carrying.has(cloudBalloon) ? 1 : -1;
        const { x, y } = bear.startPos;
        const hanging = { x: x + side * ONE_ARMED.x, y: y + ONE_ARMED.y };
        bear.run(
          together(eased(moveTo(hanging, 0.5), 'backOut'), eased(turnTo(side * ONE_ARMED.rotation, 0.5), 'backOut')),
        );
        for (const left of carrying) left.run(eased(moveBy({ y: -SINK }, 0.5), 'backOut'));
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
      if (sunBalloon.active) return;
      // The sun doesn't put up with being thrown out of the sky.
      this.after(1.9, () => {
        sunBalloon.active = true;
        sunString.active = false;
        sunBalloon.picture = 'patched';
        sunBalloon.position = BESIDE_THE_CARD;
        sunBalloon.run(eased(moveTo(sunBalloon.startPos, 0.5), 'backOut'));
      });
    };
    this.touch(balloons, (touch, balloon) => {
      balloon.active = false;
      bang.picture = balloon === cloudBalloon ? 'white' : 'orange';
      bang.position = balloon.position;
      this.flash(bang, { active: true }, 0.25);
      letGo(touch, balloon);
    });

    const strings = [
      { string: sunString, balloon: sunBalloon, half: HALF_STRINGS.sun },
      { string: cloudString, balloon: cloudBalloon, half: HALF_STRINGS.cloud },
    ];
    /** The finger that has cut a string: it isn't judged as a pull at the bear. */
    let cutter: unknown;
    const cut = (touch: Touch) => {
      const before = { x: touch.x - touch.step.x, y: touch.y - touch.step.y };
      for (const { string, balloon, half } of strings) {
        if (!carrying.has(balloon)) continue;
        const middle = string.placeIn(this.node);
        // The lower end belongs to the hand of the bear.
        const distances = [-0.8, -0.5, -0.2, 0.1, 0.4].map((share) =>
          distanceToWay({ x: middle.x + share * half.x, y: middle.y + share * half.y }, before, touch),
        );
        const distance = Math.min(...distances);
        if (distance <= CUTS) {
          cutter = touch.event.finger;
          string.picture = 'cut';
          balloon.life = 'float';
          letGo(touch, balloon);
        } else if (distance <= QUIVERS) string.runIfIdle(wobble());
      }
    };
    this.touch([this.node, bear], { on: 'press', silent: true }, cut);
    this.touch([this.node, bear], 'move', cut);
    this.touch(bear, { on: 'lift', silent: true }, (touch) => {
      if (touch.event.finger === cutter) return;
      const { x, y } = touch.way;
      if (isTap(touch.event) || (-y >= PULLED_DOWN && -y > Math.abs(x))) this.wrong(touch);
      this.react(bear, 'scared');
      for (const thing of [bear, ...carrying]) {
        thing.runIfIdle(moveBy({ y: -30 }, 0.15), eased(moveBy({ y: 30 }, 0.35), 'out'));
      }
    });
  }
}
