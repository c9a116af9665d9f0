/*
 * Lays out a man behind an umbrella, a rain cloud and a boy with a water pistol, and runs the
 * puzzle on them. Where the cloud is dropped decides whether the umbrella is raised; moving a
 * finger on the boy or his hand turns the hand, and lifting it fires. During a shot, update() asks
 * fateOf what the water has met and calls soak() or endShot(). The shooting flag links these
 * steps.
 */
import {
  hide,
  levelScene,
  meet,
  meetAlone,
  moveBy,
  moveTo,
  picture,
  place,
  SornLevel,
  set,
  show,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
  worldBox,
} from '#kit';
import { fateOf, turnAbout } from './waterFight';

/** How the man holds his umbrella: before him against the pistol, or over his head against the rain. */
const LOWERED = { x: 159, y: -168, rotation: 0 };
/**
 * The rotation must not be 0, because update() takes any other angle to mean that the umbrella is
 * up.
 */
const RAISED = { x: 101, y: -98, rotation: 130 };

const scene = levelScene('借老天帮个忙，用水枪射中黑衣人', {
  park: picture('park', { y: -40 }),
  ground: picture('ground', { y: -325 }),
  cloud: picture('cloud', { x: -150, y: 275 }, { rain: picture(['rain1', 'rain2', 'rain3'], { y: -310 }) }),
  sharp: picture({ dry: 'sharp', blooming: 'sharpBlooming' }, { x: -66, y: -265 }),
  man: picture({ smug: 'man1', wet: 'man2', soaked: 'manSoaked' }, { x: 165, y: -160, springy: false }),
  umbrella: picture('umbrella', { ...LOWERED, anchorX: 0.855, anchorY: 0.598, springy: false }),
  board: picture('board1', { x: -2, y: -247 }),
  boy: picture({ aiming: 'boy', cheering: 'boyCheering' }, { x: -178, y: -185, life: 'breathe' }),
  hand: picture(
    'hand',
    { x: -155, y: -205, anchorX: 0.1, springy: false },
    { shot: picture('bullet', { x: 108, y: 12, opacity: 0 }) },
  ),
  splash: picture('splash', { active: false }),
  tooLow: picture('tooLow', { x: -125, y: 0, active: false }),
  tooHigh: picture('tooHigh', { x: -125, y: 0, active: false }),
  watering: picture('watering', { x: -28, y: 172, active: false }),
  surrender: picture('surrender', { x: 95, y: -90, active: false }),
});

/**
 * "With heaven's help, hit the man in black with the water pistol." Push the rain cloud over him: he needs his umbrella
 * over his head, and no longer hides behind it.
 */
export class LevelSorn18_13 extends SornLevel.on(scene) {
  /**
   * Set when a shot starts and cleared by endShot(), it blocks aiming and firing in between.
   * soak() leaves it set.
   */
  private shooting = false;

  openTouch() {
    const { cloud, rain, sharp, man, umbrella, board, boy, hand, shot } = this;
    rain.flip(['rain1', 'rain2', 'rain3'], { fps: 10, times: Infinity });

    const shooters = [boy, hand];
    const ready = () => !this.shooting;
    this.touch(shooters, { on: 'move', when: ready }, (touch) => {
      const from = { x: touch.x - touch.step.x, y: touch.y - touch.step.y };
      // Keeps the angle from 0 up to 360, even for negative turns: 10 turned by -30 gives -20,
      // then 340.
      hand.rotation = (((hand.rotation + turnAbout(hand, from, touch)) % 360) + 360) % 360;
    });
    this.touch(shooters, { on: 'lift', when: ready }, () => {
      this.shooting = true;
      shot.opacity = 255;
      // The callback ends a shot that update() has not settled within the two seconds of flight.
      shot.run(moveBy({ x: 1000 }, 2), () => this.endShot());
    });

    this.drag(cloud, {
      axis: 'x',
      within: 'middle',
      drop: () => {
        const wet = meetAlone(rain, man);
        man.picture = wet ? 'wet' : 'smug';
        sharp.picture = meetAlone(rain, sharp) ? 'blooming' : 'dry';
        Object.assign(umbrella, wet ? RAISED : LOWERED);
      },
    });
    // He won't let go of his umbrella.
    this.decoy([man, umbrella, board, sharp], 'tap', () => man.runIfIdle(wobble(1, 3)));
  }

  /** Follows the water of a shot. */
  override update() {
    // The shooting flag outlasts a hit, so gameOver is needed to keep soak() from running again.
    if (!this.shooting || this.gameOver) return;
    const { man, umbrella, board, shot } = this;
    const fate = fateOf(worldBox(shot), {
      screen: worldBox(this.node),
      target: worldBox(man),
      board: worldBox(board),
      umbrella: worldBox(umbrella),
      umbrellaRaised: umbrella.rotation !== 0,
    });
    if (fate === 'hit') this.soak();
    else if (fate === 'ended') this.endShot();
  }

  private endShot() {
    const { man, shot, splash, board, tooLow, tooHigh } = this;
    // When update() ends the shot, its flight is still running and would otherwise carry the
    // returned water away again.
    shot.stopRuns();
    if (this.gameOver) return;
    // Read this before the shot goes back to its start: the hints below judge by where the water
    // stopped.
    splash.position = shot.placeIn(this.node);
    this.showBriefly(splash, 0.6);
    shot.opacity = 0;
    shot.position = shot.startPos;
    this.shooting = false;
    if (splash.y > man.y + man.height / 2) {
      man.runIfIdle(wobble());
      this.showBriefly(tooHigh);
    }
    // Shows what has stopped the water, and that the pistol can be raised.
    if (!meet(splash, board) || splash.y > board.y + board.height / 2) return;
    board.runIfIdle(wobble());
    this.showBriefly(tooLow);
  }

  private soak() {
    const { cloud, sharp, man, umbrella, board, boy, shot, splash, watering, surrender } = this;
    shot.stopRuns();
    shot.opacity = 0;
    this.right(board, 3);
    man.run('soaked', set({ z: 1 }), together(turnBy(90, 0.1), moveTo({ x: 104, y: -336 }, 0.1)));
    umbrella.run(together(moveTo({ x: 185, y: -115 }, 0.3), turnTo(-42, 0.3)));
    splash.run(place({ x: 95, y: -250 }), show());
    surrender.run(show(), wait(1.5), hide());
    boy.picture = 'cheering';
    // The cloud has some rain left for the cactus.
    cloud.run(wait(1), moveTo({ x: -30 }, 0.5));
    // The cloud waits 1 second and moves for 0.5, so the bloom at 1.5 coincides with its arrival.
    sharp.run(wait(1.5), 'blooming');
    watering.run(wait(1.5), show());
  }
}
