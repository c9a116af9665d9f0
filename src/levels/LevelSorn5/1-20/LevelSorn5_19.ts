import { held, levelScene, middleOf, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('谢幕啦，哪位女主角是男演员？', {
  stage: picture('stage', { y: -40 }),
  body1: picture('body', { x: -156, y: -130 }),
  body2: picture('body', { y: -130 }),
  body3: picture('body', { x: 156, y: -130 }),
  head1: picture({ smiling: 'head1', angry: 'head2' }, { x: -156, y: 49 }),
  head2: picture({ smiling: 'head1', angry: 'head2' }, { y: 49 }),
  head3: picture({ smiling: 'head3', proud: 'head3Proud' }, { x: 156, y: 35 }),
  angryHead: picture('head2', { x: 156, y: 49, opacity: 0, springy: false }),
  hair: picture('hair', { x: 156, y: 49 }),
  audience: picture('audience', { y: -375, life: 'breathe' }),
  thanks: picture('thanks', { x: 110, y: 165, active: false }),
});

/** The seconds for which a suspected actor looks angry. */
const ANGER = 0.4;

/** "Curtain call. Which leading lady is played by a man?" Pull the wig off the third one, who is proud of the part. */
export class LevelSorn5_19 extends SornLevel.on(scene) {
  openTouch() {
    const { body1, body2, body3, head1, head2, head3, angryHead, hair, thanks } = this;
    this.decoy([body1, head1], () => this.react(head1, 'angry', ANGER));
    this.decoy([body2, head2], () => this.react(head2, 'angry', ANGER));
    this.touch(head1, 'move', () => this.react(head1, 'angry', ANGER));
    this.touch(head2, 'move', () => this.react(head2, 'angry', ANGER));
    const takeOffence = () => {
      this.flash(angryHead, { opacity: 255 }, ANGER);
      // So much anger shakes the wig.
      this.after(ANGER, () => hair.runIfIdle(wobble(2, 5)));
    };
    this.decoy([body3, head3], () => {
      // The angry head has hair of its own, which mustn't show while the wig is in somebody's hand.
      if (!held(hair)) takeOffence();
    });
    this.drag(hair, {
      when: () => angryHead.opacity === 0,
      oneFinger: true,
      // Half the wig counts, so that it needn't be carried clear of the ears.
      by: (wig) => middleOf(wig, 0.5),
      from: head3,
      tap: (touch) => {
        this.wrong(touch, 'click');
        takeOffence();
      },
      hit: () => {
        this.right(body3);
        hair.active = false;
        head3.picture = 'proud';
        thanks.active = true;
      },
    });
  }
}
