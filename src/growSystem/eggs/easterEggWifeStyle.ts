/** All hiding places of the easter-egg wives. Each lies in the screen or dialog that its name begins with. */
import type { EasterEggHooks } from '#level/growthHooks';
import { behindGardenButton, behindOrderButton, behindStartButton, startButtonToHouse } from './carryAway';
import { isFound, offerWife } from './hiding';
import { type HidingPlaces, hooksFor } from './hidingPlaces';
import { behindTipsTitle, inResultTitle } from './inDialogs';
import { inHeroHead, inLevelOrder19 } from './longPress';
import { behindHero } from './moveHero';
import { behindFirstRange, behindThirdRange } from './moveRange';
import { withHeroAndHouse, withOrderButton, withStartButton } from './pressTogether';
import { inWifeBox } from './tapInList';
import { type OfferOptions, wiveByEasterEggPrefab } from './wiveByEasterEggPrefab';

/** A wife who may wait at the end of a level. No level gives one yet. */
const levelCase = (id: number) => ({
  isStateOpen: (_level: { readonly levelComp: object; readonly levelIndex: number }): boolean => false,
  isGotEasterEggWife: () => isFound(id),
  wiveEasterEggWife: (options?: OfferOptions) => wiveByEasterEggPrefab.loadPrefab(id, options),
});

/** The hidden gestures that each give a wife, by the screen and the thing that they are hidden in. */
export const EasterEggWifeStyle = {
  /** The hooks of screens and dialogs. */
  Handle: {
    WifeSystemList_ConsecutiveClick5Num: { onLoadWifeBoxRes: inWifeBox },
    StartScene_FastLastLevelOrderBtn: { onButtonClick: behindStartButton },
    StartScene_ClickStartButtonAndHouse: {
      onClickAtTheSameTime: withStartButton('house', { id: 32, order: 7, above: 6, once: true }),
    },
    StartScene_TwoFingersMoveStartButtonToHouse: { onTouchMove: startButtonToHouse },
    StartScene_LongPressLevelOrder11ButtonAndMove: { onTouch: behindOrderButton({ id: 41, order: 11, above: 5 }) },
    StartScene_LongPressLevelOrder12ButtonAndMove: { onTouch: behindOrderButton({ id: 42, order: 12, above: 12 }) },
    StartScene_ClickLevelOrder14ButtonAndHero: {
      onClickAtTheSameTime: withOrderButton('hero', { id: 43, order: 14, above: 10 }),
    },
    StartScene_ClickLevelOrder16ButtonAndWifeLayerOther: {
      onClickAtTheSameTime: withOrderButton('garden', { id: 46, order: 16, above: 15 }),
    },
    StartScene_ClickLevelOrder17ButtonAndHouse: {
      onClickAtTheSameTime: withOrderButton('house', { id: 48, order: 17, above: 0 }),
    },
    StartScene_ClickLevelOrder17ButtonAndWifeLayerOther: {
      onClickAtTheSameTime: withOrderButton('garden', { id: 49, order: 17, above: 15 }),
    },
    StartScene_ClickLevelOrder18ButtonAndWifeLayerOther: {
      onClickAtTheSameTime: withOrderButton('garden', { id: 50, order: 18, above: 0 }),
    },
    StartScene_ClickLevelOrder18ButtonAndHero: {
      onClickAtTheSameTime: withOrderButton('hero', { id: 51, order: 18, above: 10 }),
    },
    StartScene_LongPressLevelOrder19Button: { onLongPress: inLevelOrder19 },
    StartScene_ClickLevelOrder19ButtonAndWifeLayerOther: {
      onClickAtTheSameTime: withOrderButton('garden', { id: 53, order: 19, above: 8 }),
    },
    StartSceneGrowSystem_ClickHouseAndHero: {
      onClickAtTheSameTime: withHeroAndHouse({ id: 18, order: 4, above: 0, once: true }),
    },
    StartSceneGrowSystem_LongPressHeroHeadToBig: { onLongPress: inHeroHead },
    StartSceneGrowSystem_LongPressOtherWifeButtonAndMove: { onLongPress: behindGardenButton },
    LevelSelectSceneV2_RangeItem: { onTouchMoveRangeItem_41_60: behindThirdRange },
    LevelTips_MoveTitle: { onMoveTitle: behindTipsTitle },
    LevelPlayedResult_ClickTitleContinuously: { onClick: inResultTitle },
    TopVideoRank_Award: {
      onClickAward: ({ onAwardCallback }: { onAwardCallback?: () => void }) =>
        offerWife(47, { onReceived: onAwardCallback }),
    },
  } satisfies HidingPlaces,
  /** The wives who may wait in levels. */
  LevelCase: {
    LevelCase5_FrictionToiletBrushAndAfterSunRadiation: levelCase(29),
    LevelCase6_ClickHeadAndFeetOfBeauty: levelCase(36),
    LevelCase9_NeedleLittleSister: levelCase(38),
  },
};

/** All hooks: those of `EasterEggWifeStyle`, and two that the panel and the level picker have of their own. */
export const easterEggs: EasterEggHooks = {
  LevelSelectSceneV2_FirstRangeItem: { onStartWithEasterEggWife: behindFirstRange },
  ...hooksFor(EasterEggWifeStyle.Handle),
  StartSceneGrowSystem_MoveHero: { onTouchMove: behindHero },
};
