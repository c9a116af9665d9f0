import {
  area,
  distance,
  hide,
  isTap,
  levelScene,
  mask,
  moveTo,
  picture,
  place,
  scaleTo,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('饼干一鼠一半，怎么掰开？', {
  table: picture('table', { y: -40 }),
  photo: picture('photo', { y: 235 }),
  photoFrame: mask({ y: 235, width: 122, height: 142 }, { ghost: picture('ghost', { y: -150 }) }),
  cat: picture('catOut', { y: 175, scale: 0, active: false }),
  mice: [-1, 1].map((side) =>
    picture(
      { hungry: 'mouse', disgusted: 'mouseDisgusted', burning: 'mouseBurning', left: 'mouseLeft', glad: 'mouseGlad' },
      { x: -134 * side, y: 72, scaleX: -side, life: 'breathe' },
    ),
  ),
  cookieGrip: area(
    { y: -90, width: 360, height: 360 },
    { cookie: picture({ whole: 'cake1', cracked: 'cakeCracked', halved: 'cake2' }) },
  ),
  chilli: picture('lighter', { x: -130, y: -365 }),
  water: picture('water', { x: 130, y: -365 }),
  nobody: picture(
    { none: null, cannotSwim: 'cannotSwim', mine: 'mine', left: 'nobodyLeft', right: 'nobodyRight' },
    { y: 190 },
  ),
});

/** The biscuit's radius, in units: the mice lean over the corners of its picture. */
const RADIUS = 140;
/** How far, in units, the biscuit slides along with a single finger. */
const SLIDES = 60;

/**
 * "Half of the biscuit for each mouse: how do you break it?" Pull it apart with two fingers. One finger only cracks it
 * and pulls it along, since nobody holds the other side. Rubbing the photo brings a cat into it.
 */
export class LevelSorn5_203 extends WriteLevel.on(scene) {
  openTouch() {
    const { photo, ghost, cat, mice, cookieGrip, cookie, chilli, water, nobody } = this;
    const disgust = () => {
      for (const mouse of mice) this.react(mouse, 'disgusted');
    };

    this.clickTarget({
      elementNode: chilli,
      limitedRange: 'default',
      wrongCallback: () => {
        for (const mouse of mice) {
          this.react(mouse, 'burning');
          mouse.runIfIdle(wobble());
        }
      },
    });
    this.clickTarget({
      elementNode: water,
      limitedRange: 'default',
      wrongCallback: () => {
        disgust();
        this.react(nobody, 'cannotSwim');
      },
    });
    const breakApart = () => {
      this.right(cookie, 2.8);
      cookie.stopRuns();
      cookie.x = 0;
      cookie.picture = 'halved';
      for (const mouse of mice) mouse.run('glad', wait(1.1), 'disgusted', wobble());
      // The cat in the photo would like some, too, and comes out for it.
      ghost.run(moveTo({ x: 0, y: -18 }, 0.5), wait(0.6), hide());
      cat.run(wait(1.1), show(), scaleTo(1, 0.25));
      nobody.run(wait(1.1), place({ x: 178, y: 255 }), 'mine');
    };
    this.splitTarget({
      elementNode: cookieGrip,
      stopPropagation: true,
      endCallback: breakApart,
    });
    // Two fingers crack it too, until both have pulled far enough.
    cookieGrip.on('move', ({ fingers }) => {
      if (fingers.length > 1) this.react(cookie, 'cracked', 0.6);
    });
    this.clickTarget({
      elementNode: cookieGrip,
      limitedRange: 'callback',
      endType: 'userCallback',
      oneFinger: true,
      moveCallback: ({ start, point }) => {
        this.react(cookie, 'cracked', 0.6);
        cookie.x = Math.max(-SLIDES, Math.min(SLIDES, (point.x - start.x) / 2));
      },
      endCallback: (event) => {
        if (isTap(event)) {
          if (distance(this.node.fromWorld(event.point), cookieGrip) <= RADIUS) {
            this.wrong(event, 'click');
            cookie.runIfIdle(wobble(2));
          } else for (const mouse of mice) if (mouse.covers(event.point)) this.react(mouse, 'left', 1);
        }
        if (cookie.x === 0) return;
        const toRight = cookie.x > 0;
        cookie.run(moveTo({ x: 0 }, 0.2));
        this.react(mice[toRight ? 1 : 0]!, 'left');
        this.react(nobody, toRight ? 'left' : 'right');
      },
      takenCallback: () => cookie.run(moveTo({ x: 0 }, 0.2)),
    });
    this.rubTarget({
      elementNode: photo,
      axis: 'any',
      rubCallback: () => ghost.run(moveTo({ x: 0, y: -18 }, 1), disgust),
    });
    this.clickError({ elementNode: photo, wrongCallback: () => photo.runIfIdle(wobble()) });
  }
}
