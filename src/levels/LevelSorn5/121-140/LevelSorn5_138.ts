import {
  area,
  bob,
  isTap,
  levelScene,
  mask,
  moveTo,
  offer,
  picture,
  scaleTo,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The desk without the empty space above it. */
const DESK = [
  [-225, 170],
  [225, 170],
  [225, -340],
  [-225, -340],
] as const;

const scene = levelScene('狐狸次次考满分，找出它作弊的证据', {
  classroom: picture('classroom', { y: -40 }),
  body: picture('girl2', { x: -41, y: -110 }),
  card: mask(
    { width: 506, height: 896, cornerRadius: 26 },
    { desk: picture('table', { y: -120, springy: false, outline: DESK, exact: true }) },
  ),
  bag: picture({ shut: 'bag', open: 'bagOpen' }, { x: -180, y: -365 }),
  copier: picture('copier', { x: 160, y: -330, scale: 0, active: false }),
  waitForMe: picture('waitForMe', { x: 80, y: -195, active: false }),
  head: picture(
    { smug: 'girl1', whistling: 'foxWhistling', caught: 'foxCaught' },
    { y: 165, life: 'breathe' },
    // All of it that lies above the desk, which can be pulled by its upper edge.
    { face: area({ y: 22, width: 360, height: 300 }) },
  ),
});

/** How far the desk must lie below the middle of the fox's body, in units: then the first crib shows. */
const UNCOVERED = 73;
/** Where the desk sinks to when the fox is caught. */
const SUNK = -300;

/**
 * "The fox has full marks each time: find the proof that it cheats." Push its desk down: the cribs are behind it. In
 * its bag sits only a hen, who copies from them.
 */
export class LevelSorn5_138 extends WriteLevel.on(scene) {
  openTouch() {
    const { body, desk, bag, head, face, copier, waitForMe } = this;
    this.card.clips = true; // Below its edge, the desk can't be touched.
    const whistle = () => {
      this.react(head, 'whistling');
      head.runIfIdle(wobble(2));
    };
    this.clickTarget({
      elementNode: bag,
      limitedRange: 'visible',
      wrongCallback: () => {
        this.react(bag, 'open', 2.5);
        whistle();
      },
    });
    const find = () => {
      this.right(body, 2.6);
      head.run('caught');
      if (desk.y > SUNK) desk.run(moveTo({ y: SUNK }, 0.3));
      // The hen has been copying from the cribs all the time.
      copier.run(wait(0.8), show(), scaleTo(1, 0.3), bob(1));
      waitForMe.run(wait(1.3), show());
    };
    for (const part of [face, body]) this.clickError({ elementNode: part, wrongCallback: whistle });
    this.clickTarget({
      elementNode: desk,
      limitedRange: 'custom',
      moveX: false,
      limitedCustomArr: { yMax: desk.y },
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event) && desk.y <= body.y - UNCOVERED) return find();
        // Let go too early, it stays where it is.
        this.wrong(event, isTap(event) ? 'click' : undefined);
        if (isTap(event)) offer(desk);
        whistle();
      },
    });
  }
}
