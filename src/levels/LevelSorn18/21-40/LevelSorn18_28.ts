import { button, levelScene, moveTo, picture, place, SornLevel, wait, wobble } from '#kit';

/** The flowers, without the corners beside them, where the fairy is seen. */
const FLOWERS = [
  [-60, -33],
  [-59, 6],
  [-32, 30],
  [-14, 36],
  [-6, 62],
  [37, 62],
  [43, -26],
  [65, -36],
  [46, -62],
  [28, -43],
  [-42, -45],
] as const;

const scene = levelScene('拍戏啦！让演员中魔法，变成大红脸', {
  stage: picture('stage', { y: -40 }),
  fairy: picture({ waiting: 'fairy', casting: 'fairyCasting' }, { x: 172, y: -48, life: 'breathe' }),
  wreath: picture('wreath', { x: 175, y: -245, outline: FLOWERS, exact: true }),
  burner: picture('burner', { x: -180, y: -190 }),
  boy: picture(
    { ready: 'boy1', chewing: 'boyChewing', bored: 'boyBored', red: 'boy2', nibbled: 'boyNibbled' },
    { y: -30, life: 'breathe' },
  ),
  light: picture('light', { x: 95, y: -6, active: false }),
  basket: picture('basket', { x: -150, y: -375 }),
  tomato: picture('tomato', { x: -150, y: -330 }),
  attack: button('出击', { x: 130, y: -355 }),
  cut: picture({ none: null, cut: 'cut', bravo: 'bravo', fresh: 'fresh' }, { x: 100, y: 225 }),
});

/**
 * "Action! The spell must turn the actor's face all red." Give him a tomato first: the spell makes him what he eats.
 */
export class LevelSorn18_28 extends SornLevel.on(scene) {
  openTouch() {
    const { fairy, wreath, burner, boy, light, tomato, attack, cut } = this;
    let hasEaten = false;
    let shooting = false;

    this.decoy([wreath, burner], 'tap');
    this.touch(boy, { on: 'tap', silent: true, when: () => !hasEaten }, () => this.react(boy, 'bored', 1));
    this.drag(tomato, {
      to: boy,
      orBring: boy,
      hit: () => {
        tomato.active = false;
        hasEaten = true;
        boy.picture = 'chewing';
      },
    });
    const judge = () => {
      if (hasEaten) {
        this.right(boy, 2.4);
        // So good a tomato has an admirer.
        boy.run('red', wait(1.1), 'nibbled', wobble(2, 3));
        cut.run('bravo', wait(1.1), place({ x: -25, y: 272 }), 'fresh');
        return;
      }
      this.wrong(boy);
      this.react(boy, 'bored');
      this.react(cut, 'cut');
    };
    // She waits for her cue.
    this.touch(fairy, { on: 'press', silent: true }, () => fairy.runIfIdle(wobble()));
    this.touch(attack, { on: 'press', when: () => !shooting }, () => {
      shooting = true;
      light.active = true;
      fairy.picture = 'casting';
      light.run(moveTo(boy, 0.6), judge, wait(0.2), () => {
        light.active = false;
        fairy.picture = 'waiting';
        light.position = light.startPos;
        shooting = false;
      });
    });
  }
}
