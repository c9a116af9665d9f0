/** Festive entrances that play by themselves, each time their node comes into play. */
import { eased, forever, hopBy, inTurn, moveTo, place, scaleTo, turnBy, wait } from '#engine/actions';
import { Component } from '#engine/component';
import { HEIGHT } from '#engine/engine';
import { Node } from '#engine/node';
import { Plate } from '#engine/plate';
import type { Part, Place } from '#engine/scene';

/** Seconds from the opening of a dialog until its figure falls. */
const FALLS_AFTER = 0.25;
const FALL = 0.38;

/** Drops its node from above the screen, tells it `'landed'`, and lets it hop for joy from time to time. */
class Landing extends Component {
  override onEnable(): void {
    const { node } = this;
    node.position = { x: node.startPos.x, y: node.startPos.y + HEIGHT / 2 + 80 };
    node.scale = 1;
    const squash = inTurn(scaleTo({ x: 1.14, y: 0.82 }, 0.07), eased(scaleTo(1, 0.26), 'backOut'));
    const hop = inTurn(scaleTo({ x: 1.06, y: 0.93 }, 0.12), scaleTo(1, 0.05), hopBy({}, 0.36, { height: 34 }), squash);
    const fall = eased(moveTo(node.startPos, FALL), 'in');
    node.runAs(
      'land',
      wait(FALLS_AFTER),
      fall,
      () => node.tell('landed'),
      squash,
      forever(inTurn(wait(1.3), hop, hop)),
    );
  }
}

/** Drops `node` in from above, as soon as it is in play. It is told `'landed'` when it stands on its place. */
export function land(node: Node): void {
  node.attach(Landing, { kind: 'Landing' });
}

const COLOURS = [0xf92f60, 0xffb02e, 0x26c9fc, 0x86d72f, 0xff7eb6, 0xfcd53f, 0x8d65c5];
const BITS = 36;
/** Where the crackers stand, left and right of the middle of the confetti's place, in units. */
const CRACKER = { x: 225, y: -110 };

/** Spreads whole numbers evenly over 0 to 1, so that every feast looks alike and no chance is drawn. */
const spread = (i: number, step: number): number => (i * step) % 1;

/** Two crackers that throw up bits of coloured paper, which then rain for ever. */
class Confetti extends Component {
  override onLoad(): void {
    for (let i = 0; i < BITS; i += 1) {
      const size =
        i % 3 === 0 ? { width: 13, height: 13, cornerRadius: 6.5 } : { width: 20, height: 10, cornerRadius: 2 };
      this.node.add(Object.assign(new Plate(), size, { tint: COLOURS[i % COLOURS.length] }));
    }
  }
  override onEnable(): void {
    for (const [i, bit] of this.node.children.entries()) this.#throw(bit, i);
  }

  #throw(bit: Node, i: number): void {
    const side = i % 2 ? 1 : -1;
    const start = { x: side * CRACKER.x, y: CRACKER.y };
    const peak = { x: start.x - side * 470 * spread(i, 0.618), y: 60 + 400 * spread(i, 0.377) };
    const [top, ground] = [HEIGHT / 2 + 20, -HEIGHT / 2 - 20];
    const speed = 190 + 130 * spread(i, 0.733);
    const fall = (from: number) => moveTo({ y: ground }, (from - ground) / speed);
    const column = 560 * (spread(i, 0.531) - 0.5);
    bit.scale = 0;
    bit.position = start;
    bit.runAs(
      'fly',
      wait(0.15 * spread(i, 0.29)),
      scaleTo(1, 0),
      eased(moveTo(peak, 0.6), 'out'),
      fall(peak.y),
      forever(inTurn(place({ x: column, y: top }), fall(top))),
    );
    bit.runAs('turn', forever(turnBy(side * 360, 1.4 + 1.2 * spread(i, 0.471))));
  }
}

/** A scene part: confetti over the whole screen. It takes no touches. */
export const confetti = (place: Place = {}): Part<Node> => ({
  make: () => {
    const node = new Node();
    node.attach(Confetti, { kind: 'Confetti' });
    return node;
  },
  place,
});
