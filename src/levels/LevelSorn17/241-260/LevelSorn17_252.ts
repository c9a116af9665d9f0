import {
  answerBox,
  hopTo,
  label,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  spinAway,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('八十多一横，猜一个字', {
  festival: picture('festival', { y: 72 }),
  square: picture(
    'square',
    { x: -105, y: -85 },
    {
      character: label('?', { fontSize: 180 }),
      unfinished: picture({ none: null, 平: 'ping', 本: 'ben', 未: 'wei', 末: 'mo', 半: 'ban' }),
    },
  ),
  grandpa: picture(
    { smug: 'grandpa', puzzled: 'grandpaPuzzled', lying: 'grandpaLying', asleep: 'grandpaAsleep' },
    { x: 145, y: -60, life: 'breathe' },
  ),
  // What the lanterns seem to say, and what is on their other side.
  sum: [
    label('80', { x: -160, y: 240, fontSize: 84 }),
    label('+', { y: 225, fontSize: 84 }),
    label('1', { x: 160, y: 240, fontSize: 84 }),
  ],
  strokes: [
    picture('eight', { x: -160, y: 240, active: false }),
    picture('ten', { y: 225, active: false }),
    picture('bar', { x: 160, y: 240, active: false }),
  ],
  otherAnswers: [
    label('', { x: -160, y: 240, fontSize: 84 }),
    label('', { y: 225, fontSize: 84 }),
    label('', { x: 160, y: 240, fontSize: 84 }),
  ],
  skyLantern: picture(
    'skyLantern',
    { x: -150, y: 90, scale: 0.1, active: false, life: 'float' },
    { lastAnswer: label('', { fontSize: 60 }) },
  ),
  remark: picture({ none: null, notMyAge: 'notMyAge', oneMore: 'oneMore', myStroke: 'myStroke' }, { x: 20, y: 120 }),
  guess: answerBox({ hint: '请输入答案' }),
});

/**
 * The characters that consist of 八, either way up, of 十, and of one more level stroke: how high that lies in the
 * square, and how long it is beside the others.
 */
const CHARACTERS = {
  平: { y: 108, scale: 0.85 },
  本: { y: -68, scale: 0.8 },
  未: { y: 62, scale: 0.75 },
  末: { y: 62, scale: 1 },
  半: { y: -28, scale: 1 },
};

/**
 * "Eighty and one more stroke: guess a character." Put 八, 十 and 一 together, instead of reading them as 81. The lanterns
 * say 80 + 1 until a wrong answer or a tap turns them. The old man is eighty, and lies down as the stroke, until he
 * falls asleep.
 */
export class LevelSorn17_252 extends SornLevel.on(scene) {
  openTouch() {
    const {
      square,
      character,
      unfinished,
      grandpa,
      sum,
      strokes,
      otherAnswers,
      skyLantern,
      lastAnswer,
      remark,
      guess,
    } = this;
    const turnLanterns = () => {
      for (const figure of sum) figure.active = false;
      for (const stroke of strokes) stroke.active = true;
    };
    this.touch(sum, { silent: true }, turnLanterns);
    this.touch(grandpa, { silent: true }, () => this.react(grandpa, 'puzzled'));
    this.answer(guess, Object.keys(CHARACTERS), {
      delay: 3.2,
      solved: () => {
        const solution = guess.value as keyof typeof CHARACTERS;
        const { y, scale } = CHARACTERS[solution];
        turnLanterns();
        for (const stroke of strokes) stroke.run(spinAway({ x: 0, y: square.y }, 0.4, { degrees: 360 }));
        square.run(moveTo({ x: 0 }, 0.4));
        character.active = false;
        unfinished.picture = solution;
        // Lying down makes him sleepy.
        grandpa.scale = scale;
        grandpa.run(wait(1.3), 'lying', hopTo({ x: 0, y: square.y + y }, 0.5, { height: 60 }), wait(0.6), 'asleep');
        remark.run('myStroke', wait(1.3), 'none');
        const others = Object.keys(CHARACTERS).filter((one) => one !== solution);
        for (const [i, other] of [...otherAnswers, lastAnswer].entries()) other.text = others[i]!;
        // Three lanterns are one too few: the last answer flies in.
        skyLantern.run(wait(0.9), show(), together(moveTo({ x: -188, y: -85 }, 0.7), scaleTo(0.9, 0.7)));
      },
      missed: () => {
        turnLanterns();
        for (const stroke of strokes) stroke.run(wobble(2, 14));
        this.react(grandpa, 'puzzled');
        if (/\d|八十/.test(guess.value)) this.react(remark, 'notMyAge');
        if (guess.value === '木') this.react(remark, 'oneMore');
      },
    });
  }
}
