/** What the lists of ranks, houses and wives share. */
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { loadPrefab, type PrefabPath } from '#engine/loader';
import type { Node } from '#engine/node';
import { label, plate, scene, scrollView } from '#engine/scene';
import { Dialog, sheet, springUp } from '#level/overlays/dialog';
import { AudioManager } from '#shell/audioManager';
import { Toast } from '#shell/toast';
import { loadDialog } from '#shell/waitingSign';

/** The z of an open list: in front of the start scene, but behind the dialogs that a list opens. */
const Z = 32000;

const parts = scene({
  container: sheet('title', 1010, {
    summary: label('', { y: 434, fontSize: 28 }),
    items: scrollView({ y: -34, width: 424, height: 880 }),
    edge: plate({ y: 407, width: 424, height: 4, tint: 0xf0dcb0 }),
  }),
});

/** How the items of a list are laid out: the number in a row, and the distances between their middles, in units. */
interface Columns {
  readonly columns: number;
  readonly stepX: number;
  readonly stepY: number;
}

/**
 * A sheet over the whole screen with a scrolling list of `Row`s. It starts hidden. An item is built when it first comes
 * into view, one row of items a tick, so that long lists open at once and ask only for the pictures that are seen.
 */
export abstract class ListSheet<Row> extends Dialog.on(parts) {
  /** Whether the list has been filled. A list whose items failed to load tries again when it next opens. */
  loadTitleData = false;
  #loading = false;
  #rows: readonly Row[] = [];
  readonly #built = new Map<number, Node>();

  /** The path of the items' prefab. */
  protected abstract readonly itemPath: PrefabPath;
  protected abstract readonly columns: Columns;
  /** What the list shows, from the top. */
  protected abstract rowsToShow(): readonly Row[];
  /** The index of the row that the list opens at. */
  protected abstract firstInView(rows: readonly Row[]): number;
  /** The line above the items. */
  protected abstract summaryOf(rows: readonly Row[]): string;
  /** Fills a new item. `refresh` follows. */
  protected abstract fill(item: Node, row: Row): void;
  /** Shows on an item what the player has by now. */
  protected abstract refresh(item: Node, row: Row): void;

  override onLoad(): void {
    onClick(this.close, () => this.onClickClose());
  }

  /** Shows the list with the player's present state. */
  protected open(): void {
    const { node } = this;
    if (!node.active) {
      engine.root?.add(node, { z: Z });
      node.active = true;
      springUp(this.container);
      this.#scrollToOwn();
    }
    if (this.loadTitleData) this.#refreshAll();
    else this.#load();
  }
  /** Hides the list. Its items stay for the next time. */
  onClickClose(): void {
    AudioManager.Instance.playEffectWX('click');
    this.node.active = false;
  }

  override update(): void {
    const { items, columns } = this;
    const reach = (items.node.height + columns.stepY) / 2;
    let builtRow: number | undefined;
    for (const [i, row] of this.#rows.entries()) {
      const seen = Math.abs(this.#placeOf(i).y + items.content.y) < reach;
      const item = this.#built.get(i);
      if (item) item.active = seen;
      else if (seen) {
        const line = Math.floor(i / columns.columns);
        builtRow ??= line;
        if (builtRow === line) this.#build(i, row);
      }
    }
  }

  #load(): void {
    if (this.#loading) return;
    this.#loading = true;
    loadDialog(
      this.itemPath,
      this.guard((sample) => {
        this.#loading = false;
        if (!sample) {
          Toast.show('网络异常，请稍后重试');
          return;
        }
        sample.destroy();
        this.#rows = this.rowsToShow();
        this.loadTitleData = true;
        this.items.content.height = Math.ceil(this.#rows.length / this.columns.columns) * this.columns.stepY;
        this.#scrollToOwn();
        this.#refreshAll();
      }),
    );
  }
  #build(i: number, row: Row): void {
    // The prefab has been loaded, so the item comes at once.
    loadPrefab(this.itemPath, (item) => {
      if (!item) return;
      this.#built.set(i, this.items.content.add(Object.assign(item, { position: this.#placeOf(i) })));
      this.fill(item, row);
      this.refresh(item, row);
    });
  }
  #refreshAll(): void {
    this.summary.text = this.summaryOf(this.#rows);
    for (const [i, item] of this.#built) this.refresh(item, this.#rows[i] as Row);
  }
  #scrollToOwn(): void {
    this.items.toStart();
    if (this.#rows.length > 0) this.items.scrollTo(-this.#placeOf(this.firstInView(this.#rows)).y);
  }
  #placeOf(i: number) {
    const { columns, stepX, stepY } = this.columns;
    return {
      x: ((i % columns) - (columns - 1) / 2) * stepX,
      y: this.items.content.height / 2 - (Math.floor(i / columns) + 0.5) * stepY,
    };
  }
}
