/*
 * A search puzzle on a blackboard: one written character is the answer, and an invisible ring
 * lying on it takes the winning touch. Touches elsewhere on the board, on the two people or on the
 * point in the title lead to reactions and remarks. The win shows the ring, sends the mark to the
 * certificate's place and lets the certificate take over there.
 */
import {
  area,
  hide,
  hopTo,
  levelScene,
  moveTo,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/**
 * The ring and the flower area follow the board's drawing, shifted by the board's y of 130: the
 * flower drawn at y -128 lies at 2, the character at 66 lies at 196. Moving the board means moving
 * both.
 */
const scene = levelScene(
  { before: '下面这道题，哪里能白拿', point: '1分', rest: '？' },
  {
    office: picture('office', { y: -40 }),
    blackboard: picture('blackboard', { y: 130 }),
    flower: area({ x: 186, y: 2, width: 80, height: 110 }),
    ring: picture('circle', { x: -154, y: 196, scale: 0.82, opacity: 0 }),
    mark: picture('mark', { x: -175, y: 105, rotation: -12, active: false }),
    pupil: picture(
      { worried: 'pupil', crying: 'pupilCrying', hoping: 'pupilHoping', proud: 'pupilProud' },
      { x: -130, y: -450, anchorY: 0, life: 'breathe' },
    ),
    teacher: picture(
      { bored: 'teacher', dizzy: 'teacherDizzy', givingIn: 'teacherGivingIn' },
      { x: 140, y: -450, anchorY: 0, life: 'breathe' },
    ),
    certificate: picture('certificate', { x: -130, y: -122, active: false }),
    remark: picture(
      { none: null, noPoints: 'noPoints', onlyFlower: 'onlyFlower', notThis: 'notThis', onePoint: 'onePoint' },
      { x: 35, y: -62 },
    ),
  },
);

/** "Which part of this sum earns a point for free?" Tap the character 解, "solution": teachers give a point for it. */
export class LevelSorn17_208 extends SornLevel.on(scene) {
  openTouch() {
    const { blackboard, flower, ring, mark, pupil, teacher, certificate, remark, point } = this;
    const despair = () => {
      this.react(teacher, 'dizzy');
      this.react(pupil, 'crying');
      teacher.runIfIdle(wobble(3, 5));
    };
    this.touch([pupil, teacher], { silent: true }, despair);
    this.touch(point, { silent: true }, () => this.react(remark, 'notThis'));
    this.decoy(blackboard, (touch) => {
      const praisesFlower = touch.over(flower);
      despair();
      // This must come after `despair`, which has just made the teacher dizzy; the pupil goes on
      // crying.
      if (praisesFlower) this.react(teacher, 'givingIn');
      this.react(remark, praisesFlower ? 'onlyFlower' : 'noPoints');
    });
    this.touch(ring, (touch) => {
      this.right(touch, 2.2);
      // Until now the ring was there to be touched but had opacity 0.
      ring.opacity = 255;
      mark.run(
        show(),
        pulse(),
        together(moveTo(certificate, 0.4), scaleTo(1.6, 0.4), turnTo(0, 0.4)),
        wait(0.2),
        hide(),
      );
      // He balances his point on his head, framed like a diploma.
      certificate.run(wait(1), show(), pulse());
      // The hop ends where it began, so he jumps on the spot, twice in half a second. His second
      // of waiting matches the certificate's, so he turns proud as it appears.
      pupil.run('hoping', wait(1), 'proud', hopTo(pupil.startPos, 0.5, { height: 25, hops: 2 }));
      teacher.picture = 'givingIn';
      remark.picture = 'onePoint';
    });
  }
}
