import type { Component } from '#engine/component';
import { gameEvents } from '#engine/events';
import type { wifeManager } from '../wife/wifeManager';
import { isFound, levelIn, offerWife } from './hiding';

const TAPS = 5;

/** The wives who come to five taps on their silhouettes, and the progress that it takes. */
const wives = [
  { id: 13, order: 5, above: 0 },
  { id: 45, order: 16, above: 8 },
];

interface WifeBox {
  readonly wifeSystemListComp: Component & { onClickToShow(): void };
  readonly wifeManager: wifeManager;
}

/** Lets a wife come to five taps on her box in the list of wives. */
export function inWifeBox({ wifeSystemListComp: list, wifeManager: figure }: WifeBox): void {
  const wife = wives.find(({ id }) => id === figure.id);
  if (!wife) return;
  const { id, order, above } = wife;
  const allowed = () => !isFound(id) && levelIn(order) > above;
  if (!allowed()) return;
  let taps = 0;
  figure.openTouch();
  gameEvents.on<{ readonly id: number }>(
    'clickWife',
    (tapped) => {
      if (tapped.id !== id || !allowed()) return;
      taps += 1;
      if (taps !== TAPS) return;
      offerWife(id, {
        onReceived: () => list.onClickToShow(),
        onClose() {
          taps = 0;
        },
      });
    },
    list,
  );
}
