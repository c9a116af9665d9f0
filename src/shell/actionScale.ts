import { forever, inTurn, scaleTo } from '#engine/actions';
import { Component } from '#engine/component';

/** Lets its node pulse for ever: to 0.8 of its size and back, 0.88 s each way. */
export class ActionScale extends Component {
  override start(): void {
    this.node.run(forever(inTurn(scaleTo(0.8, 0.88), scaleTo(1, 0.88))));
  }
}
