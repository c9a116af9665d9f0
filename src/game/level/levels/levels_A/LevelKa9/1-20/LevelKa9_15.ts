import { area, hopBy, hopTo, KaLevel, levelScene, picture } from '#kit';

/** How far the net hangs below the middle of the board. */
const NET = 92;

const scene = levelScene('把球投进篮筐', {
  court: picture('court', { y: -20 }),
  ball_box_4: picture('ball_box_4', { x: 40, y: -70 }),
  hoop: area(
    { x: 40, y: 150, width: 200, height: 220, anchorY: 0.7 },
    { ball_box_2: picture('ball_box_2'), ball_box_1: picture('ball_box_1', { y: -48 }) },
  ),
  role: picture(['role_1', 'role_3', 'scored'], { x: -148, y: -200 }),
  caught: picture('ball', { x: 40, active: false }),
  ball_box_3: picture('ball_box_3', { x: 40, y: 150 - NET }),
  ball: picture('ball', { x: -130, y: -10, active: false }),
});

/** He can't throw any higher, so bring the hoop down. */
export class LevelKa9_15 extends KaLevel.on(scene) {
  openTouch() {
    const { hoop, ball_box_3: net, role, ball, caught } = this;
    let throwing = false;
    this.drag(hoop, {
      when: () => !throwing,
      axis: 'y',
      within: ({ y }) => y > -60 && y < 214,
      moved: () => {
        net.y = hoop.y - NET;
      },
      miss: 'stay',
    });
    this.touch(role, { when: () => !throwing }, (touch) => {
      throwing = true;
      role.picture = 'role_3';
      ball.active = true;
      const low = hoop.y < -50;
      ball.run(hopTo(low ? net : { x: 60, y: -280 }, 1, { height: 200, hops: 1 }), () => {
        ball.active = false;
        this.sendHome(ball);
        if (low) {
          role.picture = 'scored';
          caught.active = true;
          caught.y = net.y + 30;
          for (const thing of [caught, net]) thing.run(hopBy({}, 0.4, { height: 12, hops: 2 }));
          this.right(touch, 1.55);
          return;
        }
        role.picture = 'role_1';
        throwing = false;
        this.wrong(touch);
      });
    });
  }
}
