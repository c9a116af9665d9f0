import {
  area,
  bob,
  customNames,
  hide,
  isTap,
  layer,
  levelScene,
  meet,
  meetAlone,
  middleOf,
  moveTo,
  nameTag,
  picture,
  place,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样让他最快见到她？', {
  street: layer(
    {
      houseFront: picture('bg', { y: 130 }),
      door: area({ x: -134, y: 13, width: 155, height: 236 }),
      girl: picture('girl1', { x: -12, y: 332, life: 'breathe' }, { girlName: nameTag('小美', { y: 62 }) }),
      man: picture(
        { waiting: 'man1', upstairs: 'man2', startled: 'manStartled' },
        { x: 165, y: -10, life: 'breathe' },
        { manName: nameTag('小强', { y: 172 }) },
      ),
      driver: picture('driver', { x: -188, y: 308, active: false }),
      balcony: picture('balcony', { x: -95, y: 208 }),
      car: picture(
        { empty: 'car', taken: 'carTaken', unpaid: 'carUnpaid', deserted: 'carDeserted' },
        { x: 100, y: -162 },
      ),
      invitation: picture('invitation', { x: 60, y: 470, active: false }),
      hisWords: picture('bubble1', { x: -140, y: 470, active: false }),
      herWords: picture('bubble2', { x: 60, y: 470, active: false }),
      bill: picture({ shouted: 'bill', presented: 'billPresented' }, { x: 92, y: 20, active: false }),
    },
    { y: -170 },
  ),
  names: customNames(2, { premise: '她在家里等着，\n他刚坐出租车赶到' }),
});

/** Where he stands beside her, and where his name is then. */
const BESIDE_HER = { x: -152, y: 332 };
const NAME_UPSTAIRS = { x: 0, y: 62 };

/**
 * "How does he get to see her most quickly?" Drag him to the door: he has arrived already. A tap on the taxi or on him
 * only takes him round the block. He is up there so quickly that the driver has to come after him for the fare.
 */
export class LevelSorn5_248 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.girlName, this.manName];
  }

  openTouch() {
    const { houseFront, door, girl, man, manName, car, invitation, hisWords, herWords, bill, driver } = this;
    let driving = false;
    const driveRoundTheBlock = (wrong: boolean) => {
      driving = true;
      this.play('click');
      // Unseen, he keeps taking the touches where he stood.
      man.isNotMove = true;
      man.opacity = 0;
      man.position = man.startPos;
      car.picture = 'taken';
      const away = { x: -(this.node.width + car.width) / 2, y: car.y };
      car.run(
        moveTo(away, 1),
        () => wrong && this.wrong({ x: 0, y: 0 }),
        wait(0.3),
        () => {
          car.position = car.startPos;
          car.picture = 'empty';
          man.opacity = 255;
          man.isNotMove = false;
          driving = false;
        },
      );
    };
    const goUp = () => {
      this.right(houseFront, 2.9);
      man.picture = 'upstairs';
      man.position = BESIDE_HER;
      manName.position = NAME_UPSTAIRS;
      girl.run(bob(2, 12));
      for (const words of [hisWords, herWords]) words.run(wait(0.2), show(), wait(1.5), hide());
      // He was so quick that he forgot the fare. The driver is quick on his feet, too.
      car.run(wait(0.7), 'unpaid', bob(3), wait(0.6), 'deserted');
      bill.run(wait(0.7), show(), wait(1), 'presented', place({ x: -134, y: 470 }));
      man.run(wait(1.7), 'startled', moveTo({ x: -87 }, 0.15));
      girl.run(wait(1.7), moveTo({ x: 14 }, 0.15));
      driver.run(wait(1.7), show(), bob(2));
    };

    this.clickError({ elementNode: houseFront });
    stir(girl);
    this.clickTarget({ elementNode: girl, endType: 'error', startCallback: () => this.showBriefly(invitation) });
    this.clickTarget({
      elementNode: car,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (!driving && isTap(event)) driveRoundTheBlock(true);
      },
    });
    car.on('move', () => {
      if (!driving && !this.gameOver) car.runIfIdle(wobble(2, 2));
    });
    this.clickTarget({
      elementNode: man,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (driving) return;
        if (isTap(event)) return driveRoundTheBlock(true);
        this.play('click');
        if (meetAlone(man, girl)) this.showBriefly(invitation);
        if (meetAlone(man, door)) goUp();
        else if (meet(middleOf(man, 0.3), middleOf(car, 0.6))) driveRoundTheBlock(false);
        else this.moveTargetTo(man);
      },
    });
  }
}
