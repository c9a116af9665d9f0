import {
  bob,
  hide,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  pulse,
  SornLevel,
  set,
  show,
  stir,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('宝宝哭起来了，怎样才能安静？', {
  room: picture('room', { y: -40 }),
  leftSpeaker: picture('sound', { x: -180, y: -90 }),
  rightSpeaker: picture('sound', { x: 180, y: -90 }),
  baby: picture(
    {
      crying: 'baby',
      wailing: 'babyWailing',
      drinking: 'babyDrinking',
      listening: 'babyListening',
      dancing: 'babyDancing',
      asleep: 'babyAsleep',
    },
    { y: -115, life: 'shiver' },
  ),
  notes: [
    [-190, 90],
    [-120, 215],
    [190, 90],
    [120, 215],
  ].map((place) => picture('noise', { x: place[0]!, y: place[1]!, active: false, life: 'float' })),
  remark: picture(
    { crying: 'wah', none: null, louder: 'waah', full: 'full', asking: 'more', pointing: 'otherOne', singing: 'lala' },
    { y: 130 },
  ),
  stroller: picture({ empty: 'stroller', occupied: 'strollerOccupied' }, { x: -135, y: -355 }),
  feed: picture('feed', { x: 140, y: -360 }),
  neighbour: picture('neighbour', { x: 420, y: -265, active: false }),
  myTurn: picture({ awake: 'myTurn', lulled: 'lullMe' }, { x: 140, y: -52, active: false }),
});

/** The seconds in which the baby drinks its bottle. */
const DRINKS = 1;

/**
 * "The baby has started to cry. How to get some quiet?" Tap each loudspeaker twice: the baby wants to hear its song.
 * Now the man next door can't sleep, and takes its pram and its bottle.
 */
export class LevelSorn17_340 extends SornLevel.on(scene) {
  openTouch() {
    const { leftSpeaker, rightSpeaker, baby, notes, remark, stroller, feed, neighbour, myTurn } = this;
    const wail = () => {
      this.react(baby, 'wailing');
      this.react(remark, 'louder');
    };

    stir(baby);
    this.decoy(baby, wail);
    this.touch(remark, { silent: true }, wail);
    this.drag(stroller, { missed: wail });
    // It empties the bottle, and has all the more strength to cry.
    this.drag(feed, {
      missed: () => {
        if (!meet(feed, baby)) return wail();
        this.flash(feed, { opacity: 0 }, DRINKS);
        this.react(baby, 'drinking', DRINKS);
        this.react(remark, 'none', DRINKS);
        this.after(DRINKS, () => {
          this.react(baby, 'wailing');
          this.react(remark, 'full');
        });
      },
    });
    const songs = [
      [leftSpeaker, notes.slice(0, 2)],
      [rightSpeaker, notes.slice(2)],
    ] as const;
    for (const [speaker, song] of songs)
      this.touch(speaker, (touch) => {
        speaker.runIfIdle(pulse(1, 1.08));
        const note = song.find(({ active }) => !active);
        if (!note) {
          this.wrong(touch);
          this.react(remark, 'pointing');
          return;
        }
        note.active = true;
        baby.picture = 'listening';
        remark.picture = 'asking';
        if (notes.every(({ active }) => active)) sing();
      });
    const sing = () => {
      this.right(baby, 3);
      baby.run('dancing', set({ life: 'breathe' }), bob(), wait(0.6), 'asleep');
      remark.run('singing', wait(1.4), 'none');
      for (const note of notes) note.run(wait(1.4), hide());
      feed.active = false;
      // What helped the baby must help him too.
      neighbour.run(wait(0.4), show(), moveTo({ x: 158 }, 0.3), wait(0.9), hide());
      myTurn.run(wait(0.7), show(), wait(0.9), place({ x: 145, y: -325 }), 'lulled');
      stroller.run(wait(1.6), place({ x: -90, y: -325 }), 'occupied', wobble(2, 4));
    };
  }
}
