import {
  area,
  bob,
  levelScene,
  line,
  moveBy,
  moveTo,
  type Node,
  outlinesMeet,
  type Point,
  picture,
  set,
  show,
  stretch,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** His arm bends at the elbow, and reaches from there to the back of his hand. */
const SHOULDER = { x: 88, y: -365 };
const ELBOW = { x: 150, y: -398 };
const HAND = { x: 20, y: -250 };
/** Where his hand makes a V in the end. */
const BESIDE_HIS_FACE = { x: 196, y: -250 };
/** How far below the middle of that hand his sleeve ends. */
const WRIST = 85;
/** How far his tears roll off his laughing eyes once he is caught. */
const DOWN_THE_CHEEKS = { y: -46 };
/** The sleeve, and the dark outline behind it. */
const SLEEVE = { thickness: 66, tint: 0x00a6ed };
const OUTLINE = { thickness: 76 };

/** His fist, and the thumb above it. */
const FIST = [
  [-92, 38],
  [15, 38],
  [22, 92],
  [62, 92],
  [98, 0],
  [98, -98],
  [-75, -98],
  [-92, -50],
] as const;

/** Lays a piece of the sleeve between two joints, with its round ends round them. */
function join(piece: Node, from: Point, to: Point) {
  const [x, y] = [to.x - from.x, to.y - from.y];
  const cap = piece.height / 2 / Math.hypot(x, y);
  stretch(piece, { x: from.x - cap * x, y: from.y - cap * y }, { x: to.x + cap * x, y: to.y + cap * y });
}

const scene = levelScene('他哭得好伤心，是真的吗？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  dad: picture('dad', { x: -430, y: 0, active: false, life: 'breathe' }),
  upperOutline: line(SHOULDER, ELBOW, OUTLINE),
  boy: picture({ sobbing: 'boy', caught: 'boyCaught' }, { y: -150, life: 'shiver' }),
  tears: picture('effect', { y: -185, life: 'flicker' }),
  mouth: area({ x: 3, y: -268, width: 64, height: 50 }),
  lowerOutline: line(ELBOW, HAND, OUTLINE),
  upperSleeve: line(SHOULDER, ELBOW, SLEEVE),
  lowerSleeve: line(ELBOW, HAND, SLEEVE),
  hand: picture({ covering: 'hand', victory: 'victory' }, { ...HAND, outline: FIST }),
  wail: picture({ wailing: 'wail', laughing: 'gotMe' }, { x: 115, y: 205, life: 'float' }),
  tissues: picture('tissues', { x: -195, y: -385, emptyCorners: { lowerRight: [45, 45] } }),
  ticklish: picture('ticklish', { x: -110, y: 190, active: false }),
  whoDidIt: picture('whoDidIt', { x: 0, y: 322, active: false }),
  snigger: picture('snigger', { x: -120, y: 190, active: false }),
});

/**
 * "He cries so bitterly: is it real?" Pull his hand away: behind it he laughs until the tears come, at his father's
 * painted face.
 */
export class LevelSorn5_165 extends WriteLevel.on(scene) {
  openTouch() {
    const { dad, whoDidIt, boy, tears, mouth, upperOutline, upperSleeve, hand, wail, tissues, ticklish, snigger } =
      this;
    for (const piece of [upperOutline, upperSleeve]) join(piece, SHOULDER, ELBOW);
    this.clickError({
      elementNode: boy,
      wrongCallback: () => {
        wail.runIfIdle(wobble(4));
        tears.runIfIdle(bob(2));
      },
    });
    // Dried, they run again at once, and he can hardly keep his mouth covered.
    this.clickTarget({
      elementNode: tissues,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(tissues);
        this.flash(tears, { opacity: 0 }, 0.8);
        this.showBriefly(ticklish);
        hand.runIfIdle(wobble(5));
      },
    });
    this.clickTarget({
      elementNode: hand,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !outlinesMeet(hand, mouth),
      endCallback: () => {
        this.right(boy, 2.6);
        boy.run('caught', set({ life: 'breathe' }));
        tears.run(moveBy(DOWN_THE_CHEEKS, 0.4));
        wail.picture = 'laughing';
        hand.isNotMove = true;
        hand.run('victory', moveTo(BESIDE_HIS_FACE, 0.25));
        // What he laughs at comes in: somebody has painted a cat's face on his sleeping father.
        dad.run(show(), wait(0.7), moveTo({ x: -130 }, 0.5));
        whoDidIt.run(wait(1.2), show());
      },
      wrongCallback: () => this.showBriefly(snigger, 1),
    });
  }

  /** His arm follows his hand. */
  override update() {
    const { x, y, picture } = this.hand;
    const wrist = { x, y: picture === 'victory' ? y - WRIST : y };
    for (const piece of [this.lowerOutline, this.lowerSleeve]) join(piece, ELBOW, wrist);
  }
}
