import { bob, levelScene, meet, middleOf, moveTo, type Node, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('去度蜜月，新郎千万别忘了带什么？', {
  garden: picture('garden', { y: -40 }),
  groom: picture({ thinking: 'groom', happy: 'groomHappy' }, { y: 90, life: 'breathe' }),
  suitcase: picture('case', { y: -215 }),
  bride: picture({ standing: 'girl', riding: 'girlRiding' }, { x: -180, y: -190, life: 'breathe' }),
  bestMan: picture('boy', { x: 180, y: -190, life: 'breathe' }),
  purse: picture('purse', { x: -200, y: -400 }),
  phone: picture('phone', { x: 128, y: -400 }),
  game: picture('game', { x: 206, y: -400 }),
  confirm: picture('confirm', { x: -20, y: -400 }),
});

/**
 * "He is off on his honeymoon. What mustn't the groom forget?" Put the bride on the suitcase, and confirm: any other
 * thing, or none, only gets a cross.
 */
export class LevelKa12_51 extends WriteLevel.on(scene) {
  openTouch() {
    const { groom, suitcase, bride, bestMan, purse, phone, game, confirm } = this;
    let packed: Node | undefined;
    const unpack = (item: Node | undefined) => {
      if (!item) return;
      if (packed === item) packed = undefined;
      bride.picture = packed === bride ? 'riding' : 'standing';
      this.moveTargetTo(item);
    };
    for (const item of [purse, phone, game, bestMan, bride])
      this.clickTarget({
        elementNode: item,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => meet(middleOf(item, 0.5), suitcase),
        endCallback: () => {
          if (packed !== item) unpack(packed);
          packed = item;
          if (item === bride) bride.picture = 'riding';
          this.moveTargetTo(item, { x: suitcase.x, y: suitcase.y + 60 + item.height / 2 });
        },
        crashOtherEndCallback: () => {
          if (!this.gameOver) unpack(item);
        },
      });
    this.clickCallBack({
      elementNode: confirm,
      endCallback: () => {
        if (packed !== bride) {
          this.showCross(suitcase);
          groom.runIfIdle(wobble());
          unpack(packed);
          return;
        }
        this.right(bride, 1.5);
        groom.picture = 'happy';
        groom.run(moveTo(bride.startPos, 0.3));
        for (const one of [bride, suitcase]) one.run(bob(2));
      },
    });
  }
}
