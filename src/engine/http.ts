/** The terms in which the game speaks to web servers, through `Platform.request`. */

/** A request to a web server. */
export interface HttpRequest {
  /** The whole address, with its scheme. */
  readonly url: string;
  /** Default: GET. */
  readonly method?: 'GET' | 'POST';
  /** Header values by name. Each must be plain ASCII. */
  readonly headers?: Readonly<Record<string, string>>;
  readonly body?: string;
}

/** What a server answered. The status is 0, and the text empty, if no whole answer came in time. */
export interface HttpAnswer {
  readonly status: number;
  readonly text: string;
}
