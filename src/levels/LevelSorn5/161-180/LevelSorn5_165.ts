import { area, bob, levelScene, meet, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('他哭得好伤心，是真的吗？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  boy: picture({ sobbing: 'boy', caught: 'boyCaught' }, { y: -150, life: 'shiver' }),
  tears: picture('effect', { y: -185, life: 'flicker' }),
  mouth: area({ x: -7, y: -215, width: 10, height: 20 }),
  hand: picture('hand', { x: 40, y: -282 }),
  wail: picture('wail', { x: 115, y: 205, life: 'float' }),
  snigger: picture('snigger', { x: -120, y: 190, active: false }),
});

/** "He cries so bitterly: is it real?" Pull his hand away: behind it he grins. */
export class LevelSorn5_165 extends WriteLevel.on(scene) {
  openTouch() {
    const { boy, tears, mouth, hand, wail, snigger } = this;
    this.clickError({
      elementNode: boy,
      wrongCallback: () => {
        wail.runIfIdle(wobble(4));
        tears.runIfIdle(bob(2));
      },
    });
    this.clickTarget({
      elementNode: hand,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meet(hand, mouth),
      endCallback: () => {
        this.right(boy);
        hand.active = false;
        tears.active = false;
        wail.active = false;
        boy.picture = 'caught';
        boy.life = 'breathe';
      },
      wrongCallback: () => this.showBriefly(snigger, 1),
    });
  }
}
