import { held, levelScene, type Node, picture, pointsAt, SornLevel, wobble } from '#kit';

const scene = levelScene('电视信号太差，快修好它', {
  bedroom: picture('bedroom', { y: -40 }),
  leftAerial: picture('aerials', { x: -14, y: 85, anchorY: 0, rotation: 345 }),
  rightAerial: picture('aerials', { x: 14, y: 85, anchorY: 0, rotation: 78 }),
  tv: picture(
    'tv',
    { y: -70 },
    {
      film: picture({ running: 'film', over: 'filmOver' }, { x: -27, y: 0 }),
      signal: picture({ one: 'signal1', two: 'signal2' }, { x: -27, y: 0 }),
    },
  ),
  auntie: picture(
    { cross: 'auntie', hopeful: 'auntieHopeful', crying: 'auntieCrying' },
    { x: -150, y: -290, life: 'breathe' },
  ),
  remark: picture({ finale: 'finale', slap: 'slap', half: 'half', over: 'over' }, { x: 70, y: -320, life: 'float' }),
});

/** The degrees that an aerial can lean to either side. */
const FURTHEST = 80;
/** The degrees by which each aerial must lean outwards, and those by which it may be off. */
const TUNED = 50;
const TOLERANCE = 10;

/** "The television's signal is bad. Mend it." Turn the two aerials into a wide V; slapping the set won't help. */
export class LevelSorn17_176 extends SornLevel.on(scene) {
  openTouch() {
    const { leftAerial, rightAerial, tv, film, signal, auntie, remark } = this;
    const aerials = [leftAerial, rightAerial];
    let turning: Node | undefined;
    const receive = () => {
      const tuned = aerials.filter((one) => pointsAt(one, one === leftAerial ? -TUNED : TUNED, TOLERANCE)).length;
      signal.opacity = 255 * (1 - tuned / aerials.length);
      if (tuned < aerials.length) {
        auntie.picture = tuned ? 'hopeful' : 'cross';
        remark.picture = tuned ? 'half' : 'finale';
        return;
      }
      film.picture = 'over';
      auntie.picture = 'crying';
      remark.picture = 'over';
      auntie.run(wobble(3, 5));
      this.right(tv);
    };

    signal.flip(['one', 'two'], { fps: 5, times: Infinity });
    this.touch(tv, { silent: true, afterWin: false }, () => {
      tv.runIfIdle(wobble(2, 2));
      this.react(remark, 'slap', 1.6);
    });
    this.touch(aerials, { on: 'press', silent: true }, (_touch, aerial) => {
      if (turning && turning !== aerial && held(turning)) return;
      turning = aerial;
      this.play('click');
    });
    for (const aerial of aerials)
      this.turn(aerial, {
        when: () => turning === aerial,
        within: (angle) => Math.abs(angle) <= FURTHEST,
        turned: receive,
      });
  }
}
