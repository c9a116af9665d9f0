/** The large hand on which the player makes a sign by folding fingers. Its recipes are `handSign` of level 198. */
import { area, type Node, picture, type SornLevel, wobble } from '#kit';

/**
 * The scene parts that lie in the picture `hand`, which is 500 high with its cuff at the bottom. All lists run from the
 * thumb to the little finger.
 * @example
 * hand: picture('hand', { x: 65, y: -198 }, handParts),
 */
export const handParts = {
  raisedFingers: [
    picture('finger1', { x: -127, y: -55, springy: false }),
    picture('finger2', { x: -90, y: 102, springy: false }),
    picture('finger3', { x: -20, y: 124, springy: false }),
    picture('finger4', { x: 51, y: 107, springy: false }),
    picture('finger5', { x: 111, y: 57, springy: false }),
  ],
  palm: picture('palm'),
  foldedFingers: [
    picture('folded1', { x: -35, y: -92, active: false }),
    picture('folded2', { x: -71, y: 0, active: false }),
    picture('folded3', { x: -20, y: 8, active: false }),
    picture('folded4', { x: 32, y: 3, active: false }),
    picture('folded5', { x: 79, y: -15, active: false }),
  ],
  bouquet: picture('bouquet', { x: -20, y: 153, active: false }),
  // The boxes of the slanting fingers overlap, so these take the touches.
  fingers: [
    area({ x: -145, y: -50, width: 150, height: 150, emptyCorners: { lowerLeft: [100, 100], upperRight: [50, 70] } }),
    area({ x: -97, y: 125, width: 84, height: 200 }),
    area({ x: -18, y: 145, width: 75, height: 230 }),
    area({ x: 57, y: 140, width: 76, height: 190 }),
    area({ x: 137, y: 70, width: 84, height: 170, emptyCorners: { lowerRight: [60, 110] } }),
  ],
};

/** The signs with a lone middle finger, which flowers hide. */
const RUDE_SIGNS = ['3', '13'];

type Hand = Readonly<Record<'fingers' | 'raisedFingers' | 'foldedFingers', readonly Node[]> & { bouquet: Node }>;

/**
 * Lets each touch fold or raise a finger of `handParts` until the level is over. The bouquet covers a rude sign.
 * @param changed Called after each touch with the numbers of the raised fingers, the thumb being 1: `'23'` is a V, and
 * `''` a fist.
 */
export function foldFingers(level: Pick<SornLevel, 'touch'> & Hand, changed: (raised: string) => void): void {
  const { fingers, raisedFingers, foldedFingers, bouquet } = level;
  for (const [i, finger] of fingers.entries()) {
    const folded = foldedFingers[i]!;
    level.touch([finger, folded], 'release', () => {
      folded.active = !folded.active;
      raisedFingers[i]!.opacity = folded.active ? 0 : 255;
      const raised = foldedFingers.map(({ active }, index) => (active ? '' : index + 1)).join('');
      bouquet.active = RUDE_SIGNS.includes(raised);
      changed(raised);
    });
    // A pull doesn't fold it, but shows that it isn't stiff.
    level.touch(finger, { on: 'lift', silent: true }, () => raisedFingers[i]!.runIfIdle(wobble()));
  }
}
