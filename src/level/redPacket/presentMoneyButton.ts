/** The small button that opens the balance of the cash red packet, in some levels. */
import { button, label, picture, scene } from '#engine/scene';
import type { PacketProgress } from '#services/presentMoney';
import { Dialog } from '../overlays/dialog';

const bar = { ProgressBar: picture('share', { fill: 'right' }), Label: label('', { y: 1, fontSize: 17 }) };
const parts = scene({
  // Among the top bar's extra buttons, in a place that is free in most levels.
  face: button('face', { x: -130, y: -522 }, { progress: picture('track', { y: -18, active: false }, bar) }),
});

/** A red packet with the way to the next one below it. `PresentMoney` says what a click on `face` does. */
export class PresentMoneyButton extends Dialog.on(parts) {
  /** Writes the way to the next packet, such as "14/30", on a bar. Without a call there is no bar. */
  showProgress({ numerator, denominator }: PacketProgress): void {
    this.progress.active = true;
    this.Label.text = `${numerator}/${denominator}`;
    this.ProgressBar.share = numerator / denominator;
  }
}
