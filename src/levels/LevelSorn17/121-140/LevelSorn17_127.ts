/*
 * Lighting a fire in a cave takes two finger actions in a fixed order. First the hat is dragged
 * onto the log, then the drill is rubbed over it until enough strokes have gathered. Until the hat
 * lies there, the drill on the log gives only a cough and a puff of smoke. The scene names the
 * pictures of each thing, and the closures in openTouch switch between them.
 */
import { bob, EarlySorn17Level, levelScene, meet, picture, place, pulse, set, wait } from '#kit';

const scene = levelScene('学祖先钻木取火，怎样才能点着？', {
  cave: picture('cave', { y: -40 }),
  caveman: picture(
    { cold: 'man', coughing: 'manCoughing', hopeful: 'manHopeful', warm: 'manWarm', robbed: 'manRobbed' },
    { x: -130, y: -110, life: 'breathe' },
  ),
  bat: picture(
    { cold: 'bat', warm: 'batWarm', feasting: 'batFeasting' },
    { x: 128, y: 300, anchorY: 1, life: 'shiver' },
  ),
  log: picture('wood', { x: 70, y: -345 }),
  hat: picture('hat', { x: -130, y: 68 }),
  smoke: picture('smoke', { x: 70, y: -240, scale: 0, life: 'flicker' }),
  fire: picture('fire', { x: 70, y: -205, active: false, life: 'flicker' }),
  drill: picture('weapon', { x: 165, y: -205 }),
  cavemanSays: picture(
    {
      nothing: null,
      onlySmoke: 'onlySmoke',
      notMyBeard: 'notMyBeard',
      goOn: 'goOn',
      nearly: 'nearly',
      worthIt: 'worthIt',
      thanks: 'thanks',
    },
    { x: -95, y: 180 },
  ),
});

/** How many strokes of the drill light the straw. */
const STROKES = 13;

/**
 * "Drill for fire as our ancestors did. How does it catch?" Lay the straw hat on the log as tinder, and rub the drill
 * to and fro there. The bat comes for supper.
 */
export class LevelSorn17_127 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { caveman, bat, log, hat, smoke, fire, drill, cavemanSays } = this;
    // Worked out from the positions at each call, not remembered. Coughing needs it false and
    // rubbing needs it true, so one movement of the drill can't count as both.
    const tinderLaid = () => meet(hat, log);
    const cough = () => {
      this.flash(smoke, { scale: 0.7 }, 0.5);
      caveman.runIfIdle(bob(3, 14));
      this.react(caveman, 'coughing');
      this.react(cavemanSays, 'onlySmoke', 2);
    };
    const smoulder = (share: number, wearsOff = false) => {
      // The smoke starts at scale 0, so the share alone makes it visible. A share of 0.5 gives
      // half-size smoke and 'goOn', 0.7 gives 'nearly'. Progress that wears off says 'nearly' at
      // any share and raises no hope.
      smoke.scale = share;
      if (!wearsOff) this.react(caveman, 'hopeful');
      this.react(cavemanSays, wearsOff || share > 0.6 ? 'nearly' : 'goOn', 3);
    };

    this.decoy(log, 'tap');
    this.decoy(caveman, 'tap', () => {
      this.react(caveman, 'coughing', 2);
      this.react(cavemanSays, 'notMyBeard', 2);
    });
    this.touch(bat, { silent: true }, () => bat.runIfIdle(bob()));
    this.drag(hat, { to: log, hit: () => this.put(hat, { x: log.x, y: log.y + 50 }) });
    this.drag(drill, { moved: () => !tinderLaid() && meet(drill, log) && cough() });
    this.rub(drill, STROKES, { over: hat, when: tinderLaid, progress: smoulder }, () => {
      this.right(fire, 3);
      for (const thing of [drill, smoke]) thing.active = false;
      fire.active = true;
      // The three runs wait the same 1.3, so the empty stick, the feasting bat and its thanks
      // appear together.
      caveman.run('warm', wait(1.3), 'robbed', bob(1, 20));
      bat.run('warm', set({ life: 'sway' }), wait(1.3), 'feasting', pulse());
      cavemanSays.run('worthIt', wait(1.3), place({ x: -78, y: 228 }), 'thanks');
    });
  }
}
