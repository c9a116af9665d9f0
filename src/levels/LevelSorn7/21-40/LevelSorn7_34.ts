import { area, fadeTo, hopTo, isTap, levelScene, meet, moveTo, picture, pulse, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('宇航员在月球上发现了什么？', {
  moon: picture({ dark: 'moon1', lit: 'moon2' }, { y: -40, springy: false }),
  saucer: picture({ hovering: 'disturb1', delivering: 'saucerDelivering' }, { x: -130, y: 270, life: 'float' }),
  light: picture('flashlight2', { x: 85, y: -95, active: false, life: 'flicker' }),
  fairy: picture('girl', { x: 138, y: -80, opacity: 0, life: 'breathe' }),
  eyes: picture('eyes', { x: 138, y: -80 }),
  astronaut: picture('boy', { x: -130, y: -100, springy: false }),
  amazedHead: picture({ amazed: 'head', sulking: 'headSulking' }, { x: -130, y: -100, active: false, springy: false }),
  reach: area({ x: -100, y: -90, width: 260, height: 360 }),
  question: picture('question', { x: -60, y: 145, life: 'float' }),
  request: picture('request', { x: -60, y: 145, active: false }),
  onlyCows: picture('onlyCows', { x: 45, y: 318, active: false }),
  welcome: picture('welcome', { x: 95, y: 160, active: false }),
  delivery: picture('delivery', { x: -85, y: 285, active: false }),
  rabbit: picture('rabbit', { x: -175, y: -375, active: false }),
  rock: picture('disturb2', { x: -175, y: -375 }),
  flag: picture('disturb3', { x: 180, y: -365 }),
  torch: picture('flashlight1', { x: 5, y: -375 }),
});

/** Where the torch lies in the astronaut's hand. */
const IN_HAND = { x: -32, y: -95 };
/** Where the saucer lets down what she has ordered. */
const ABOVE_HER = { x: 140, y: 258 };
/** Where the rabbit hops from behind the rock. */
const IN_THE_LIGHT = { x: 5, y: -365 };

/**
 * "What did the astronaut find on the moon?" Hand him the torch, or hold it to the eyes in the dark: they are the moon
 * fairy's, who stands right beside him. The flying saucer's light is for cows only.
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
      amazedHead,
      reach,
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
    stir(fairy);
    this.clickTarget({ elementNode: fairy, limitedRange: 'callback', endType: 'none', moveCallback: askForTorch });
    const shine = () => {
      this.right(undefined, 3);
      // It isn't him that she has been waving for.
      this.after(1.5, () => {
        saucer.picture = 'delivering';
        saucer.run(moveTo(ABOVE_HER, 0.4), () => {
          welcome.active = false;
          delivery.active = true;
          amazedHead.picture = 'sulking';
        });
      });
      this.moveTargetTo(torch, IN_HAND);
      rabbit.active = true;
      rabbit.run(hopTo(IN_THE_LIGHT, 0.8, { height: 60, hops: 2 }));
      question.active = false;
      eyes.active = false;
      amazedHead.active = true;
      light.active = true;
      moon.picture = 'lit';
      fairy.run(fadeTo(255, 0.4), () => {
        welcome.active = true;
        welcome.run(pulse());
      });
    };
    // He may fetch the torch himself. Anywhere else he sees as little as here.
    this.clickTarget({
      elementNode: astronaut,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        const found = !isTap(event) && meet(torch, astronaut);
        astronaut.position = astronaut.startPos;
        if (found) return shine();
        if (isTap(event)) this.wrong(event, 'click');
        askForTorch();
      },
    });
    this.clickTarget({
      elementNode: torch,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        // A tap switches it on, wherever it lies.
        if (isTap(event) || meet(torch, reach) || meet(torch, fairy)) return shine();
        this.wrong(event, 'click');
        this.moveTargetTo(torch);
        askForTorch();
      },
    });
  }
}
