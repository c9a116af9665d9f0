import { covers, forever, hopBy, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('皇帝的新装快被说穿了，怎么办？', {
  road: picture('road', { y: -15 }),
  emperor: picture({ posing: 'emperor', waving: 'emperorWaving' }, { x: 70, y: 134 }),
  boy: picture('boy', { x: -133, y: -220 }),
  truth: picture('bubble', { x: -115, y: -90 }),
  complaint: picture('complaint', { x: -72, y: -32, active: false }),
  crowd: picture(
    { watching: 'crowd', whistling: 'crowdWhistling' },
    { x: 74, y: -220 },
    { hush: picture('hush', { x: -22, y: 138 }) },
  ),
});

/**
 * "The truth about the emperor's new clothes is about to come out. What now?" Drag the crowd in front of the boy: he
 * can't tell what he can't see.
 */
export class LevelSorn17_257 extends SornLevel.on(scene) {
  openTouch() {
    const { road, emperor, boy, truth, complaint, crowd, hush } = this;
    this.decoy([emperor, boy]);
    this.drag(crowd, {
      axis: 'x',
      within: 'middle',
      fits: () => covers(crowd, boy),
      miss: 'stay',
      hit: () => {
        truth.active = false;
        complaint.active = true;
        // The boy keeps jumping, so that his hair shows above the crowd.
        boy.y += 50;
        boy.run(forever(hopBy({}, 0.5, { height: 30, hops: 1 })));
        this.put(crowd, { x: -92 });
        hush.active = false;
        crowd.picture = 'whistling';
        emperor.picture = 'waving';
        this.right(road);
      },
    });
  }
}
