/*
 * Plays the tapping game at the edge of its tolerance. `tapAt` sets the moving plank to an exact
 * height, taps, and lets the slide end, after which the tests read score, layers and marks from
 * the scene's component.
 */
import { expect, it } from 'vitest';
import type { ScenePicture } from '#engine/picture';
import { open } from '#play';
import type { PPGame_MainScene } from './ppGameMainScene';

/** Taps in the moment in which the moving plank is at `height`, and again while the friends slide together. */
async function tapAt(height: (tolerance: number) => number) {
  const play = (await open('PPGame_MainScene')).ready();
  const game = play.component as unknown as PPGame_MainScene;
  const moving = game.lineArray.find(({ picture }) => picture === 'blackFrame') as ScenePicture;
  // The other plank rests at 0, so this height is the whole difference between the two.
  moving.y = height(moving.height / 2);
  // The second tap must change nothing. Together the waits make 0.45 seconds, longer than the
  // slide of 0.35.
  play.tap('title').wait(0.1).tap('title').wait(0.35);
  return { play, game, higher: () => [game.blood.active, game.blood.y === moving.y] };
}

it.each([1, -1])('lets noses touch at exactly the greatest difference in height, and goes on (%i)', async (side) => {
  const { play, game } = await tapAt((tolerance) => side * tolerance);
  expect([game.scoreText.text, game.gameOverLayer.active, game.heart.active]).toEqual(['1', false, true]);
  const fallen = game.field.children.length;
  // Long enough for the falling copies to go after 0.9 seconds and the next try to begin after 1.
  play.wait(1.1);
  expect([game.field.children.length, game.lineArray[0].active, game.heart.active]).toEqual([fallen - 2, true, false]);
});

it.each([
  [1, true],
  [-1, false],
])('ends when the planks miss each other, with stars at the higher one (%i)', async (side, isMoving) => {
  const { play, game, higher } = await tapAt((tolerance) => side * (tolerance + 0.1));
  expect([game.scoreText.text, game.gameOverLayer.active, ...higher()]).toEqual(['0', true, true, isMoving]);
  play.tap('refresh').wait(0.1);
  // The component is read anew, because the button opens the scene again.
  expect((play.component as unknown as PPGame_MainScene).gameOverLayer.active).toBe(false);
});
