import { area, bob, INK, levelScene, markFound, picture, pulse, SornLevel, times, wobble } from '#kit';

const scene = levelScene('', {
  bedroom: picture('bedroom', { y: -40 }),
  question: picture('text1', { y: 430 }),
  screenWord: picture('text2', { x: -100, y: 430 }),
  wordArea: area({ x: -100, y: 425, width: 130, height: 90 }),
  phone: picture(
    { asleep: 'phone', tickled: 'phoneTickled', cross: 'phoneCross', yawning: 'phoneYawning', awake: 'phoneAwake' },
    { x: -55, y: -90, life: 'breathe' },
  ),
  volumeKeys: area({ x: 85, y: 20, width: 50, height: 140 }),
  snores: picture('snores', { x: 190, y: 170, life: 'float' }),
  cat: picture({ waiting: 'cat', startled: 'catStartled' }, { x: 165, y: -345, life: 'breathe' }),
  sunday: picture('sunday', { x: 135, y: -215, active: false }),
  remark: picture(
    {
      none: null,
      fiveMore: 'fiveMore',
      myFace: 'myFace',
      mine: 'mine',
      readAgain: 'readAgain',
      volume: 'volume',
      late: 'late',
    },
    { x: 20, y: 300 },
  ),
});

/** How long the word has to be held, in seconds: two, as players count them. */
const HOLD_SECONDS = 1.5;
/** How far a finger has to pull at the blanket or the nightcap for the phone to notice, in units. */
const TUG = 40;

/** "Hold the screen for two seconds to wake the phone." Hold the word for "screen" in the question. */
export class LevelSorn17_255 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    this.screenWord.tint = INK;
  }

  openTouch() {
    const { bedroom, screenWord, wordArea, phone, volumeKeys, snores, cat, remark, sunday } = this;
    const rouse = (share: number) => {
      if (phone.picture === 'awake') return;
      screenWord.scale = 1 + 0.2 * share;
      snores.scale = 1 - share;
      phone.picture = share > 0 ? 'yawning' : 'asleep';
    };

    let pokes = 0;
    this.decoy(phone, () => {
      pokes += 1;
      this.react(phone, 'tickled');
      this.react(remark, pokes > 1 ? 'myFace' : 'fiveMore');
      phone.run(wobble(1, 4));
    });
    this.touch(phone, { on: 'lift', silent: true }, ({ way }) => {
      if (Math.hypot(way.x, way.y) < TUG) return;
      this.react(phone, 'cross');
      this.react(remark, 'mine');
    });
    this.hold(bedroom, HOLD_SECONDS, () => {
      this.react(phone, 'yawning');
      this.react(remark, 'readAgain');
    });
    this.decoy(volumeKeys, () => {
      this.react(remark, 'volume');
      snores.runIfIdle(times(3, pulse()));
    });
    this.touch(wordArea, { on: 'lift', silent: true }, () => this.react(remark, 'fiveMore'));
    this.hold(wordArea, HOLD_SECONDS, { progress: rouse }, () => {
      if (phone.picture === 'awake') return;
      this.right(wordArea, 2.8);
      screenWord.scale = 1;
      markFound(screenWord);
      snores.active = false;
      phone.picture = 'awake';
      phone.run(wobble(4, 4));
      remark.picture = 'late';
      cat.picture = 'startled';
      cat.run(bob(1, 130));
      // All that for nothing.
      this.after(1.5, () => {
        sunday.active = true;
        remark.picture = 'none';
      });
      this.after(2.1, () => {
        phone.picture = 'asleep';
        snores.active = true;
        snores.scale = 1;
      });
    });
  }
}
