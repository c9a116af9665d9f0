/*
 * Plays small levels through scripted touches and checks the marks, sounds and results that
 * follow. One level, set up by `throwing`, serves the tests of a scene that plays out: a touch on
 * the boy starts it, and a tap on the ball wins once it has ended. The other tests set up the same
 * two areas with rules of their own.
 */
import { expect, test, vi } from 'vitest';
import { moveBy, wait } from '#engine/actions';
import { area } from '#engine/scene';
import { topBarOf } from '#level/overlays/loadOverlays';
import { LevelPlayedResult } from '#level/result/levelPlayedResult';
import { levelScene } from '#level/scene/levelScene';
import { openWith, playing } from '#plays';
import { WriteLevel } from '../write/writeLevel';
import { snapshot } from './snapshot';

const size = { width: 100, height: 100 };
const TestLevel = WriteLevel.on(levelScene('看完再说', { ball: area({ x: -150, ...size }), boy: area(size) }));
type TestLevel = InstanceType<typeof TestLevel>;

function throwing(level: TestLevel): void {
  const { ball, boy } = level;
  // Taken before the ball moves, so the scene's last step can bring it back to where it began.
  const putBack = snapshot(ball);
  // The cross comes after 0.5 s and the scene ends after 1 s, so a wait of 0.7 is still inside it
  // and one of 1.1 is past it.
  boy.on('start', () => level.playOut(ball, moveBy({ y: 200 }, 0.5), () => level.wrong(ball), wait(0.5), putBack));
  level.clickError({ elementNode: boy });
  level.clickCallBack({ elementNode: ball, endCallback: () => level.right() });
}
playing('a scene that plays out', () => openWith(TestLevel, throwing), {
  'tap boy, tap ball, wait 0.7, tap ball': 'cross lost',
  'tap boy, press ball, wait 1.1, lift ball': 'cross lost',
  'tap boy, wait 1.1, tap -150/0': 'cross lost click tick won',
});

test('the top bar gets its touches while a scene plays out', async () => {
  const play = (await openWith(TestLevel, throwing)).ready().wait(1);
  const bar = topBarOf(play.component as unknown as TestLevel)?.node;
  let touches = 0;
  play.tap('boy');
  // Added after the tap on the boy, so only the press on the button counts.
  bar?.on('start', () => (touches += 1), { capture: true });
  play.press('showButton');
  expect(touches).toBe(1);
});

playing(
  'marks alone, and one chance',
  () =>
    openWith(TestLevel, (level) => {
      level.oneChance();
      level.ball.on('start', () => level.showCross(level.ball));
      level.ball.on('end', () => level.showTick(level.ball));
      level.boy.on('start', () => level.wrong(level.boy));
    }),
  { 'tap ball, tap boy, tap boy': 'cross tick cross lost' },
);

test('a final loss hands its delay to the result dialog', async () => {
  const play = (await openWith(TestLevel, (level) => level.oneChance())).ready().wait(1);
  const showDelay = vi.spyOn(LevelPlayedResult.prototype, 'showDelay');
  (play.component as unknown as TestLevel).wrong(undefined, 3);
  play.wait(0.1);
  expect(showDelay).toHaveBeenCalledWith(3);
});
