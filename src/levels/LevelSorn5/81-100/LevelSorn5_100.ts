import {
  area,
  hopTo,
  layer,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  squash,
  together,
  WriteLevel,
  wait,
} from '#kit';

/** The inner size of a window, and of its blind. */
const PANE = { width: 250, height: 250 };
/** The units that a stroke on a window must go down to draw its blind. */
const PULL = 100;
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
    mirror: picture('mirror', { x: 185, y: -190 }),
    cat: picture(
      { dazzled: 'cat', angry: 'catAngry', cool: 'catCool', asleep: 'catAsleep' },
      { x: -60, y: -285, life: 'breathe' },
    ),
    sunglasses: picture('sunglasses', { x: 150, y: -385 }),
    shade: picture('shade', { y: -40, active: false }),
    // The sun comes in for a nap too.
    napper: picture('napper', { x: 75, y: 110, active: false, life: 'breathe' }),
    dazzle: picture('dazzle', { x: 78, y: 22, active: false }),
    snores: picture('snores', { x: 40, y: -130, active: false, life: 'float' }),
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
    const { room, sunnyWindow, sun, blind, hauntedWindow, hauntedBlind, ghost, sunbeam, shade } = this;
    const { mirror, cat, sunglasses, napper, dazzle, snores } = this;
    this.add_outside_the_window_left(hauntedWindow, 60);
    this.clickMainLayer(room);
    const grin = () => this.react(sun, 'cheeky');
    const carry = { stopPropagation: true, limitedRange: 'default' } as const;
    this.clickTarget({ ...carry, elementNode: cat, wrongCallback: () => this.react(cat, 'angry') });
    this.clickTarget({
      ...carry,
      elementNode: mirror,
      wrongCallback: () => {
        // The mirror throws the sunbeam back.
        if (!meet(mirror, sunbeam)) return grin();
        this.react(sun, 'dazzled');
        this.showBriefly(dazzle);
      },
    });
    this.clickTarget({
      ...carry,
      elementNode: sunglasses,
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(sunglasses);
        // Who looks so good doesn't want to sleep.
        this.react(cat, 'cool', 2.6);
        this.flash(sunglasses, { opacity: 0 }, 2.6);
      },
    });

    const draw = { stopPropagation: true, direction: 'bottomY', winDis: PULL, wrongCallback: grin } as const;
    this.slideTarget({
      ...draw,
      elementNode: sunnyWindow,
      missCallback: grin,
      endCallback: () => {
        this.right({ x: 0, y: 0 }, 2.9);
        room.run(moveTo({ x: 0 }, 0.1));
        blind.run(moveTo({ y: 0 }, 0.6));
        sunbeam.active = false;
        for (const part of [shade, snores]) part.active = true;
        cat.picture = 'asleep';
        napper.run(wait(0.7), show(), hopTo({ x: 72, y: -262 }, 0.7, { height: 60 }), squash());
        // Even the sun is too bright for itself.
        sunglasses.run(
          set({ opacity: 255 }),
          wait(1.4),
          set({ z: 1 }),
          together(moveTo({ x: 72, y: -275 }, 0.3), scaleTo(0.75, 0.3)),
        );
      },
    });
    this.slideTarget({
      ...draw,
      elementNode: hauntedWindow,
      endCallback: () => {
        if (hauntedBlind.y === rolledUp.y && !hauntedBlind.busy) {
          hauntedBlind.run(moveTo({ y: 0 }, 0.6));
          ghost.run(wait(0.4), moveBy({ y: 200 }, 0.6));
        }
        this.wrong(hauntedWindow);
      },
    });
  }
}
