/** Wives who come to a long press. */
import { scaleTo } from '#engine/actions';
import type { Component } from '#engine/component';
import type { Finger } from '#engine/fingers';
import type { Node } from '#engine/node';
import { isFound, levelIn, offerWife } from './hiding';
import type { GrowPanel, StartScreen } from './screens';

interface LongPress {
  /** How long the finger has to stay down. */
  readonly seconds: number;
  /** Whether the finger may leave the node meanwhile. Default: false. */
  readonly mayLeave?: boolean;
  /** Whether a touch that starts counts. */
  readonly allowed: () => boolean;
  readonly onHeld: () => void;
}

/** Waits for a long press on a node. The lift after it taps nothing. */
function longPress(owner: Component, node: Node, { seconds, mayLeave = false, allowed, onHeld }: LongPress): void {
  let pressing: Finger | undefined;
  let held = false;
  const hold = () => {
    // A gesture of two fingers may have kept the lift from the node.
    if (!pressing?.down) return;
    held = true;
    onHeld();
  };
  const capture = { capture: true, owner };
  node.on(
    'start',
    ({ finger }) => {
      if (pressing?.down || !allowed()) return;
      pressing = finger;
      held = false;
      owner.after(seconds, hold);
    },
    capture,
  );
  node.on(
    ['move', 'end', 'cancel'],
    (event) => {
      if (event.finger !== pressing || (event.phase === 'move' && (mayLeave || node.covers(event.point)))) return;
      owner.cancel(hold);
      if (held) event.stop();
    },
    capture,
  );
}

/** Hides wife 27 in the hero's head, which swells under a long press. */
export function inHeroHead({ startSceneGrowSystem: panel }: { startSceneGrowSystem: GrowPanel }): void {
  if (levelIn(5) <= 5) return;
  const { head } = panel.hero;
  let busy = false;
  const rest = () => {
    busy = false;
  };
  const allowed = () => !busy && !isFound(27);
  const onHeld = () => {
    busy = true;
    head.run(scaleTo(1.5, 0.5), scaleTo(1, 0.5), () => offerWife(27, { onReceived: rest, onClose: rest }));
  };
  longPress(panel, head, { seconds: 0.6, mayLeave: true, allowed, onHeld });
}

/** Hides wife 52 in the button of level order 19. */
export function inLevelOrder19({ startScene }: { startScene: StartScreen }): void {
  const button = startScene.btnLevelOrder19;
  if (!button) return;
  let offered = false;
  const again = () => {
    offered = false;
  };
  const allowed = () => !offered && !isFound(52) && levelIn(19) > 0;
  const onHeld = () => {
    offered = true;
    offerWife(52, { onReceived: again, onClose: again });
  };
  longPress(startScene, button, { seconds: 0.5, allowed, onHeld });
}
