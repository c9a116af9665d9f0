/** The game of `makeUpTextEvent`: a word, or a character, is put together from tiles in a frame. */
import type { FingerEvent } from '#engine/fingers';
import { distance, holds } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import type { WriteLevel } from '../writeLevel';

/** A tile of the word, with what the game notes on it. */
export interface WordTile extends Node {
  /** The tile's home: its box. */
  startParent?: Node;
  /** The frame, in which the tile lies while it is dragged and once it is placed. */
  moveParent?: Node;
  /** The tile's scale at home. */
  minScale?: number;
  /** The tile's scale in the frame: 1. */
  maxScale?: number;
}

/** A level whose word is put together from tiles. Its scene has these parts, and the level sets the two numbers. */
export interface WordTileLevel extends WriteLevel {
  /**
   * The boxes are its children. The first child of each is a tile, and each tile has a child named `node`: the point
   * that meets those of the other tiles when the word is right.
   */
  readonly boxLayer: Node;
  /** The frame in which the word is put together. */
  readonly frame: Node;
  /** The button that confirms the word. */
  readonly bt: Node;
  /** How far the points of two tiles may be apart, in units. */
  readonly maxDis: number;
  /** The side of the square about the middle of the frame that a tile must wholly lie in to stay, in units. */
  readonly maxFrameWidth: number;
  /** The boxes of the tiles. */
  boxNodeArr: readonly Node[];
  /** The tiles, in the order of their boxes. */
  textNodeArr: readonly WordTile[];
}

/** Finds the boxes and the tiles. */
export function collectTiles(level: WordTileLevel): void {
  level.boxNodeArr = level.boxLayer.children;
  level.textNodeArr = level.boxNodeArr.flatMap(({ children: [tile] }) => tile ?? []);
  for (const tile of level.textNodeArr) Object.assign(tile, { startParent: tile.parent, moveParent: level.frame });
}

/** Gives each tile its scale at home. */
export function sizeTiles(tiles: readonly WordTile[], scales: readonly number[]): void {
  for (const [i, tile] of tiles.entries()) {
    const minScale = scales[i] ?? 1;
    Object.assign(tile, { scale: minScale, minScale, maxScale: 1 });
  }
}

/** Lets the player drag the tiles and confirm the word, until the level is over. */
export function playTiles(level: WordTileLevel): void {
  const goHome = (tile: WordTile) => {
    tile.scale = tile.minScale ?? 1;
    tile.startParent?.adopt(tile);
    level.moveTargetTo(tile);
  };
  for (const tile of level.textNodeArr)
    level.clickTarget({
      elementNode: tile,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback() {
        tile.stopRuns();
        tile.scale = tile.maxScale ?? 1;
        tile.moveParent?.adopt(tile);
      },
      moveCallback({ taken }) {
        if (taken) goHome(tile);
      },
      endCallback() {
        level.play('click');
        const { maxFrameWidth: side, frame } = level;
        if (!holds(level.changeRectBySizeValue(worldBox(frame), side, side), worldBox(tile))) goHome(tile);
      },
    });
  level.clickTarget({
    elementNode: level.bt,
    singlePoint: true,
    endType: 'userCallback',
    endCallback(event) {
      level.play('click');
      judge(level, event);
    },
  });
}

function judge(level: WordTileLevel, event: FingerEvent): void {
  const { textNodeArr: tiles, frame, maxDis } = level;
  const points = tiles.map((tile) => (tile.child('node') ?? tile).placeIn(frame));
  const together = points.every((a, i) => points.slice(i + 1).every((b) => distance(a, b) <= maxDis));
  if (tiles.length < 2 || !together) {
    level.wrong(event);
    return;
  }
  for (const [i, tile] of tiles.entries()) {
    const { x, y } = points[i] ?? tile;
    level.moveTargetTo(tile, { x: tile.x - x, y: tile.y - y });
  }
  level.right(frame, 2);
}
