import { area, bob, levelScene, meet, moveTo, picture, SornLevel, scaleTo, together } from '#kit';

const scene = levelScene('妹妹又冷又饿地跟着哥哥，他撒的面包屑后来去哪儿了？', {
  road: picture('road', { y: -40 }),
  brother: picture({ strolling: 'brother', shocked: 'brotherShocked' }, { x: 112, y: 30, life: 'breathe' }),
  sparrow: picture({ sly: 'sparrow', offended: 'sparrowOffended' }, { x: -135, y: 5, life: 'breathe' }),
  sister: picture(
    { freezing: 'sister', innocent: 'sisterInnocent', chewing: 'sisterChewing' },
    { x: -115, y: -285, life: 'shiver' },
  ),
  mouth: area({ x: -115, y: -275, width: 130, height: 130 }),
  crumbs: picture('bread', { x: 95, y: -225 }),
  notMe: picture('notMe', { x: -60, y: 125, active: false }),
  proof: picture('proof', { x: -70, y: -105, active: false }),
  more: picture('more', { x: -60, y: -105, active: false }),
});

/**
 * "Cold and hungry, she follows her brother. What became of the crumbs that he dropped?" Drag them to her mouth: she ate
 * the trail. The sparrow only looks guilty.
 */
export class LevelSorn17_215 extends SornLevel.on(scene) {
  openTouch() {
    const { road, brother, sparrow, sister, mouth, crumbs, notMe, proof, more } = this;
    const blameSparrow = () => {
      this.react(sparrow, 'offended');
      this.showBriefly(notMe);
      sparrow.run(bob(3, 40));
    };

    this.decoy(road, 'tap', (touch) => {
      if (touch.over(sparrow)) blameSparrow();
    });
    this.touch(sister, { silent: true, afterWin: false }, () => {
      this.react(sister, 'innocent');
      this.showBriefly(proof);
    });
    this.drag(crumbs, {
      to: mouth,
      afterWin: false,
      miss: (touch) => {
        if (meet(crumbs, sparrow)) blameSparrow();
        this.reject(touch, crumbs);
      },
      hit: () => {
        this.right();
        crumbs.run(together(moveTo(mouth, 0.2), scaleTo(0, 0.2)));
        sister.picture = 'chewing';
        sister.life = 'breathe';
        brother.picture = 'shocked';
        notMe.active = false;
        proof.active = false;
        more.active = true;
      },
    });
  }
}
