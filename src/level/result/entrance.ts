/** The animation with which the result dialog appears. */
import { eased, fadeTo, forever, hopBy, inTurn, moveTo, scaleTo, together, turnBy, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';

/** The parts of the result dialog that are animated. */
interface ResultParts {
  readonly touchEventPropagationStopper: Node;
  readonly card: Node;
  readonly figure: Node;
  readonly title: Node;
  readonly traitFunction: Node;
  readonly rays: Node;
  readonly sparks: readonly Node[];
}

/** Brings in the card, then the figure behind it, then the title. A win adds rays, sparks and a pulsing button. */
export function playEntrance(parts: ResultParts, won: boolean): void {
  const { touchEventPropagationStopper: curtain, card, figure, title, rays, sparks } = parts;
  const { opacity } = curtain;
  curtain.opacity = 0;
  curtain.run(fadeTo(opacity, 0.2));
  card.scale = 0.7;
  card.run(eased(scaleTo(1, 0.3), 'backOut'));
  figure.y -= 220;
  figure.run(wait(0.15), eased(moveTo(figure.startPos, 0.35), 'backOut'));
  title.scale = 0;
  title.run(wait(0.25), eased(scaleTo(1, 0.25), 'backOut'));
  rays.active = won;
  if (!won) return;
  rays.opacity = 0;
  rays.run(together(fadeTo(255, 0.5), forever(turnBy(360, 40))));
  const breath = inTurn(eased(scaleTo(1.05, 0.5), 'inOut'), eased(scaleTo(1, 0.5), 'inOut'));
  parts.traitFunction.run(wait(0.8), forever(breath));
  sparks.forEach((spark, i) => {
    fly(spark, i % 2 ? 1 : -1);
  });
}

/** Throws a spark in an arc to one side, and fades it out. */
function fly(spark: Node, side: 1 | -1): void {
  const offset = { x: side * (60 + 200 * engine.random()), y: -120 - 260 * engine.random() };
  const fade = inTurn(wait(0.6), fadeTo(0, 0.4));
  spark.run(
    wait(0.3),
    fadeTo(255, 0),
    together(hopBy(offset, 1, { height: 260, hops: 1 }), turnBy(side * 300, 1), fade),
  );
}
