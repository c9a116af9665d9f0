import {
  hopTo,
  label,
  levelScene,
  meet,
  middleOf,
  picture,
  pulse,
  turnBy,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('三样点心怎么有一吨重？帮它称准', {
  savannah: picture('savannah', { y: -40 }),
  hindLegs: [picture('foot_1', { x: -160, y: 225, anchorY: 1 }), picture('foot_1', { x: -198, y: 210, anchorY: 1 })],
  farLeg: picture('foot_1', { x: 190, y: 232, anchorY: 1 }),
  scales: picture('scales', { x: 61, y: -330 }, { reading: label('1001 kg', { y: -4, fontSize: 25 }) }),
  snacks: [
    picture('disturb_1', { x: 106, y: -250 }),
    picture('disturb_2', { x: 174, y: -251 }),
    picture('disturb_3', { x: 142, y: -190 }),
  ],
  frontLeg: picture({ weighing: 'foot_2', standing: 'foot_1' }, { x: 12, y: 210, anchorY: 1 }),
  elephant: picture('elephant', { y: -40 }),
  head: picture({ dozing: 'head', ticklish: 'headTicklish', light: 'headLight' }, { x: 84, y: 212, life: 'breathe' }),
  remark: picture(
    { none: null, light: 'light', standing: 'standing', stuck: 'stuck', careful: 'careful', heavy: 'heavy' },
    { x: -105, y: 308 },
  ),
  stink: picture('stink', { x: -165, y: -215, active: false, life: 'sway' }),
  mouse: picture(
    { puzzled: 'mouse_1', fainting: 'mouse_2', happy: 'mouseHappy', hungry: 'mouseHungry' },
    { x: -70, y: -385, life: 'breathe' },
  ),
});

/** How far the leg can be turned, in degrees, and from where on it no longer presses on the scales. */
const FURTHEST = 25;
const OFF_SCALES = 23;

/**
 * "Three snacks can't weigh a ton. Help the mouse weigh them." Turn the elephant's front leg off the scales. The foot
 * that the mouse may sniff at is only a joke. At last the elephant takes the reading for its own weight.
 */
export class LevelKa12_50 extends WriteLevel.on(scene) {
  openTouch() {
    const { scales, reading, snacks, hindLegs, farLeg, frontLeg, head, remark, stink, mouse } = this;
    for (const snack of snacks)
      this.clickTarget({
        elementNode: snack,
        singlePoint: true,
        limitedRange: 'visible',
        // Without the snack they show hardly less.
        wrongCallback: () => {
          scales.runIfIdle(wobble(1, 3));
          this.flash(reading, { text: '1000 kg' }, 1.5);
        },
      });
    this.clickTarget({
      elementNode: mouse,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meet(middleOf(mouse, 0.7, 1), stink),
      endCallback: () => {
        mouse.picture = 'fainting';
        mouse.isNotMove = true;
        stink.active = true;
      },
    });
    this.clickError({ elementNode: scales, wrongCallback: () => this.react(remark, 'stuck') });
    for (const leg of [...hindLegs, farLeg]) leg.on('start', () => this.react(remark, 'standing'));
    wobbleAtTouch(head);

    this.rotateTarget({
      elementNode: frontLeg,
      banRotationRangeArr: [0, 360 - FURTHEST],
      rotationRangeArr: [[360 - FURTHEST, 360 - OFF_SCALES]],
      moveCallback: () => {
        const turned = (360 - frontLeg.angle) % 360;
        reading.text = `${1 + Math.round(1000 * Math.max(0, 1 - turned / OFF_SCALES))} kg`;
      },
      winCallback: () => {
        this.right(mouse, 2.6);
        frontLeg.run('standing', turnBy(-6, 0.3)); // beside the scales
        head.picture = 'light';
        remark.picture = 'light';
        stink.active = false;
        mouse.run('happy', wait(0.8), hopTo(mouse.startPos, 0.5, { height: 60 }), 'hungry', pulse());
      },
      errorCallback: ({ start, point }) => {
        this.react(head, 'ticklish');
        if (point.y - start.y > Math.abs(point.x - start.x)) this.react(remark, 'heavy');
        else if (point.x > start.x) this.react(remark, 'careful');
      },
    });
  }
}
