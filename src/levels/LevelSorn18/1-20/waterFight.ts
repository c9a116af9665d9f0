/** The rules of a water fight, without its nodes: aiming, and what becomes of a shot. */
import { type Box, holds, meet, middleOf, type Point } from '#kit';

const bearing = ({ x, y }: Point): number => (-Math.atan2(y, x) * 180) / Math.PI;

/** The angle by which a step of the finger goes round `pivot`, in degrees clockwise. */
export function turnAbout(pivot: Point, from: Point, to: Point): number {
  const of = (point: Point) => bearing({ x: point.x - pivot.x, y: point.y - pivot.y });
  return of(to) - of(from);
}

/** What a shot can meet. All boxes are in world space. */
export interface Range {
  readonly screen: Box;
  readonly target: Box;
  readonly board: Box;
  readonly umbrella: Box;
  /** An umbrella over the head shields only the middle quarter of its width. */
  readonly umbrellaRaised: boolean;
}

/** Tells whether the water, now at `shot`, hits the target, is stopped by something, or flies on. */
export function fateOf(
  shot: Box,
  { screen, target, board, umbrella, umbrellaRaised }: Range,
): 'hit' | 'ended' | 'flying' {
  if (!holds(screen, middleOf(shot, 0))) return 'ended';
  if (meet(shot, target)) return 'hit';
  const shield = umbrellaRaised ? middleOf(umbrella, 0.25, 1) : umbrella;
  return meet(shot, shield) || meet(shot, board) ? 'ended' : 'flying';
}
