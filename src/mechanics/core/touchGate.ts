import { Button } from '#engine/button';
import { engine } from '#engine/engine';
import { type Finger, phases } from '#engine/fingers';
import type { Node } from '#engine/node';
import { isOverlay } from '#level/overlays/loadOverlays';

/** Keeps fingers from a level's parts for a while. The top bar and the dialogs stay usable. */
export class TouchGate {
  /** A finger that comes down in `level` while `isClosed` returns true is ignored until it lifts. */
  constructor(
    private readonly level: Node,
    isClosed: () => boolean,
  ) {
    level.on(
      phases,
      (event) => {
        if (event.phase === 'start' && isClosed()) this.#ignore(event.finger);
        if (event.finger.ignored) event.stop();
      },
      { capture: true },
    );
  }

  /** Ignores the fingers that are down now until they lift, except on a button, which must come up again. */
  ignoreFingersDown(): void {
    for (const finger of engine.fingers.down) if (!engine.fingers.ownerOf(finger)?.get(Button)) this.#ignore(finger);
  }

  #ignore(finger: Finger): void {
    let top = engine.fingers.ownerOf(finger);
    while (top && top !== this.level && top.parent !== this.level) top = top.parent;
    if (top && !isOverlay(top)) finger.ignored = true;
  }
}
