import { bob, covers, levelScene, type Motion, picture, WriteLevel, wobble } from '#kit';

/**
 * A level with a princess who wraps a present that nobody may see. The screen hides her from the whole palace, but not
 * from the player: lay the phone on its face.
 */
export function secretPresent(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    princess: picture(
      { wrapping: 'girl1', scolding: 'girl2', annoyed: 'princessAnnoyed', giving: 'princessGiving' },
      { x: -160, y: -150, life: 'breathe' },
    ),
    curtain: picture('curtain', { x: 92, y: -140 }),
    coverMe: picture('coverMe', { x: -110, y: 70, active: false }),
    youToo: picture('youToo', { x: -95, y: 70, active: false, life: 'float' }),
    forYou: picture('forYou', { x: -95, y: 70, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { princess, curtain, coverMe, youToo } = this;
      const complain = () => {
        if (youToo.active) return;
        this.react(princess, 'annoyed');
        this.showBriefly(coverMe);
      };

      this.setAccelerometerEnabled(true);
      this.clickError({ elementNode: princess, wrongCallback: complain });
      this.clickTarget({
        elementNode: curtain,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => covers(curtain, princess),
        wrongCallback: complain,
        endCallback: () => {
          curtain.run(wobble(2));
          this.moveTargetTo(curtain);
          princess.picture = 'scolding';
          youToo.active = true;
        },
      });
    }

    override onAccelerometerChange(accEvent: Motion) {
      const { princess, youToo, forYou } = this;
      this.onDown({
        accEvent,
        winCallback: () => {
          this.right(princess);
          youToo.active = false;
          forYou.active = true;
          princess.picture = 'giving';
          princess.run(bob(3));
        },
      });
    }
  };
}
