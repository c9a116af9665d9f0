/** The tick and the cross that appear where the player acted. */
import { eased, fadeTo, scaleTo, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { picture, scene } from '#engine/scene';
import { wobble } from '#engine/smallMotions';
import { EagerResRequirer } from '#shell/resRequirer';
import { besideFaces } from './besideFaces';

/** The radius that a tick needs for itself, as a share of its picture's width. */
const REACH = 0.36;
/** The share of its way to a free place that a tick makes in each tick of time. */
const PACE = 0.3;

/** A mark that springs up, stands for a moment, fades and destroys its node. */
export abstract class Mark extends EagerResRequirer.on(scene({ mark: picture('mark') })) {
  /** The seconds for which the mark stands before it fades. */
  abstract seconds: number;
  /** Called when the mark begins to fade. */
  done: () => void = () => {};
  /** The seconds that the fade takes. */
  protected abstract readonly fading: number;

  /** Starts the animation. */
  override onLoad(): void {
    this.mark.scale = 0.4;
    this.mark.run(eased(scaleTo(1, 0.16), 'backOut'));
    this.node.run(
      wait(this.seconds),
      () => this.done(),
      eased(fadeTo(0, this.fading), 'in', 4),
      () => this.node.destroy(),
    );
  }
}

/** The tick of a right act. It glides off the faces that it would cover. */
export class rightSprite extends Mark {
  seconds = 0.4;
  protected readonly fading = 0.08;
  /** Where the player acted, in world space. */
  #home: Point = { x: 0, y: 0 };

  /** Notes where the player acted. */
  override start(): void {
    super.start();
    this.#home = this.node.toWorld({ x: 0, y: 0 });
  }

  /** Glides on towards the nearest free place, as the faces of an ending move too. */
  override update(): void {
    const { node, mark } = this;
    const { root } = engine;
    if (!root || !node.parent) return;
    const at = node.toWorld({ x: 0, y: 0 });
    const place = besideFaces(root, at, REACH * mark.width * Math.abs(node.scaleX), this.#home);
    node.position = node.parent.fromWorld({ x: at.x + PACE * (place.x - at.x), y: at.y + PACE * (place.y - at.y) });
  }
}

/** The cross of a wrong act. */
export class errorSprite extends Mark {
  seconds = 0.08;
  protected readonly fading = 0.36;

  /** Starts the animation, with a wobble. */
  override onLoad(): void {
    super.onLoad();
    this.mark.run(wobble(1, 14));
  }
}
