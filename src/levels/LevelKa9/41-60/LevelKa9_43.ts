import {
  eased,
  hopBy,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  on,
  picture,
  set,
  show,
  squash,
  stir,
  type Touch,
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

/** Where the sun comes back from. */
const BESIDE_THE_CARD = { x: -520, y: 270 };

/** How the bear hangs from one balloon, on the right: how far from its first place, and at which angle. */
const ONE_ARMED = { x: 51, y: -79, rotation: -40 };
/** The units by which one balloon alone sinks under the bear's weight. */
const SINK = 30;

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
  request: picture('request', { x: 152, y: -130, active: false }),
});

/**
 * "The bear hangs in mid-air. Bring it down safely." Pop the sun and the cloud, since both are balloons, or cut their
 * strings. Then the hen leaves her egg on his head.
 */
export class LevelKa9_43 extends KaLevel.on(scene) {
  openTouch() {
    const { haystack, hen, sunBalloon, cloudBalloon, sunString, cloudString, bear, bang, egg, request, hay } = this;
    const balloons: Node[] = [sunBalloon, cloudBalloon];
    /** The balloons that still carry the bear. */
    const carrying = new Set(balloons);
    const startle = () => {
      this.react(hen, 'startled', 1.2);
      hen.runIfIdle(hopBy({}, 0.6, { height: 130 }));
    };
    this.touch(hen, startle);
    // Pulled up towards the bear, the haystack only throws the hen off.
    stir(haystack);
    this.touch(haystack, 'move', startle);
    // Pulled at, he only bobs on his balloons.
    this.decoy(bear, () => {
      this.react(bear, 'scared');
      for (const thing of [bear, ...carrying]) {
        thing.runIfIdle(moveBy({ y: -30 }, 0.15), eased(moveBy({ y: 30 }, 0.35), 'out'));
      }
    });

    const land = (touch: Touch) => {
      this.right(touch, 3.4);
      bear.stopRuns();
      bear.run('scared', together(eased(moveTo(LANDING, 0.5), 'in'), turnTo(0, 0.5)), 'landed', squash());
      hay.run(wait(0.5), show());
      // The softest place that is left is his head. Now there is somebody else up there who has to come down safely.
      hen.run(wait(0.5), 'startled', hopTo(ON_HIS_HEAD, 0.6, { height: 90 }), 'dozing', wait(0.5), squash());
      egg.run(wait(1.9), show());
      bear.run(wait(1.9), 'balancing');
      hen.run(wait(1.9), 'proud', hopTo(BESIDE_HIM, 0.5, { height: 70 }), on(request, show()));
      // The sun doesn't put up with being thrown out of the sky.
      if (sunBalloon.active) return;
      sunString.active = false;
      sunBalloon.run(
        wait(1.9),
        set({ ...BESIDE_THE_CARD, active: true }),
        'patched',
        eased(moveTo(sunBalloon.startPos, 0.5), 'backOut'),
      );
    };
    const letGo = (touch: Touch, balloon: Node) => {
      if (!carrying.delete(balloon)) return;
      if (carrying.size === 0) return land(touch);
      this.react(bear, 'scared');
      const side = carrying.has(cloudBalloon) ? 1 : -1;
      const hanging = { x: bear.startPos.x + side * ONE_ARMED.x, y: bear.startPos.y + ONE_ARMED.y };
      bear.run(
        together(eased(moveTo(hanging, 0.5), 'backOut'), eased(turnTo(side * ONE_ARMED.rotation, 0.5), 'backOut')),
      );
      for (const left of carrying) left.run(eased(moveBy({ y: -SINK }, 0.5), 'backOut'));
    };
    this.touch(balloons, (touch, balloon) => {
      balloon.active = false;
      bang.picture = balloon === cloudBalloon ? 'white' : 'orange';
      bang.position = balloon.position;
      this.flash(bang, { active: true }, 0.25);
      letGo(touch, balloon);
    });
    const cut = (touch: Touch) => {
      for (const string of [sunString, cloudString]) {
        if (!touch.over(string)) continue;
        string.picture = 'cut';
        letGo(touch, string === sunString ? sunBalloon : cloudBalloon);
      }
    };
    this.touch(this.node, cut);
    this.touch(this.node, 'move', cut);
  }
}
