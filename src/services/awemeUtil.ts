/** The game's official account, which players can follow on a `kuaishou` host. */
import { erase, read, write } from '#engine/storage';
import { hosts } from '#hosts/hosts';
import type { AccountAnswer } from '#hosts/kuaishou';

/** The type under which the host knows the account. */
const ACCOUNT = 'CPServiceAccount';
const RECEIVED = 'ReceivedFollowAwemeReward';
/** The code of an answer that is no error. */
const SUCCESS = 1;

/** The answer to a request about the account. */
interface Answer {
  readonly errMsg: string;
}
/** The answer to the question whether the player follows the account. */
export interface FollowState extends Answer {
  readonly hasFollowed: boolean;
}

/** What is called with the answer: `success` or `fail`, and then `complete` in either case. */
interface Callbacks<Success extends Answer> {
  readonly success?: (answer: Success) => void;
  readonly fail?: (answer: Answer) => void;
  readonly complete?: (answer: Answer) => void;
}

export const AwemeUtil = {
  /** Whether the host can tell who follows the account, and can show the account. */
  isSupprot: (): boolean => Boolean(hosts.kuaishou?.checkFollowState && hosts.kuaishou.openProfile),

  /** Asks the host whether the player follows the account. */
  checkFollowSate(callbacks: Callbacks<FollowState>): void {
    ask('checkFollowState', 'checkFollowAwemeState:fail not support', callbacks, ({ followed = false, message }) => ({
      hasFollowed: followed,
      errMsg: message,
    }));
  },

  /** Asks the host to show the account's profile page, where the player can follow it. */
  openUserProile(callbacks: Callbacks<Answer>): void {
    ask('openProfile', 'openAwemeUserProfile:fail not support', callbacks, ({ message }) => ({ errMsg: message }));
  },

  /** Saves whether the reward for following has been given out. Default: it has. */
  setReceivedReward(received = true): void {
    if (received) write(RECEIVED, '1');
    else erase(RECEIVED);
  },
  /** Whether the reward for following has been given out. */
  didReceivedReward: (): boolean => read(RECEIVED) === '1',
};

function ask<Success extends Answer>(
  request: 'checkFollowState' | 'openProfile',
  unsupported: string,
  { success, fail, complete }: Callbacks<Success>,
  resultOf: (answer: AccountAnswer) => Success,
): void {
  const failed = (errMsg: string) => {
    fail?.({ errMsg });
    complete?.({ errMsg });
  };
  if (!AwemeUtil.isSupprot()) {
    failed(unsupported);
    return;
  }
  hosts.kuaishou?.[request]?.(ACCOUNT, (answer) => {
    if (answer.code !== SUCCESS) {
      failed(answer.message);
      return;
    }
    const result = resultOf(answer);
    success?.(result);
    complete?.(result);
  });
}
