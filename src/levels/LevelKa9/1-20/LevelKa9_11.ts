import {
  bob,
  hide,
  hopTo,
  INK,
  KaLevel,
  label,
  levelScene,
  markFound,
  picture,
  pulse,
  show,
  squash,
  wait,
  wobble,
} from '#kit';

const colourButton = (caption: string, x: number, y: number) =>
  picture('button', { x, y }, { caption: label(caption) });

const scene = levelScene('', {
  question: picture('text_1', { y: 430 }),
  and: picture('text_2', { x: -123, y: 430 }),
  gorge: picture('gorge', { y: 140 }),
  sheep: picture(
    { puzzled: 'color', cross: 'sheepCross', friends: 'sheepFriends', amazed: 'sheepAmazed' },
    { y: 110, life: 'breathe' },
  ),
  gap: picture({ blank: 'blank', filled: 'answerWord' }, { y: 48, life: 'float' }),
  hearts: picture('hearts', { y: 275, active: false, life: 'float' }),
  panda: picture('panda', { x: 0, y: 20, active: false }),
  called: picture('called', { x: 0, y: 318, active: false }),
  asksYou: picture('asksYou', { y: 325, active: false }),
  colours: [
    colourButton('蓝色', -120, -170),
    colourButton('红色', 120, -170),
    colourButton('白色', -120, -300),
    colourButton('绿色', 120, -300),
  ],
});

/**
 * "What lies between black and white?" No colour: touch the word "and" in the question. "Black and white" also calls a
 * panda.
 */
export class LevelKa9_11 extends KaLevel.on(scene) {
  openTouch() {
    const { and, sheep, gap, hearts, panda, called, asksYou, colours } = this;
    and.tint = INK;
    this.decoy([...colours, sheep], (_touch, thing) => {
      if (thing === sheep) this.showBriefly(asksYou);
      this.react(sheep, 'cross');
      gap.runIfIdle(wobble(2, 20));
    });
    this.touch(and, (touch) => {
      this.right(touch, 2.6);
      markFound(and);
      gap.picture = 'filled';
      gap.runIfIdle(pulse(2));
      sheep.run('friends', wait(1.1), 'amazed');
      hearts.run(show(), bob(), wait(0.6), hide());
      // Who is black and white? Somebody feels called.
      panda.run(wait(1.1), show(), hopTo({ x: 0, y: 178 }, 0.4, { height: 60 }), squash());
      called.run(wait(1.6), show());
    });
  }
}
