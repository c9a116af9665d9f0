/*
 * Runs the puzzle in which the girl learns what she is facing once the glasses are dropped on her
 * eyes. The scene gives each state a short name and ties it to a drawing, and `openTouch` wires
 * three decoys and one drag to the scene's members. The drop starts sequences on several members
 * at once, and these keep together only through their waits.
 */
import { area, hide, hopBy, KaLevel, levelScene, moveTo, picture, place, wait, wobble } from '#kit';

const scene = levelScene('怎样让小红帽发现危险？', {
  cottage: picture('cottage', { y: -40 }),
  clock: picture('clock', { x: -175, y: -15 }),
  wolf: picture(
    { sly: 'wolf', innocent: 'wolfInnocent', blurry: 'wolfBlurry', charmed: 'wolfCharmed' },
    { x: 112, y: -120, life: 'breathe' },
  ),
  girl: picture(
    { chatting: 'girl', puzzled: 'girlPuzzled', shocked: 'girlShocked' },
    { x: -85, y: -262, life: 'breathe' },
  ),
  eyes: area({ x: -85, y: -218, width: 40, height: 10 }),
  remark: picture({ greeting: 'greeting', chime: 'chime', fluffy: 'fluffy', alarm: 'alarm' }, { x: -85, y: -25 }),
  glasses: picture('grass', { x: 114, y: -60 }),
  wolfSays: picture({ nothing: null, longSighted: 'longSighted', where: 'groping', tall: 'tall' }, { x: 135, y: 130 }),
});

/** How far the girl hops away from the wolf, in units. */
const GETAWAY = 230;
/**
 * Its y is the wolf's own starting height, so the wolf slides sideways from x 112 to -62 and stops
 * to the right of the clock at -175.
 */
const AT_THE_CLOCK = { x: -62, y: -120 };

/**
 * "How does Little Red Riding Hood notice the danger?" Give her the wolf's glasses: she is greeting the clock. Without
 * them, the wolf greets it too.
 */
export class LevelKa9_100 extends KaLevel.on(scene) {
  openTouch() {
    const { clock, wolf, girl, eyes, remark, glasses, wolfSays } = this;
    this.decoy(clock, () => {
      clock.runIfIdle(wobble(2, 3));
      this.react(remark, 'chime');
    });
    this.decoy(girl, () => this.react(girl, 'puzzled'));
    this.decoy(wolf, () => {
      this.react(wolf, 'innocent');
      this.react(remark, 'fluffy');
    });
    this.drag(glasses, {
      to: eyes,
      missed: () => this.react(wolfSays, 'longSighted'),
      hit: () => {
        this.put(glasses, eyes);
        this.right(glasses, 2.6);
        girl.picture = 'shocked';
        // The girl and the glasses get the same wait and the same hops, so the glasses stay on her
        // face on the way from x -85 to 145. Change one without the other and they drift apart.
        for (const one of [girl, glasses]) one.run(wait(0.9), hopBy({ x: GETAWAY }, 0.5, { height: 60, hops: 2 }));
        remark.run('alarm', wait(0.9), hide());
        wolf.run('blurry', wobble(4, 4));
        wolf.run(wait(0.9), moveTo(AT_THE_CLOCK, 0.5), 'charmed');
        // The times follow the wolf's: the question goes at 0.9 seconds, when he sets off, and the
        // greeting comes at 0.9 + 0.5 = 1.4, when he reaches the clock. The bubble is moved while
        // it is empty, so the jump isn't seen.
        wolfSays.run('where', wait(0.9), 'nothing', wait(0.5), place({ x: 0, y: 165 }), 'tall');
      },
    });
  }
}
