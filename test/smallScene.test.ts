/*
 * Plays the tour of the small scene in a running game and expects its notes and sounds in exactly
 * the order that the tour lists.
 */
import { expect, it } from 'vitest';
import { openScene } from '#engine/loader';
import { open } from '#play';
import { headless } from './player';
import { perform } from './sentences';
import { offerTestScenes, tour } from './smallScene';

it('every kind of part plays without a screen', async () => {
  const play = await open('LoadingScene');
  // The scene can't be opened by name before its bundle is.
  await offerTestScenes();
  openScene('SmallScene');
  await play.scene();
  await perform(headless(play.ready()), tour.sentences);
  expect(play.record).toEqual(tour.noted);
});
