import { area, bob, levelScene, line, meet, picture, stretch, WriteLevel, wobble } from '#kit';

/** His arm: the sleeve bends at the elbow and reaches from there to the back of his hand. */
const SHOULDER = { x: 92, y: -352 };
const ELBOW = { x: 165, y: -392 };
const HAND = { x: 20, y: -250 };
const SLEEVE = { thickness: 62, tint: 0x1f9cf0 };
const HEM = { thickness: 74 };

const scene = levelScene('他哭得好伤心，是真的吗？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  boy: picture({ sobbing: 'boy', caught: 'boyCaught' }, { y: -150, life: 'shiver' }),
  tears: picture('effect', { y: -185, life: 'flicker' }),
  mouth: area({ x: -7, y: -215, width: 10, height: 20 }),
  upperHem: line(SHOULDER, ELBOW, HEM),
  lowerHem: line(ELBOW, HAND, HEM),
  upperSleeve: line(SHOULDER, ELBOW, SLEEVE),
  lowerSleeve: line(ELBOW, HAND, SLEEVE),
  hand: picture('hand', HAND),
  wail: picture('wail', { x: 115, y: 205, life: 'float' }),
  snigger: picture('snigger', { x: -120, y: 190, active: false }),
});

/** "He cries so bitterly: is it real?" Pull his hand away: behind it he grins. */
export class LevelSorn5_165 extends WriteLevel.on(scene) {
  openTouch() {
    const { boy, tears, mouth, hand, upperHem, lowerHem, upperSleeve, lowerSleeve, wail, snigger } = this;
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
        for (const part of [hand, upperHem, lowerHem, upperSleeve, lowerSleeve]) part.active = false;
        tears.active = false;
        wail.active = false;
        boy.picture = 'caught';
        boy.life = 'breathe';
      },
      wrongCallback: () => this.showBriefly(snigger, 1),
    });
  }

  /** His arm follows his hand. */
  override update() {
    for (const part of [this.lowerHem, this.lowerSleeve]) stretch(part, ELBOW, this.hand);
  }
}
