import { hopTo, levelScene, meetAlone, moveTo, picture, row, WriteLevel, wobble } from '#kit';

/** How long the prince's sneeze lasts, in seconds. */
const SNEEZE = 1;

/**
 * A level with a princess who reads while she walks towards a rock. Its question is three pictures, and the last one,
 * "careful!", belongs on the blank warning sign. The prince would warn her, but he always has to sneeze.
 */
export const warningSign = () => {
  const scene = levelScene('', {
    land: picture('bg', { y: -40 }),
    sign: picture('mark', { x: 165, y: 50 }),
    stone: picture('stone', { x: 140, y: -300 }),
    prince: picture(
      { worried: 'boy1', sneezing: 'boy2', relieved: 'princeRelieved' },
      { x: -185, y: 50, life: 'breathe' },
    ),
    princess: picture({ reading: 'girl1', startled: 'girl2', seated: 'girl3' }, { x: -55, y: -250, life: 'breathe' }),
    sneeze: picture('bubble', { x: -130, y: 215, active: false }),
    absorbed: picture('absorbed', { x: 95, y: -80, active: false }),
    stoneAhead: picture('title1', { y: 430 }),
    princessMustBe: picture('title2', { y: 430 }),
    careful: picture('title3', { y: 430, life: 'sway' }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { land, sign, stone, prince, princess, sneeze, absorbed, careful } = this;
      let sneezing = false;
      let warned = false;
      const checkResult = () => {
        if (sneezing || !warned) return;
        this.right(princess);
        prince.picture = 'relieved';
        princess.picture = 'seated';
        princess.run(hopTo({ x: stone.x, y: stone.y + 130 }, 0.5, { height: 60 }));
      };

      row([this.stoneAhead, this.princessMustBe, careful], 0);
      this.clickError({ elementNode: land });
      for (const thing of [stone, sign, princess])
        this.clickTarget({ elementNode: thing, endType: 'error', startCallback: () => thing.runIfIdle(wobble(1)) });
      this.clickTarget({
        elementNode: princess,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => this.showBriefly(absorbed),
      });
      const sneezeOnce = () => {
        this.react(prince, 'sneezing', SNEEZE);
        this.showBriefly(sneeze, SNEEZE);
      };
      this.clickTarget({
        elementNode: prince,
        stopPropagation: true,
        singlePoint: true,
        endType: 'userCallback',
        endCallback: (event) => {
          if (this.gameOver || sneezing) return;
          sneezing = true;
          this.wrong(event);
          sneezeOnce();
          this.react(princess, 'startled', SNEEZE);
          this.after(SNEEZE, () => {
            sneezing = false;
            checkResult();
          });
        },
      });
      this.clickTarget({
        elementNode: careful,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: () => {
          if (this.gameOver) return;
          warned = meetAlone(careful, sign);
          careful.run(moveTo(warned ? sign.position : careful.startPos, 0.1));
          if (!warned && meetAlone(careful, prince)) sneezeOnce();
          checkResult();
        },
      });
    }
  };
};
