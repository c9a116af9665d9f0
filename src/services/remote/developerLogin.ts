/** The login that the text check and the player's profile need. The game brings none: a host's adapter can add one. */
import { log } from '#engine/log';

/** What a login gives. */
export interface LoginInfo {
  /** The token for the text check. It is a secret: don't log it. */
  readonly ttAccessToken: string;
}

/** How `Platform.getDeveloperServiceLoginInfo` is to answer. */
export interface LoginOptions {
  /** Whether a token that was kept from an earlier login is welcome. */
  readonly callbackUseCachePriority: boolean;
  /** Whether only a kept token is wanted that is known to be still valid. */
  readonly callbackUseAvailableCachePriority: boolean;
  /** One of the two is called, once. */
  readonly callback: {
    readonly success: (info: LoginInfo) => void;
    readonly fail: () => void;
  };
}

/**
 * The host's login. Without an adapter its methods only log, and never call back. An adapter replaces them with
 * `Object.assign`, and sets `isImplemented`.
 */
export const Platform = {
  /** Whether an adapter has replaced the methods. */
  isImplemented: false as boolean,
  /** Logs in. */
  loginDeveloperService: (): void => logMissing('loginDeveloperService'),
  /** Asks for the login's token, and logs in if necessary. */
  getDeveloperServiceLoginInfo: (_options: LoginOptions): void => logMissing('getDeveloperServiceLoginInfo'),
  /** Asks for the player's profile. */
  getUserInfo: (): void => logMissing('getUserInfo'),
};

function logMissing(method: string): void {
  log.info(`【平台】　不能调用，因为${method}未根接入平台实现，请先导入其对应平台的实现代码文件`);
}
