/** A one-stroke puzzle: the player draws a snake from cell to cell until it covers the whole board. */
import type { FingerEvent } from '#engine/fingers';
import { holds, type Point } from '#engine/geometry';
import { log } from '#engine/log';
import { type Node, worldBox } from '#engine/node';
import type { JudgedLevel } from '../core/judgedLevel';
import { type BoardData, beside, type Matrix, matrixOf, openSides, SIDES } from './snakeBoard';
import { type Cell, type Direction, ItemData, LineList, type Neighbours, NodePool } from './snakeList';

export * as WriteLevel_List from './snakeList';

/** The board, and the parts of the level that it is built from. Those that are copied may be hidden in the scene. */
export interface SnakeParts {
  /** The board's cells and holes. */
  readonly lineData: BoardData;
  /** The start cell: `x` is its row and `y` its column, both from 0 at the top left. */
  readonly headStartVec2: Point;
  /** The picture of a cell. It is copied for each cell, and gives the cells their size. */
  readonly frameBG: Node;
  /** The board. It is given the size of all cells with their gaps. */
  readonly boardNode: Node;
  /** The layer that the cells are put into, with its origin in the middle of the board. */
  readonly bgLayer: Node;
  /** The piece on the start cell. It is copied. */
  readonly body: Node;
  /** The piece on every further cell: a horizontal one that reaches back over the cell before it. It is copied. */
  readonly longBody: Node;
  /** The layer that the pieces are put into, with its origin in the middle of the board. */
  readonly bodyLayer: Node;
  /** The end of the tail, which is placed beside the start cell. It lies in `bodyLayer`, or in one placed like it. */
  readonly tail: Node;
  /** The head, which points down in its picture. It lies in `bodyLayer`, or in one placed like it. */
  readonly head: Node;
}

const { TOP, BOTTOM, LEFT, RIGHT, NONE } = ItemData.Direction;

/** The units between two cells, and between the cells and the board's edge. */
const GAP = 6;
/** The share of a piece's length between one of its ends and the middle of the cell there. */
const END = 37 / 154;
/** The units between the places that are looked at on the way of a quick finger. */
const STRIDE = 10;

/** The way back from each direction. A snake of one cell, which has none, looks down. */
const OPPOSITE = { top: BOTTOM, bottom: TOP, left: RIGHT, right: LEFT, none: BOTTOM } as const;
/** The units to the right and upwards that lead in each direction. */
const WAYS = { top: [0, 1], bottom: [0, -1], left: [-1, 0], right: [1, 0] } as const;
/** The angle of the head by the direction in which it looks, in degrees counter-clockwise. */
const HEAD_ANGLES = { top: -180, bottom: 0, left: 270, right: -270, none: 0 } as const;

/**
 * The snake game. A touch on a neighbour of the head's cell lengthens the snake, and a touch on a cell that it covers
 * cuts it back to that cell. The level is won when it covers all cells; nothing loses.
 *
 * @example
 * const snake = new WriteLevel_Snake(this, { lineData, headStartVec2: { x: 0, y: 0 }, boardNode, … });
 * snake.initData();
 * snake.initUI();
 * boardNode.on(['start', 'move'], (event) => this.gameOver || snake.checkState(event));
 */
export class WriteLevel_Snake {
  /** The board by row and column: 1 for a cell, 0 for a hole. */
  formatData: Matrix<number> = [];
  /** The units between two rows. */
  readonly rowInterval = GAP;
  /** The units between two columns. */
  readonly columnInterval = GAP;
  /** The middle of the top left place, in the space of `bgLayer`. */
  bodyFirstPos: Point = { x: 0, y: 0 };
  /** The units from the middle of one cell to that of the next in its row. */
  bodyInterval_width = 0;
  /** The units from the middle of one cell to that of the next in its column. */
  bodyInterval_height = 0;
  /** The snake. */
  lineList = new LineList();
  /** The pieces of the snake that are not in use. */
  bodyPool = new NodePool();
  /** All cells, row after row from the top. */
  frameBGNodeArr: readonly Cell[] = [];
  /** The cells by row and column, with 0 for a hole. */
  frameBGNodeMatrix: Matrix<Cell | 0> = [];

  constructor(
    private readonly level: JudgedLevel,
    private readonly parts: SnakeParts,
  ) {}

  /** Reads the board and measures it. Call it first, once the level's pictures are there. */
  initData(): void {
    const { lineData, frameBG, boardNode } = this.parts;
    this.formatData = this.getFormatData();
    this.bodyInterval_width = frameBG.width + this.columnInterval;
    this.bodyInterval_height = frameBG.height + this.rowInterval;
    boardNode.width = lineData.columnCount * this.bodyInterval_width + GAP;
    boardNode.height = lineData.rowCount * this.bodyInterval_height + GAP;
    this.bodyFirstPos = {
      x: (frameBG.width - boardNode.width) / 2 + GAP,
      y: (boardNode.height - frameBG.height) / 2 - GAP,
    };
    this.lineList = new LineList();
    this.bodyPool = new NodePool();
    this.frameBGNodeArr = [];
    this.frameBGNodeMatrix = [];
  }

  /** Returns the board by row and column. */
  getFormatData(): Matrix<number> {
    return matrixOf(this.parts.lineData);
  }

