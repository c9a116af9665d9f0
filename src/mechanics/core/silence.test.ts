import { expect, test } from 'vitest';
import { Label } from '#engine/label';
import { picture } from '#engine/scene';
import { wobble } from '#engine/smallMotions';
import { levelScene } from '#level/scene/levelScene';
import { openWith } from '#plays';
import { branch } from '../../../test/parts';
import { SornLevel } from '../trick/series';
import { stir } from './stir';

const TestLevel = SornLevel.on(
  levelScene('谁理我？', {
    dog: picture('LoadingScene.dog', { y: 200 }),
    tail: picture('LoadingScene.dog', { y: 0 }),
    rabbit: picture('LoadingScene.rabbit', { y: -200 }),
  }),
);
const at = (x: number, y: number) => ({ x: 320 + x, y: 568 + y });
type Play = Awaited<ReturnType<typeof openWith>>;
function pullFor(play: Play, seconds: number): void {
  const hand = play.press(at(0, -200));
  hand.move(at(100, -200));
  play.wait(seconds);
  hand.lift();
}

test.each<[string, (play: Play) => unknown, string | undefined]>([
  ['a pull at what stays', (play) => play.drag(at(0, 200), at(100, 200)), '拽不动'],
  ['a pull at what only gives way', (play) => play.drag(at(0, 0), at(100, 0)), '别拽呀'],
  ['a pull at what only trembles', (play) => pullFor(play, 0.6), '别拽呀'],
  ['a tap on what does nothing', (play) => play.tap(at(0, 200)), '没反应'],
  ['a tap that is answered by a motion', (play) => play.tap(at(0, -200)), undefined],
  ['a tap beside all things', (play) => play.tap(at(220, -400)), undefined],
])('%s', async (_, act, words) => {
  const play = await openWith(TestLevel, ({ tail, rabbit }) => {
    stir(tail);
    rabbit.on('start', () => rabbit.run(wobble()));
  });
  play.ready().wait(1);
  const texts = () => branch(play.root).flatMap((node) => (node instanceof Label && node.inPlay ? node.text : []));
  const before = texts();
  act(play);
  play.wait(0.5);
  expect(texts().filter((text) => !before.includes(text))).toEqual(words ? [words] : []);
  play.wait(1.5);
  expect(texts()).toEqual(before);
});
