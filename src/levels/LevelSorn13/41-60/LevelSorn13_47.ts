import {
  area,
  bob,
  label,
  levelScene,
  moveTo,
  offer,
  picture,
  Sorn13Level,
  show,
  stir,
  wait,
  widenGrip,
  wobbleAtTouch,
} from '#kit';

const ANSWER = { fontSize: 80 };
const scene = levelScene('选出正确答案', {
  stage: picture('stage', { y: -40 }),
  formula: picture('formula', { y: 200 }),
  host: picture(
    { asking: 'host', shrugging: 'hostShrugging', cheering: 'hostCheering', innocent: 'hostInnocent' },
    { y: -15, life: 'breathe' },
  ),
  // The 20 has reported its nought as lost.
  officer: picture('officer', { x: 135, y: -45, active: false, life: 'breathe' }),
  theft: picture('theft', { x: 95, y: 155, active: false }),
  box: picture('box', { y: -295 }),
  numbers: [
    label('10', { x: -113, y: -233, ...ANSWER }),
    label('29', { x: 113, y: -233, ...ANSWER }),
    label('254', { x: -113, y: -357, ...ANSWER }),
    label('20', { x: 90, y: -357, ...ANSWER }),
  ],
  // The 10 with the gap beside it in which a 0 still reads as 100.
  tenWithGap: area({ x: -113, y: -233, width: 120, height: 60 }),
  // A little crooked, for it is loose.
  zero: label('0', { x: 160, y: -357, rotation: 9, ...ANSWER }),
});

/** "Choose the right answer" to 25×4, which isn't there. Drag the last 0 of the 200 behind the 10. */
export class LevelSorn13_47 extends Sorn13Level.on(scene) {
  openTouch() {
    const { formula, host, officer, theft, box, numbers, tenWithGap, zero } = this;
    const ten = numbers[0]!;
    const shrug = () => this.react(host, 'shrugging');

    const makeHundred = () => {
      this.right(ten.startPos, 2.4);
      ten.adopt(zero);
      this.put(zero, { x: (ten.width + zero.width) / 2, y: 0 });
      // The 100 stands in the middle of its field.
      this.put(ten, { x: ten.startPos.x - zero.width / 2, y: ten.startPos.y });
      host.run('cheering', bob(2, 14), wait(0.5), 'innocent', moveTo({ x: -110 }, 0.2));
      formula.run(wait(1.1), moveTo({ y: 275 }, 0.2));
      officer.run(wait(1.1), show(), bob());
      theft.run(wait(1.1), show());
    };

    for (const number of numbers) stir(number);
    wobbleAtTouch(formula);
    this.touch([host, box], { silent: true }, shrug);
    this.decoy(numbers, shrug);
    // Reaches over the other 0 of the 200, which looks just the same.
    widenGrip(zero, 120, 100);
    this.drag(zero, {
      to: tenWithGap,
      alone: true,
      miss: 'home',
      tap: (touch) => {
        this.wrong(touch, 'click');
        shrug();
        offer(zero);
      },
      hit: makeHundred,
    });
  }
}
