import {
  bob,
  FirstLevel,
  fadeTo,
  held,
  hide,
  levelScene,
  mask,
  moveBy,
  type Node,
  picture,
  Strokes,
  show,
  wait,
} from '#kit';

const scene = levelScene('雾霾越来越浓，快救救小朋友', {
  street: picture('street', { y: -40 }),
  kid: picture(
    { worried: 'kid', coughing: 'kidCoughing', glad: 'kidGlad', feasting: 'kidFeasting' },
    { y: -60, life: 'breathe' },
  ),
  // Who made all that smoke.
  griller: picture({ sorry: 'griller', busy: 'grillerBusy' }, { x: 150, y: -95, opacity: 0 }),
  // The finger cuts clear streaks into the smog.
  unwiped: mask({ inverted: true }, { fog: picture('fog', { y: 75, opacity: 0, springy: false }) }),
  seen: picture('seen', { x: 75, y: 175, active: false }),
  tray: picture('tray', { y: -335 }),
  glasses: picture('glasses', { x: -160, y: -335 }),
  hairdyer: picture('hairdyer', { y: -335 }),
  needle: picture('needle', { x: 160, y: -335 }),
  sorry: picture('sorry', { x: 120, y: 115, active: false }),
  stillGrey: picture('stillGrey', { x: -95, y: -215, active: false }),
  unplugged: picture('unplugged', { y: -215, active: false }),
  tooSlow: picture('tooSlow', { x: 95, y: -215, active: false }),
});

/** The opacity that the smog gains in a second; 255 is the end. */
const THICKENING = 30;
/** The strokes that wipe the smog away, over any number of touches. */
const STROKES = 4;
/** Half the width of the streak that the finger wipes clear, in units. */
const FINGER = 46;
/** The opacity at which the child begins to cough. */
const COUGHING = 150;

/**
 * "The smog is getting thicker: save the child, quick." Wipe the smog away with a finger: none of the tools helps.
 * Behind it somebody has burnt his skewers, and the child orders more.
 */
export class Level_qv1_20 extends FirstLevel.on(scene) {
  override readonly crossScale = 1;
  /** Whether the smog can still thicken and be wiped. */
  private smoggy = false;

  openTouch() {
    const { kid, griller, seen, sorry, unwiped, fog, glasses, hairdyer, needle, stillGrey, unplugged, tooSlow } = this;
    const when = () => this.smoggy;
    const strokes = new Strokes();
    this.oneChance();
    this.smoggy = true;

    const tools = new Map<Node, Node>([
      [glasses, stillGrey],
      [hairdyer, unplugged],
      [needle, tooSlow],
    ]);
    const clear = () => {
      this.smoggy = false;
      seen.active = false;
      for (const tool of tools.keys()) this.sendHome(tool);
      kid.run('glad', moveBy({ x: -75 }, 0.5), wait(1.6), 'feasting');
      griller.run(fadeTo(255, 1), wait(1.1), 'busy');
      sorry.run(wait(1), show(), wait(1.1), hide());
      fog.run(
        fadeTo(0, 2),
        () => this.showTick({ x: -150, y: 220 }),
        wait(0.5),
        () => this.win(),
      );
    };
    this.touch(fog, { on: 'move', when }, (touch) => {
      if (!touch.over(fog)) return;
      const { x, y, step } = touch;
      // A fast finger makes long steps, which must leave no gaps.
      for (const share of Math.hypot(step.x, step.y) > FINGER ? [0, 0.33, 0.67] : [0])
        unwiped.circle({ x: x - step.x * share, y: y - step.y * share }, FINGER);
      if (!strokes.add(touch.event)) return;
      if (strokes.count >= STROKES) clear();
      else if (strokes.count === 1) {
        kid.runIfIdle(bob());
        this.showBriefly(seen, 1.5);
      }
    });
    // A tap wipes a single spot clear, which shows that the smog comes off.
    this.touch(fog, { on: 'press', when }, ({ x, y }) => unwiped.circle({ x, y }, FINGER));
    this.touch(fog, { on: 'lift', when }, (touch) => this.showCross(touch));

    // A tool that is tried out goes back for free. One that is pressed in its place is the player's choice, and wrong.
    this.drag([...tools.keys()], {
      tap: 'drop',
      drop: (touch, tool) => {
        const excuse = tools.get(tool)!;
        this.sendHome(tool);
        if (!touch.over(tool)) {
          this.showBriefly(excuse);
          return;
        }
        this.smoggy = false;
        // Even while the smog lifts, it isn't too late to choose wrong: it closes in again.
        for (const one of [fog, kid]) one.stopRuns();
        fog.run(fadeTo(Math.max(fog.opacity, COUGHING), 0.8));
        excuse.active = true;
        kid.picture = 'coughing';
        this.wrong(touch);
      },
    });
  }

  override update(seconds: number) {
    const { kid, fog } = this;
    if (!this.smoggy || held(fog)) return;
    if (fog.opacity >= 255) {
      this.smoggy = false;
      this.play('lose');
      this.lose();
      return;
    }
    fog.opacity += THICKENING * seconds;
    if (fog.opacity > COUGHING) kid.picture = 'coughing';
  }
}
