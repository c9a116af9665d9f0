/** The interface of the `douyin` host. */

/**
 * A family of short-video hosts. Their ads and sharing come through the `WeChat` interface; the presence of this one
 * tells the services to follow the family's own rules.
 */
export interface Douyin {
  /** The name of the family's app that the game runs in. */
  readonly appName?: string;
  /** Shows a short message in the host's own style. */
  toast?(title: string): void;
}
