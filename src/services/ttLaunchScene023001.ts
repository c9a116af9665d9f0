/** Tells the Douyin app's analytics which players come from launch scene 023001. */
import { onClick } from '#engine/button';
import { Component } from '#engine/component';
import { log } from '#engine/log';
import type { Douyin, LaunchInfo } from '#hosts/douyin';
import { hosts } from '#hosts/hosts';

/** The clicks on the node after which each further one shows the diagnostic. */
const CLICKS = 10;

/** What the host told when the game last came to the foreground. */
let lastShow: LaunchInfo | undefined;

/** Shows how the game was launched, from the tenth click on its node on. Does nothing outside the Douyin app. */
export class TTLaunchScene023001 extends Component {
  #clicks = 0;

  /** Reports that the game has come to the foreground, if it did so from launch scene 023001. */
  static onShow(info: LaunchInfo): void {
    log.info('Debugging => view-variables: showRes', info);
    lastShow = info;
    if (isWanted(info.scene)) douyinApp()?.report?.('onShow', flat(info));
  }

  override onLoad(): void {
    onClick(this.node, () => this.onNodeClickEventHandle());
  }

  /** Handles a click on the node. */
  onNodeClickEventHandle(): void {
    const app = douyinApp();
    if (!app) return;
    this.#clicks += 1;
    if (this.#clicks < CLICKS) return;
    app.modal?.(`前台事件${JSON.stringify(lastShow)}\n启动参数${JSON.stringify(app.launchOptions?.())}`);
  }
}

/** The host, if it is the Douyin app and not another of its family. */
const douyinApp = (): Douyin | undefined =>
  hosts.douyin?.systemInfo?.()?.appName === 'Douyin' ? hosts.douyin : undefined;

/** Whether a launch scene is the reported one. Hosts give it as a number or as a text; one that gives none counts. */
const isWanted = (scene: unknown): boolean =>
  typeof scene === 'number' ? scene === 23001 : typeof scene === 'string' ? scene === '023001' : true;

/** The fields with records and lists as JSON, since analytics takes only plain values, and the whole as one more. */
const flat = (info: LaunchInfo): Readonly<Record<string, unknown>> => ({
  ...Object.fromEntries(
    Object.entries(info).map(([name, value]) => [
      name,
      typeof value === 'object' && value !== null ? JSON.stringify(value) : value,
    ]),
  ),
  $data$JSON_stringify: JSON.stringify(info),
});
