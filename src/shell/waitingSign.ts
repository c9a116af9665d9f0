/** Shows the player that what they wait for is being loaded. */
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { fitAround, row } from '#engine/layout';
import { loadPrefab, type PrefabNode, type PrefabPath } from '#engine/loader';
import { Node } from '#engine/node';
import { INK, label, layer, plate, scene } from '#engine/scene';

/** The seconds of a wait after which the sign appears. */
const SIGN_AFTER = 1;
/** The seconds of a wait after which the sign also says a word. */
const WORD_AFTER = 8;

const HEIGHT = 46;
const RIM = 3.5;
const MARGIN = 16;
const GAP = 8;

/** Three round plates side by side. */
const dots = (size: number, tint: number) =>
  [9, 33, 57].map((x) => plate({ x, y: -6, width: size, height: size, cornerRadius: size / 2, tint, life: 'hop' }));

// Made of plates and labels alone, because it may be the pictures that are late.
const parts = scene({
  rim: plate({ width: 0, height: 0, cornerRadius: HEIGHT / 2, tint: INK }),
  paper: plate({ width: 0, height: HEIGHT - 2 * RIM, cornerRadius: HEIGHT / 2 - RIM, tint: 0xfffdf6 }),
  word: label('', { fontSize: 24 }),
  dots: layer({ rings: dots(18, INK), amber: dots(12, 0xffb02e) }, { width: 66, anchorX: 0 }),
});

/** Three hopping dots, later behind a word. The sign takes no touches. */
class WaitingSign extends Component.on(parts) {
  /** What is waited for. Each function returns false once that is there. */
  waits: (() => boolean)[] = [];

  override onLoad(): void {
    this.#write('');
    this.#follow();
    engine.later(WORD_AFTER - SIGN_AFTER, () => this.#write('网络有点慢'));
  }
  #write(text: string): void {
    const { rim, paper, word, dots } = this;
    word.text = text;
    const content = text ? [word, dots] : [dots];
    paper.width = content.reduce((sum, { width }) => sum + width + GAP, 2 * MARGIN - GAP);
    fitAround(rim, paper, RIM);
    row(content, GAP);
  }
  /**
   * Looks in each tick whether anything is waited for still, or else removes the sign, so that it never lies on what
   * has come. The timers of components would stand still in a pause.
   */
  #follow(): void {
    this.waits = this.waits.filter((isWaiting) => isWaiting());
    if (this.waits.length === 0) this.node.destroy();
    else if (this.alive) engine.later(0, () => this.#follow());
  }
}

/**
 * Shows the sign while `isWaiting` returns true, from the second second on, but no longer than the running scene lasts.
 * @param blank whether the scene shows nothing yet. The sign then stands large in its middle, behind all dialogs.
 * Default: false, with the sign at the upper edge, where no screen has a button.
 */
export function showWait(isWaiting: () => boolean, blank = false): void {
  const { root } = engine;
  const place = blank ? { y: 0, scale: 1.5 } : { y: 541 };
  engine.later(SIGN_AFTER, () => {
    if (!root?.alive || !isWaiting()) return;
    const there = root.children.find((node) => node.alive && node.y === place.y && node.get(WaitingSign));
    if (there) {
      there.get(WaitingSign)?.waits.push(isWaiting);
      return;
    }
    const node = Object.assign(new Node(), { name: 'WaitingSign', ...place });
    node.attach(WaitingSign, { kind: 'WaitingSign', waits: [isWaiting] });
    root.add(node, { z: blank ? 1 : Infinity });
  });
}

/** Does what `loadPrefab` does, and shows the sign until the dialog is there with all its pictures. */
export function loadDialog<Path extends PrefabPath>(path: Path, done: (root?: PrefabNode<Path>) => void): void {
  let isWaiting = () => true;
  showWait(() => isWaiting());
  loadPrefab(path, (root) => {
    // A dialog that pauses the game can't become ready, though it shows.
    isWaiting = () => root?.inPlay === true && !engine.paused && !isReady(root);
    done(root);
  });
}

const isReady = ({ components: [dialog] }: Node): boolean =>
  (dialog as { isAllUsefulResHasData?(): boolean }).isAllUsefulResHasData?.() ?? true;
