import { answerBox, bob, label, levelScene, picture, pulse, RED, SornLevel, spinAway, wobble } from '#kit';

const scene = levelScene('八十多一横，猜一个字', {
  festival: picture('festival', { y: 72 }),
  square: picture('square', { x: -105, y: -85 }, { character: label('?', { fontSize: 180 }) }),
  grandpa: picture(
    { smug: 'grandpa', puzzled: 'grandpaPuzzled', cheering: 'grandpaCheering' },
    { x: 145, y: -60, life: 'breathe' },
  ),
  strokes: [picture('eight', { x: -160, y: 240 }), picture('ten', { y: 225 }), picture('bar', { x: 160, y: 240 })],
  otherAnswers: [
    label('', { x: -160, y: 240, fontSize: 84 }),
    label('', { y: 225, fontSize: 84 }),
    label('', { x: 160, y: 240, fontSize: 84 }),
  ],
  remark: picture({ none: null, notMyAge: 'notMyAge', allFive: 'allFive' }, { x: 20, y: 120 }),
  guess: answerBox({ hint: '请输入答案' }),
});

/** The characters that consist of 八, either way up, of 十, and of one more level stroke. */
const CHARACTERS = ['平', '本', '未', '末', '半'];

/** "Eighty and one more stroke: guess a character." Put 八, 十 and 一 together, instead of reading them as 81. */
export class LevelSorn17_252 extends SornLevel.on(scene) {
  openTouch() {
    const { square, character, grandpa, strokes, otherAnswers, remark, guess } = this;
    this.answer(guess, CHARACTERS, {
      solved: () => {
        for (const stroke of strokes) stroke.run(spinAway(square.position, 0.4, { degrees: 360 }));
        character.text = guess.value;
        character.tint = RED;
        character.run(pulse(2));
        const others = CHARACTERS.filter((one) => one !== guess.value);
        for (const [i, other] of otherAnswers.entries()) other.text = others[i]!;
        remark.picture = 'allFive';
        grandpa.picture = 'cheering';
        grandpa.run(bob());
      },
      missed: () => {
        for (const stroke of strokes) stroke.run(wobble(2, 14));
        this.react(grandpa, 'puzzled');
        if (/\d|八十/.test(guess.value)) this.react(remark, 'notMyAge');
      },
    });
  }
}
