import { area, held, hide, hopTo, levelScene, picture, SornLevel, show, together, turnBy, wait } from '#kit';

const scene = levelScene('谢幕啦，哪只小羊是大灰狼演的？', {
  stage: picture('stage', { y: -40 }),
  newTitle: picture('newTitle', { y: 205, active: false }),
  body2: picture('body', { y: -75 }),
  head2: picture({ smiling: 'head1', angry: 'head2', wolf: 'head3Proud' }, { y: 50 }),
  body1: picture('body', { x: -150, y: -135 }),
  head1: picture({ smiling: 'head1', angry: 'head2', wolf: 'head3Proud' }, { x: -150, y: -10 }),
  body3: picture('body', { x: 150, y: -135 }),
  head3: picture(
    { smiling: 'head3', proud: 'head3Proud' },
    { x: 150, y: -17 },
    { wolfHead: area({ y: 3, width: 100, height: 122 }) },
  ),
  mask: picture('hair', { x: 150, y: -10 }),
  angryHead: picture('head2', { x: 150, y: -10, active: false, springy: false }),
  flowers: picture('flowers', { y: -355 }),
  emptyMasks: [-150, 0, 150].map((x) => picture('emptyMask', { x, y: x / 2 + 50, active: false })),
  thanks: picture('thanks', { x: 140, y: 105, active: false }),
  denial: picture('denial', { x: 110, y: 160, active: false }),
  weToo: picture('weToo', { x: -155, y: 112, active: false }),
});

/** The seconds for which a suspected actor looks angry. */
const ANGER = 0.4;

/**
 * "Curtain call. Which lamb is played by the wolf?" The third one, who is proud of the part: pull the mask off. Then
 * the other two take theirs off as well.
 */
export class LevelSorn5_19 extends SornLevel.on(scene) {
  openTouch() {
    const { body1, body2, body3, head1, head2, head3, wolfHead, angryHead, mask, thanks, denial } = this;
    const { newTitle, emptyMasks, weToo } = this;
    this.decoyAsOne([body1, head1], () => this.react(head1, 'angry', ANGER));
    this.decoyAsOne([body2, head2], () => this.react(head2, 'angry', ANGER));
    this.decoyAsOne([body3, head3], () => {
      // The angry head mustn't show while the mask is in somebody's hand.
      if (held(mask)) return;
      this.flash(angryHead, { active: true }, ANGER);
      this.showBriefly(denial);
    });
    // It lies over the mask, which can't be taken before he has calmed down.
    this.touch(angryHead, { silent: true }, () => {});
    this.drag(mask, {
      when: () => !angryHead.active,
      oneFinger: true,
      from: wolfHead,
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.showBriefly(denial);
      },
      hit: () => {
        this.right(body3, 2.7);
        mask.active = false;
        head3.picture = 'proud';
        thanks.run(show(), wait(1.1), hide());
        // The other two needn't pretend any longer.
        newTitle.run(wait(1.1), show());
        weToo.run(wait(1.1), show());
        for (const head of [head1, head2]) head.run(wait(1.1), 'wolf');
        emptyMasks[2]!.position = mask.position;
        for (const [i, empty] of emptyMasks.entries())
          empty.run(
            wait(empty === emptyMasks[2] ? 0 : 1.1),
            show(),
            together(hopTo({ x: 150 * i - 150, y: -248 }, 0.6, { height: 120 }), turnBy(-20, 0.6)),
          );
      },
    });
  }
}
