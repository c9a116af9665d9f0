import { digits, FirstLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('只有10块钱，最多能喝几瓶汽水？', {
  beach: picture('beach', { y: 75 }),
  form: picture('form', { x: 95, y: 248 }),
  machine: picture('machine', { x: -145, y: 35 }),
  bottle: picture('bottle', { x: -10, y: -138, life: 'breathe' }),
  rabbit: picture({ thirsty: 'rabbit', dry: 'rabbitDry', full: 'rabbitFull' }, { x: 130, y: -53, life: 'breathe' }),
  empties: picture('empties', { x: -45, y: -150, active: false }),
  advice: picture('advice', { x: 20, y: 74, active: false }),
  burp: picture('burp', { x: 95, y: 140, active: false }),
  input: digits({ y: -360 }),
});

/**
 * "With 10 yuan, how many bottles can you drink at most?" 15: 5 are bought, and 10 more are had for caps and empties.
 */
export class Level2_16 extends FirstLevel.on(scene) {
  openTouch() {
    const { form, machine, bottle, rabbit, empties, advice, burp, input } = this;
    this.touch([machine, bottle], 'press', (_touch, thing) => {
      thing.runIfIdle(wobble(2));
      this.showBriefly(advice);
    });
    this.answer(input, 15, {
      solved: () => {
        form.active = false;
        bottle.active = false;
        empties.active = true;
        burp.active = true;
        rabbit.picture = 'full';
      },
      missed: () => this.react(rabbit, 'dry'),
    });
  }
}
