import {
  area,
  fadeTo,
  hide,
  hopTo,
  levelScene,
  meet,
  moveTo,
  picture,
  pulse,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The part of the fairy round her eyes, which are all that the dark shows of her. */
const ROUND_HER_EYES = [
  [-85, 130],
  [65, 130],
  [65, 20],
  [-85, 20],
] as const;

const scene = levelScene('宇航员在月球上发现了什么？', {
  moon: picture({ dark: 'moon1', lit: 'moon2' }, { y: -40, springy: false }),
  saucer: picture({ hovering: 'disturb1', delivering: 'saucerDelivering' }, { x: -130, y: 270, life: 'float' }),
  light: picture('flashlight2', { x: 97, y: -128, active: false, life: 'flicker' }),
  fairy: picture('girl', { x: 138, y: -80, opacity: 0, life: 'breathe', outline: ROUND_HER_EYES, exact: true }),
  eyes: picture('eyes', { x: 138, y: -80 }),
  astronaut: picture('boy', { x: -130, y: -100, springy: false }),
  // From one to the other.
  hands: area({ x: -115, y: -138, width: 230, height: 76 }),
  amazedHead: picture({ amazed: 'head', hungry: 'headHungry' }, { x: -130, y: -100, active: false, springy: false }),
  question: picture('question', { x: -60, y: 145, life: 'float' }),
  request: picture('request', { x: -60, y: 145, active: false }),
  onlyCows: picture('onlyCows', { x: 45, y: 318, active: false }),
  welcome: picture('welcome', { x: 95, y: 160, active: false }),
  delivery: picture('delivery', { x: -25, y: 218, active: false }),
  rabbit: picture('rabbit', { x: -175, y: -375, active: false }),
  rock: picture('disturb2', { x: -175, y: -375 }),
  flag: picture('disturb3', { x: 180, y: -365 }),
  torch: picture('flashlight1', { x: 5, y: -375 }),
});

/** Where the torch lies in the astronaut's hand. */
const IN_HAND = { x: -20, y: -128 };
/** Where the saucer lets down what she has ordered. */
const ABOVE_HER = { x: 140, y: 258 };
/** Where the rabbit hops from behind the rock. */
const IN_THE_LIGHT = { x: 5, y: -365 };

/**
 * "What did the astronaut find on the moon?" Hand him the torch: the eyes in the dark are the moon fairy's, who stands
 * right beside him. The flying saucer's light is for cows only.
 */
export class LevelSorn7_34 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      moon,
      saucer,
      fairy,
      eyes,
      light,
      astronaut,
      hands,
      amazedHead,
      question,
      request,
      welcome,
      delivery,
      rabbit,
      rock,
      flag,
      torch,
    } = this;
    const askForTorch = () => {
      this.showBriefly(request);
      this.flash(question, { opacity: 0 });
    };

    for (const thing of [rock, flag]) this.clickTarget({ elementNode: thing, limitedRange: 'default' });
    this.clickTarget({
      elementNode: saucer,
      limitedRange: 'default',
      wrongCallback: () => {
        this.showBriefly(this.onlyCows);
        saucer.runIfIdle(wobble());
      },
    });
    this.clickTarget({
      elementNode: question,
      stopPropagation: true,
      limitedRange: 'default',
      twoFinger: true,
      startCallback: () => question.runIfIdle(wobble()),
    });
    this.clickError({ elementNode: fairy, wrongCallback: askForTorch });
    this.clickError({ elementNode: astronaut, wrongCallback: askForTorch });
    this.clickTarget({
      elementNode: torch,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(torch, hands),
      wrongCallback: askForTorch,
      endCallback: () => {
        this.right(undefined, 3);
        this.moveTargetTo(torch, IN_HAND);
        moon.picture = 'lit';
        for (const one of [question, eyes]) one.active = false;
        light.active = true;
        fairy.run(fadeTo(255, 0.4));
        welcome.run(wait(0.4), show(), pulse(), wait(1.2), hide());
        rabbit.run(show(), hopTo(IN_THE_LIGHT, 0.8, { height: 60, hops: 2 }));
        // She treats her guest.
        saucer.run(wait(1.5), 'delivering', moveTo(ABOVE_HER, 0.4));
        delivery.run(wait(1.9), show());
        amazedHead.run(show(), wait(1.9), 'hungry');
      },
    });
  }
}
