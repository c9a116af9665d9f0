import { bob, eased, KaLevel, leaning, levelScene, moveBy, moveTo, picture, wobble } from '#kit';

const scene = levelScene('怎样拿到存钱罐里的钱？', {
  room: picture('pig_bg', { y: -40 }),
  girl: picture(
    { reaching: 'girl', sulking: 'girlSulking', startled: 'girlStartled', rich: 'girlRich' },
    { y: -215, life: 'breathe' },
  ),
  board: picture('board', { y: -8 }),
  piggyBank: picture(
    { smug: 'pig_1', teasing: 'pigTeasing', rolling: 'pigRolling', tumbled: 'pig_2' },
    { y: 95, life: 'breathe' },
  ),
  money: picture('pig_money', { y: -385, active: false }),
});

/** How far the bank rolls to the edge, and how far it falls from there, in units. */
const ROLL = 150;
const FALL = 400;

/** "How do you get at the money in the piggy bank?" Tilt the phone to either side: it has wheels, and rolls off and empties itself. */
export class LevelKa9_64 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, piggyBank, money } = this;
    let rolling = false;
    const spill = () => {
      this.right(piggyBank, 2);
      piggyBank.picture = 'tumbled';
      piggyBank.life = undefined;
      money.x = piggyBank.x / 3;
      money.active = true;
      girl.picture = 'rich';
      // She makes room for the bank.
      girl.run(moveTo({ x: -piggyBank.x / 2 }, 0.2), bob(4));
    };
    const roll = (x: number) => {
      rolling = true;
      piggyBank.picture = 'rolling';
      girl.picture = 'startled';
      piggyBank.run(moveBy({ x }, 0.5), eased(moveBy({ y: -FALL }, 0.5), 'in'), spill);
    };

    this.decoy(piggyBank, () => {
      if (rolling) return;
      this.react(piggyBank, 'teasing');
      this.react(girl, 'sulking');
      piggyBank.runIfIdle(wobble(2, 4));
    });
    this.tilt(leaning('left'), () => roll(-ROLL));
    this.tilt(leaning('right'), () => roll(ROLL));
  }
}
