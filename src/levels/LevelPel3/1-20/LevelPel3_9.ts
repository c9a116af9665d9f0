import { bob, FirstLevel, levelScene, markFound, near, picture, scaleTo, wait, wobble } from '#kit';

const scene = levelScene(
  { titleNinjaLeft: '把爆炸头放在', titleNinja: '忍者', titleNinjaRight: '头上' },
  {
    village: picture('village', { y: -40 }),
    heads: [
      picture(
        { hooded: 'head1', unmasked: 'head1Unmasked', permed: 'head1Permed' },
        { x: -158, y: -54, life: 'breathe' },
      ),
      picture({ hooded: 'head2', unmasked: 'head2Unmasked', permed: 'head2Permed' }, { y: -54, life: 'breathe' }),
      picture(
        { hooded: 'head3', unmasked: 'head3Unmasked', permed: 'head3Permed' },
        { x: 158, y: -54, life: 'breathe' },
      ),
    ],
    wall: picture('wall', { y: -40 }),
    hair: picture('hair', { y: -350 }),
    notMe: picture('notMe', { y: 85, active: false }),
  },
);

/** The hair lands on the word within this distance of the middles. */
const WORD_REACH = 120;
/** The hair touches a head within this distance of the middles. */
const HEAD_REACH = 80;

/**
 * "Put the afro on the ninja's head." The three under the hoods are no ninjas: the only one is the word above. It suits
 * it so well that all three want the same.
 */
export class LevelPel3_9 extends FirstLevel.on(scene) {
  openTouch() {
    const { titleNinja, heads, hair, notMe } = this;
    const unmask = (head: (typeof heads)[number]) => {
      this.wrong(head);
      this.react(head, 'unmasked');
      notMe.x = head.x * 0.9;
      this.showBriefly(notMe);
    };
    this.touch(heads, 'press', (_touch, head) => unmask(head));
    const meetOnTop = {
      fits: () => near(hair, titleNinja, WORD_REACH),
      hit: () => {
        this.right(hair, 2.6);
        this.sendHome(titleNinja);
        this.put(hair, { x: titleNinja.startPos.x, y: titleNinja.startPos.y + 50 });
        hair.run(scaleTo(0.45, 0.2));
        markFound(titleNinja);
        for (const [i, head] of heads.entries()) head.run('unmasked', wait(0.9 + 0.3 * i), 'permed', bob());
      },
    };
    // The ninja may come down to the hair, too.
    titleNinja.z = 1;
    this.drag(titleNinja, { ...meetOnTop, tap: 'nothing' });
    this.drag(hair, {
      ...meetOnTop,
      tap: 'drop',
      missed: () => {
        hair.runIfIdle(wobble());
        for (const head of heads) if (near(hair, head, HEAD_REACH)) unmask(head);
      },
    });
  }
}
