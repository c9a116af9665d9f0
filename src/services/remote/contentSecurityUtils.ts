/** The check of texts that players typed, by the moderation service of `douyin` hosts. */
import type { HttpAnswer } from '#engine/http';
import { hosts } from '#hosts/hosts';
import { ProductConfig } from '#shell/productConfig';
import { recordIn } from '#shell/saved/stored';
import { Platform } from './developerLogin';

/** How often a check asks for a token: once, and then for fresh ones. */
const MOST_TOKENS = 5;
/** How often a check sends its texts. */
const MOST_REQUESTS = 9;

/** What a check found. */
export interface TextCheck {
  /** The service's whole answer. */
  readonly ttRes: unknown;
  /** For each text whether it is acceptable. */
  readonly securities: readonly boolean[];
}

export const ContentSecurityUtils = {
  /**
   * Checks texts and calls one of the callbacks, once: `fail` where there is no host or no login, and when the service
   * gives no answer however often it is asked.
   */
  detectTexts(texts: readonly string[], callbacks: { success(found: TextCheck): void; fail(): void }): void {
    const send = hosts.douyin?.request;
    let tokens = 0;
    let requests = 0;
    let open = true;
    const end = (answer: () => void) => {
      if (!open) return;
      open = false;
      answer();
    };
    const fail = () => end(callbacks.fail);

    function askForToken(callbackUseCachePriority: boolean): void {
      if (!open) return;
      tokens += 1;
      if (tokens > MOST_TOKENS) fail();
      else
        Platform.getDeveloperServiceLoginInfo({
          callbackUseCachePriority,
          callbackUseAvailableCachePriority: false,
          callback: { success: ({ ttAccessToken }) => check(ttAccessToken), fail: () => askForToken(false) },
        });
    }
    function check(token: string): void {
      if (!open) return;
      requests += 1;
      if (requests > MOST_REQUESTS) fail();
      else send?.(checkRequest(texts, token), (answer) => read(answer, token));
    }
    function read({ text }: HttpAnswer, token: string): void {
      const ttRes = parsed(text);
      const data = recordIn(recordIn(ttRes)?.data);
      const found = data?.data;
      if (!data) check(token);
      // An expired token is answered without results.
      else if (!Array.isArray(found) || found.length < texts.length) askForToken(false);
      else end(() => callbacks.success({ ttRes, securities: texts.map((_, i) => isAcceptable(found[i])) }));
    }

    if (send && Platform.isImplemented) askForToken(true);
    else fail();
  },
};

function checkRequest(texts: readonly string[], token: string) {
  return {
    url: `${ProductConfig.TextCheckDomainName}api/v2/tags/text/antidirt`,
    method: 'POST',
    headers: { 'X-Token': token },
    body: JSON.stringify({ tasks: texts.map((content) => ({ content })) }),
  } as const;
}

/** Whether the service's first prediction says that a text is harmless. */
function isAcceptable(result: unknown): boolean {
  const predicts = recordIn(result)?.predicts;
  return Array.isArray(predicts) && recordIn(predicts[0])?.prob === 0;
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
