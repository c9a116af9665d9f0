/**
 * The top bar's extra buttons: those that appear after losses, in some levels or only in a host. They stand below the
 * scene, since the bar is full.
 */
import { onClick } from '#engine/button';
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { findPrefab } from '#engine/loader';
import { log } from '#engine/log';
import { Picture } from '#engine/picture';
import { area, button, label, layer, type PartsOf, picture } from '#engine/scene';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { VideoRecorderButton } from '#services/videoRecorderButton';
import { moreGames, offerMoreGames } from '#services/widgets/moreGames';
import { ActionScale } from '#shell/actionScale';
import { AudioManager } from '#shell/audioManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { CaptionButton } from '../scene/buttons';
import { onAudibleClick } from './dialog';
import { openHints } from './hints';
import { askFriends } from './shareForHelp';
import { giveKeys } from './tipCards';

/** The y of the row, in units. */
const FOOT = -522;
/** The x of a place in the row, from 1 to 5. All five fit on the narrowest screen. */
const at = (place: number): number => (place - 3) * 104;

/** The scene part `extras`, with all extra buttons inside it. */
export const extraParts = {
  extras: layer(
    {
      moreGameButton: moreGames({ x: at(1) }),
      /** Stands in for `addTipsCardButton`, which then stays hidden. */
      addTipsCardButton2: { make: () => new Picture(), place: { x: at(2), active: false } },
      addTipsCardButton: button('addKey', { x: at(2), active: false }),
      tipsButton: button(
        'tips',
        { x: at(3), active: false },
        {
          tipsButtonKeySuperscript: picture(
            'badge',
            { x: 18, y: 36, active: false },
            { tipsVirtualCoinkeyLabel: label('', { fontSize: 18 }) },
          ),
          /** The time until the button can be used again. No video has such a time now. */
          tipsVideoADUsePeriodLabel: label('', { x: 26, y: 14, fontSize: 18, active: false }),
        },
      ),
      shareButton: button('share', { x: at(4) }),
      recorder: picture(['record', 'recording'], { x: at(5) }),
      /** Room for two buttons that exchange codes. Codes are taken on the start scene, so these stay hidden. */
      exchange: area({ width: 83, height: 85, active: false }),
      exchangeInStartScene: area({ width: 83, height: 85, active: false }),
    },
    { y: FOOT },
  ),
};
type Extras = Component & PartsOf<typeof extraParts>;

/** Connects the extra buttons, and hides those that need a host where there is none. */
export function connectExtras(bar: Extras): void {
  const { tipsButton, tipsVirtualCoinkeyLabel, addTipsCardButton, addTipsCardButton2, shareButton, recorder } = bar;
  // The level starts the recording, once its pictures are there.
  recorder.attach(VideoRecorderButton, { kind: 'VideoRecorderButton', recordOnLoad: false });
  addTipsCardButton.attach(ActionScale, { kind: 'ActionScale' });
  shareButton.active = hosts.weChat?.share !== undefined;

  onAudibleClick(shareButton, () => askFriends(bar));
  onClick(tipsButton, () => {
    if (ProductConfig.HasVirtualCoinkey && GameConfig.Instance.useVirtualCoinkey(1)) {
      AudioManager.Instance.playEffectWX('click');
      openHints();
      return;
    }
    AdUtils.instance.showVideoLevelTopbarTips(
      bar.guard((watched) => (watched ? openHints() : Toast.show('观看完视频才会有提示哦', 2.3))),
    );
  });
  for (const button of [bar.exchange, bar.exchangeInStartScene]) onAudibleClick(button, () => {});
  if (ProductConfig.WXEnableDebug) addTestButton(bar);
  if (ProductConfig.HasVirtualCoinkey) {
    bar.tipsButtonKeySuperscript.active = true;
    const count = (keys: number) => {
      tipsVirtualCoinkeyLabel.text = `x${keys}`;
    };
    count(GameConfig.Instance.getVirtualCoinkey());
    gameEvents.on('GameConfigEventUpdateVirtualcoinkey', count, bar);
  }
  for (const button of [addTipsCardButton, addTipsCardButton2]) {
    onClick(button, () =>
      AdUtils.instance.showVideoLevelTipscards((watched) => {
        if (watched) {
          giveKeys(1, 2, '获得');
          const cards = findPrefab('levels/LevelTipsCards');
          cards?.canShowVideoAdWhenClickGetTipsCard(true);
          cards?.scheduleGetTipsCardVideoAdButtonWaitForUse();
        } else Toast.show('观看完视频才会有奖励哦', 2);
      }),
    );
  }
}

/** Adds a developers' button that gives a virtual key, or opens the hints where there are no such keys. */
function addTestButton(bar: Extras): void {
  log.info('测试模式:开启', bar.node.name);
  const button = new CaptionButton(bar, '测试 加提示', { colour: 'white' });
  bar.extras.add(Object.assign(button, { x: -190, y: 80, scale: 0.6 }));
  onClick(button, () => {
    if (ProductConfig.HasVirtualCoinkey) GameConfig.Instance.addVirtualCoinkey(1);
    else openHints();
  });
}

/** Shows the extra buttons that the online settings want in level number `level`. */
export function offerExtras(bar: Extras, level: number): void {
  const { moreGameAfterLevel } = OnlineConfig.Instance.leveltopbarButtonShow;
  if (moreGameAfterLevel !== 0 && level >= moreGameAfterLevel) offerMoreGames(bar.moreGameButton);
  offerKey(bar, level);
}

/** Shows a button that earns a key, in the levels that the online setting `addTipsCardInGame` lists. */
function offerKey(bar: Extras, level: number): void {
  const order = LevelOrderManager.getCurrentStartType();
  const { addTipsCardInGame } = OnlineConfig.Instance.order(order).leveltopbarButtonShow;
  if (!OnlineConfig.isOnMarket || !addTipsCardInGame.includes(level)) return;
  const variant = Math.floor(4 * engine.random());
  bar.addTipsCardButton2.show(bar.addressOf(`levelTopbarImage.addTipsCardInGameArr.${variant}`));
  bar.addTipsCardButton2.active = true;
}
