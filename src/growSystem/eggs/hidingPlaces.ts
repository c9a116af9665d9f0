/** Where screens and dialogs look for hidden wives. */
import type { EasterEggHooks } from '#level/growthHooks';

/**
 * The hooks of all screens and dialogs, in the order in which each calls its own, and the method that it calls. Some
 * hide nobody yet.
 */
const methods = {
  WifeSystemList_ConsecutiveClick5Num: 'onLoadWifeBoxRes',
  WifeSystemList_LongPressToCopy: 'onLoadWifeBoxRes',
  StartScene_FastLastLevelOrderBtn: 'onButtonClick',
  StartScene_TwoFingersMoveStartButtonToHouse: 'onTouchMove',
  StartScene_ClickStartButtonAndHouse: 'onClickAtTheSameTime',
  StartScene_LongPressLevelOrder11ButtonAndMove: 'onTouch',
  StartScene_LongPressLevelOrder12ButtonAndMove: 'onTouch',
  StartScene_ClickLevelOrder12ButtonAndHouse: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder14ButtonAndHero: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder14ButtonAndWifeLayerOther: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder14And15Button: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder16ButtonAndWifeLayerOther: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder16ButtonAndHouse: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder16ButtonAndHero: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder17ButtonAndHouse: 'onClickAtTheSameTime',
  StartScene_LongPressLevelOrder17ButtonToBigAndMove: 'onLongPress',
  StartScene_ClickLevelOrder17ButtonAndWifeLayerOther: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder18ButtonAndWifeLayerOther: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder18ButtonAndHero: 'onClickAtTheSameTime',
  StartScene_LongPressLevelOrder19Button: 'onLongPress',
  StartScene_ClickLevelOrder19ButtonAndWifeLayerOther: 'onClickAtTheSameTime',
  StartScene_ClickLevelOrder19ButtonAndHouse: 'onClickAtTheSameTime',
  StartSceneGrowSystem_ClickHouseAndHero: 'onClickAtTheSameTime',
  StartSceneGrowSystem_LongPressHeroHeadToBig: 'onLongPress',
  StartSceneGrowSystem_House: 'onTouchHouse',
  StartSceneGrowSystem_LongPressOtherWifeButtonAndMove: 'onLongPress',
  StartSceneGrowSystem_LongPressOtherWifeButtonToBigAndMove: 'onLongPress',
  LevelSelectSceneV2_RangeItem: 'onTouchMoveRangeItem_41_60',
  LevelTips_MoveTitle: 'onMoveTitle',
  LevelPlayedResult_FrictionTitle: 'onTouchMove',
  LevelPlayedResult_ClickTitleContinuously: 'onClick',
  LevelPlayedResult_TwoFingersMoveTraitFunctionV2Next: 'onTouchMove',
  TopVideoRank_Award: 'onClickAward',
} as const;
type Place = keyof typeof methods;

type Hook = EasterEggHooks[string][string];
/** The hooks that hide somebody, each in its place and under the method that is called there. */
export type HidingPlaces = { readonly [P in Place]?: { readonly [M in (typeof methods)[P]]: Hook } };

/** Returns a hook for each place, in the order above. It looks `hidden` up when it is called. */
export const hooksFor = (hidden: HidingPlaces): EasterEggHooks =>
  Object.fromEntries(
    Object.entries(methods).map(([place, method]) => [
      place,
      { [method]: (context) => (hidden as EasterEggHooks)[place]?.[method]?.(context) },
    ]),
  );
