import {
  area,
  eased,
  hopBy,
  isTap,
  layer,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  scaleTo,
  stir,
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
          mouth: area({ y: 78, width: 110, height: 90 }),
          jewel: picture('jewel', { x: 96, y: 6, life: 'float' }),
        },
      ),
    },
    { x: -95, y: -90 },
  ),
  question: picture('nmgv', { x: -95, y: 155, life: 'float' }),
  sleeve: picture('sleeve', { x: -95, y: 155, active: false }),
  tooHeavy: picture('tooHeavy', { x: -95, y: 155, active: false }),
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

/**
 * "Here comes the greedy monkey! Where is the magic peach safest?" Drag it into Chang'e's own mouth: she eats it and
 * flies off to the moon, from where she drops the stone on the monkey's head, where it takes root. In every other place
 * the monkey finds it.
 */
export class LevelSorn7_42 extends WriteLevel.on(scene) {
  openTouch() {
    const { moon, monkey, flight, fairy, question, tooHeavy, boast, lantern, crate } = this;
    for (const one of [moon, monkey, fairy]) this.clickError({ elementNode: one });
    // Whoever pulls at the monkey only makes it laugh.
    stir(monkey);
    this.clickTarget({
      elementNode: monkey,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        this.react(monkey, 'cheering', 1);
        this.react(boast, 'stays', 1.5);
      },
    });
    // Pulled towards the moon, she hops, but can't fly yet.
    this.clickTarget({
      elementNode: fairy,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return;
        flight.runIfIdle(hopBy({ x: 0 }, 0.9, { height: 90, hops: 2 }));
        this.react(fairy, 'startled', 1);
        this.flash(question, { opacity: 0 }, 1.5);
        this.showBriefly(tooHeavy, 1.5);
      },
    });
    this.clickTarget({ elementNode: lantern, limitedRange: 'default' });
    this.tapMoreTarget({
      elementNode: crate,
      winCount: 4,
      progressCallback: (share) => share > 0 && crate.runIfIdle(wobble(1, 4)),
      endCallback: () => {
        crate.picture = 'open';
      },
    });
    this.clickJewel();
  }

  clickJewel() {
    const { monkey, fairy, mouth, jewel } = this;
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
        if (place === mouth) this.#swallow();
        else if (place === monkey) this.#steal();
        else {
          this.moveTargetTo(jewel);
          this.wrong(event);
          this.react(fairy, 'startled');
          this.flash(this.question, { opacity: 0 }, 2);
          this.showBriefly(this.sleeve);
        }
      },
    });
  }

  #steal() {
    const { monkey, fairy, jewel, question, boast } = this;
    jewel.isNotMove = true;
    monkey.add(jewel);
    jewel.position = IN_HIS_HANDS;
    this.wrong(jewel);
    this.react(monkey, 'cheering', 1);
    this.react(fairy, 'startled', 1);
    this.flash(question, { opacity: 0 }, 2);
    this.react(boast, 'found');
    this.after(1, () => {
      fairy.add(jewel);
      jewel.position = jewel.startPos;
      jewel.isNotMove = false;
    });
  }

  #swallow() {
    const { monkey, fairy, mouth, jewel, flight, moon, question, boast, stone } = this;
    jewel.isNotMove = true;
    this.win(3.9);
    fairy.picture = 'eating';
    question.active = false;
    const arrive = () => {
      this.showTick({ x: 0, y: 40 });
      moon.picture = 'home';
      monkey.picture = 'shocked';
      boast.picture = 'none';
      stone.position = moon.position;
      stone.active = true;
      stone.run(wait(0.4), eased(moveTo(ON_HIS_HEAD, 0.4), 'in'), () => {
        boast.picture = 'onlyStone';
        stone.run(hopBy({}, 0.3, { height: 40 }), wait(0.5), () => {
          stone.picture = 'sprouted';
          monkey.picture = 'cheering';
          boast.picture = 'waiting';
          boast.position = BESIDE_TREE;
        });
      });
    };
    const flyOff = () => flight.run(together(moveTo(moon, 0.8), scaleTo(0, 0.8)), arrive);
    this.absorbAction({ elementNode: jewel, movePos: mouth, callback: flyOff });
  }
}
