import { engine } from '#engine/engine';
import { log } from '#engine/log';

/** Seconds after which a silent request is sent again. */
const PATIENCE = 5;
const MAX_REPEATS = 3;

/**
 * Requests a picture's file on hosts that may leave a request without any answer. A silent one is sent again after 5,
 * 10 and 15 s, and fails after 20 s. An error of the latest request is passed on at once.
 */
export function requestUntilAnswered(url: string, done: (error?: Error) => void): void {
  let repeats = 0;
  let answered = false;
  const answer = (error?: Error) => {
    if (answered) return;
    answered = true;
    done(error);
  };
  const request = () => {
    const turn = repeats;
    const settle = (error?: Error) => {
      if (!error || turn === repeats) answer(error);
    };
    engine.platform.pictures.load(url, settle, turn > 0);
    engine.later(PATIENCE, () => {
      if (answered) return;
      repeats += 1;
      if (repeats > MAX_REPEATS) {
        answer(new Error(`Load image ( ${url} ) failed`));
        return;
      }
      log.warn('因图片请求过长时间没有回调：强制从管道流出加载项：', url);
      log.warn('因图片请求过长时间没有回调：强制重新加载：', url);
      request();
    });
  };
  request();
}
