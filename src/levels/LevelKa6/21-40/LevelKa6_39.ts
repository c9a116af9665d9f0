import { area, bob, distance, KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('哪位才是真的月牙法官？', {
  court: picture('court', { y: -40 }),
  judge1: picture(
    { calm: 'dravik', nervous: 'dravikNervous', caught: 'dravikCaught', hired: 'dravikHired' },
    { x: -122, y: -150, life: 'breathe' },
  ),
  judge2: picture(
    { calm: 'dravik', nervous: 'dravikNervous', proud: 'dravikProud' },
    { x: 122, y: -150, life: 'breathe' },
  ),
  moon1: picture('moon', { x: -122, y: -8 }),
  moon2: picture('moon', { x: 122, y: -8 }),
  // It stands before the innocent one, to cast suspicion on him.
  paint: picture('paint', { x: 178, y: -385, scaleX: -1 }),
  forehead: area({ x: -122, y: -15, width: 200, height: 150 }),
  remark1: picture({ none: null, plea: 'plea', phew: 'phew', confession: 'confession' }, { x: -120, y: 155 }),
  remark2: picture({ none: null, objection: 'objection', genuine: 'genuine', touchUp: 'touchUp' }, { x: 132, y: 155 }),
});

/**
 * "Which one is the real judge with the crescent?" Rub the crescents: that of the left one is only painted on. After a
 * first rub it is enough to tap the right one.
 */
export class LevelKa6_39 extends KaLevel.on(scene) {
  openTouch() {
    const { judge1, judge2, moon1, moon2, forehead, remark1, remark2 } = this;
    let tested = false;
    const expose = () => {
      this.right(judge2, 2.6);
      moon1.opacity = 0;
      judge1.picture = 'caught';
      judge2.picture = 'proud';
      for (const part of [judge2, moon2]) part.run(bob());
      remark1.picture = 'confession';
      this.after(1.3, () => {
        remark1.picture = 'none';
        remark2.picture = 'touchUp';
        judge1.picture = 'hired';
        judge1.run(bob());
      });
    };
    const worry = () => {
      tested = true;
      this.react(judge1, 'nervous');
      this.react(remark1, 'plea');
    };
    const reassure = () => {
      tested = true;
      this.react(remark2, 'genuine');
    };
    // A choice counts once a crescent has been rubbed, however little, or poked. Before that it is a guess.
    this.touch([judge1, judge2], 'tap', (touch, judge) => {
      if (tested && judge === judge2) return expose();
      if (touch.over(moon2)) return reassure();
      this.wrong(touch);
      judge.runIfIdle(wobble(1));
      this.react(remark2, 'objection');
    });
    this.touch(judge2, 'move', (touch) => {
      if (distance(touch, moon2) < 100) reassure();
    });
    this.touch(forehead, 'lift', (touch) => {
      if (moon1.opacity < 255) return this.react(remark1, 'phew');
      if (touch.over(moon1)) return worry();
      this.wrong(touch);
      this.react(remark2, 'objection');
    });
    this.rubAway(
      moon1,
      {
        where: forehead,
        progress: worry,
      },
      expose,
    );
  }
}
