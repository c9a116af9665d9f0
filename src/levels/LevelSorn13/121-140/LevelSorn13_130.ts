import {
  area,
  bob,
  fadeTo,
  forgetStrokes,
  levelScene,
  meet,
  picture,
  place,
  Sorn13Level,
  Strokes,
  set,
  show,
} from '#kit';

const scene = levelScene('山洞里好冷，快弄点火出来', {
  cave: picture('cave', { y: -40 }),
  hollow: picture('hollow', { x: 170, y: 70 }),
  eyes: picture('eyes', { x: 170, y: 90, life: 'shiver' }),
  bear: picture('bear', { x: 138, y: -60, active: false, life: 'breathe' }),
  man: picture(
    { freezing: 'man', hoping: 'manHoping', shrugging: 'manShrugging', cheering: 'manCheering' },
    { x: -110, y: 10, life: 'shiver' },
  ),
  speech: picture(
    { none: null, match: 'burnt', fan: 'noFire', hammer: 'noNail', warm: 'warm', bear: 'hotpot' },
    { x: -50, y: 245 },
  ),
  wood: picture('wood', { x: 70, y: -245 }),
  smoke: picture('smoke', { x: 130, y: -130, scale: 0, life: 'float' }),
  fire: picture('fire', { x: 70, y: -130, active: false, life: 'flicker' }),
  weapon: picture(
    'weapon',
    { x: 70, y: -115 },
    { sign: area({ y: 84, width: 172, height: 62 }), post: area({ y: -30, width: 30, height: 165 }) },
  ),
  spark: picture('spark', { x: 70, y: -215, active: false, life: 'flicker' }),
  scorched: picture('scorched', { x: -118, y: -248, rotation: -8, active: false }),
  fan: picture('fan', { x: -175, y: -375 }),
  hammer: picture('hammer', { x: 10, y: -375 }),
  match: picture('match', { x: 175, y: -375 }),
});

const TURNS = 10;
/** The first movement and all turns. */
const STROKES = 1 + TURNS;
/** The share of the turns from which the wood glows. */
const GLOW = 0.5;

/**
 * "It's cold in the cave. Get some fire." Rub the post of the hotpot sign to and fro on the wood: the match is a burnt
 * one. Somebody in the dark has been waiting for the hotpot.
 */
export class LevelSorn13_130 extends Sorn13Level.on(scene) {
  openTouch() {
    const { eyes, bear, man, speech, wood, smoke, fire, weapon, spark, scorched, fan, hammer, match } = this;
    const strokes = new Strokes();
    const smoulder = () => {
      const share = Math.max(0, strokes.count - 1) / TURNS;
      smoke.scale = share;
      spark.active = share >= GLOW;
      man.picture = spark.active ? 'hoping' : 'freezing';
    };
    const shrug = () => this.react(man, 'shrugging');

    this.touch(eyes, { silent: true }, () => this.flash(eyes, { scaleY: 0.1 }, 0.2));
    this.decoy(wood, shrug);
    this.drag([fan, hammer, match], {
      miss: 'home',
      missed: (_touch, tool) => {
        this.react(speech, tool === fan ? 'fan' : tool === hammer ? 'hammer' : 'match');
        shrug();
      },
    });
    this.drag(weapon, {
      within: 'middle',
      oneFinger: true,
      moved: (touch) => {
        if (!strokes.add(touch.event)) return;
        // A turn beside the wood lets it cool down. There is much air beside the post.
        if (!weapon.children.some((part) => meet(part, wood))) strokes.count = 1;
        smoulder();
        if (strokes.count < STROKES) return;
        this.right(fire, 2);
        fire.active = true;
        smoke.active = spark.active = false;
        weapon.run(fadeTo(0, 0.2));
        scorched.run(show(), bob(1, 60));
        man.run('cheering', set({ life: 'breathe' }));
        // Whoever was freezing in the dark comes to the fire too.
        eyes.active = false;
        bear.run(show(), bob());
        speech.run(place({ x: 145, y: 205 }), 'bear');
      },
      miss: 'home',
      missed: () => this.react(speech, 'warm'),
    });
    forgetStrokes(this, weapon, strokes, STROKES, smoulder);
  }
}