  /** Builds the cells, and the snake on its start cell. Call it once, after `initData`. */
  initUI(): void {
    this.frameBGNodeMatrix = this.formatData.map((places, row) =>
      places.map((place, column) => (place === 1 ? this.#addCell(row, column) : 0)),
    );
    this.frameBGNodeArr = this.frameBGNodeMatrix.flat().filter((cell) => cell !== 0);
    for (const { indexFormatData, directionArr, roundFrameDic } of this.frameBGNodeArr)
      for (const side of directionArr) {
        const neighbour = beside(this.frameBGNodeMatrix, ...indexFormatData, side);
        if (neighbour) roundFrameDic[side] = neighbour;
      }

    const { headStartVec2, body } = this.parts;
    const start = this.frameBGNodeMatrix[headStartVec2.x]?.[headStartVec2.y];
    if (!start) return;
    log.info('初始化-头部');
    this.lineList.headData = this.#itemOn(start, BOTTOM, body.copy());
    this.refreshTail();
  }

  #addCell(row: number, column: number): Cell {
    const { frameBG, bgLayer } = this.parts;
    const roundFrameDic: Neighbours = {};
    const cell = Object.assign(frameBG.copy(), {
      active: true,
      x: this.bodyFirstPos.x + column * this.bodyInterval_width,
      y: this.bodyFirstPos.y - row * this.bodyInterval_height,
      indexFormatData: [row, column] as const,
      indexData: row * this.parts.lineData.columnCount + column,
      directionArr: openSides(this.formatData, row, column),
      roundFrameDic,
      isBusy: false,
    });
    return bgLayer.add(cell);
  }

  /** Makes an item that covers `cell`, and lays its piece there. */
  #itemOn(cell: Cell, bodyDirection: Direction, piece: Node): ItemData {
    cell.isBusy = true;
    Object.assign(piece, { active: true, position: cell.position });
    this.parts.bodyLayer.add(piece);
    return Object.assign(new ItemData(), { bodyDirection, currFrameNode: cell, currBodyNode: piece });
  }

  /** Places the tail on the side of the start cell that faces away from the snake, and then the head. */
  refreshTail(): void {
    const { headData } = this.lineList;
    const piece = headData?.currBodyNode;
    if (!piece) return;
    const { tail } = this.parts;
    const second = headData.next;
    headData.bodyDirection = OPPOSITE[second?.bodyDirection ?? NONE];
    // The tail of a snake of one cell lies above it.
    const [right, up] = WAYS[second ? headData.bodyDirection : TOP];
    tail.x = piece.x + (right * (piece.width + tail.width)) / 2;
    tail.y = piece.y + (up * (piece.height + tail.height)) / 2;
    this.refreshHead();
  }

  /** Places the head on the newest cell, and turns it in the direction in which the snake has grown. */
  refreshHead(): void {
    const last = this.lineList.findLast();
    if (!last?.currBodyNode) return;
    this.parts.head.position = last.currBodyNode.position;
    this.parts.head.angle = HEAD_ANGLES[last.bodyDirection];
  }

  /** Returns whether `cell` is one of these neighbours, and on which side. */
  judgeRoundResut(neighbours: Neighbours, cell: Cell): { readonly inRound: boolean; readonly direction: Direction } {
    const direction = SIDES.find((side) => neighbours[side] === cell);
    return { inRound: direction !== undefined, direction: direction ?? NONE };
  }

  /** Returns how a piece lies that was added in this direction: its angle, counter-clockwise, and its anchor. */
  judgeNodeProperty(direction: Direction): { readonly angle: number; readonly anchorPos: Point } {
    const x = { top: END, bottom: 1 - END, left: END, right: 1 - END, none: 0.5 }[direction];
    return { angle: direction === TOP || direction === BOTTOM ? -90 : 0, anchorPos: { x, y: 0.5 } };
  }

  /**
   * Lengthens or cuts the snake on the cells that the finger has come to in this event, and wins the level if it then
   * covers the whole board. The level chooses which events count. After the win, each further one shows another tick.
   */
  checkState({ previous, point }: FingerEvent): void {
    const strides = Math.max(1, Math.ceil(Math.hypot(point.x - previous.x, point.y - previous.y) / STRIDE));
    for (let i = 1; i <= strides && !this.#isFull; i += 1) {
      const share = i / strides;
      this.#comeTo({
        x: previous.x + (point.x - previous.x) * share,
        y: previous.y + (point.y - previous.y) * share,
      });
    }
    if (this.#isFull) this.level.right(this.parts.boardNode);
  }

  get #isFull(): boolean {
    return this.lineList.headData !== undefined && this.frameBGNodeArr.every(({ isBusy }) => isBusy);
  }

  #comeTo(point: Point): void {
    const last = this.lineList.findLast();
    const cell = this.frameBGNodeArr.find((one) => holds(worldBox(one), point));
    if (!last?.currFrameNode || !cell || cell === last.currFrameNode) return;
    const covered = this.lineList.find(cell);
    const { inRound, direction } = this.judgeRoundResut(last.currFrameNode.roundFrameDic, cell);
    if (covered) while (covered.next?.currFrameNode) this.lineList.remove(covered.next.currFrameNode, this.bodyPool);
    else if (inRound) {
      const piece = this.bodyPool.getNode(this.parts.longBody);
      const { angle, anchorPos } = this.judgeNodeProperty(direction);
      Object.assign(piece, { angle, anchorX: anchorPos.x, anchorY: anchorPos.y });
      this.lineList.insert(this.#itemOn(cell, direction, piece), last.currFrameNode);
    } else return;
    this.refreshTail();
  }
}
