import { Node } from './node';

/** A plain coloured rectangle, by its node's size and tint: the dark behind a dialog. */
export class Plate extends Node {
  /** The radius of its corners. */
  cornerRadius = 0;
}
