import {
  bob,
  hopTo,
  lengthOf,
  levelScene,
  meet,
  moveTo,
  type Node,
  on,
  picture,
  pulse,
  SornLevel,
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

/** How many notes each loudspeaker plays. */
const NOTES_EACH = 2;
/** The longest pull at a loudspeaker that is as good as a tap, in units. */
const SHORT_PULL = 90;
/** The seconds in which the baby drinks its bottle. */
const DRINKS = 1;

/**
 * "The baby has started to cry. How to get some quiet?" Turn on both loudspeakers: the baby wants to hear its song. Now
 * the man next door can't sleep, and takes its pram and its bottle.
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
    this.touch(baby, 'move', (touch) => touch.over(stroller) && wail());
    const speakers = [leftSpeaker, rightSpeaker];
    // Whoever brings a loudspeaker to the baby wants it to play.
    this.touch(speakers, { on: 'lift', silent: true }, (touch, speaker) => {
      if (touch.over(speaker) || !(touch.over(baby) || lengthOf(touch.way) <= SHORT_PULL)) return;
      this.play('click');
      turnOn(speaker);
    });
    const turnOn = (speaker: Node) => {
      const own = speaker === leftSpeaker ? notes.slice(0, NOTES_EACH) : notes.slice(NOTES_EACH);
      speaker.runIfIdle(pulse(1, 1.08));
      for (const note of own) note.runIfIdle(pulse());
      if (own[0]?.active) {
        this.react(remark, 'pointing');
        return;
      }
      for (const note of own) note.active = true;
      if (notes.some((note) => !note.active)) {
        baby.picture = 'listening';
        remark.picture = 'asking';
        return;
      }
      this.right(baby, 4.2);
      baby.picture = 'dancing';
      baby.life = 'breathe';
      baby.run(bob());
      remark.picture = 'singing';
      feed.active = false;
      neighbour.run(wait(0.5), show(), moveTo({ x: 158 }, 0.3), on(myTurn, show()), bob(2), () => {
        // What helped the baby must help him too.
        neighbour.active = false;
        myTurn.active = false;
        stroller.picture = 'occupied';
        stroller.z = 1;
        stroller.run(hopTo({ x: 15, y: -292 }, 0.4, { height: 40 }), wobble(2, 4), () => {
          myTurn.picture = 'lulled';
          myTurn.position = { x: 150, y: -110 };
          myTurn.z = 1;
          myTurn.active = true;
        });
      });
    };
    this.touch(speakers, (_touch, speaker) => turnOn(speaker));
  }
}
