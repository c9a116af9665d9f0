import { area, held, levelScene, type Node, picture, pointsAt, SornLevel, wait, wobble } from '#kit';

/** The red ball at the end of an aerial, where a hand takes it. */
const KNOB = { y: 220, width: 80, height: 60 };

const scene = levelScene('电视信号太差，快修好它', {
  livingRoom: picture('livingRoom', { y: -40 }),
  leftAerial: picture('aerials', { x: -14, y: 72, anchorY: 0, rotation: 350 }, { leftKnob: area(KNOB) }),
  rightAerial: picture('aerials', { x: 14, y: 72, anchorY: 0, rotation: 10 }, { rightKnob: area(KNOB) }),
  tv: picture(
    'tv',
    { y: -110 },
    {
      forecast: picture(
        {
          freezing: 'forecast',
          penguin: 'penguinChannel',
          thawing: 'forecastThawing',
          dizzy: 'forecastDizzy',
          sunny: 'forecastSunny',
          visited: 'forecastVisited',
        },
        { x: -33 },
      ),
      signal: picture({ one: 'signal1', two: 'signal2' }, { x: -33 }),
      subtitle: picture(
        {
          none: null,
          slap: 'slap',
          moreSnow: 'moreSnow',
          wider: 'wider',
          tooWide: 'tooWide',
          half: 'half',
          sunny: 'sunny',
          whereIsIt: 'whereIsIt',
        },
        { x: -33, y: -98 },
      ),
    },
  ),
  remote: picture('remote', { x: 150, y: -395, rotation: 64 }),
});

/** The degrees that an aerial can lean to either side. */
const FURTHEST = 80;
/** The degrees by which each aerial must lean outwards, and those by which it may be off, a finger's slip included. */
const TUNED = 50;
const TOLERANCE = 15;

/**
 * "The television's signal is bad. Mend it." The snow on the screen falls on the weatherman, who promises sunshine.
 * Turn the two aerials into a wide V; slapping the set won't help, and the remote finds only a penguin who likes the
 * snow. In the end he comes over from his channel and misses it.
 */
export class LevelSorn17_176 extends SornLevel.on(scene) {
  openTouch() {
    const { leftAerial, rightAerial, tv, remote, forecast, signal, subtitle } = this;
    const aerials = [leftAerial, rightAerial];
    let turning: Node | undefined;
    const leansOut = (aerial: Node, by: number, tolerance: number) =>
      pointsAt(aerial, aerial === leftAerial ? -by : by, tolerance);
    const isTuned = (aerial: Node) => leansOut(aerial, TUNED, TOLERANCE);
    const receive = (aerial: Node) => {
      const tuned = aerials.filter(isTuned).length;
      signal.opacity = 255 * (1 - tuned / 2);
      if (tuned < aerials.length) {
        forecast.picture = tuned ? 'thawing' : 'freezing';
        subtitle.picture = isTuned(aerial)
          ? 'half'
          : leansOut(aerial, FURTHEST, FURTHEST - TUNED)
            ? 'tooWide'
            : 'wider';
        return;
      }
      this.right(tv, 2.8);
      forecast.run('sunny', wait(1.2), 'visited');
      subtitle.run('sunny', wait(1.2), 'whereIsIt');
    };

    signal.flip(['one', 'two'], { fps: 5, times: Infinity });
    this.touch(tv, { silent: true }, () => {
      tv.runIfIdle(wobble(2, 2));
      this.react(forecast, 'dizzy');
      this.react(subtitle, 'slap');
    });
    // The other channel has even more snow, and likes it.
    const zap = () => {
      remote.runIfIdle(wobble(2, 6));
      this.react(forecast, 'penguin', 2.2);
      this.react(subtitle, 'moreSnow', 2.2);
      for (const aerial of aerials) aerial.runIfIdle(wobble(2, 2));
    };
    this.drag(remote, { tap: zap, miss: 'home', missed: zap });
    this.touch(aerials, { on: 'tap', silent: true }, () => tv.runIfIdle(wobble(2, 2)));
    this.touch(aerials, { on: 'press', silent: true }, (_touch, aerial) => {
      if (turning && turning !== aerial && held(turning)) return;
      turning = aerial;
      this.play('click');
    });
    for (const aerial of aerials)
      this.turn(aerial, {
        when: () => turning === aerial,
        within: (angle) => Math.abs(angle) <= FURTHEST,
        turned: () => receive(aerial),
      });
  }
}
