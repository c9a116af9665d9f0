/** The wives on the start scene: each group has its own place and its own way to move. */
import { forever, inTurn, moveTo, place, wait } from '#engine/actions';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Size } from '#engine/geometry';
import { loadPrefab } from '#engine/loader';
import type { Node } from '#engine/node';
import { GameConfig } from '#shell/saved/gameConfig';
import type { wifeManager } from '../wife/wifeManager';

/** Rows of figures. Heights and steps are in design units; figures without a slot stand on the last one. */
interface Grid {
  readonly height: number;
  readonly rowStep: number;
  readonly columnStep: number;
  readonly rows: number;
}
type Way = { readonly grid: Grid } | 'wander' | 'fly';

interface Group {
  readonly ids: readonly number[];
  readonly z: number;
  readonly way: Way;
}

const ids = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** The x of the hero in the area of the wives, in front of whom he stands. */
const HERO_X = 27;

const groups: readonly Group[] = [
  { ids: ids(40, 51), z: 0, way: 'wander' },
  // No wife stands in the upper row yet.
  { ids: [], z: 2, way: { grid: { height: -120, rowStep: 100, columnStep: 120, rows: 1 } } },
  { ids: ids(28, 39), z: 1, way: { grid: { height: 26, rowStep: 100, columnStep: 60, rows: 1 } } },
  { ids: ids(54, 56), z: 4, way: 'fly' },
  // As low as the start button allows.
  { ids: ids(52, 53), z: 4, way: { grid: { height: -154, rowStep: 96, columnStep: 120, rows: 1 } } },
  // Wife 25 belongs to no group and is never shown here.
  { ids: [...ids(1, 24), 26, 27], z: 3, way: { grid: { height: 30, rowStep: 92, columnStep: 60, rows: 3 } } },
];

/** The component beside `StartSceneGrowSystem` that draws the wives. */
export class StartSceneGrowSystemStyle extends Component {
  /** The name of the garden in texts. */
  static readonly WifeLayerOtherName = '御花园';
  /** The path of the prefab of a wife's figure. */
  readonly wifeNodePrefab = 'common/GrowSystem/prefab/wifeNode';
  /** The areas of the start scene and of the garden. */
  areas!: { readonly wifeLayer: Node; readonly wifeOtherLayer: Node };
  #request = 0;

  /** Draws all wives that the player has, in place of those that stand there. */
  refreshWifeImp(): void {
    const { getWifeInfo, getEasterEggWifeInfo } = GameConfig.Instance;
    const [ordinary, found] = [getWifeInfo(), getEasterEggWifeInfo()];
    if (ordinary.count + found.count === 0) return;
    this.#request += 1;
    const request = this.#request;
    const owned = [...ordinary.IDArray, ...found.IDArray];
    const slots = new Map<Group, number>();
    const figures = owned.map((id, k) => {
      const group = groups.find((one) => one.ids.includes(id));
      const slot = group ? (slots.get(group) ?? 0) : 0;
      if (group) slots.set(group, slot + 1);
      return { id, k, group, slot };
    });
    loadPrefab(
      this.wifeNodePrefab,
      this.guard((first) => {
        // Only the latest of several requests draws.
        if (!first || request !== this.#request) return;
        first.destroy();
        for (const area of Object.values(this.areas)) for (const child of area.children) child.destroy();
        for (const { id, k, group, slot } of figures)
          if (group)
            loadPrefab(this.wifeNodePrefab, (node) => node && this.#settle(node.components[0], id, k, group, slot));
      }),
    );
  }

  #settle(figure: wifeManager, id: number, k: number, { z, way }: Group, slot: number): void {
    const { wifeLayer, wifeOtherLayer } = this.areas;
    const { node } = figure;
    Object.assign(node, { name: `wife_${k}`, scale: 0.9 });
    (way === 'wander' ? wifeOtherLayer : wifeLayer).add(node, { z });
    figure.init(id);
    if (way === 'wander') {
      wander(node, wifeOtherLayer);
      return;
    }
    figure.openTouch();
    if (way === 'fly') fly(node);
    else node.position = slotOf(way.grid, roomiest(way.grid, slot, wifeLayer.width), wifeLayer.width);
  }
}

/** The place of the figure number `slot` (from 0) in an area of this width. */
export function slotOf({ height, rowStep, columnStep, rows }: Grid, slot: number, width: number) {
  const columns = Math.max(1, Math.floor(width / columnStep));
  const shown = Math.min(slot, rows * columns - 1);
  return {
    x: (columnStep - width) / 2 + (shown % columns) * columnStep,
    y: height - Math.floor(shown / columns) * rowStep,
  };
}

/**
 * The slot that the figure number `slot` takes, both from 0. The first row fills where there is most room, so that a
 * few figures cover neither each other nor the hero. The other rows fill from the left.
 */
export function roomiest(grid: Grid, slot: number, width: number): number {
  const columns = Math.max(1, Math.floor(width / grid.columnStep));
  if (slot >= columns) return slot;
  const free = Array.from({ length: columns }, (_, column) => column);
  const taken = [HERO_X];
  for (;;) {
    const roomAt = (column: number) => Math.min(...taken.map((x) => Math.abs(x - slotOf(grid, column, width).x)));
    const column = free.reduce((best, one) => (roomAt(one) > roomAt(best) ? one : best));
    if (taken.length > slot) return column;
    taken.push(slotOf(grid, column, width).x);
    free.splice(free.indexOf(column), 1);
  }
}

/** A number that is drawn evenly between `least` and `least + range`. */
const about = (least: number, range: number): number => least + range * engine.random();

/** Lets a figure walk about an area for ever, from one chance place to the next. The lower ones are in front. */
function wander(node: Node, { width, height }: Size): void {
  const top = height / 2 - 250;
  const somewhere = () => ({
    x: about(150 - width / 2, Math.max(0, width - 300)),
    y: about(-height / 2, Math.max(0, top + height / 2)),
  });
  const walk = () => {
    node.run(moveTo(somewhere(), about(6, 4)), wait(about(3, 5)), walk);
  };
  node.position = somewhere();
  walk();
  const sort = () => {
    node.z = Math.round(-node.y - top) - 1;
  };
  sort();
  node.run(forever(inTurn(wait(0), sort)));
}

/** Lets a figure fly across the screen and back for ever. */
function fly(node: Node): void {
  const [right, left] = [1, -1].map((side) => ({ x: side * (engine.stage.width / 2 + 300), y: 50 })) as [Place, Place];
  const face = (scaleX: number) => () => {
    node.scaleX = scaleX * 0.9;
  };
  const pause = () => wait(about(1, 5));
  const seconds = () => about(5, 5);
  node.position = right;
  node.run(
    forever(
      inTurn(
        place(right),
        face(1),
        pause(),
        moveTo(left, seconds()),
        face(-1),
        pause(),
        moveTo(right, seconds()),
        pause(),
      ),
    ),
  );
}
type Place = { readonly x: number; readonly y: number };
