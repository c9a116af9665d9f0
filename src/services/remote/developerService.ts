/** Requests to the game's service host, which tell it about the device and the game's version in their headers. */
import { engine } from '#engine/engine';
import type { HttpRequest } from '#engine/http';
import { hosts } from '#hosts/hosts';
import type { SystemInfo } from '#hosts/systemInfo';

type Headers = Readonly<Record<string, string>>;
type Method = NonNullable<HttpRequest['method']>;

/** The game's own part of each request. */
interface Setup {
  urlPrefix?: string;
  headers: Headers;
}

/** Keyed by engine, so that each start of the game begins without a setup. */
const setups = new WeakMap<object, Setup>();

/**
 * Sends requests to the service host. Failures reach the caller through the request's `status`, which is then not 200.
 */
export const DeveloperService = {
  /**
   * Sets the address before all paths, `urlPrefix` or `https://domainName/`, and headers that each request carries.
   * What an earlier call has set stays.
   */
  setup(options: {
    readonly urlPrefix?: string;
    readonly domainName?: string;
    readonly requestHeader?: Headers;
  }): void {
    const { urlPrefix, domainName, requestHeader = {} } = options;
    const prefix = urlPrefix ?? (domainName && `https://${domainName}/`);
    const current = currentSetup();
    if (prefix) current.urlPrefix ??= prefix;
    DeveloperService.setupWithXMLHttpRequestHeader(requestHeader);
  },

  /** Adds headers that each request carries. One that is already there keeps its value. */
  setupWithXMLHttpRequestHeader(headers: Headers): void {
    const current = currentSetup();
    current.headers = { ...headers, ...current.headers };
  },

  /** Returns a new request that carries the headers. */
  getXMLHttpRequest: (): ServiceRequest =>
    new ServiceRequest({ 'Content-Type': 'application/json', ...deviceHeaders(), ...currentSetup().headers }),

  /**
   * Sends a request.
   * @param path what follows the address given to `setup`
   * @param onChange called with the request each time its `readyState` changes; the last time it is `DONE`
   * @param body a text, or a record that is sent as JSON. Default: none.
   */
  openAndSendXMLHttpRequest(
    path: string,
    onChange: (request: ServiceRequest) => void,
    method: Method = 'GET',
    body?: string | object,
  ): ServiceRequest {
    const request = DeveloperService.getXMLHttpRequest();
    request.onreadystatechange = () => onChange(request);
    request.open(method, (currentSetup().urlPrefix ?? '') + path);
    request.send(typeof body === 'object' ? JSON.stringify(body) : body);
    return request;
  },

  /** Sends a POST request: see `openAndSendXMLHttpRequest`. */
  postXMLHttpRequest: (path: string, body: string | object, onChange: (request: ServiceRequest) => void) =>
    DeveloperService.openAndSendXMLHttpRequest(path, onChange, 'POST', body),
};

/** A request to the service host. Its members are named as those of a browser's `XMLHttpRequest`. */
export class ServiceRequest {
  /** The `readyState` of a request that has ended, well or badly. */
  readonly DONE = 4;
  /** 0 at first, 1 from `open` on, and `DONE` at the end. */
  readyState = 0;
  /** The HTTP status of the answer; 0 before it, and if none came. */
  status = 0;
  /** The text of the answer. */
  responseText = '';
  /** Called after each change of `readyState`. */
  onreadystatechange: () => void = () => {};
  #method: Method = 'GET';
  #url = '';

  constructor(readonly headers: Headers) {}

  open(method: Method, url: string): void {
    this.#method = method;
    this.#url = url;
    this.#enter(1);
  }

  send(body?: string): void {
    const request = { method: this.#method, url: this.#url, headers: this.headers, ...(body && { body }) };
    engine.platform.request(request, ({ status, text }) => {
      this.status = status;
      this.responseText = text;
      this.#enter(this.DONE);
    });
  }

  #enter(state: number): void {
    this.readyState = state;
    this.onreadystatechange();
  }
}

function currentSetup(): Setup {
  const setup = setups.get(engine) ?? { headers: {} };
  setups.set(engine, setup);
  return setup;
}

/** The header for each thing that a host tells about the device. */
const DEVICE_HEADERS = {
  platform: 'platform',
  brand: 'brand',
  model: 'model',
  'pixel-ratio': 'pixelRatio',
  'screen-width': 'screenWidth',
  'screen-height': 'screenHeight',
  'window-width': 'windowWidth',
  'window-height': 'windowHeight',
  'status-bar-height': 'statusBarHeight',
  'font-size-setting': 'fontSizeSetting',
  language: 'language',
  'os-ver': 'system',
  'sdk-ver': 'SDKVersion',
} as const satisfies Record<string, keyof SystemInfo>;

/** What the host tells about itself and the device; nothing in a plain browser. */
function deviceHeaders(): Headers {
  const douyin = hosts.douyin?.systemInfo?.();
  const info = douyin ?? hosts.weChat?.systemInfo?.();
  if (!info) return {};
  const all: Record<string, string | number | undefined> = douyin
    ? { 'tt-app-name': douyin.appName, 'tt-ver': douyin.version }
    : { 'wx-ver': info.version };
  for (const [header, member] of Object.entries(DEVICE_HEADERS)) all[header] = info[member];
  return {
    ...Object.fromEntries(
      Object.entries(all).flatMap(([name, value]) => (value == null ? [] : [[name, ascii(value)]])),
    ),
    'channel-class': '',
    'channel-entry': '',
  };
}

/** Percent-encodes what a header can't hold, such as the Chinese name of a phone. */
function ascii(value: string | number): string {
  return String(value).replace(/[^ -~]+/g, encodeURIComponent);
}
