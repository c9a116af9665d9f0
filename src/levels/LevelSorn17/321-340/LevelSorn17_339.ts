import { area, bob, levelScene, middleOf, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('', {
  snow: picture('snow', { y: -40 }),
  text1: picture('text1', { y: 428 }),
  man: picture(
    { blank: 'man', puzzled: 'manPuzzled', happy: 'manHappy', shocked: 'manShocked' },
    { y: -60, life: 'breathe', springy: false, emptyCorners: { upper: [160, 225], lower: [90, 260] } },
    { buttons: area({ y: -115, width: 100, height: 180 }) },
  ),
  eye: picture('eye1', { y: 62 }),
  remark: picture(
    {
      dark: 'dark',
      darker: 'darker',
      carrot: 'carrot',
      hanky: 'hanky',
      draughty: 'draughty',
      seen: 'seen',
      noLegs: 'noLegs',
    },
    { x: 110, y: 225, life: 'float' },
  ),
  gift: picture('gift', { x: -170, y: -365 }),
  money: picture('money', { x: 2, y: -375 }),
  sunglasses: picture('sunglasses', { x: 172, y: -365 }),
  text2: picture({ zeros: 'text2', eyes: 'eye2', lookingDown: 'eyesDown' }, { x: -133, y: 428 }),
});

/** "Spend 100 yuan to let the snowman see." Drag the two zeros of the question onto its face: they are its eyes. */
export class LevelSorn17_339 extends SornLevel.on(scene) {
  openTouch() {
    const { man, buttons, eye, remark, gift, money, sunglasses, text2 } = this;
    // They would make good eyes, but it needs them.
    this.touch(man, { on: 'press', silent: true }, (touch) => {
      if (touch.over(buttons)) this.react(remark, 'draughty');
    });
    this.decoy(man, () => {
      this.react(man, 'puzzled');
      man.runIfIdle(wobble(1, 3));
    });
    const guesses = [
      [gift, 'carrot'],
      [money, 'hanky'],
      [sunglasses, 'darker'],
    ] as const;
    for (const [thing, guess] of guesses)
      this.drag(thing, {
        tap: 'drop',
        missSound: 'click',
        missed: () => {
          this.react(remark, guess);
          this.react(man, 'puzzled');
        },
      });
    this.drag(text2, {
      to: eye,
      by: () => middleOf(text2, 0.46), // without the empty margin, which makes the zeros easy to take
      tap: 'offer',
      miss: 'home',
      hit: () => {
        this.put(text2, eye);
        eye.active = false;
        this.right(eye, 2.6);
        text2.run('eyes', wait(1.3), 'lookingDown');
        man.run('happy', bob(), wait(0.7), 'shocked', wobble(2, 3));
        remark.run('seen', wait(1.3), 'noLegs');
      },
    });
  }
}
