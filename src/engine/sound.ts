import { engine } from './engine';
import { log } from './log';

const effects = ['click', 'clickOut', 'lose', 'win'];

/** Once, over whatever else sounds. */
export function playEffect(name: string): void {
  if (effects.includes(name)) engine.platform.sound.effect(name);
  else log.warn(`There is no sound "${name}"`);
}
/** For ever, in place of the music before. */
export function playMusic(name: string): void {
  if (name === 'bg') engine.platform.sound.music(name);
  else log.warn(`There is no music "${name}"`);
}
export function stopMusic(): void {
  engine.platform.sound.music(undefined);
}
