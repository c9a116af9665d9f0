import { eased, fadeTo, inTurn, moveBy, scaleTo, times, together, turnBy, turnTo, wait } from '#engine/actions';
import { layer, picture, scene } from '#engine/scene';
import { Dialog } from '#level/overlays/dialog';

/** How often the hammer strikes, and the seconds that each stroke takes. */
const STROKES = 4;
const STROKE = 0.3;
/** The seconds in which the dust settles. */
const SETTLING = 0.5;

/** How far the stars fly that the new house gives off, and the height of its middle. */
const sparks = [
  [-190, 40],
  [-130, 160],
  [0, 200],
  [130, 160],
  [190, 40],
] as const;
const MIDDLE = 130;

const parts = scene({
  container: layer({
    mainLayer: layer({
      smoke: picture(
        {
          rising: 'upgradeHousePrefab.smoke.0',
          growing: 'upgradeHousePrefab.smoke.1',
          dense: 'upgradeHousePrefab.smoke.2',
          settling: 'upgradeHousePrefab.smoke.3',
        },
        { y: MIDDLE },
      ),
      stars: sparks.map(() => picture('GrowPrompt.star', { y: MIDDLE, scale: 0 })),
      drum: picture(
        { left: 'upgradeHousePrefab.drum.0', right: 'upgradeHousePrefab.drum.1' },
        { x: -150, y: 36, scale: 0.56 },
      ),
      hammer: picture('upgradeHousePrefab.hammer', { x: 168, y: 20, anchorY: 0.05, scale: 0.8, rotation: 30 }),
    }),
  }),
});

/** The dust, the drum and the hammer that hide a house while it is replaced by a better one. */
export class upgradeHousePrefab extends Dialog.on(parts) {
  /** The node that is removed at the end. */
  get rootNode() {
    return this.node;
  }

  override onStart(): void {
    const { smoke, drum, hammer, stars } = this;
    const work = STROKES * STROKE;
    const show = (look: typeof smoke.picture) => () => {
      smoke.picture = look;
    };
    smoke.run(wait(0.06), show('growing'), wait(0.06), show('dense'));
    smoke.run(times(STROKES, inTurn(scaleTo(1.16, STROKE / 2), scaleTo(1.04, STROKE / 2))), show('settling'));
    smoke.run(wait(work), together(scaleTo(1.35, SETTLING), fadeTo(0, SETTLING)));

    const beat = (hand: typeof drum.picture) => () => {
      drum.picture = hand;
    };
    drum.run(times(2 * STROKES, inTurn(beat('left'), wait(STROKE / 4), beat('right'), wait(STROKE / 4))));
    const strike = inTurn(eased(turnTo(-45, STROKE / 2), 'in'), eased(turnTo(30, STROKE / 2), 'out'));
    hammer.run(times(STROKES, strike));
    for (const tool of [drum, hammer]) tool.run(wait(work), fadeTo(0, 0.2));

    for (const [i, [x, y]] of sparks.entries()) {
      const fly = eased(moveBy({ x, y }, 0.6), 'out');
      stars[i]!.run(wait(work), together(fly, scaleTo(1.3, 0.3), turnBy(x, 0.6)), fadeTo(0, 0.25));
    }
    this.after(work + 0.9, () => this.upgradeEndCallback());
  }

  /** Removes the whole animation. */
  upgradeEndCallback(): void {
    this.rootNode.destroy();
  }
}
