import {
  area,
  customNames,
  fadeTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveTo,
  nameTag,
  picture,
  stir,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene(
  { before: '相隔千里，怎样让她听见', words: '“我想你”？' },
  {
    twoPlaces: picture('twoPlaces', { y: -40 }),
    heart: picture({ lonely: 'kiss', tired: 'kissTired', happy: 'kissHappy' }, { y: 225, life: 'float' }),
    girl: picture(
      { waiting: 'girl1', puzzled: 'girlPuzzled', moved: 'girl2' },
      { x: 130, y: -170, life: 'breathe' },
      { herName: nameTag('小美', { y: 210 }) },
    ),
    boy: picture(
      { sighing: 'boy', surprised: 'boySurprised', calling: 'boyCalling', caught: 'boyCaught' },
      { x: -130, y: -95, life: 'breathe' },
      {
        hisName: nameTag('阿强', { y: 210 }),
        // All of him that shows above the table, on which the phone lies.
        upperBody: area({ x: -20, y: 50, width: 130, height: 290 }),
        // Below this arm, the phone lies from the start.
        arm: area({ x: 65, y: 85, width: 40, height: 220 }),
      },
    ),
    table: picture('table', { x: -128, y: -315 }),
    phone: picture('phone', { x: -53, y: -212 }),
    posters: picture('posters', { x: -119, y: -182 }),
    tooFar: picture('tooFar', { x: -70, y: 315, active: false }),
    twoPhones: picture('twoPhones', { x: 95, y: 75, active: false }),
    unheard: picture('unheard', { x: 95, y: 75, active: false }),
    alreadyThere: picture('alreadyThere', { x: 100, y: 75, active: false }),
    oh: picture('oh', { x: -130, y: 190, active: false }),
    reply: picture('reply', { x: 100, y: 110, active: false }),
    confession: picture({ missing: 'bubble', dodging: 'excuse' }, { x: -60, y: 190, active: false }),
    names: customNames(2, { premise: '一个在雪山，一个在海边，\n好久没见面了' }),
  },
);

/** Where the phone is held, in units from the boy's middle. */
const AT_EAR = { x: 62, y: 62 };
/** The seconds from one ring of the hidden phone to the next. */
const RINGS_EVERY = 3;
/** How far the heart flies on its own, in units from the middle: just over the border. */
const OUT_OF_BREATH = 30;
/** Where his heart arrives once she has heard him. */
const ABOVE_HER = { x: 165, y: 205 };
/** Where the board with the posters leans once it is off the phone. */
const AGAINST_THE_TABLE = { x: -125, y: -365 };

/**
 * "They are far apart. How does she hear that he misses her?" Find the phone under the travel posters, and give it to
 * him or tap it: she has hers in her hand already. His heart gets out of breath at the border. When she asks whether it
 * is her or the beach that he misses, the line is suddenly bad.
 */
export class LevelSorn5_224 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.herName, this.hisName];
  }

  openTouch() {
    const { heart, girl, boy, upperBody, arm, table, phone, posters, confession } = this;
    const { words, tooFar, twoPhones, unheard, alreadyThere, oh, reply } = this;
    const call = () => {
      this.right(table, 3.2);
      phone.isNotMove = true;
      phone.position = { x: boy.x + AT_EAR.x, y: boy.y + AT_EAR.y };
      phone.scaleX = -1;
      boy.picture = 'calling';
      girl.picture = 'moved';
      confession.active = true;
      posters.run(fadeTo(0, 0.3));
      heart.picture = 'happy';
      heart.run(moveTo(ABOVE_HER, 0.5));
      this.after(0.8, () => {
        reply.active = true;
      });
      // He'd rather not answer that.
      this.after(1.8, () => {
        boy.picture = 'caught';
        confession.picture = 'dodging';
        heart.picture = 'tired';
      });
    };
    words.z = 1;
    for (const thing of [table, boy, heart]) this.clickError({ elementNode: thing });
    // He may be pulled to the phone once it is in sight. The two can't be pulled together.
    for (const [one, other] of [
      [boy, girl],
      [girl, boy],
    ] as const) {
      stir(one);
      this.clickTarget({
        elementNode: one,
        limitedRange: 'callback',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) return;
          const at = event.point;
          if (one === boy && phone.covers(at) && !posters.covers(at)) call();
          else if (other.covers(at)) {
            this.showBriefly(tooFar);
            this.react(heart, 'tired');
          }
        },
      });
    }
    this.clickTarget({
      elementNode: heart,
      limitedRange: 'custom',
      limitedCustomArr: { xMax: OUT_OF_BREATH },
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return;
        this.react(heart, 'tired');
        this.showBriefly(tooFar);
        heart.run(wobble(2), moveTo(heart.startPos, 0.8));
      },
    });
    this.clickTarget({
      elementNode: words,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return;
        if (meet(words, girl)) {
          this.react(girl, 'puzzled');
          this.showBriefly(unheard);
        }
        words.run(wobble(2), moveTo(words.startPos, 0.5));
      },
    });
    this.clickTarget({
      elementNode: posters,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => posters.runIfIdle(wobble(2, 3)),
      endCallback: (event) => {
        if (isTap(event) || meet(middleOf(phone, 0.3), posters)) return;
        if (meet(middleOf(posters, 0.5), girl)) {
          // She needs no travel poster.
          this.react(girl, 'puzzled');
          this.showBriefly(alreadyThere);
        }
        this.moveTargetTo(posters, AGAINST_THE_TABLE);
        this.react(boy, 'surprised');
        this.showBriefly(oh);
      },
    });
    // The phone rings beneath them.
    this.every(RINGS_EVERY, () => {
      if (!this.gameOver && meet(middleOf(phone, 0.3), posters)) posters.runIfIdle(wobble(3, 2));
    });
    this.clickTarget({
      elementNode: phone,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event) && !meet(phone, upperBody) && !meet(phone, arm)) {
          if (meet(phone, girl)) {
            this.react(girl, 'puzzled');
            this.showBriefly(twoPhones);
          }
          this.wrong(event, 'click');
          this.moveTargetTo(phone);
          return;
        }
        call();
      },
    });
  }
}
