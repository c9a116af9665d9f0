import { area, hopTo, levelScene, meet, type Node, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('怎样把小鸟救出来？', {
  room: picture('room', { y: -40 }),
  table: picture('table', { y: -245 }),
  cageBack: picture('cageBack', { y: 30 }),
  bird: picture(
    { sad: 'bird', scared: 'birdScared', hopeful: 'birdHopeful', free: 'birdFree' },
    { y: -160, anchorY: 0, life: 'breathe' },
  ),
  cage: picture('cage', { y: 30 }),
  aroundCage: area({ y: 10, width: 510, height: 520 }),
  confetti: picture('confetti', { y: 10, active: false }),
  remark: picture({ stuck: 'stuck', sturdy: 'sturdy', dud: 'dud', almost: 'almost', free: 'free' }, { y: 165 }),
  bomb: picture('bomb', { x: -160, y: -370 }),
  hammer: picture('hammer', { y: -372 }),
  wrench: picture('wrench', { x: 160, y: -372 }),
});

const SMALLEST = 0.3;
/** At this scale or less the bird fits between the bars. */
const SLIM = 0.47;

/** "How do you rescue the bird?" Pinch it small with two fingers: no tool breaks the cage, but the bars have gaps. */
export class LevelSorn17_300 extends SornLevel.on(scene) {
  openTouch() {
    const { bird, cage, aroundCage, confetti, remark, bomb, hammer, wrench } = this;
    const batter = (tool: Node) => {
      this.react(bird, 'scared');
      this.react(remark, tool === bomb ? 'dud' : 'sturdy');
      if (tool === bomb) this.showBriefly(confetti);
      else cage.runIfIdle(wobble(2, 1));
    };
    const slipOut = () => {
      bird.picture = 'free';
      bird.z = 1;
      bird.run(hopTo({ x: 170, y: 170 }, 0.7, { height: 60, hops: 2 }));
      remark.picture = 'free';
      remark.position = { x: 95, y: 320 };
    };

    this.pinch(bird, {
      where: aroundCage,
      min: SMALLEST,
      max: 1,
      scaled: (scale) => {
        if (scale > SLIM) {
          bird.picture = scale < 1 ? 'hopeful' : 'sad';
          remark.picture = scale < 1 ? 'almost' : 'stuck';
          return;
        }
        this.right(bird);
        slipOut();
      },
    });
    this.decoy(aroundCage);
    this.drag([bomb, hammer, wrench], { missed: (_touch, tool) => meet(tool, cage) && batter(tool) });
  }
}
