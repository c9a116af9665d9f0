/** The gesture of carrying a thing about after a finger has rested on it. */
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Finger, FingerEvent } from '#engine/fingers';
import type { Node } from '#engine/node';

/** Up to this distance, in design units, a thing has only trembled: the lift is still a tap. */
const TREMBLE = 20;

interface CarryOptions {
  /** The node whose touches are watched, before it receives them itself. */
  readonly touched: Node;
  /** What moves with the finger. It returns when the finger lifts. */
  readonly carried: Node;
  /** How long a finger has to rest first, in seconds. */
  readonly rest: number;
  /** How many fingers it takes. Default: 1. */
  readonly fingers?: number;
  /** Whether a touch that starts may carry the thing. */
  readonly allowed: (touch: FingerEvent) => boolean;
  /** Called when the finger has rested. */
  readonly onReady?: () => void;
  /** Called after each move. `far` tells whether the thing has been carried away, not just shaken. */
  readonly onMove?: (far: boolean) => void;
  /** Called with the finger's last event when it lifts, while the thing is still where it was carried to. */
  readonly onDrop: (far: boolean, lift: FingerEvent) => void;
}

/** Lets the player carry a thing. Unless it was carried far, the lift reaches the thing as usual. */
export function carry(owner: Component, options: CarryOptions): void {
  const { touched, carried, rest, fingers = 1, allowed, onReady, onMove, onDrop } = options;
  let holding: readonly Finger[] = [];
  let ready = false;
  let far = false;
  let way = { x: 0, y: 0 };
  const getReady = () => {
    ready = true;
    onReady?.();
  };
  const putBack = () => {
    // Not to a fixed place: the thing may hop or be laid out anew meanwhile.
    carried.position = { x: carried.x - way.x, y: carried.y - way.y };
    way = { x: 0, y: 0 };
  };
  const capture = { capture: true, owner };
  touched.on(
    'start',
    (touch) => {
      if (!allowed(touch)) return;
      holding = [...holding.filter(({ down }) => down), touch.finger];
      if (holding.length > 1) return;
      far = false;
      owner.after(rest, getReady);
    },
    capture,
  );
  touched.on(
    'move',
    (event) => {
      if (!ready || !holding.includes(event.finger) || holding.filter(({ down }) => down).length !== fingers) return;
      // Two fingers that move together each report their own step.
      const step = { x: event.step.x / fingers, y: event.step.y / fingers };
      way = { x: way.x + step.x, y: way.y + step.y };
      carried.position = { x: carried.x + step.x, y: carried.y + step.y };
      far ||= Math.hypot(way.x, way.y) > TREMBLE;
      event.stop();
      onMove?.(far);
    },
    capture,
  );
  // Other gestures watch the root too. Further inside, they could keep the lift away.
  engine.root?.on(
    ['end', 'cancel'],
    (event) => {
      if (!holding.includes(event.finger)) return;
      owner.cancel(getReady);
      if (far) event.stop();
      if (!ready) return;
      ready = false;
      onDrop(far && !event.taken, event);
      owner.after(0, putBack);
    },
    capture,
  );
}
