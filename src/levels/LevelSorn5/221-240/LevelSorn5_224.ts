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
  wait,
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
      { sighing: 'boy', freezing: 'boyFreezing', calling: 'boyCalling' },
      { x: -130, y: -95, life: 'breathe' },
      {
        hisName: nameTag('阿强', { y: 210 }),
        // All of him that shows above the table, on which the phone lies.
        upperBody: area({ x: -25, y: 50, width: 120, height: 290 }),
        // Below this arm, the phone lies from the start.
        arm: area({ x: 65, y: 85, width: 40, height: 220 }),
      },
    ),
    table: picture('table', { x: -128, y: -315 }),
    phone: picture('phone', { x: -36, y: -212 }),
    posters: picture('posters', { x: -104, y: -182 }),
    tooFar: picture('tooFar', { x: -70, y: 315, active: false }),
    herWords: picture(
      { none: null, twoPhones: 'twoPhones', unheard: 'unheard', alreadyThere: 'alreadyThere', teasing: 'teasing' },
      { x: 95, y: 118 },
    ),
    hisWords: picture({ none: null, oh: 'oh', frozen: 'frozenHands', missing: 'bubble' }, { x: -100, y: 190 }),
    names: customNames(2, { premise: '一个在雪山，一个在海边，\n好久没见面了' }),
  },
);

/** Where the phone is held, in units from the boy's middle. */
const AT_EAR = { x: 62, y: 62 };
/** The seconds from one ring of the hidden phone to the next. */
const RINGS_EVERY = 3;
/** Where his heart arrives once she has heard him. */
const ABOVE_HER = { x: 165, y: 205 };

/**
 * "They are far apart. How does she hear that he misses her?" Find the phone under the travel posters, and give it to
 * him: she has hers in her hand already. His heart gets out of breath at the border.
 */
export class LevelSorn5_224 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.herName, this.hisName];
  }

  openTouch() {
    const { words, heart, girl, boy, upperBody, arm, table, phone, posters, tooFar, herWords, hisWords } = this;
    for (const thing of [table, boy]) this.clickError({ elementNode: thing });
    const beyondReach = () => {
      this.showBriefly(tooFar);
      this.react(heart, 'tired');
    };
    const puzzle = (remark: 'twoPhones' | 'unheard' | 'alreadyThere') => {
      this.react(girl, 'puzzled');
      this.react(herWords, remark);
    };

    // The two can't be pulled together.
    stir(boy);
    this.clickTarget({
      elementNode: boy,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event) && girl.covers(event.point)) beyondReach();
      },
    });
    stir(girl);
    this.clickTarget({
      elementNode: girl,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: (event) => {
        if (boy.covers(event.point)) beyondReach();
        else this.react(girl, 'puzzled');
      },
    });
    this.clickError({ elementNode: heart, wrongCallback: beyondReach });
    words.z = 1;
    this.clickTarget({
      elementNode: words,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (meet(words, girl)) puzzle('unheard');
        words.runUntouched(wobble(2), moveTo(words.startPos, 0.5));
      },
    });

    const hidesPhone = () => meet(middleOf(phone, 0.3), posters);
    // The phone rings beneath them.
    this.every(RINGS_EVERY, () => hidesPhone() && posters.runIfIdle(wobble(3, 2)));
    this.clickTarget({
      elementNode: posters,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return this.wrong(event, 'click');
        if (hidesPhone()) return;
        if (meet(middleOf(posters, 0.5), girl)) puzzle('alreadyThere'); // she needs no travel poster
        this.react(boy, 'calling'); // with his hand up
        this.react(hisWords, 'oh');
      },
    });
    this.clickTarget({
      elementNode: phone,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(phone, upperBody) || meet(phone, arm),
      wrongCallback: (event) => {
        if (isTap(event)) {
          this.react(boy, 'freezing');
          this.react(hisWords, 'frozen');
        } else if (meet(phone, girl)) puzzle('twoPhones');
      },
      endCallback: () => {
        this.right(table, 2.6);
        phone.isNotMove = true;
        phone.position = { x: boy.x + AT_EAR.x, y: boy.y + AT_EAR.y };
        phone.scaleX = -1;
        posters.run(fadeTo(0, 0.3));
        girl.picture = 'moved';
        boy.picture = 'calling';
        hisWords.picture = 'missing';
        heart.run('happy', moveTo(ABOVE_HER, 0.5));
        // She knows his table.
        herWords.run(wait(1), 'teasing');
      },
    });
  }
}
