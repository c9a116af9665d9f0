import { bob, fadeTo, forgetStrokes, levelScene, meet, picture, Sorn13Level, Strokes, wait, wobble } from '#kit';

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
    { none: null, match: 'burnt', fan: 'noFire', hammer: 'noNail', warm: 'warm', bear: 'meToo' },
    { x: -50, y: 245 },
  ),
  birthday: picture('birthday', { x: 125, y: 215, active: false }),
  wood: picture('wood', { x: 70, y: -245 }),
  smoke: picture('smoke', { x: 130, y: -130, scale: 0, life: 'float' }),
  fire: picture('fire', { x: 70, y: -130, active: false, life: 'flicker' }),
  weapon: picture('weapon', { x: 70, y: -115 }),
  spark: picture('spark', { x: 70, y: -215, active: false, life: 'flicker' }),
  scorched: picture('scorched', { x: -118, y: -248, rotation: -8, active: false }),
  fan: picture('fan', { x: -175, y: -375 }),
  hammer: picture('hammer', { x: 10, y: -375 }),
  match: picture({ fresh: 'match', lit: 'matchLit', burnt: 'matchBurnt' }, { x: 175, y: -375 }),
  puff: picture('puff', { x: 150, y: 0, active: false }),
});

const TURNS = 6;
/** The first movement and all turns. */
const STROKES = 1 + TURNS;
/** The share of the turns from which the wood glows. */
const GLOW = 0.5;

/** Where the match burns for a moment: on the log, under the eyes in the dark. */
const STRUCK = { x: 165, y: -150 };

/**
 * "It's cold in the cave. Get some fire." Rub the post of the sign "no fires" to and fro on the wood. The match is the
 * trap: somebody in the dark takes it for a birthday candle and blows it out.
 */
export class LevelSorn13_130 extends Sorn13Level.on(scene) {
  openTouch() {
    const { eyes, bear, man, speech, birthday, wood, smoke, fire, weapon, spark, scorched, fan, hammer, match, puff } =
      this;
    const strokes = new Strokes();
    const smoulder = () => {
      const share = Math.max(0, strokes.count - 1) / TURNS;
      smoke.scale = share;
      if (spark.active === share >= GLOW) return;
      spark.active = share >= GLOW;
      man.picture = spark.active ? 'hoping' : 'freezing';
    };
    const shrug = () => this.react(man, 'shrugging');

    this.touch(eyes, { silent: true }, () => this.flash(eyes, { scaleY: 0.1 }, 0.2));
    this.decoy(wood, shrug);
    this.drag([fan, hammer], {
      miss: 'home',
      missed: (_touch, tool) => {
        this.react(speech, tool === fan ? 'fan' : 'hammer');
        shrug();
      },
    });
    const strike = () => {
      if (match.picture === 'burnt') {
        this.react(speech, 'match');
        shrug();
        this.sendHome(match);
        return;
      }
      this.put(match, STRUCK, 0.2);
      match.picture = 'lit';
      this.react(man, 'hoping', 0.9);
      match.run(wait(0.9), () => {
        match.picture = 'burnt';
        if (this.gameOver) return;
        this.showBriefly(puff, 0.7);
        this.showBriefly(birthday, 2.5);
        eyes.runIfIdle(wobble());
        shrug();
        this.after(0.9, () => this.sendHome(match));
      });
    };
    this.drag(match, { when: () => !match.busy, tap: strike, drop: strike });
    this.drag(weapon, {
      within: 'middle',
      oneFinger: true,
      moved: (touch) => {
        if (!strokes.add(touch.event)) return;
        // A turn beside the wood lets it cool down.
        if (!meet(weapon, wood)) strokes.count = 1;
        smoulder();
        if (strokes.count < STROKES) return;
        this.right(fire, 2);
        match.active = match.picture !== 'lit';
        // Whoever was freezing in the dark comes to the fire too.
        eyes.active = false;
        bear.active = true;
        bear.run(bob());
        speech.picture = 'bear';
        speech.position = { x: 145, y: 205 };
        smoke.active = false;
        spark.active = false;
        fire.active = true;
        weapon.run(fadeTo(0, 0.2));
        scorched.active = true;
        scorched.run(bob(1, 60));
        man.picture = 'cheering';
        man.life = 'breathe';
      },
      miss: 'home',
      missed: () => this.react(speech, 'warm'),
    });
    forgetStrokes(this, weapon, strokes, STROKES, smoulder);
  }
}
