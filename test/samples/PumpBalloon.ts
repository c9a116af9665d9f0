import { levelScene, moveBy, picture } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

const scene = levelScene('一口气把气球吹大', {
  park: picture('park', { y: -40 }),
  hedgehog: picture({ curious: 'hedgehog', proud: 'hedgehogProud' }, { x: 160, y: -360, life: 'breathe' }),
  boy: picture(
    { blowing: 'boy', cheering: 'boyCheers' },
    { x: -110, y: -200 },
    { balloon: picture('balloon', { x: 12, y: 8, anchorY: 0.065, scale: 0.3, rotation: 60 }) },
  ),
  back: picture('barBack', { y: 300 }),
  bar: picture('bar', { y: 300, fill: 'right', share: 0 }),
});

/** "Blow up the balloon in one go." Quick taps, or the air gets out again: `clickProgressBar`. */
export class PumpBalloon extends WriteLevel_1.on(scene) {
  openTouch() {
    const { boy, balloon, bar, hedgehog } = this;
    // A tap on the balloon, which lies in the boy and soon juts out, counts as one on the boy.
    balloon.on('start', () => {});
    const swell = () => {
      balloon.scale = 0.3 + 0.7 * bar.share;
    };
    this.clickProgressBar({
      elementNode: boy,
      proBar: bar,
      addMoveCallBack: swell,
      subMoveCallBack: swell,
      winCallBack: () => {
        boy.picture = 'cheering';
        balloon.run(moveBy({ x: 60, y: 160 }, 1));
        this.right(boy);
      },
    });
    this.clickError({ elementNode: hedgehog, wrongCallback: () => this.react(hedgehog, 'proud') });
  }
}

export const plays: Plays = {
  'tap boy 5, wait 0.5, see boy cheering': 'tick won',
  'tap boy 3, wait 0.3, tap 30/-130 3, wait 0.5, see boy cheering': 'tick won',
  'tap boy 2, wait 1, tap boy 3, wait 1, see boy blowing': '',
  'tap hedgehog, see hedgehog proud': 'click cross lost',
};
