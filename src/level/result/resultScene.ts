/** The parts of the result dialog, which lie on the paper below the level's photo. */
import { wait } from '#engine/actions';
import type { Label } from '#engine/label';
import { row } from '#engine/layout';
import type { Node } from '#engine/node';
import type { PartsOf } from '#engine/scene';
import { button, curtain, label, layer, picture, plate, scene } from '#engine/scene';
import { lineWidth } from '#engine/text';
import { moreGames, offerMoreGames } from '#services/widgets/moreGames';
import { fitText, splitInTwo } from '../scene/lineBreaks';
import { nativeAd } from './nativeAd';
import { TOP } from './photo';

/** The figures that cheer a win, in turn. None is a child, since they stand beside levels about romance too. */
export const winners = ['fox', 'cat', 'grandma', 'monkey', 'fairy', 'bear', 'emperor', 'rabbit', 'dog'] as const;
/** The figures that share a loss. They take turns too. */
export const losers = ['puzzledSheep', 'puzzledPig', 'puzzledGrandpa'] as const;

/** The y of the large button. It is the same in every result, so that the thumb finds it. */
export const BUTTONS = -494;
/** The height that a row of small buttons adds to the sheet, in units. */
const ROW_HEIGHT = 122;
/** How far above the large button the one for the recording stands when it has its reminder, in units. */
const REMINDED_HEIGHT = 166;
/** The y of the offer of a key for a video, from the sheet's top edge. */
const OFFER_Y = -215;
/** The height that this offer adds to the sheet, in units. */
const OFFER_HEIGHT = 60;
/** The seconds after which the buttons stand still. */
const SETTLED = 0.5;
/** The greatest width of a row of buttons, in units. */
const ROW_WIDTH = 466;
/** The units between two buttons. */
const GAP = 10;
/** The x of the sentence, to the right of the figure. */
const TEXT_X = 68;
/** The space for the sentence, in units. */
const SENTENCE = { width: 328, height: 108 };

/** The scene of `LevelPlayedResult`. `arrange` places its buttons. */
export const resultScene = scene({
  container: layer(
    {
      touchEventPropagationStopper: curtain({ opacity: 0 }),
      card: layer({
        /** All above the buttons, placed from the sheet's top edge. */
        upper: layer(
          {
            title: picture(['levelWinImage.title', 'levelLoseImage.title'], { x: 26, y: -2 }),
            figure: picture([...winners, ...losers], { x: -178, y: -172, anchorY: 0, life: 'breathe' }),
            text: label('', { x: TEXT_X, y: -90 }),
            progress: plate({ width: 0, height: 32, cornerRadius: 16, x: TEXT_X, y: -163, tint: 0xffe7a8 }),
            tipsLabel: label('', { x: TEXT_X, y: -163, fontSize: 23 }),
            gift: picture('gift', { x: 218, y: 2 }),
            easterEggWithTipsCard: layer({ easterEggWithTipsCardCountLbl: label('') }, { active: false }),
          },
          { y: TOP },
        ),
        traitFunction: button(
          'go',
          {},
          {
            traitFunctionV2Replay: picture('replay', { y: 4 }),
            traitFunctionV2Next: picture('next', { y: 4 }),
            countdown: label('', { y: 4, fontSize: 38, tint: 0xffffff, active: false }),
          },
        ),
        adVideo: button('hint'),
        selectLevel: button('levels'),
        startSceneBtn: button('home'),
        shareArticle: button('invite'),
        shareVideo: button(
          'publish',
          { active: false },
          {
            key: picture('reward', { y: -55 }),
            remindUseForTop50Video: label('温馨提示:恶作剧视频 可分享给好友', { y: -93, fontSize: 26, active: false }),
          },
        ),
        goStartSceneUpgrade: button('grow', {}, { start_hand: picture('hand', { x: 57, y: 9, rotation: -90 }) }),
        moreGameNode: moreGames(),
      }),
      shower: nativeAd,
    },
    { active: false },
  ),
});

/** Writes the sentence as large as fits, but smaller (down to font size 27) if it then breaks at its comma. */
export function writeSentence(label: Label, sentence: string): void {
  const halves = sentence.length > 1 ? splitInTwo([...sentence]) : [[sentence]];
  const widest = Math.max(...halves.map((half) => lineWidth(half.join(''), 1)));
  const largest = Math.min(38, Math.max(27, Math.floor(SENTENCE.width / widest)));
  fitText(label, sentence, SENTENCE.width, SENTENCE.height, largest);
}

/**
 * Lays out the buttons that are shown: up to two small ones beside the large one, more in a row above it. If the button
 * that shares the recording has its reminder, it stands alone right above the large one.
 * @param offer The node of `KeyOffer`, which lies above the buttons. Most results have none.
 */
export function arrange(parts: PartsOf<typeof resultScene.parts>, offer?: Node): void {
  const { adVideo, selectLevel, startSceneBtn, goStartSceneUpgrade, shareArticle, shareVideo } = parts;
  const { traitFunction, moreGameNode, remindUseForTop50Video: reminder, upper } = parts;
  const small: Node[] = [
    adVideo,
    selectLevel,
    startSceneBtn,
    goStartSceneUpgrade,
    shareArticle,
    shareVideo,
    moreGameNode,
  ];
  const shown = small.filter((one) => one.active && !(one === shareVideo && reminder.active));
  const ownRow = shown.length > 2;
  const column = reminder.active ? REMINDED_HEIGHT : 0;
  for (const one of shown) {
    one.scale = Math.min(1, ((ROW_WIDTH + GAP) / shown.length - GAP) / one.width);
    one.y = BUTTONS + (ownRow ? column + ROW_HEIGHT : 0);
  }
  traitFunction.position = { x: 0, y: BUTTONS };
  row(ownRow ? shown : [...shown.slice(0, 1), traitFunction, ...shown.slice(1)], GAP);
  if (reminder.active) {
    const { x } = traitFunction;
    for (const one of [...shown, traitFunction]) one.x -= x;
    Object.assign(shareVideo, { x: 0, y: BUTTONS + column, scale: 1 });
  }
  if (moreGameNode.active) renewMoreGames(moreGameNode);
  upper.y = TOP + column + (ownRow ? ROW_HEIGHT : 0);
  if (offer) {
    offer.y = OFFER_Y;
    upper.y += OFFER_HEIGHT;
  }
}

/** Makes the host's button for more games once the buttons stand still, since it doesn't follow them to a new place. */
function renewMoreGames(room: Node): void {
  for (const button of room.children) button.destroy();
  room.runAs('renew', wait(SETTLED), () => offerMoreGames(room));
}
