import { area, bob, levelScene, meet, moveTo, picture, SornLevel, scaleTo, together, wait } from '#kit';

const scene = levelScene('哥哥撒的面包屑后来去了哪儿？把它送到那儿去', {
  road: picture('road', { y: -40 }),
  brother: picture(
    { strolling: 'brother', shocked: 'brotherShocked', robbed: 'brotherRobbed' },
    { x: 75, y: 95, life: 'breathe' },
  ),
  stump: picture('stump', { x: -140, y: 5 }),
  sparrow: picture(
    { sly: 'sparrow', offended: 'sparrowOffended', cleared: 'sparrowCleared', thief: 'sparrowThief' },
    { x: -140, y: 95, life: 'breathe' },
  ),
  sister: picture(
    { freezing: 'sister', innocent: 'sisterInnocent', chewing: 'sisterChewing' },
    { x: -105, y: -300, life: 'shiver' },
  ),
  mouth: area({ x: -105, y: -265, width: 130, height: 130 }),
  rumble: picture('rumble', { x: -20, y: -345, rotation: -12, life: 'shiver' }),
  crumbs: picture('bread', { x: 115, y: -215 }),
  notMe: picture('notMe', { x: -140, y: 222, active: false }),
  proof: picture('proof', { x: -60, y: -130, active: false }),
  more: picture('more', { x: -60, y: -130, active: false }),
  thisTime: picture('thisTime', { x: -130, y: 125, active: false }),
});

/**
 * "Where did the crumbs that her brother dropped end up? Take them there." Drag them to the hungry sister's mouth: she
 * ate the trail. The sparrow only looks guilty.
 */
export class LevelSorn17_215 extends SornLevel.on(scene) {
  openTouch() {
    const { road, brother, sparrow, sister, mouth, rumble, crumbs, notMe, proof, more, thisTime } = this;
    const blameSparrow = () => {
      this.react(sparrow, 'offended');
      this.showBriefly(notMe);
      sparrow.run(bob(3, 40));
    };
    const blameSister = () => {
      this.react(sister, 'innocent');
      this.showBriefly(proof);
    };

    this.decoy(road, 'tap', (touch) => {
      if (touch.over(sparrow)) blameSparrow();
      else if (touch.over(brother)) {
        this.react(brother, 'shocked');
        brother.runIfIdle(bob(1, 40));
      }
    });
    const eat = () => {
      this.right(undefined, 2.8);
      crumbs.run(together(moveTo(mouth, 0.2), scaleTo(0, 0.2)));
      sister.picture = 'chewing';
      sister.life = 'breathe';
      sister.run(bob(3, 25));
      brother.picture = 'shocked';
      brother.run(bob(1, 70));
      sparrow.picture = 'cleared';
      rumble.active = false;
      more.active = true;
      // Whoever was blamed for nothing now earns the blame.
      sparrow.run(
        wait(1.3),
        moveTo({ x: 115, y: 150 }, 0.3),
        () => {
          more.active = false;
          sparrow.picture = 'thief';
          brother.picture = 'robbed';
          thisTime.active = true;
        },
        moveTo({ x: -135, y: 245 }, 0.4),
      );
    };
    this.drag(crumbs, { to: mouth, missed: () => meet(crumbs, sparrow) && blameSparrow(), hit: eat });
    // She may come to the crumbs as well.
    this.drag(sister, {
      to: crumbs,
      tap: (touch) => {
        this.wrong(touch, 'click');
        blameSister();
      },
      miss: 'home',
      hit: () => {
        eat();
        this.sendHome(sister, 0.2);
      },
    });
  }
}
