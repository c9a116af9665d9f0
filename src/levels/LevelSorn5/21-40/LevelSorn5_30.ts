import {
  area,
  bob,
  forever,
  hide,
  hopTo,
  inTurn,
  layer,
  lengthOf,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  pulse,
  repeatWhileHeld,
  SornLevel,
  show,
  type Touch,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('香蕉吊得那么高，怎么放下来给小猴吃？', {
  gorge: picture('gorge', { y: -40 }),
  bough: picture('bough', { y: -40 }),
  cutHere: picture('line_2', { x: 15, y: 138 }),
  load: layer(
    {
      rope: picture('line', { anchorY: 1, springy: false }),
      banana: picture('apple', { y: -165 }),
    },
    { y: 240 },
  ),
  upperRope: picture('line', { y: 310, scaleY: 0.8 }),
  pulley: picture('point', { y: 240 }),
  button: picture('button', { y: 240 }),
  /** The rope in sight, between the pulley and the banana. */
  collider: area({ y: 163, anchorY: 1, width: 70, height: 50 }),
  monkey: picture(
    { hungry: 'role', hopeful: 'roleHopeful', jumping: 'roleJumping', eating: 'role2', peeling: 'rolePeeling' },
    { x: -155, y: -122, life: 'breathe' },
  ),
  hand: picture({ bossy: 'hand', cross: 'handPeeled' }, { x: -100, y: 96 }),
  peel: picture('peel', { x: -95, y: -90, active: false }),
  slowly: picture('slowly', { x: -165, y: 55, active: false }),
});

/** The touches of the pulley that it takes, and the units by which each lowers the banana. */
const TURNS = 9;
const STEP = 20;
/** The length of the rope's picture, in units. */
const ROPE = 100;
/** A longer step of the finger across the rope cuts it, in units. */
const CUT = 5;
/** Where the hand is when the monkey throws the peel at it. */
const HAND_WAITS = { x: 135, y: 70 };

/**
 * "The banana hangs so high. How do you let it down for the little monkey?" Tap the button of the pulley again and
 * again, or hold it. The hand shows where to cut the rope, and then the banana falls into the gorge. If it doesn't get
 * its way, it gets the peel.
 */
export class LevelSorn5_30 extends SornLevel.on(scene) {
  openTouch() {
    const { cutHere, load, banana, pulley, button, collider, monkey, hand, peel, slowly } = this;
    let turns = 0;
    const feed = (touch: Touch) => {
      this.right(touch, 2.8);
      for (const thing of [banana, cutHere]) thing.active = false;
      monkey.run('eating', bob(), wait(0.5), 'peeling');
      peel.run(wait(1.1), show(), together(hopTo(HAND_WAITS, 0.5, { height: 120 }), turnBy(360, 0.5)), hide());
      hand.runAs('pointing', moveTo(HAND_WAITS, 0.3), wait(1.3), 'cross', bob(3, 10));
    };

    hand.runAs('pointing', forever(inTurn(place({ x: -100 }), moveBy({ x: 250 }, 1.5), wait(0.5))));
    this.decoy([monkey, banana], { on: 'press', silent: true, pass: true }, () => {
      this.react(monkey, 'jumping', 0.6);
      monkey.runIfIdle(bob(2, 40));
    });
    this.touch(pulley, { on: 'press', silent: true, pass: true }, (touch) => {
      // Every tap is seen, but those during a turn lower nothing.
      load.runIfIdle(wobble(1, 4));
      if (banana.busy) return;
      turns += 1;
      monkey.picture = 'hopeful';
      this.showBriefly(slowly);
      pulley.run(turnBy(-40, 0.3));
      button.run(pulse(1, 0.8));
      banana.run(moveBy({ y: -STEP }, 0.3), () => turns === TURNS && feed(touch));
    });
    repeatWhileHeld(pulley);
    this.touch(this.node, 'move', (touch) => {
      if (banana.busy || lengthOf(touch.step) <= CUT || !touch.over(collider)) return;
      for (const stray of [cutHere, hand]) stray.active = false;
      monkey.picture = 'hungry';
      this.oneChance();
      this.wrong(touch);
      load.run(moveTo({ y: -700 }, 0.5));
    });
  }

  /** Keeps the rope as long as the way from the pulley down to the banana. It can be cut all along. */
  override update() {
    this.rope.scaleY = -this.banana.y / ROPE;
    this.collider.height = this.banana.startPos.y - this.banana.y + 50;
  }
}
