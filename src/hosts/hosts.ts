import type { Douyin } from './douyin';
import type { Kuaishou } from './kuaishou';
import type { WeChat } from './weChat';

/** The mini-game hosts that the game can run inside. In a browser there is none. */
export interface Hosts {
  readonly douyin?: Douyin;
  readonly kuaishou?: Kuaishou;
  readonly weChat?: WeChat;
}

/** Those that are there in this run. */
export let hosts: Hosts = {};

/** The platform tells which ones it has found. */
export function findHosts(platform: { readonly hosts?: Hosts }): void {
  hosts = platform.hosts ?? {};
}
