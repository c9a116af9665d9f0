import { area, bob, KaLevel, levelScene, picture, wait, wobble } from '#kit';

const scene = levelScene('哪位才是真的月牙法官？', {
  court: picture('court', { y: -40 }),
  judge1: picture(
    { calm: 'dravik', nervous: 'dravikNervous', caught: 'dravikCaught', hired: 'dravikHired' },
    { x: -122, y: -150, life: 'breathe' },
  ),
  judge2: picture({ calm: 'dravik', proud: 'dravikProud' }, { x: 122, y: -150, life: 'breathe' }),
  moon1: picture('moon', { x: -122, y: -8 }),
  moon2: picture('moon', { x: 122, y: -8 }),
  // It stands before the innocent one, to cast suspicion on him.
  paint: picture('paint', { x: 178, y: -385, scaleX: -1 }),
  forehead: area({ x: -122, y: -15, width: 140, height: 140 }),
  remark1: picture({ none: null, plea: 'plea', phew: 'phew', confession: 'confession' }, { x: -120, y: 155 }),
  remark2: picture({ none: null, objection: 'objection', genuine: 'genuine', touchUp: 'touchUp' }, { x: 132, y: 155 }),
});

/** "Which one is the real judge with the crescent?" Rub the left one's crescent away: it is only painted on. */
export class LevelKa6_39 extends KaLevel.on(scene) {
  openTouch() {
    const { judge1, judge2, moon1, moon2, forehead, remark1, remark2 } = this;
    this.decoy([judge1, judge2], (touch, judge) => {
      judge.runIfIdle(wobble(1));
      this.react(remark2, touch.over(moon2) ? 'genuine' : 'objection');
    });
    this.touch(forehead, 'lift', (touch) => {
      this.wrong(touch);
      this.react(remark1, 'phew');
    });
    const worry = () => {
      this.react(judge1, 'nervous');
      this.react(remark1, 'plea');
    };
    this.rubAway(moon1, { where: forehead, progress: worry }, () => {
      this.right(judge2, 2.6);
      judge1.run('caught', wait(1.3), 'hired', bob());
      for (const part of [judge2, moon2]) part.run(bob());
      judge2.picture = 'proud';
      remark1.run('confession', wait(1.3), 'none');
      remark2.run('none', wait(1.3), 'touchUp');
    });
  }
}
