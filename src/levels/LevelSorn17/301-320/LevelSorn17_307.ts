import { bob, counter, hopTo, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('杯子下面的骰子一共几点？', {
  table: picture('table', { y: 60 }),
  fox: picture(
    { sly: 'fox', laughing: 'foxLaughing', caught: 'foxCaught', beaten: 'foxBeaten' },
    { x: -135, y: 45, life: 'breathe' },
  ),
  lowerDice: [picture('dice1', { x: 58, y: -150 }), picture('dice3', { x: 142, y: -150 })],
  topDie: picture('dice2', { x: 100, y: -70 }),
  mouse: picture({ asleep: 'mouse', awake: 'mouseAwake' }, { x: 100, y: 2, life: 'breathe' }),
  // The anchor lies a little above the rim: the cup counts as lifted as soon as the top die peeps out.
  cup: picture('cup', { x: 100, y: -160, anchorY: 0.2 }),
  sweets: picture('sweets', { x: -160, y: -178, life: 'sway' }),
  noGuessing: picture('noGuessing', { x: -15, y: 215, active: false }),
  miscounted: picture('miscounted', { x: -35, y: 215, active: false }),
  total: counter(),
});

const PIPS = 9;
/** How far above the top die the cup must be, in units. */
const CLEARANCE = 35;
/** The cup's highest place. */
const HIGHEST = 140;

/** "What is the total of the dice under the cup?" Lift it high and answer 9: a third die lies on the other two. */
export class LevelSorn17_307 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, topDie, mouse, cup, sweets, noGuessing, miscounted, total } = this;
    const lifted = () => cup.y >= topDie.y + CLEARANCE;

    this.drag(cup, {
      axis: 'y',
      within: ({ y }) => y >= cup.startPos.y && y <= HIGHEST,
      tap: 'nothing',
      miss: 'stay',
      moved: () => {
        fox.picture = lifted() ? 'caught' : 'sly';
      },
    });
    this.answer(total, PIPS, {
      fits: lifted,
      solved: () => {
        if (fox.picture === 'beaten') return;
        this.put(cup, { y: HIGHEST });
        fox.picture = 'beaten';
        mouse.picture = 'awake';
        noGuessing.active = false;
        miscounted.active = false;
        sweets.run(hopTo({ x: -60 }, 0.6, { height: 90, hops: 2 }));
      },
      missed: () => {
        fox.runIfIdle(bob());
        this.react(fox, 'laughing');
        noGuessing.active = false;
        miscounted.active = false;
        this.showBriefly(lifted() ? miscounted : noGuessing);
      },
    });
  }
}
