import {
  area,
  distance,
  hopTo,
  inTurn,
  isTap,
  layer,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  pulse,
  scaleTo,
  show,
  squash,
  times,
  WriteLevel,
  wait,
} from '#kit';

/** The inner size of a window, and of its blind. */
const PANE = { width: 250, height: 250 };
/** The units that a stroke on a window must go down to draw its blind. */
const PULL = 100;
/** A tap nearer than this to a blind's ring, in units, draws it as well. */
const RING = 45;
/** Where a blind hangs while it is rolled up: only its hem shows. */
const rolledUp = { x: 0, y: PANE.height - 4 };

const scene = levelScene('', {
  // The question is two pictures, one above the other.
  questionStart: picture('title1', { y: 450 }),
  questionEnd: picture('title2', { y: 409 }),
  room: layer({
    wall: picture('room', { y: -40 }),
    sunnyWindow: area(
      { x: 75, y: 150, width: 350, height: 320 },
      {
        view: picture(
          'window1',
          {},
          {
            sun: picture(
              { smiling: 'sun', cheeky: 'sunCheeky', dazzled: 'sunDazzled' },
              { x: 55, y: -5, life: 'breathe' },
            ),
          },
        ),
        pane: mask(PANE, { blind: picture('curtain', rolledUp, { ring: picture('pull', { y: -152 }) }) }),
        frame: picture('window2'),
      },
    ),
    hauntedWindow: area(
      { y: 150, width: 350, height: 320 },
      {
        hauntedView: picture('window1'),
        hauntedPane: mask(PANE, {
          hauntedBlind: picture('curtain', rolledUp, { hauntedRing: picture('pull', { y: -152 }) }),
          ghost: picture('ghost', { y: -230 }),
        }),
        hauntedFrame: picture('window2'),
      },
    ),
    sunbeam: picture('sunbeam', { x: 0, y: -210, life: 'flicker' }),
    shade: picture('shade', { y: -40, active: false }),
    mirror: picture('mirror', { x: 185, y: -190 }),
    cat: picture(
      { dazzled: 'cat', angry: 'catAngry', cool: 'catCool', asleep: 'catAsleep', awake: 'catAwake' },
      { x: -60, y: -285, life: 'breathe' },
    ),
    sunglasses: picture('sunglasses', { x: 150, y: -385 }),
    // The sun comes in for a nap too.
    napper: picture('napper', { x: 75, y: 110, active: false }),
    dazzle: picture('dazzle', { x: -170, y: 215, active: false }),
    snores: picture('snores', { x: 40, y: -130, active: false, life: 'float' }),
    loudSnore: picture('loudSnore', { x: 120, y: -120, active: false }),
  }),
});

/**
 * "The sun hurts my eyes: let the kitten have its nap." Draw the blind of the window, from the top down: then the sun
 * has time for a nap too, beside the cat. The cat and the mirror can be carried about in vain, though the mirror
 * dazzles the sun itself. In sunglasses the cat is too vain to sleep. A second window, off the screen to the left, has
 * a ghost behind its blind.
 */
export class LevelSorn5_100 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      room,
      sunnyWindow,
      sun,
      blind,
      hauntedWindow,
      hauntedBlind,
      ghost,
      sunbeam,
      shade,
      mirror,
      cat,
      sunglasses,
      napper,
      dazzle,
      snores,
      loudSnore,
    } = this;
    this.add_outside_the_window_left(hauntedWindow, 60);
    this.clickMainLayer(room);
    for (const thing of [cat, mirror]) {
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(cat, 'angry');
          // The mirror throws the sunbeam back.
          const dazzled = thing === mirror && meet(mirror, sunbeam);
          this.react(sun, dazzled ? 'dazzled' : 'cheeky');
          if (dazzled) this.showBriefly(dazzle);
        },
      });
    }

    // Who looks so good doesn't want to sleep. A draught moves the blind.
    this.clickTarget({
      elementNode: sunglasses,
      stopPropagation: true,
      limitedRange: 'default',
      wrongCallback: () => {
        this.react(cat, 'cool', 2.6);
        this.flash(sunglasses, { opacity: 0 }, 2.6);
        this.react(sun, 'cheeky');
        blind.runIfIdle(moveTo({ y: rolledUp.y - PULL / 2 }, 0.3), wait(0.4), moveTo(rolledUp, 0.3));
      },
    });

    const napTime = () => {
      this.right({ x: 0, y: 0 }, 3);
      room.run(moveTo({ x: 0 }, 0.1));
      sunglasses.active = false;
      sunbeam.active = false;
      for (const part of [shade, snores]) part.active = true;
      cat.picture = 'asleep';
      napper.run(wait(0.7), show(), hopTo({ x: 72, y: -262 }, 0.7, { height: 60 }), squash(), () => {
        // Its snores are a star's.
        snores.active = false;
        loudSnore.active = true;
        loudSnore.run(pulse(2));
        cat.picture = 'awake';
        napper.run(times(2, inTurn(scaleTo(1.15, 0.25), scaleTo(1, 0.25))));
      });
    };
    const popUp = () => {
      if (ghost.y === ghost.startPos.y && !ghost.busy) ghost.run(wait(0.4), moveBy({ y: 200 }, 0.6));
    };
    for (const [window, itsBlind, ring] of [
      [sunnyWindow, blind, this.ring],
      [hauntedWindow, hauntedBlind, this.hauntedRing],
    ] as const) {
      window.on('move', ({ start, point }) => {
        // The blind follows the finger a little, also one that wants to draw it sideways.
        const way = Math.max(start.y - point.y, Math.abs(start.x - point.x) / 2, 0);
        if (!itsBlind.isNotMove) itsBlind.y = rolledUp.y - Math.min(PULL, way) / 2;
      });
      const rollUp = () => {
        if (!itsBlind.isNotMove) this.moveTargetTo(itsBlind, rolledUp);
      };
      window.on('cancel', ({ taken }) => taken && rollUp());
      const draw = () => {
        itsBlind.isNotMove = true;
        itsBlind.run(moveTo({ y: 0 }, 0.6));
        if (window === sunnyWindow) return napTime();
        popUp();
        this.wrong(window);
      };
      this.slideTarget({
        elementNode: window,
        stopPropagation: true,
        direction: 'bottomY',
        winDis: PULL,
        showLose: false,
        missCallback: () => {
          rollUp();
          if (window === sunnyWindow) this.react(sun, 'cheeky');
        },
        endCallback: draw,
      });
      window.on('end', (event) => {
        if (!isTap(event) || this.gameOver) return;
        if (distance(ring.fromWorld(event.point), { x: 0, y: 0 }) < RING) return draw();
        if (window === hauntedWindow) return this.wrong(event, 'click');
        this.play('click');
        this.react(sun, 'cheeky');
        // A little of the blind peeps out.
        itsBlind.runIfIdle(moveTo({ y: rolledUp.y - PULL / 2 }, 0.2), moveTo(rolledUp, 0.2));
      });
    }
  }
}
