/** A coloured rectangle as a node. */
import { Node } from './node';

/** A node that fills its rectangle with its `tint`. It needs no picture file, so it shows even when none loads. */
export class Plate extends Node {
  /** The radius of the corners, in design units. Default: 0. */
  cornerRadius = 0;

  override copy(): Plate {
    return this.copyInto(new Plate());
  }
}
