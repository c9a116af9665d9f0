import {
  hide,
  levelScene,
  meet,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  set,
  show,
  stir,
  together,
  wait,
  wobble,
} from '#kit';

/** The door's frame, which takes the touches when it stands open too. */
const DOORWAY = [
  [-108, 195],
  [108, 195],
  [108, -211],
  [-108, -211],
] as const;

const scene = levelScene('手好脏，可洗手间不让进，怎么办？', {
  restaurant: picture('restaurant', { y: -40 }),
  washroom: picture('wc', { x: -70, y: 20 }),
  doorman: picture('simon', { x: -70, y: -20, active: false, life: 'breathe' }),
  door: picture({ shut: 'door1', open: 'door2' }, { x: -70, y: 20, springy: false, outline: DOORWAY, exact: true }),
  notice: picture({ written: 'icon1', smeared: 'icon2' }, { x: -70, y: 40, springy: false }),
  waitingLine: picture('line', { x: -90, y: -240 }),
  painter: picture(
    { desperate: 'girl', startled: 'painterStartled', cheeky: 'painterCheeky' },
    { x: 132, y: -225, life: 'breathe', emptyCorners: { upper: [40, 165] } },
  ),
  queuing: picture('queuing', { x: 135, y: -235, active: false, life: 'hop' }),
  meToo: picture('meToo', { x: 132, y: -5, active: false }),
  hammer: picture('hammer', { x: -180, y: -365 }),
  horn: picture('horn', { x: -20, y: -365, emptyCorners: { upper: [50, 60] } }),
  reminder: picture('reminder', { x: 30, y: 205, active: false }),
  excuse: picture('excuse', { x: 60, y: 235, active: false, life: 'float' }),
});

/** The strokes that rub the notice off. */
const STROKES = 13;

/** The notice's opacity while it is rubbed. Given up halfway, it stays half as bright: a sign that it comes off. */
const paler = (share: number) => 255 * (0.5 - 0.4 * share);

/**
 * "My hands are dirty, but the washroom is closed to me. What now?" Rub the notice off the door: it is only chalk, and
 * the doorman goes by what is written, and has long wanted to go in himself.
 */
export class LevelSorn5_72 extends SornLevel.on(scene) {
  openTouch() {
    const { queuing, meToo, doorman, door, notice, painter, hammer, horn, reminder, excuse } = this;
    let doorBusy = false;
    let hornBlown = false;
    let stopWaiting = () => {};
    const shutAgain = () => {
      stopWaiting();
      door.picture = 'shut';
      notice.active = true;
      doorman.active = false;
      doorBusy = false;
      hornBlown = false;
    };
    const callDoorman = () => {
      doorBusy = true;
      door.picture = 'open';
      notice.active = false;
      doorman.active = true;
      this.showBriefly(reminder);
      this.react(painter, 'startled', 0.8);
      stopWaiting = this.after(0.8, shutAgain);
    };

    stir(painter);
    this.decoy(painter, () => this.react(painter, 'startled'));
    // Who pushes her in meets the doorman.
    this.touch(painter, { on: 'lift', silent: true }, (touch) => touch.over(door) && !doorBusy && callDoorman());
    this.drag(hammer, { missed: () => !doorBusy && door.runIfIdle(wobble(2, 2)) });
    this.drag(horn, {
      missed: () => {
        if (doorBusy || !meet(horn, door)) return;
        hornBlown = true;
        callDoorman();
      },
    });
    // Only the horn keeps him there: whoever comes to rub shuts the door.
    this.touch(door, { on: 'press', silent: true, when: () => doorBusy && !hornBlown }, shutAgain);
    this.decoy(door, 'tap', () => !doorBusy && callDoorman());
    this.rub(
      door,
      STROKES,
      {
        axis: 'x',
        silent: true,
        when: () => !doorBusy,
        progress: (share) => {
          notice.opacity = paler(share);
        },
      },
      () => {
        doorBusy = true;
        this.play('click');
        this.right(door, 2.8);
        notice.run('smeared', set({ opacity: 255 }), wait(0.4), hide());
        door.run(wait(0.4), 'open');
        painter.run(wait(0.4), 'cheeky', together(moveTo({ x: -52, y: -28 }, 0.3), scaleTo(0.9, 0.3)));
        excuse.run(wait(0.4), show(), wait(0.9), hide());
        // The doorman couldn't go in either, as long as that was written there.
        for (const late of [queuing, meToo]) late.run(wait(1.3), show());
      },
    );
  }
}
