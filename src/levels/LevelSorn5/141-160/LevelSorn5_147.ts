import {
  area,
  distance,
  INK,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** Where the washing comes out, and where it hangs in the end. */
const machineDoor = { x: 120, y: -200 };
const ON_THE_LINE = { x: -92, y: 280 };

const scene = levelScene('', {
  laundry: picture('laundry', { y: -40 }),
  machine: picture({ waiting: 'machine', full: 'machineFull' }, { x: 120, y: -225, springy: false }),
  woman: picture(
    { gloomy: 'girl', grumbling: 'womanGrumbling', shrugging: 'womanShrugging', happy: 'womanHappy' },
    { x: -130, y: -205, life: 'breathe' },
  ),
  gloom: picture('gloom', { x: -130, y: 75, life: 'float' }),
  washingLine: picture('washingLine', { y: 262 }),
  skirtGrip: area(
    { x: 130, y: 180, width: 190, height: 190, emptyCorners: { upper: [55, 110] } },
    { skirt: picture('skirt', { life: 'sway', anchorY: 1, y: 85 }) },
  ),
  hungOut: picture('hungOut', { ...machineDoor, scale: 0, anchorY: 1, life: 'sway', active: false }),
  aboutSkirt: picture({ stillGloomy: 'stillGloomy', pegged: 'pegged' }, { x: -70, y: 60, active: false }),
  onlyCloud: picture('onlyCloud', { x: -60, y: 165, active: false }),
  // The question is two pictures, so that its last words can be dragged.
  questionStart: picture('text1', { y: 430, tint: INK }),
  badMood: picture('text2', { y: 430, tint: INK }),
});

/**
 * "Please wash away / her bad mood." Drag the words "bad mood" into the washing machine. It comes out as a good one,
 * and is hung up to dry. The skirt, which hangs from two pegs and so needs two fingers, goes in too, but the woman
 * stays gloomy.
 */
export class LevelSorn5_147 extends WriteLevel.on(scene) {
  openTouch() {
    const { machine, woman, gloom, skirtGrip, skirt, hungOut, aboutSkirt, onlyCloud, questionStart, badMood } = this;
    const intoMachine = together(moveTo(machine, 0.5), scaleTo(0, 0.5), turnBy(1080, 0.5));
    const spin = () => {
      machine.picture = 'full';
      machine.run(wobble(4, 3));
    };
    const shrug = () => {
      this.react(woman, 'shrugging', 2);
      // One finger doesn't get it off the line.
      aboutSkirt.picture = skirt.isNotMove || distance(skirtGrip, skirtGrip.startPos) > 0 ? 'stillGloomy' : 'pegged';
      this.showBriefly(aboutSkirt, 2);
    };
    const wash = () => {
      this.right(machine, 2.6);
      badMood.isNotMove = true;
      badMood.run(intoMachine, spin);
      gloom.active = false;
      woman.picture = 'happy';
      hungOut.run(wait(1.1), show(), together(moveTo(ON_THE_LINE, 0.5), scaleTo(1, 0.5)), wobble(2, 4));
    };

    this.alignTitle({ elementArr: [questionStart, badMood] });
    this.clickError({ elementNode: machine, wrongCallback: () => machine.runIfIdle(wobble(2, 3)) });
    this.clickError({ elementNode: woman, wrongCallback: () => this.react(woman, 'grumbling') });
    // The cloud over her head is only a sign of her mood.
    this.clickTarget({
      elementNode: gloom,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(gloom);
        this.showBriefly(onlyCloud);
      },
    });
    this.clickTarget({
      elementNode: skirtGrip,
      limitedRange: 'default',
      twoFinger: true,
      startCallback: () => skirt.runIfIdle(wobble(2)),
      wrongCallback: shrug,
      endType: 'crashCallback',
      crashResultFun: () => meet(skirt, machine),
      endCallback: () => {
        if (skirt.isNotMove) return;
        skirt.isNotMove = true;
        skirtGrip.run(intoMachine, spin, shrug);
      },
    });
    this.clickTarget({
      elementNode: badMood,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (badMood.isNotMove) return;
        if (meet(badMood, machine)) wash();
        else this.moveTargetTo(badMood);
      },
    });
  }
}
