/** The recipes of the pictures of the gifts. */
import { type Art, button, chest, confetti, dialog, draw, group, icon, poly, rect, ribbon } from '#draw';
import { pictures as shell } from '../../shell/pictures';

/** The paper of a gift that is opened by a share, with `confetti` in its upper part. */
const festive = dialog(470, 620);
const party = group(festive.ink(), confetti(390, 250).fade(0.5).plain().at(0, 130));

/** The rays behind a gift. */
const rays = poly(
  Array.from({ length: 24 }, (_, i) => {
    const [angle, far] = [(i * Math.PI) / 12, i % 2 ? 82 : 128];
    return [far * Math.cos(angle), far * Math.sin(angle)] as const;
  }),
  '#FFE08A',
  8,
).plain();

/** The gifts' part of the table `startImage`. Their buttons are blank, since the settings give the captions. */
export const giftsInStartImage = {
  gift: { background: party, congratulate: ribbon('恭喜获得', 'orange'), button: button(270, 116, 'green') },
  gift2: { background: party, button: button(330, 92, 'green'), close: button(190, 76, 'white') },
  gift8: { background: shell.commentImage!.smallbg!, title: ribbon('惊喜礼包', 'orange') },
};

/** The recipes, by table and key. */
export const pictures: Record<string, Record<string, Art>> = {
  gifts: { rays, pack: draw('🎁', 170), key: icon('key', 130) },
  StartGift2: { title: ribbon('宝箱', 'purple'), chest: chest(190) },
  StartGift3: {
    titleOpen: ribbon('狂点打开', 'orange'),
    titleReceive: ribbon('海量领取钥匙', 'green'),
    hand: draw('👆', 84),
    track: rect(372, 42, 'white', 21),
    bar: rect(356, 26, 'green', 13).plain(),
  },
};
