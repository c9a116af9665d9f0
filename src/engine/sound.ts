/** Sound effects and music, by name. The player's sound setting is handled by `AudioManager`, not here. */
import { engine } from './engine';
import { log } from './log';

const effects = ['click', 'clickOut', 'lose', 'win', 'upgrade', 'build', 'stone'];

/** Plays one of the `effects` once, over whatever else is playing. Other names only warn. */
export function playEffect(name: string): void {
  if (effects.includes(name)) engine.platform.sound.effect(name);
  else log.warn(`There is no sound "${name}"`);
}

/** Loops music in place of the previous one. The only music is `'bg'`; other names only warn. */
export function playMusic(name: string): void {
  if (name === 'bg') engine.platform.sound.music(name);
  else log.warn(`There is no music "${name}"`);
}

/** Stops the music; effects play on. */
export function stopMusic(): void {
  engine.platform.sound.music(undefined);
}

/** Pauses the music, or the effects that are sounding now; or lets them go on. */
export function pauseSound(what: 'music' | 'effects', paused: boolean): void {
  engine.platform.sound.pause(what, paused);
}

/** Whether music is playing: it was started, and neither stopped nor paused. */
export const musicPlays = (): boolean => engine.platform.sound.musicPlays();
