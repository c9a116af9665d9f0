/**
 * Fetches the operators' files, whose addresses are in `ProductConfig`, and applies each when it arrives. Whatever
 * fails leaves the settings as they are.
 */
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { recordIn } from '#shell/saved/stored';
import { type ApplyFile, applyLevelConfig, applyMainFile, applyOrderFile, applyPlatformFile } from './configFiles';
import { getIpLocalLocalStorage, setIpLocalLocalStorage, updateConfig } from './profitGate';
import { themedOrders } from './rules';
import { readCity, ServicePath } from './serviceHost';

/** How often the game asks for the player's city, and the seconds between two requests. */
const CITY_REQUESTS = 5;
const CITY_INTERVAL = 1;

/** Asks for all files at once. */
export function constructConfig(): void {
  if (getIpLocalLocalStorage()?.city) updateConfig();
  else askForCity(CITY_REQUESTS);
  fetchFile(ProductConfig.OnlineConfigKey, applyMainFile);
  for (const order of themedOrders) fetchFile(addressOf(`OnlineConfig${order}Key`), applyOrderFile(order));
  fetchFile(ProductConfig.OnlineConfigKeyForPlatform, applyPlatformFile);
  for (const order of themedOrders)
    fetchFile(addressOf(`OnlineConfigLevelOrder${order}Key`), (table) =>
      LevelOrderManager.getLevelOrder(order).setMap(table),
    );
  fetchFile(ProductConfig.OnlineConfigLevelConfigKey, applyLevelConfig);
}

/**
 * Fetches a text past all caches. Tells the screens to read the settings again after `success`. Does nothing without an
 * address.
 */
export function sendOnlineConfigXMLHttpRequest(
  url: string,
  success: (text: string) => void,
  failure: () => void = () => {},
): void {
  if (!url) return;
  const config = OnlineConfig.Instance;
  config._urlLoadingCount += 1;
  engine.platform.request({ url, headers: { 'If-Modified-Since': '0' } }, ({ status, text }) => {
    config._urlLoadingCount -= 1;
    if (status === 200) {
      success(text);
      config.dispatchUpdateEvent();
    } else {
      log.warn('参数获取失败:', url, status);
      failure();
    }
  });
}

function fetchFile(url: string, apply: ApplyFile): void {
  sendOnlineConfigXMLHttpRequest(url, (text) => {
    try {
      const file = recordIn(JSON.parse(text));
      if (file) apply(file, url);
      else log.warn("The operators' file holds no settings:", url);
    } catch (error) {
      log.warn("The operators' file could not be applied:", url, error);
    }
  });
}

/** The address of a file that some level orders have; empty for the others. */
function addressOf(setting: string): string {
  const address = (ProductConfig as Readonly<Record<string, unknown>>)[setting];
  return typeof address === 'string' ? address : '';
}

/** Asks the service host for the player's city, until it answers or `requests` have failed. */
function askForCity(requests: number): void {
  const retry = () => {
    log.warn("The player's city is not known");
    if (requests > 1) engine.later(CITY_INTERVAL, () => askForCity(requests - 1));
  };
  const read = (text: string) => {
    const city = readCity(text);
    if (!city) {
      retry();
      return;
    }
    setIpLocalLocalStorage({ city });
    updateConfig();
  };
  sendOnlineConfigXMLHttpRequest(ProductConfig.ServeDomainName + ServicePath.region, read, retry);
}
