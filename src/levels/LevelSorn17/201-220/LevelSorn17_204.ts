import { area, bob, isTap, layer, levelScene, picture, pulse, SornLevel, wobble } from '#kit';

const scene = levelScene('机器人唱个不停，让他清静一会儿', {
  bedroom: picture('bedroom', { y: -40 }),
  neighbour: picture(
    {
      suffering: 'neighbour',
      startled: 'neighbourStartled',
      relieved: 'neighbourRelieved',
      thrilled: 'neighbourThrilled',
    },
    { x: 162, y: -210, life: 'shiver' },
  ),
  robot: picture(
    { singing: 'girl', louder: 'robotLouder', muted: 'robotMuted' },
    { x: -25, y: -190, life: 'breathe' },
    {
      loudspeaker: picture('mouth', { y: -62, life: 'flicker' }),
      voice: area({ y: -40, width: 190, height: 240 }),
    },
  ),
  song: picture('gorssip', { x: 20, y: 110, life: 'float' }),
  louder: picture('louder', { x: 40, y: 215, active: false }),
  silence: picture('silence', { x: -60, y: 120, active: false, life: 'float' }),
  praise: picture({ best: 'praise', encore: 'encore' }, { x: 170, y: 45, active: false }),
  volume: layer({ bar: picture('bar', { y: -30 }), knob: picture('bt', { y: 170 }) }, { x: -188, y: 0 }),
  muteCross: picture('wrong', { x: -185, y: -312, rotation: 12, life: 'sway' }),
});

/** The units by which the knob slides up and down from the middle of its bar. */
const KNOB_RANGE = 200;

/**
 * "The robot won't stop singing. Give him some quiet." Stick the cross of the mute sign onto its loudspeaker: it sings
 * on without a sound, and he likes it at last.
 */
export class LevelSorn17_204 extends SornLevel.on(scene) {
  openTouch() {
    const { neighbour, robot, loudspeaker, voice, song, louder, silence, praise, knob, muteCross } = this;
    const singLouder = () => {
      this.react(robot, 'louder');
      this.react(neighbour, 'startled');
      song.run(pulse(2));
    };
    const mute = () => {
      robot.adopt(muteCross);
      this.put(muteCross, loudspeaker, 0.25);
      loudspeaker.life = undefined;
      song.active = false;
      robot.picture = 'muted';
      silence.active = true;
      neighbour.picture = 'relieved';
      neighbour.life = 'breathe';
      robot.run(bob(3, 24));
      praise.active = true;
      this.right(robot, 2.6);
      this.after(1.4, () => {
        praise.picture = 'encore';
        neighbour.picture = 'thrilled';
        neighbour.run(bob(3));
        silence.run(pulse(2));
      });
    };

    this.decoy([robot, song], 'tap', singLouder);
    // It won't be pulled out of the room either.
    this.touch(robot, { on: 'lift', silent: true }, ({ event }) => {
      if (!isTap(event)) singLouder();
    });
    this.drag(knob, {
      axis: 'y',
      within: ({ y }) => Math.abs(y) <= KNOB_RANGE,
      drop: () => {
        singLouder();
        if (knob.y < knob.startPos.y) this.showBriefly(louder);
      },
    });
    this.drag(muteCross, {
      to: [voice, song],
      // It hangs loose.
      tap: () => {
        this.play('click');
        muteCross.run(wobble(3, 20));
      },
      hit: mute,
    });
  }
}
