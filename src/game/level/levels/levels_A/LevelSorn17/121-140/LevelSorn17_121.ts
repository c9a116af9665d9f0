import { EarlySorn17Level, eased, hopTo, levelScene, meet, middleOf, moveTo, picture } from '#kit';

const scene = levelScene('遇到大熊跑不掉，怎么躲过去？', {
  forest: picture('forest', { y: -40 }),
  bear: picture(
    { looming: 'bear', laughing: 'bearLaughing', puzzled: 'bearPuzzled' },
    { x: 78, y: 5, life: 'breathe' },
  ),
  man: picture({ trembling: 'man1', lying: 'man2' }, { x: -145, y: -225, life: 'shiver' }),
  stars: picture('stars', { x: -150, y: -245, active: false, life: 'float' }),
  bearSays: picture({ threat: 'threat', tickles: 'tickles', boring: 'boring' }, { x: -90, y: 245, life: 'float' }),
  tooTense: picture('tooTense', { x: -125, y: 5, active: false }),
  cone: picture('stone', { x: 150, y: -360 }),
});

/** Where the cone is swung back to, and where it meets the helmet. */
const SWUNG = { x: -20, y: 90 };
const HELMET = { x: -120, y: -15 };

/**
 * "There is no running from the bear. How does he get by?" Drop the pine cone on the man's own helmet: it is his cue
 * to faint, and the bear only chases those who stand.
 */
export class LevelSorn17_121 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { bear, man, stars, bearSays, tooTense, cone } = this;
    const laugh = () => {
      this.flash(bear, { picture: 'laughing' }, 1.4, { restart: true });
      this.flash(bearSays, { picture: 'tickles' }, 1.4, { restart: true });
    };
    const faint = () => {
      man.picture = 'lying';
      man.life = 'breathe';
      stars.active = true;
      tooTense.active = false;
      bear.picture = 'puzzled';
      bearSays.picture = 'boring';
      this.showTick();
    };

    this.decoy(bear, 'tap', laugh);
    this.decoy(man, 'tap', () => this.flash(tooTense, { active: true }, 1.8, { restart: true }));
    this.drag(cone, {
      within: 'middle',
      afterWin: false,
      to: man,
      by: () => middleOf(cone, 0.6),
      miss: () => {
        if (meet(cone, bear)) laugh();
      },
      hit: () => {
        this.win();
        cone.run(
          moveTo(SWUNG, 0.1),
          eased(moveTo(HELMET, 0.3), 'backIn'),
          faint,
          hopTo({ x: 190, y: -375 }, 0.3, { height: 100, hops: 1 }),
        );
      },
    });
  }
}
