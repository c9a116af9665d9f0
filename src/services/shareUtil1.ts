/** `ShareUtil_1`: sharing on hosts that tell only that a share has ended, and not how. No host is one of them yet. */
import { log } from '#engine/log';
import type { ShareCallbacks } from './shareUtil';

/** The steps that such a host needs beside those of `ShareUtil`. They only log that they are still to be written. */
export const ShareUtil_1 = {
  /** Called before a share, with what the host is to call at its end. */
  prepareShare: (_complete?: ShareCallbacks['complete']): void => logUnfinished(),
  /** Called when a share has ended. */
  onShareComplete: (): void => logUnfinished(),
};

function logUnfinished(): void {
  log.error('在字节跳动平台下暂未实现');
}
