import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { Picture } from '#engine/picture';
import { show } from '#play';
import { ImageManager } from './imageManager';

it('shows the picture that was asked for last, whichever comes last', () => {
  const play = show(class extends Component {});
  ImageManager.start();
  const target = new Picture();
  const answers: string[] = [];
  const ask = (url: string) =>
    ImageManager.instance.setNetWorkTexture2D(url, target, (error) =>
      answers.push(`${url} ${error ? 'failed' : 'came'}`),
    );
  // The first one comes at its third try.
  play.platform.failing.add('slow');
  ask('slow');
  ask('quick');
  play.wait(0.15);
  play.platform.failing.delete('slow');
  play.wait(0.2);
  expect(answers).toEqual(['quick came', 'slow came']);
  expect(target.url).toBe('quick');
});
