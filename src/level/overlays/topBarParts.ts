/** The parts of the top bar, the extra buttons at the foot of the screen included. */
import { Picture } from '#engine/picture';
import { area, button, label, layer, picture, scene } from '#engine/scene';
import { moreGames } from '#services/widgets/moreGames';

/** The y of the bar's buttons. */
const Y = 517;
/** The y of the row of extra buttons, in units. They stand below the scene, since the bar is full. */
const FOOT = -522;
/** The colour of the level's number and of its order's name. */
const TEXT_TINT = 0x8c5f48;

const place = (x: number) => ({ x, y: Y });
/** The x of a place in the row of extra buttons, from 1 to 5. All five fit on the narrowest screen. */
const at = (place: number): number => (place - 3) * 104;

/** The buttons that appear after losses, in some levels or only in a host. */
const extras = layer(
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
        tipsVideoADUsePeriodLabel: label('', { x: 26, y: 14, fontSize: 18 }),
      },
    ),
    shareButton: button('share', { x: at(4) }),
    recorder: picture(['record', 'recording'], { x: at(5) }),
    /** Room for two buttons that exchange codes. Codes are taken on the start scene, so these stay hidden. */
    exchange: area({ width: 83, height: 85, active: false }),
    exchangeInStartScene: area({ width: 83, height: 85, active: false }),
  },
  { y: FOOT },
);

/** The scene of `LevelTopBar`. */
export const bar = scene({
  left: layer({
    back: button('back', place(38)),
    replay: button('replay', place(112), {
      replayForRename: picture('rename', { x: 27, y: 25, scale: 0.8, active: false }),
    }),
  }),
  middle: layer({
    levelOrderTitle: label('', { y: 541, tint: TEXT_TINT }),
    levelIndexRichText: label('', { y: 541, tint: TEXT_TINT }),
    /** Opens the tip-card dialog. A level may let the player take the key that it shows. */
    showButton: button('keys', place(0), {
      keyIcon: picture('key', { x: -17, y: -21 }),
      showPorpTipsCardCount: label('', { x: 16, y: -21, fontSize: 26 }),
    }),
  }),
  right: layer({
    skip: button('skip', place(-112)),
    preferredUseTipsCardTipsButton: button('bulb', { x: -38, y: 515 }),
  }),
  extras,
  bubble: picture('bubble', { active: false }, { tail: picture('tail'), words: label('') }),
  /** Flies below the scene, where the player does not touch it by mistake. */
  flyGift: picture(['gift1', 'gift2', 'gift3'], { y: -500 }),
});
