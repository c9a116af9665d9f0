import { held, hopTo, levelScene, middleOf, picture, SornLevel, together, turnBy } from '#kit';

const scene = levelScene('谢幕啦，哪只小羊是大灰狼演的？', {
  stage: picture('stage', { y: -40 }),
  newTitle: picture('newTitle', { y: 205, active: false }),
  body2: picture('body', { y: -75 }),
  head2: picture({ smiling: 'head1', angry: 'head2', wolf: 'head3Proud' }, { y: 50 }),
  body1: picture('body', { x: -150, y: -135 }),
  head1: picture({ smiling: 'head1', angry: 'head2', wolf: 'head3Proud' }, { x: -150, y: -10 }),
  body3: picture('body', { x: 150, y: -135 }),
  head3: picture({ smiling: 'head3', proud: 'head3Proud' }, { x: 150, y: -17 }),
  mask: picture('hair', { x: 150, y: -10 }),
  angryHead: picture('head2', { x: 150, y: -10, opacity: 0, springy: false }),
  otherMasks: [-150, 0].map((x) => picture('hair', { x, y: x / 2 + 50, active: false })),
  flowers: picture('flowers', { y: -355 }),
  thanks: picture('thanks', { x: 140, y: 105, active: false }),
  denial: picture('denial', { x: 110, y: 160, active: false }),
  weToo: picture('weToo', { x: -155, y: 112, active: false }),
});

/** The seconds for which a suspected actor looks angry. */
const ANGER = 0.4;

/**
 * "Curtain call. Which lamb is played by the wolf?" The third one, who is proud of the part: pull the mask off, or tap
 * him, and he denies it so angrily that it flies off. Then the other two take theirs off as well.
 */
export class LevelSorn5_19 extends SornLevel.on(scene) {
  openTouch() {
    const { body1, body2, body3, head1, head2, head3, angryHead, mask, thanks, denial } = this;
    const { newTitle, otherMasks, weToo } = this;
    this.decoy([body1, head1], () => this.react(head1, 'angry', ANGER));
    this.decoy([body2, head2], () => this.react(head2, 'angry', ANGER));
    this.touch(head1, 'move', () => this.react(head1, 'angry', ANGER));
    this.touch(head2, 'move', () => this.react(head2, 'angry', ANGER));
    const unmask = () => {
      this.right(body3, 2.7);
      head3.picture = 'proud';
      // The other two needn't pretend any longer.
      this.after(1.1, () => {
        thanks.active = denial.active = false;
        weToo.active = newTitle.active = true;
        for (const [i, head] of [head1, head2].entries()) {
          head.picture = 'wolf';
          const other = otherMasks[i]!;
          other.active = true;
          other.run(together(hopTo({ x: 120 * i - 170, y: -345 }, 0.6, { height: 120 }), turnBy(-200, 0.6)));
        }
      });
    };
    /** He denies it, and so much anger blows the mask off. */
    const takeOffence = () => {
      if (angryHead.opacity > 0) return;
      this.play('click');
      this.flash(angryHead, { opacity: 255 }, ANGER);
      this.after(ANGER, () => {
        if (this.gameOver) return;
        unmask();
        denial.active = true;
        mask.run(together(hopTo({ x: 60, y: -330 }, 0.7, { height: 160 }), turnBy(200, 0.7)));
      });
    };
    // The angry head mustn't show while the mask is in somebody's hand.
    this.touch([body3, head3], { on: 'tap', silent: true, when: () => !held(mask) }, takeOffence);
    this.drag(mask, {
      when: () => angryHead.opacity === 0,
      oneFinger: true,
      picked: () => mask.stopRuns(),
      // Only its middle counts, so that it needn't be carried clear of the ears.
      by: (mask) => middleOf(mask, 0.3),
      from: head3,
      tap: takeOffence,
      hit: () => {
        unmask();
        mask.active = false;
        thanks.active = true;
      },
    });
  }
}
