/** The animation with which the result dialog appears. */
import { eased, fadeTo, forever, hopBy, inTurn, moveTo, scaleTo, together, turnBy, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';

/** The parts of the result dialog that are animated. */
interface ResultParts {
  readonly card: Node;
  readonly figure: Node;
  readonly title: Node;
  readonly traitFunction: Node;
  readonly rays: Node;
  readonly confetti: readonly Node[];
}

/** How far below its place the sheet starts, in units. */
const RISE = 380;
const CONFETTI_TINTS = [0xf8312f, 0xffb02e, 0x00c46a, 0x00a6ed, 0xff7ab6, 0x8d65c5, 0xfcd53f];

/** Brings in the sheet, then its title and the figure. A win adds rays, confetti, hops and a pulsing button. */
export function playEntrance(parts: ResultParts, won: boolean): void {
  const { card, figure, title, rays, confetti } = parts;
  card.y -= RISE;
  card.run(eased(moveTo(card.startPos, 0.35), 'out', 3));
  for (const [i, part] of [title, figure].entries()) {
    part.scale = 0;
    part.run(wait(0.2 + 0.1 * i), eased(scaleTo(1, 0.25), 'backOut'));
  }
  rays.active = won;
  if (!won) return;
  rays.run(forever(turnBy(360, 60)));
  figure.run(wait(0.55), forever(inTurn(hopBy({}, 0.7, { height: 16, hops: 2 }), wait(2.2))));
  const breath = inTurn(eased(scaleTo(1.04, 0.5), 'inOut'), eased(scaleTo(1, 0.5), 'inOut'));
  parts.traitFunction.run(wait(0.8), forever(breath));
  confetti.forEach((piece, i) => {
    piece.tint = CONFETTI_TINTS[i % CONFETTI_TINTS.length] as number;
    fly(piece, i % 2 ? 1 : -1);
  });
}

/** Throws a piece of confetti from one side of the sheet in an arc over the photo, and fades it out. */
function fly(piece: Node, side: 1 | -1): void {
  const between = (least: number, most: number) => least + (most - least) * engine.random();
  const seconds = between(1, 1.4);
  piece.x = side * 250;
  piece.run(
    wait(between(0.25, 0.4)),
    fadeTo(255, 0),
    together(
      hopBy({ x: -side * between(-20, 300), y: between(0, 160) }, seconds, { height: between(260, 700) }),
      turnBy(side * between(300, 800), seconds),
      inTurn(wait(seconds - 0.3), fadeTo(0, 0.3)),
    ),
  );
}
