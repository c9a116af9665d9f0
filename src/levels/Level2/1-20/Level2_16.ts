import {
  digits,
  eased,
  FirstLevel,
  hopTo,
  levelScene,
  moveBy,
  type Point,
  picture,
  place,
  set,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('只有10块钱，最多能喝几瓶汽水？', {
  beach: picture('beach', { y: 88 }),
  form: picture('form', { x: 95, y: 231 }),
  machine: picture('machine', { x: -145, y: 35 }),
  // The sixth in the machine.
  bottle: picture('bottle', { x: -95, y: 25 }),
  money: picture('money', { x: 6, y: -140 }),
  rabbit: picture({ thirsty: 'rabbit', dry: 'rabbitDry', full: 'rabbitFull' }, { x: 124, y: -16, life: 'breathe' }),
  mouse: picture(
    {
      bored: 'mouse',
      collecting: 'mouseCollecting',
      drinking: 'mouseDrinking',
      proud: 'mouseProud',
      selling: 'mouseSelling',
    },
    { x: 190, y: -140, life: 'breathe' },
  ),
  empties: picture('empties', { x: -45, y: -128, active: false }),
  rabbitSays: picture({ none: null, advice: 'advice', tooMany: 'tooMany', burp: 'burp' }, { x: 20, y: 100 }),
  mouseSays: picture({ none: null, tooFew: 'tooFew', traded: 'traded', forSale: 'forSale' }, { x: -57, y: 8 }),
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
    const { form, machine, bottle, money, rabbit, rabbitSays, mouse, mouseSays, empties, input } = this;
    this.touch([machine, bottle, money, rabbit, mouse], 'press', (_touch, thing) => {
      thing.runIfIdle(wobble(2));
      this.react(rabbitSays, 'advice');
    });
    this.answer(input, BOTTLES, {
      delay: 2.8,
      solved: () => {
        form.active = false;
        money.active = false;
        empties.active = true;
        const rise = eased(moveBy({ y: 142 }, 1), 'out');
        rabbit.run('full', set({ life: 'float' }), rise);
        rabbitSays.run('burp', place({ x: 70, y: 176 }), rise, wait(0.4), 'none');
        // The mouse has got hold of him by a string, like a balloon. And whoever has a balloon can sell it.
        for (const one of [mouse, mouseSays]) one.stopRuns();
        mouse.run('proud', place(mouse.startPos), wait(1.4), 'selling');
        mouseSays.run('none', place({ x: 118, y: -236 }), wait(1.4), 'forSale');
      },
      missed: () => {
        this.react(rabbit, 'dry', 3);
        if (Number(input.value) > BOTTLES) return this.react(rabbitSays, 'tooMany', 3);
        const hop = (to: Point) => hopTo(to, 0.4, { height: 40 });
        mouse.runAs(
          'trade',
          'collecting',
          hop(AT_THE_MONEY),
          wait(1.1),
          'drinking',
          wait(1.5),
          'bored',
          hop(mouse.startPos),
        );
        mouseSays.runAs('trade', 'tooFew', wait(1.5), 'traded', wait(2), 'none');
      },
    });
  }
}
