/** The tick and the cross that appear where the player acted. */
import { eased, fadeTo, inTurn, scaleTo, turnTo, wait } from '#engine/actions';
import { picture, scene } from '#engine/scene';
import { EagerResRequirer } from '#shell/resRequirer';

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

/** The tick of a right act. */
export class rightSprite extends Mark {
  seconds = 0.4;
  protected readonly fading = 0.08;
}

/** The cross of a wrong act. */
export class errorSprite extends Mark {
  seconds = 0.08;
  protected readonly fading = 0.36;

  /** Starts the animation, with a wobble. */
  override onLoad(): void {
    super.onLoad();
    this.mark.run(inTurn(turnTo(-14, 0.07), turnTo(12, 0.09), turnTo(-8, 0.08), turnTo(0, 0.08)));
  }
}
