import { digits, eased, FirstLevel, hopTo, levelScene, moveBy, picture, wait, wobble } from '#kit';

const scene = levelScene('只有10块钱，最多能喝几瓶汽水？', {
  beach: picture('beach', { y: 88 }),
  form: picture('form', { x: 95, y: 231 }),
  machine: picture('machine', { x: -145, y: 35 }),
  // The sixth in the machine.
  bottle: picture('bottle', { x: -95, y: 25 }),
  money: picture('money', { x: 6, y: -140 }),
  rabbit: picture(
    { thirsty: 'rabbit', dry: 'rabbitDry', full: 'rabbitFull', startled: 'rabbitStartled' },
    { x: 124, y: -16, life: 'breathe' },
  ),
  mouse: picture(
    {
      bored: 'mouse',
      collecting: 'mouseCollecting',
      drinking: 'mouseDrinking',
      proud: 'mouseProud',
      selling: 'mouseSelling',
    },
    { x: 205, y: -140, life: 'breathe' },
  ),
  empties: picture('empties', { x: -45, y: -128, active: false }),
  advice: picture('advice', { x: 20, y: 100, active: false }),
  tooFew: picture('tooFew', { x: -66, y: 8, active: false }),
  traded: picture('traded', { x: -48, y: 8, active: false }),
  tooMany: picture('tooMany', { x: 20, y: 100, active: false }),
  burp: picture('burp', { x: 70, y: 176, active: false }),
  forSale: picture('forSale', { x: 44, y: -60, active: false }),
  input: digits({ y: -366 }),
});

/** 5 bought, 5 for their empties and caps, and so on. */
const BOTTLES = 15;
/** Where the mouse shows its booty, clear of the rabbit. */
const AT_THE_MONEY = { x: 12, y: -140 };

/**
 * "With 10 yuan, how many bottles can you drink at most?" 15: 5 are bought, and 10 more are had for caps and empties.
 * So much gas lifts a rabbit off the ground. Who names too few has left empties about, and the mouse trades them in for
 * a bottle of its own.
 */
export class Level2_16 extends FirstLevel.on(scene) {
  openTouch() {
    const {
      form,
      machine,
      bottle,
      money,
      rabbit,
      mouse,
      empties,
      advice,
      tooFew,
      tooMany,
      traded,
      burp,
      input,
      forSale,
    } = this;
    this.touch([machine, bottle, money, rabbit, mouse], 'press', (_touch, thing) => {
      thing.runIfIdle(wobble(2));
      this.showBriefly(advice);
    });
    let stopTrading = () => {};
    this.answer(input, BOTTLES, {
      delay: 2.8,
      solved: () => {
        form.active = false;
        money.active = false;
        empties.active = true;
        burp.active = true;
        rabbit.picture = 'full';
        for (const riser of [rabbit, burp]) riser.run(eased(moveBy({ y: 112 }, 1), 'out'));
        rabbit.life = 'float';
        // The mouse has got hold of him by a string, like a balloon.
        mouse.stopRuns();
        mouse.position = mouse.startPos;
        mouse.picture = 'proud';
        // And whoever has a balloon can sell it.
        this.after(1.4, () => {
          burp.active = false;
          mouse.picture = 'selling';
          forSale.active = true;
          rabbit.picture = 'startled';
        });
      },
      missed: () => {
        this.react(rabbit, 'dry', 3);
        if (Number(input.value) > BOTTLES) return this.showBriefly(tooMany, 3);
        this.react(mouse, 'collecting', 1.5);
        mouse.runIfIdle(
          hopTo(AT_THE_MONEY, 0.4, { height: 40 }),
          wait(2.6),
          hopTo(mouse.startPos, 0.4, { height: 40 }),
        );
        this.showBriefly(tooFew, 1.5);
        stopTrading();
        stopTrading = this.after(1.5, () => {
          if (this.gameOver) return;
          this.react(mouse, 'drinking', 2);
          this.showBriefly(traded, 2);
        });
      },
    });
  }
}
