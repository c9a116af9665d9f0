import { area, levelScene, type Node, picture, WriteLevel } from '#kit';

const scene = levelScene('天不怕地不怕的大灰狼，最怕什么？', {
  village: picture('village', { y: -40 }),
  wolf: picture(
    { smug: 'wolf1', laughing: 'wolfLaughing', inLove: 'wolfInLove', scared: 'wolfScared' },
    { y: 70, life: 'breathe' },
  ),
  cook: picture({ smiling: 'wolf2', shy: 'cookShy', sly: 'cookSly' }, { x: -76, y: -265, life: 'breathe' }),
  lamb: picture({ roaring: 'sheep2', sulking: 'lambSulking' }, { x: 182, y: -165, life: 'breathe' }),
  sheep: picture({ roaring: 'sheep1', sulking: 'sheepSulking' }, { x: 168, y: -318, life: 'breathe' }),
  greasyPan: area({ x: 32, y: -352, width: 190, height: 120 }),
  again: picture('again', { y: 275, active: false }),
  remark: picture({ none: null, cute: 'cute', fond: 'fond', away: 'away' }, { y: 250 }),
});

/**
 * "What does the wolf fear, who fears nothing?" Tap the greasy pan that the other wolf holds out, not the wolf herself: it
 * is his turn to wash it.
 */
export class LevelIP2_4 extends WriteLevel.on(scene) {
  openTouch() {
    const { wolf, cook, sheep, lamb, greasyPan, again, remark } = this;
    /** Nobody here follows the finger, but who is pulled towards the wolf gets his answer. */
    const answerPull = (thing: Node, callback: () => void) =>
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => {
          if (!this.gameOver) callback();
        },
      });

    for (const one of [sheep, lamb]) {
      const laugh = () => {
        this.react(one, 'sulking');
        this.react(wolf, 'laughing');
        this.react(remark, 'cute');
      };
      this.clickError({ elementNode: one, wrongCallback: laugh });
      answerPull(one, laugh);
    }
    const adore = () => {
      this.react(cook, 'shy');
      this.react(wolf, 'inLove');
      this.react(remark, 'fond');
    };
    this.clickError({ elementNode: cook, wrongCallback: adore });
    answerPull(cook, adore);
    this.clickError({ elementNode: wolf, wrongCallback: () => this.react(wolf, 'laughing') });
    answerPull(greasyPan, () => {
      this.react(wolf, 'scared');
      this.react(remark, 'away');
    });
    this.clickCallBack({
      elementNode: greasyPan,
      stopPropagation: true,
      endCallback: () => {
        this.play('click'); // The pan clangs.
        this.right(greasyPan);
        wolf.picture = 'scared';
        cook.picture = 'sly';
        remark.active = false;
        again.active = true;
      },
    });
  }
}
