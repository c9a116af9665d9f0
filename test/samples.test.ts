import { library, openScene } from '#engine/loader';
import { open } from '#play';
import { plays } from '#plays';
import { samples } from './samples';
import { offerTestScenes } from './smallScene';

for (const [name, load] of Object.entries(samples)) {
  const { plays: table, unheard } = await load();
  plays({ [name]: table }, async (scene, options) => {
    const play = await open('StartScene', options);
    const { heard } = play.platform;
    play.platform.heard = (sound) => sound !== unheard && heard(sound);
    await offerTestScenes();
    await library.fetch('scenes', scene);
    openScene(scene);
    return play.wait(0.05);
  });
}
