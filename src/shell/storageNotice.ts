import { engine } from '#engine/engine';
import { Toast } from './toast';

/** The engine whose player has been told. Each start of the game begins afresh. */
let toldIn: object | undefined;

/** Tells the player, once in a run, if the progress can't be saved. Call it in a scene that will stay for a while. */
export function tellIfNotSaved(): void {
  if (!engine.storageFailed || toldIn === engine) return;
  toldIn = engine;
  Toast.show('这个浏览器存不了进度，\n关掉游戏就不记得啦', 4);
}
