import { bob, EarlySorn17Level, levelScene, meet, picture, pulse } from '#kit';

const scene = levelScene('学祖先钻木取火，怎样才能点着？', {
  cave: picture('cave', { y: -40 }),
  caveman: picture(
    { cold: 'man', coughing: 'manCoughing', hopeful: 'manHopeful', warm: 'manWarm', robbed: 'manRobbed' },
    { x: -130, y: -110, life: 'breathe' },
  ),
  bat: picture(
    { cold: 'bat', warm: 'batWarm', feasting: 'batFeasting' },
    { x: 150, y: 290, anchorY: 1, life: 'shiver' },
  ),
  log: picture('wood', { x: 70, y: -345 }),
  hat: picture('hat', { x: -130, y: 68 }),
  smoke: picture('smoke', { x: 70, y: -240, scale: 0, life: 'flicker' }),
  fire: picture('fire', { x: 70, y: -205, active: false, life: 'flicker' }),
  drill: picture('weapon', { x: 165, y: -205 }),
  cavemanSays: picture(
    { nothing: null, onlySmoke: 'onlySmoke', goOn: 'goOn', nearly: 'nearly', worthIt: 'worthIt', thanks: 'thanks' },
    { x: -95, y: 180 },
  ),
});

/** How many strokes of the drill light the straw. */
const STROKES = 8;
/** How many strokes make the bare log so hot that straw catches on it. */
const HOT = 6;

/**
 * "Drill for fire as our ancestors did. How does it catch?" Lay the straw hat on the log as tinder, and rub the drill
 * to and fro there, before or after. The bat comes for supper.
 */
export class LevelSorn17_127 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { caveman, bat, log, hat, smoke, fire, drill, cavemanSays } = this;
    let tinderLaid = false;
    let isHot = false;
    const layHat = () => this.put(hat, { x: log.x, y: log.y + 50 });
    const cough = () => {
      this.flash(smoke, { scale: 0.7 }, 0.5);
      caveman.runIfIdle(bob(3, 14));
      this.react(caveman, 'coughing');
      this.react(cavemanSays, 'onlySmoke', 2);
    };
    const smoulder = (share: number, wearsOff = false) => {
      smoke.scale = share;
      if (!wearsOff) {
        caveman.picture = 'hopeful';
        cavemanSays.picture = 'goOn';
      } else if (cavemanSays.picture === 'goOn') {
        caveman.picture = 'cold';
        cavemanSays.picture = 'nothing';
        this.react(cavemanSays, 'nearly', 3);
      }
    };

    this.decoy([caveman, log], 'tap');
    this.drag(hat, {
      to: log,
      hit: () => {
        tinderLaid = true;
        layHat();
        if (isHot) catchFire();
      },
      missed: () => {
        tinderLaid = false;
      },
    });
    this.drag(drill, {
      moved: () => {
        if (!tinderLaid && meet(drill, log)) cough();
      },
    });
    this.rub(drill, HOT, { over: log, axis: 'both', when: () => !tinderLaid, silent: true }, () => {
      isHot = true;
    });
    this.rub(drill, STROKES, { over: hat, axis: 'both', when: () => tinderLaid, progress: smoulder }, () =>
      catchFire(),
    );
    const catchFire = () => {
      drill.active = false;
      smoke.active = false;
      fire.active = true;
      caveman.picture = 'warm';
      bat.picture = 'warm';
      bat.life = 'sway';
      cavemanSays.picture = 'worthIt';
      this.right(fire, 3);
      this.after(1.3, () => {
        caveman.picture = 'robbed';
        caveman.run(bob(1, 20));
        bat.picture = 'feasting';
        bat.run(pulse());
        cavemanSays.picture = 'thanks';
        cavemanSays.position = { x: -45, y: 262 };
      });
      layHat();
    };
  }
}
