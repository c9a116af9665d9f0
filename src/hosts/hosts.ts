/** Hosts are the mini-game platforms that the game can run inside. They provide ads, sharing and screen recording. */
import type { Motion } from '#engine/motion';
import type { Douyin } from './douyin';
import { guarded } from './guard';
import type { Kuaishou } from './kuaishou';
import type { WeChat } from './weChat';

/** The interfaces that the surrounding host offers. In a plain browser all are absent. */
export interface Hosts {
  /** Present, along with `weChat`, on the short-video hosts that have their own rules for ads. */
  readonly douyin?: Douyin;
  /** Provides rewarded videos and screen recording. */
  readonly kuaishou?: Kuaishou;
  /** Provides sharing, banners, interstitials, native dialogs and files. */
  readonly weChat?: WeChat;
  /** Starts the host's own motion sensor, and returns how to stop it. Its readings have the host's signs. */
  readonly motion?: (listener: (reading: Motion) => void) => (() => void) | undefined;
  /** The mini-game platforms that differ in small things alone, such as the signs of the motion sensor. */
  readonly kind?: 'qq' | 'vivo' | 'oppo';
  /** The phone's operating system. */
  readonly system?: 'android' | 'ios';
}

/** The hosts of this run; empty in a plain browser. */
export let hosts: Hosts = {};

/**
 * Sets `hosts` to those that the platform offers. An exception in any call to them is logged, and the caller goes on.
 */
export function findHosts(platform: { readonly hosts?: Hosts }): void {
  hosts = platform.hosts ? guarded(platform.hosts, 'hosts') : {};
}
