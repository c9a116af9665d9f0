import { area, bob, layer, levelScene, meet, picture, pulse, SornLevel, set, wait } from '#kit';

const scene = levelScene('机器人唱个不停，让他清静一会儿', {
  bedroom: picture('bedroom', { y: -40 }),
  neighbour: picture(
    {
      suffering: 'neighbour',
      startled: 'neighbourStartled',
      relieved: 'neighbourRelieved',
      thrilled: 'neighbourThrilled',
    },
    { x: 135, y: -210, life: 'shiver' },
  ),
  robot: picture(
    { singing: 'girl', louder: 'robotLouder', muted: 'robotMuted' },
    { x: -25, y: -190, life: 'breathe' },
    {
      loudspeaker: picture('mouth', { y: -62, life: 'flicker' }),
      // From the loudspeaker up to its mouth.
      voice: area({ y: -10, width: 80, height: 180 }),
    },
  ),
  // What is seen of him above and below the robot's hand, in the robot's box.
  besideRobot: [area({ x: 100, y: -110, width: 32, height: 200 }), area({ x: 100, y: -341, width: 32, height: 150 })],
  song: picture({ loud: 'gorssip', silent: 'silence' }, { y: 130, life: 'float' }),
  louder: picture('louder', { x: 40, y: 236, active: false }),
  remark: picture(
    { none: null, notMe: 'notMe', onlyWords: 'onlyWords', best: 'praise', encore: 'encore' },
    { x: 165, y: 45 },
  ),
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
    const { neighbour, besideRobot, robot, loudspeaker, voice, song, louder, remark, knob, muteCross } = this;
    const startle = () => this.react(neighbour, 'startled');
    const singLouder = () => {
      this.react(robot, 'louder');
      song.runIfIdle(pulse(2));
      startle();
    };

    this.touch([neighbour, ...besideRobot], { silent: true }, startle);
    this.decoy([robot, song], 'tap', singLouder);
    this.drag(knob, {
      axis: 'y',
      within: ({ y }) => Math.abs(y) <= KNOB_RANGE,
      miss: 'stay',
      missed: () => {
        singLouder();
        if (knob.y < knob.startPos.y) this.showBriefly(louder);
      },
    });
    this.drag(muteCross, {
      to: [loudspeaker, voice],
      missed: () => {
        singLouder();
        if (meet(muteCross, song)) this.react(remark, 'onlyWords');
        else if (meet(muteCross, neighbour)) this.react(remark, 'notMe');
      },
      hit: () => {
        this.right(robot, 2.6);
        robot.adopt(muteCross);
        this.put(muteCross, loudspeaker, 0.25);
        loudspeaker.life = undefined;
        robot.run('muted', bob(3, 24));
        song.run('silent', wait(1.4), pulse(2));
        neighbour.run('relieved', set({ life: 'breathe' }), wait(1.4), 'thrilled', bob(3));
        remark.run('best', wait(1.4), 'encore');
      },
    });
  }
}
