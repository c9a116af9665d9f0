import { bob, levelScene, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('', {
  snow: picture('snow', { y: -40 }),
  text1: picture('text1', { y: 428 }),
  man: picture(
    { blank: 'man', puzzled: 'manPuzzled', happy: 'manHappy', shocked: 'manShocked' },
    { y: -60, life: 'breathe', springy: false },
  ),
  eye: picture('eye1', { y: 62 }),
  remark: picture(
    { dark: 'dark', unseen: 'unseen', seen: 'seen', noLegs: 'noLegs' },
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
    const { man, eye, remark, gift, money, sunglasses, text2 } = this;
    this.decoy(man, () => {
      this.react(man, 'puzzled');
      man.runIfIdle(wobble(1, 3));
    });
    this.drag([gift, money, sunglasses], {
      tap: 'drop',
      missSound: 'click',
      missed: () => {
        this.react(remark, 'unseen');
        this.react(man, 'puzzled');
      },
    });
    this.drag(text2, {
      to: eye,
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
