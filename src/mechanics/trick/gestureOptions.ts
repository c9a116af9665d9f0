/** The options of the gestures of `TrickLevel`. */
import type { Node } from '#engine/node';
import type { Progress } from '../core/progress';
import type { Wear } from './manners';
import type { OneOrMany, Touch, TouchCallback } from './touchOptions';

/** The options of `rub`. */
export interface RubOptions {
  /** The only axis along which strokes count. Default: those in any direction do. */
  readonly axis?: 'x' | 'y';
  /**
   * Strokes count only while the rubbing thing overlaps this node; if that thing is `this.node`, while the finger is
   * over this node. Default: anywhere.
   */
  readonly over?: Node;
  /** Called with the share of the strokes made: at each stroke, and in each tick while forgotten ones fade. */
  readonly progress?: Progress;
  /** Only steps of the finger longer than this count, in units. Default: 0. */
  readonly longer?: number;
  /** Strokes count only while this returns true. Default: always. */
  readonly when?: () => boolean;
  /** Leaves out the vibration and the series' sound at the last stroke. Default: false. */
  readonly silent?: boolean;
}

/** The options of `rubAway`. */
export interface RubAwayOptions extends Partial<Wear> {
  /** The node or nodes on which the finger must come down. Default: `tool`, or else the layer itself. */
  readonly where?: OneOrMany;
  /** A dragged thing that must overlap the layer to wear it down. The last step counts wherever the tool is. */
  readonly tool?: Node;
  /** Steps count only while this returns true. Default: always. */
  readonly when?: () => boolean;
  /** Called at each step that counts, with the share of the work done since full opacity. */
  readonly progress?: Progress;
}

/** The options of `hold`. */
export interface HoldOptions {
  /** Leaves out the series' sound when the time is up. Default: false. */
  readonly silent?: boolean;
  /** Called in each tick with the share of the time that has passed, and with 0 when the hold fails. */
  readonly progress?: Progress;
}

/** The options of `quickTaps`. */
export interface QuickTapsOptions<T extends Node = Node> {
  /** Called at each tap with the share of the taps made on `thing`, and with 0 when a pause ends the count. */
  readonly progress?: (share: number, thing: T) => void;
}

/** The options of `touchTogether`. */
export interface TouchTogetherOptions<T extends Node = Node> {
  /** Called 0.3 s after the first press, if the things were not all held by then. */
  readonly alone?: TouchCallback<T>;
}

/** The options of `turn`. */
export interface TurnOptions {
  /** The thing turns only while this returns true. Default: always. */
  readonly when?: () => boolean;
  /** Whether the thing may turn to `angle`: degrees clockwise, -180 to 180. A step ends at the bound. Default: all. */
  readonly within?: (angle: number) => boolean;
  /** Called for each step of the finger that would turn the thing beyond `within`, until the level is over. */
  readonly blocked?: TouchCallback;
  /** Called after each step of the thing. `by` is that step in degrees clockwise. */
  readonly turned?: (by: number, touch: Touch) => void;
}

/** The options of `pinch`. */
export interface PinchOptions {
  /** The node on which a finger must come down, such as a larger area. Default: the thing itself. */
  readonly where?: Node;
  /** The smallest scale that the thing can be given. */
  readonly min: number;
  /** The largest scale that the thing can be given. */
  readonly max: number;
  /** The only axis along which the thing is scaled. Default: both. */
  readonly axis?: 'x' | 'y';
  /** A step counts only if this returns true, as `(touch) => touch.spread > 1` does for a spread. Default: all do. */
  readonly when?: (touch: Touch) => boolean;
  /** Called after each step with the thing's new scale, which is positive for a mirrored thing too. */
  readonly scaled?: (scale: number, touch: Touch) => void;
}

/** The options of `tilt`. */
export interface TiltOptions {
  /** The pose counts only while this returns true. Default: always. */
  readonly when?: () => boolean;
  /** Leaves out the vibration when the pose is reached. Default: false. */
  readonly silent?: boolean;
}
