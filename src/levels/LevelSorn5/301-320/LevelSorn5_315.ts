import { area, bob, hopTo, levelScene, picture, show, WriteLevel, wait } from '#kit';

const scene = levelScene('蛋糕是个惊喜，可别让爸爸看见', {
  room: picture('room', { y: -40 }),
  door: picture({ open: 'door1', shut: 'door2' }, { x: 148, y: 10, springy: false }),
  confetti: picture('confetti', { y: 190, active: false, life: 'float' }),
  mum: picture(
    { scared: 'girl', giving: 'womanGiving', cheering: 'womanCheering' },
    { x: -135, y: -150, life: 'breathe' },
  ),
  dad: picture(
    { curious: 'man', blind: 'manBlind', peeking: 'manPeeking', waiting: 'manWaiting' },
    { x: 85, y: -150 },
    { eyes: area({ y: 130, width: 170, height: 90 }) },
  ),
  dog: picture('dog', { x: 190, y: -270, active: false }),
  tease: picture('tease', { x: 60, y: 160, active: false, life: 'float' }),
  mayI: picture('mayI', { x: 75, y: 155, active: false }),
  noUse: picture('noUse', { x: -95, y: 135, active: false }),
});

/**
 * "The cake is a surprise: don't let Dad see it." Keep a finger on his eyes. It is too late to shut the door, since he
 * has already come in. It is the dog's birthday.
 */
export class LevelSorn5_315 extends WriteLevel.on(scene) {
  openTouch() {
    const { door, confetti, mum, dad, eyes, dog, tease, mayI, noUse } = this;
    for (const person of [mum, dad])
      this.clickError({ elementNode: person, wrongCallback: () => this.showBriefly(noUse) });
    this.tapMoreTarget({
      elementNode: door,
      endCallback: () => {
        door.picture = 'shut';
      },
    });
    this.longPressTarget({
      elementNode: eyes,
      stopPropagation: true,
      startCallback: () => {
        dad.picture = 'blind';
      },
      endCallback: () => {
        dad.picture = 'curious';
        this.react(dad, 'peeking');
        this.showBriefly(tease);
      },
      winCallback: (event) => {
        this.right(event, 2.4);
        dad.picture = 'waiting';
        confetti.active = true;
        dog.run(wait(0.8), show(), hopTo({ x: -10, y: -288 }, 0.5, { height: 60 }));
        mum.run('giving', wait(1.2), 'cheering', bob(2));
        mayI.run(wait(1.2), show());
      },
    });
  }
}
