import { area, bob, levelScene, meet, picture, WriteLevel, wobble } from '#kit';

/** A thief who says that he has nothing: pull his hat off, and the money lies on his head. */
export function underTheHat(question: string) {
  const scene = levelScene(question, {
    room: picture('room', { y: -40 }),
    cabinet: picture({ shut: 'cabinet', open: 'cabinetOpen' }, { x: -150, y: -130 }),
    tool: picture('chainsaw', { x: -150, y: -20 }),
    chair: picture('chair', { x: -150, y: -330 }),
    man: picture(
      { whistling: 'man', denying: 'manDenying', worried: 'manWorried', caught: 'manCaught' },
      { x: 80, y: -165 },
    ),
    money: picture('money', { x: 80, y: 78 }),
    hat: picture('hat', { x: 80, y: 100 }, { hatMiddle: area({ width: 90, height: 50 }) }),
    notMe: picture('notMe', { x: -20, y: 215, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { cabinet, tool, chair, man, money, hat, hatMiddle, notMe } = this;
      const deny = () => {
        this.react(man, 'denying');
        this.showBriefly(notMe);
      };
      for (const thing of [tool, chair, cabinet])
        this.clickTarget({
          elementNode: thing,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'default',
          wrongCallback: () => {
            if (thing === cabinet) this.react(cabinet, 'open');
            deny();
          },
        });
      this.clickError({ elementNode: man, wrongCallback: deny });
      this.clickTarget({
        elementNode: hat,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => !meet(hatMiddle, money),
        endCallback: () => {
          this.right(money, 1.5);
          man.picture = 'caught';
          money.run(bob(3, 14));
        },
        // It rustles under there.
        wrongCallback: () => {
          this.react(man, 'worried');
          hat.run(wobble(3));
        },
      });
    }
  };
}
