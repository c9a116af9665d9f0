/** A family of short-video programs. They offer ads and sharing through the `WeChat` interface, in their own manner. */
export interface Douyin {
  /** Which one of them it is. */
  readonly appName?: string;
}
