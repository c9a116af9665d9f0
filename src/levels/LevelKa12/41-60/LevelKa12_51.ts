/*
 * Runs a puzzle in which one item at a time can lie on the suitcase. Dropping an item there packs
 * it in place of the one before, and dragging it off again unpacks it. Nothing is judged until the
 * button is pressed, which then looks only at the shared variable packed.
 */
import {
  bob,
  hide,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Node,
  picture,
  place,
  show,
  WriteLevel,
  wait,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('带小狗去旅行，可别忘了带什么？', {
  garden: picture('garden', { y: -40 }),
  owner: picture({ thinking: 'owner', happy: 'ownerHappy' }, { y: 90, life: 'breathe' }),
  suitcase: picture('case', { x: 80, y: -205 }),
  dog: picture(
    { standing: 'girl', forgotten: 'girlForgotten', riding: 'girlRiding' },
    { x: -168, y: -190, life: 'breathe' },
  ),
  cat: picture({ standing: 'boy', free: 'boyFree' }, { x: 175, y: 72, life: 'breathe' }),
  purse: picture('purse', { x: -200, y: -400 }),
  phone: picture('phone', { x: 128, y: -400 }),
  game: picture('game', { x: 200, y: -400 }),
  peace: picture('peace', { x: 150, y: 2, active: false }),
  confirm: picture('confirm', { x: -20, y: -400 }),
});

/** Where they all stand when the dog is packed. */
const ON_THE_WAY = { owner: { x: -168, y: -180 }, suitcase: { x: -22 }, cat: { x: 112, y: -190 } };

/**
 * "He is taking his dog on a journey. What mustn't he forget?" Put the dog on the suitcase, and confirm: any other
 * thing, or none, only gets a cross: he sets off without dog and suitcase. The cat isn't sad to be left at home.
 */
export class LevelKa12_51 extends WriteLevel.on(scene) {
  openTouch() {
    const { owner, suitcase, dog, cat, purse, phone, game, peace, confirm } = this;
    let packed: Node | undefined;
    const unpack = (item: Node | undefined) => {
      if (!item) return;
      // Cleared before the dog's picture is chosen, so that unpacking the dog gives 'standing'.
      if (packed === item) packed = undefined;
      dog.picture = packed === dog ? 'riding' : 'standing';
      this.moveTargetTo(item);
    };
    const pack = (item: Node) => {
      if (packed !== item) unpack(packed);
      packed = item;
      if (item === dog) dog.picture = 'riding';
      this.moveTargetTo(item, { x: suitcase.x, y: suitcase.y + 60 + item.height / 2 });
    };
    for (const item of [purse, phone, game, cat, dog])
      this.clickTarget({
        elementNode: item,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => meet(item, suitcase),
        endCallback: () => pack(item),
        crashOtherEndCallback: () => {
          if (packed !== item) return;
          item.stopRuns();
          unpack(item);
        },
      });
    wobbleAtTouch(owner, suitcase);
    this.clickCallBack({
      elementNode: confirm,
      endCallback: () => {
        if (packed !== dog) {
          this.showCross(suitcase);
          // This must precede the reaction, since unpack sets the dog's picture and would
          // overwrite 'forgotten'.
          unpack(packed);
          this.react(dog, 'forgotten', 2);
          // He is away for 0.5 + 0.9 + 0.5 = 1.9 seconds, just within the dog's 2 seconds of
          // tears.
          return owner.runIfIdle(moveBy({ x: 600 }, 0.5), wait(0.9), moveBy({ x: -600 }, 0.5));
        }
        this.right(dog, 2.6);
        // He may still be on the trip that follows a wrong answer; moveTo brings him to his place
        // from wherever he stops.
        owner.stopRuns();
        owner.run('happy', moveTo(ON_THE_WAY.owner, 0.3));
        // With only x given, each keeps its own height, so the dog stays on top as both go to -22.
        for (const one of [dog, suitcase]) one.run(moveTo(ON_THE_WAY.suitcase, 0.3), bob(2));
        // The cat's 'free' picture holds a controller of its own, so the loose one goes at the
        // same moment.
        game.run(wait(1.1), hide());
        cat.run(wait(1.1), 'free', place(ON_THE_WAY.cat), bob(2, 30));
        peace.run(wait(1.1), show());
      },
    });
  }
}
