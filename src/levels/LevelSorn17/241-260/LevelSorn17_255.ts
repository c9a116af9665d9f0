import { area, bob, INK, levelScene, markFound, picture, pulse, SornLevel, show, times, wait, wobble } from '#kit';

const scene = levelScene('', {
  bedroom: picture('bedroom', { y: -40 }),
  question: picture('text1', { y: 430 }),
  screenWord: picture('text2', { x: -100, y: 430 }),
  wordArea: area({ x: -100, y: 425, width: 84, height: 90 }),
  phone: picture(
    { asleep: 'phone', tickled: 'phoneTickled', cross: 'phoneCross', yawning: 'phoneYawning', awake: 'phoneAwake' },
    { x: -55, y: -90, life: 'breathe' },
    { volumeKeys: area({ x: 140, y: 110, width: 50, height: 140 }) },
  ),
  // The room beside the nightcap and the pillow, which the phone's box covers.
  gaps: [
    area({ x: -204, y: 178, width: 90, height: 165 }),
    area({ x: 116, y: 200, width: 60, height: 120 }),
    area({ x: 121, y: -165, width: 42, height: 60 }),
  ],
  snores: picture('snores', { x: 190, y: 170, life: 'float' }),
  cat: picture(
    { waiting: 'cat', hissing: 'catHissing', playful: 'catPlayful' },
    { x: 165, y: -345, life: 'breathe', emptyCorners: { lowerLeft: [25, 80] } },
  ),
  sunday: picture('sunday', { x: 135, y: -198, active: false }),
  remark: picture(
    {
      none: null,
      fiveMore: 'fiveMore',
      myFace: 'myFace',
      mine: 'mine',
      readAgain: 'readAgain',
      volume: 'volume',
      awake: 'awake',
    },
    { x: 20, y: 300 },
  ),
});

/** How long the word has to be held, in seconds. */
const HOLD_SECONDS = 2;
/** How far a finger has to pull at the blanket or the nightcap for the phone to notice, in units. */
const TUG = 40;

/** "Hold the screen for two seconds to wake the phone." Hold the word for "screen" in the question. */
export class LevelSorn17_255 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    this.screenWord.tint = INK;
  }

  openTouch() {
    const { bedroom, gaps, screenWord, wordArea, phone, volumeKeys, snores, cat, remark, sunday } = this;
    const rouse = (share: number) => {
      screenWord.scale = 1 + 0.2 * share;
      snores.scale = 1 - share;
      phone.picture = share > 0 ? 'yawning' : 'asleep';
    };
    this.hold(wordArea, HOLD_SECONDS, { progress: rouse }, () => {
      this.right(wordArea, 2.8);
      screenWord.scale = 1;
      markFound(screenWord);
      snores.active = false;
      phone.run('awake', wobble(4, 4));
      cat.run('playful', bob(1, 130));
      remark.run('awake', wait(1.5), 'none');
      sunday.run(wait(1.5), show());
    });
    this.touch(wordArea, { on: 'lift', silent: true }, () => this.react(remark, 'fiveMore'));
    this.decoy(phone, (touch) => {
      if (touch.over(volumeKeys)) {
        this.react(remark, 'volume');
        snores.runIfIdle(times(3, pulse()));
        return;
      }
      const tugged = Math.hypot(touch.way.x, touch.way.y) >= TUG;
      this.react(phone, tugged ? 'cross' : 'tickled');
      this.react(remark, tugged ? 'mine' : 'myFace');
      phone.run(wobble(1, 4));
    });
    this.touch(cat, { on: 'lift', silent: true }, (touch) => {
      this.react(cat, 'hissing');
      // Its head lies over the edge of the blanket.
      if (phone.covers(touch.event.start) && touch.over(phone)) this.wrong(touch, 'click');
    });
    this.touch([bedroom, ...gaps], { silent: true }, () => this.react(remark, 'readAgain'));
  }
}
