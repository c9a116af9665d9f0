import { area, bob, KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('哪位才是真的月牙法官？', {
  court: picture('court', { y: -40 }),
  judge1: picture(
    { calm: 'dravik', nervous: 'dravikNervous', caught: 'dravikCaught' },
    { x: -122, y: -150, life: 'breathe' },
  ),
  judge2: picture(
    { calm: 'dravik', nervous: 'dravikNervous', proud: 'dravikProud' },
    { x: 122, y: -150, life: 'breathe' },
  ),
  moon1: picture('moon', { x: -122, y: -8 }),
  moon2: picture('moon', { x: 122, y: -8 }),
  paint: picture('paint', { x: -178, y: -385 }),
  forehead: area({ x: -122, y: -15, width: 200, height: 150 }),
  objection: picture('objection', { y: 155, active: false }),
  plea: picture('plea', { x: -120, y: 155, active: false }),
  confession: picture('confession', { x: -120, y: 155, active: false }),
});

/** "Which one is the real judge with the crescent?" Rub the crescents: that of the left one is only painted on. */
export class LevelKa6_39 extends KaLevel.on(scene) {
  openTouch() {
    const { judge1, judge2, moon1, forehead, objection, plea, confession } = this;
    this.decoy([judge1, judge2], (_touch, judge) => {
      judge.runIfIdle(wobble(1));
      this.showBriefly(objection);
    });
    this.touch(forehead, 'lift', (touch) => this.wrong(touch));
    this.rubAway(
      moon1,
      {
        where: forehead,
        progress: () => {
          this.react(judge1, 'nervous');
          this.showBriefly(plea);
        },
      },
      () => {
        this.right(judge2, 1.5);
        judge1.picture = 'caught';
        judge2.picture = 'proud';
        judge2.run(bob());
        confession.active = true;
      },
    );
  }
}
