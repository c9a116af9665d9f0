import { covers, fadeTo, hopTo, levelScene, type Motion, picture, WriteLevel, wobble } from '#kit';

/**
 * A level with somebody who prepares a thing that nobody may see. The screen hides the two from all others, but not from
 * the player: lay the phone on its face.
 * @param side The half of the card in which it happens: 1 for the left, -1 for the right.
 */
export function noPeeping(question: string, side: 1 | -1) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
    maker: picture(
      { wrapping: 'girl1', scolding: 'girl2', annoyed: 'princessAnnoyed', giving: 'princessGiving' },
      { x: -160 * side, y: -150, life: 'breathe' },
    ),
    curtain: picture('curtain', { x: 92 * side, y: -140 }),
    coverMe: picture('coverMe', { x: -110 * side, y: 70, active: false }),
    youToo: picture('youToo', { x: -95 * side, y: 70, active: false, life: 'float' }),
    forYou: picture('forYou', { x: 0, y: 75, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { maker, curtain, coverMe, youToo } = this;
      const complain = () => {
        if (youToo.active) return;
        this.react(maker, 'annoyed');
        this.showBriefly(coverMe);
      };

      this.setAccelerometerEnabled(true);
      this.clickError({ elementNode: maker, wrongCallback: complain });
      this.clickTarget({
        elementNode: curtain,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => covers(curtain, maker),
        wrongCallback: complain,
        endCallback: () => {
          curtain.run(wobble(2));
          this.moveTargetTo(curtain);
          maker.picture = 'scolding';
          youToo.active = true;
        },
      });
    }

    override onAccelerometerChange(accEvent: Motion) {
      const { maker, curtain, youToo, forYou, confetti } = this;
      this.onDown({
        accEvent,
        winCallback: () => {
          this.right(maker);
          youToo.active = false;
          forYou.active = true;
          maker.picture = 'giving';
          maker.run(hopTo({ x: 0, y: -150 }, 0.5, { height: 60 }));
          curtain.run(fadeTo(0, 0.3));
          confetti.active = true;
        },
      });
    }
  };
}
