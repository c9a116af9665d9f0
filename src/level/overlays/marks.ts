import { eased, fadeTo, inTurn, scaleTo, turnTo, wait } from '#engine/actions';
import { picture, scene } from '#engine/scene';
import { EagerResRequirer } from '#shell/resRequirer';

/** A mark lands where the player acted, and goes by itself. */
export abstract class Mark extends EagerResRequirer.on(scene({ mark: picture('mark') })) {
  /** How long it stands there before it goes. */
  abstract seconds: number;
  done: () => void = () => {};
  protected abstract readonly fading: number;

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

/** The tick. */
export class rightSprite extends Mark {
  seconds = 0.4;
  protected readonly fading = 0.08;
}

/** The cross shakes its head. */
export class errorSprite extends Mark {
  seconds = 0.08;
  protected readonly fading = 0.36;

  override onLoad(): void {
    super.onLoad();
    this.mark.run(inTurn(turnTo(-14, 0.07), turnTo(12, 0.09), turnTo(-8, 0.08), turnTo(0, 0.08)));
  }
}
