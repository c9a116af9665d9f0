/** The animations with which a photo and the sheets below it appear. */
import { eased, fadeTo, forever, hopBy, inTurn, moveTo, scaleTo, together, turnBy, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import { shield } from '#engine/fingers';
import type { Node } from '#engine/node';
import { AudioManager } from '#shell/audioManager';

/** What is animated on a sheet. */
interface SheetParts {
  readonly title: Node;
  readonly figure: Node;
  /** The button that leads on. */
  readonly traitFunction: Node;
}

/** How far below its place a sheet starts, in units. */
const RISE = 380;
/** The seconds after which a rising sheet is high enough for its title. */
const RISING = 0.2;
const CONFETTI_TINTS = [0xf8312f, 0xffb02e, 0x00c46a, 0x00a6ed, 0xff7ab6, 0x8d65c5, 0xfcd53f];

/** Lets a sheet, or what lies on it, rise from below the screen to its place. */
export function rise(sheet: Node): void {
  const { position } = sheet;
  sheet.y -= RISE;
  sheet.run(eased(moveTo(position, 0.35), 'out', 3));
}

/**
 * Brings in the title of a sheet after `seconds` (default: 0.2, while the sheet rises), then its figure. After a win
 * the figure hops, and the button pulses.
 */
export function enliven({ title, figure, traitFunction }: SheetParts, won: boolean, seconds = RISING): void {
  for (const [i, part] of [title, figure].entries()) {
    const { scale } = part;
    part.scale = 0;
    part.run(wait(seconds + 0.1 * i), eased(scaleTo(scale, 0.25), 'backOut'));
  }
  if (!won) return;
  figure.run(wait(0.55), forever(inTurn(hopBy({}, 0.7, { height: 16, hops: 2 }), wait(2.2))));
  const { scale } = traitFunction;
  const breath = inTurn(eased(scaleTo(1.04 * scale, 0.5), 'inOut'), eased(scaleTo(scale, 0.5), 'inOut'));
  traitFunction.run(wait(0.8), forever(breath));
}

/** Lets a figure answer taps: glad, it leaps up and `leaping` is called; puzzled, it shakes its head. */
export function answerTaps(figure: Node, glad: boolean, leaping = () => {}): void {
  let answering = false;
  const crouch = inTurn(scaleTo({ x: 1.2, y: 0.75 }, 0.1), scaleTo(1, 0.1));
  const leap = inTurn(crouch, hopBy({}, 0.45, { height: 90 }), crouch);
  const shake = inTurn(...[-9, 18, -18, 9].map((degrees) => turnBy(degrees, 0.1)));
  // The level behind hears nothing of it.
  shield(figure);
  figure.on('start', () => {
    if (answering) return;
    answering = true;
    AudioManager.Instance.playEffectWX('click');
    if (glad) leaping();
    figure.run(glad ? leap : shake, () => {
      answering = false;
    });
  });
}

/** Celebrates a win once: with rays behind its photo, and confetti over it. */
export function celebrate({ rays, confetti }: { readonly rays: Node; readonly confetti: readonly Node[] }): void {
  rays.active = true;
  rays.run(forever(turnBy(360, 60)));
  throwConfetti(confetti);
}

/** Throws all confetti over the photo, once more if it has flown already. */
export function throwConfetti(confetti: readonly Node[]): void {
  confetti.forEach((piece, i) => {
    piece.stopRuns();
    Object.assign(piece, { position: piece.startPos, opacity: 0, tint: CONFETTI_TINTS[i % CONFETTI_TINTS.length] });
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
