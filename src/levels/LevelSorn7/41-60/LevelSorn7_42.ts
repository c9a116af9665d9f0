import {
  area,
  eased,
  hide,
  hopBy,
  isTap,
  layer,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  place,
  scaleTo,
  show,
  together,
  WriteLevel,
  wait,
  wobble,
  worldBox,
} from '#kit';

const scene = levelScene('馋猴来了！仙桃藏在哪里最安全？', {
  yard: picture('yard', { y: -40 }),
  cloud: picture('cloud', { x: -160, y: 285, life: 'float' }),
  moon: picture({ shining: 'moon', home: 'moonHome' }, { x: 140, y: 250, life: 'float' }),
  crate: picture({ shut: 'box1', open: 'box2' }, { x: 30, y: -365 }),
  lantern: picture('glim', { x: -180, y: -345, scale: 1.5, life: 'sway' }),
  monkey: picture(
    { sneaking: 'boy', cheering: 'monkeyCheering', shocked: 'monkeyShocked' },
    { x: 143, y: -195, life: 'breathe' },
  ),
  flight: layer(
    {
      fairy: picture(
        { worried: 'girl', startled: 'fairyStartled', eating: 'fairyEating' },
        { life: 'breathe' },
        {
          mouth: area({ x: -9, y: 54, width: 80, height: 50 }),
          jewel: picture('jewel', { x: 96, y: 6, life: 'float' }),
        },
      ),
    },
    { x: -95, y: -90 },
  ),
  question: picture(
    { where: 'nmgv', sleeve: 'sleeve', tooHeavy: 'tooHeavy', none: null },
    { x: -95, y: 155, life: 'float' },
  ),
  boast: picture(
    { none: null, found: 'found', stays: 'stays', onlyStone: 'onlyStone', waiting: 'waiting' },
    { x: 130, y: 45 },
  ),
  stone: picture({ bare: 'stone', sprouted: 'peachTree' }, { active: false }),
});

/** Where the monkey holds the peach, in its own space. */
const IN_HIS_HANDS = { x: 0, y: -40 };
/** Where the peach stone lands. */
const ON_HIS_HEAD = { x: 143, y: -42 };
/** The place of his words when a tree stands on his head. */
const BESIDE_TREE = { x: -45, y: 15 };
/** The seconds in which Chang'e swallows the peach and flies to the moon. */
const FLIGHT = 1.3;

/**
 * "Here comes the greedy monkey! Where is the magic peach safest?" Drag it into Chang'e's own mouth: she eats it and
 * flies off to the moon, from where she drops the stone on the monkey's head, where it takes root. In every other place
 * the monkey finds it.
 */
export class LevelSorn7_42 extends WriteLevel.on(scene) {
  openTouch() {
    const { moon, monkey, flight, fairy, question, boast, lantern, crate } = this;
    this.clickError({ elementNode: moon, wrongCallback: () => moon.runIfIdle(wobble()) });
    this.clickError({
      elementNode: monkey,
      wrongCallback: () => {
        this.react(monkey, 'cheering', 1);
        this.react(boast, 'stays');
      },
    });
    // Pulled towards the moon, she hops, but can't fly yet.
    this.clickError({
      elementNode: fairy,
      wrongCallback: (event) => {
        this.react(fairy, 'startled');
        this.react(question, isTap(event) ? 'sleeve' : 'tooHeavy');
        if (!isTap(event)) flight.runIfIdle(hopBy({}, 0.9, { height: 90, hops: 2 }));
      },
    });
    this.clickTarget({ elementNode: lantern, limitedRange: 'default' });
    this.tapMoreTarget({
      elementNode: crate,
      winCount: 4,
      progressCallback: (share) => share > 0 && crate.runIfIdle(wobble(1, 4)),
      endCallback: () => crate.run('open'),
    });
    this.clickJewel();
  }

  clickJewel() {
    const { monkey, fairy, mouth, jewel, question } = this;
    this.clickTarget({
      elementNode: jewel,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashFunReturnArr: () => {
        const middle = middleOf(jewel, 0.4);
        return [true, [mouth, fairy].find((place) => meet(middle, worldBox(place))) ?? monkey];
      },
      endCallback: (event, place) => {
        if (place === mouth) return this.#swallow();
        this.react(fairy, 'startled');
        if (place === monkey) return this.#steal();
        this.moveTargetTo(jewel);
        this.wrong(event);
        this.react(question, 'sleeve');
      },
    });
  }

  #steal() {
    const { monkey, fairy, jewel, boast } = this;
    jewel.isNotMove = true;
    monkey.add(jewel);
    jewel.position = IN_HIS_HANDS;
    this.wrong(jewel);
    this.react(monkey, 'cheering', 1);
    this.react(boast, 'found');
    this.after(1, () => {
      fairy.add(jewel);
      jewel.position = jewel.startPos;
      jewel.isNotMove = false;
    });
  }

  #swallow() {
    const { monkey, fairy, mouth, jewel, flight, moon, question, boast, stone } = this;
    this.win(3.5);
    jewel.isNotMove = true;
    this.absorbAction({ elementNode: jewel, movePos: mouth });
    fairy.picture = 'eating';
    question.picture = 'none';
    flight.run(wait(FLIGHT - 0.8), together(moveTo(moon, 0.8), scaleTo(0, 0.8)), hide());
    moon.run(wait(FLIGHT), () => this.showTick({ x: 0, y: 40 }), 'home');
    // Then the stone drops on the monkey's head, and takes root.
    stone.run(
      wait(FLIGHT + 0.3),
      place(moon.position),
      show(),
      eased(moveTo(ON_HIS_HEAD, 0.4), 'in'),
      hopBy({}, 0.3, { height: 40 }),
      wait(0.3),
      'sprouted',
    );
    monkey.run(wait(FLIGHT), 'shocked', wait(1.3), 'cheering');
    boast.run(wait(FLIGHT + 0.7), 'onlyStone', wait(0.6), place(BESIDE_TREE), 'waiting');
  }
}
