import { area, KaLevel, label, levelScene, picture, stir, wait, wobble } from '#kit';

/** A button with an animal and its name. */
const answerButton = (animal: string, name: string, x: number, y: number) =>
  picture(
    'button',
    { x, y },
    { icon: picture(animal, { x: -62, y: 4, life: 'breathe' }), caption: label(name, { x: 46, y: 4, fontSize: 50 }) },
  );

const scene = levelScene(
  { question: '什么比乌鸦更招人烦？' },
  {
    village: picture('village', { y: 75 }),
    grandpa: picture(
      { annoyed: 'grandpa', relieved: 'grandpaRelieved', paying: 'grandpaPaying' },
      { x: -165, y: -88, life: 'shiver' },
    ),
    crow: picture(
      { cawing: 'bird', laughing: 'crowLaughing', baffled: 'crowBaffled', spoilt: 'crowSpoilt' },
      { x: 72, y: 40, life: 'breathe' },
      {
        beak: area({ x: -100, y: -12, width: 150, height: 104 }),
        doughnut: picture('circle', { x: -134, y: 0, active: false }),
      },
    ),
    speech: picture(
      {
        taunting: 'speechTaunting',
        gloating: 'speechGloating',
        jealous: 'speechJealous',
        vain: 'speechVain',
        mumbling: 'speechMumbling',
        confessing: 'speechConfessing',
      },
      { x: 30, y: 240, life: 'float' },
    ),
    answers: [
      answerButton('mosquito', '蚊子', -131, -290),
      answerButton('mouse', '老鼠', 131, -290),
      answerButton('frog', '青蛙', -131, -402),
      answerButton('rooster', '公鸡', 131, -402),
    ],
  },
);

/**
 * "What is more annoying than a crow?" Tap its beak, not one of the four answers: in Chinese a "crow's beak" is
 * somebody who always foretells the worst. A doughnut on the beak, and it can only mumble.
 */
export class LevelKa9_56 extends KaLevel.on(scene) {
  openTouch() {
    const { grandpa, crow, beak, doughnut, speech, answers, question } = this;
    stir(crow);
    stir(grandpa);
    this.touch(grandpa, () => {
      this.react(speech, 'jealous');
      grandpa.runIfIdle(wobble());
    });
    this.touch([crow, speech, question], (_touch, thing) => {
      this.react(speech, 'vain');
      thing.runIfIdle(wobble(2, 3));
    });
    this.decoy(answers, () => {
      this.react(crow, 'laughing');
      this.react(speech, 'gloating');
    });
    this.touch(beak, (touch) => {
      this.right(touch, 2.4);
      doughnut.active = true;
      grandpa.life = 'breathe';
      // Peace lasts as long as a doughnut, so the next one is ready.
      crow.run('baffled', wait(1.3), 'spoilt');
      speech.run('mumbling', wait(1.3), 'confessing');
      grandpa.run('relieved', wait(1.3), 'paying');
    });
  }
}
