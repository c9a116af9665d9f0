import { area, bob, layer, levelScene, picture, pulse, SornLevel, wobble } from '#kit';

const scene = levelScene('她唱个不停，让男朋友清静一会儿', {
  park: picture('park', { y: -40 }),
  boyfriend: picture(
    { suffering: 'boyfriend', dizzy: 'boyfriendDizzy', delighted: 'boyfriendDelighted' },
    { x: 140, y: -185, life: 'shiver' },
  ),
  singer: picture(
    { singing: 'girl', louder: 'singerLouder', muted: 'singerMuted' },
    { x: -35, y: -180, life: 'breathe' },
    {
      mouth: picture('mouth', { y: 84, life: 'flicker' }),
      microphone: area({ x: 26, y: 30, width: 80, height: 80 }),
      voice: area({ x: 10, y: 60, width: 150, height: 160 }),
    },
  ),
  song: picture('gorssip', { x: 30, y: 150, life: 'float' }),
  louder: picture('louder', { x: 40, y: 240, active: false }),
  silence: picture('silence', { x: -20, y: 150, active: false, life: 'float' }),
  praise: picture('praise', { x: 115, y: 240, active: false }),
  volume: layer({ bar: picture('bar', { y: -30 }), knob: picture('bt', { y: 170 }) }, { x: -188, y: 0 }),
  muteCross: picture('wrong', { x: -185, y: -312, rotation: 12, life: 'sway' }),
});

/** The units by which the knob slides up and down from the middle of its bar. */
const KNOB_RANGE = 200;

/**
 * "She won't stop singing. Give her boyfriend some quiet." Stick the cross of the mute sign
 * onto her microphone: she sings on without a sound, and he likes it at last.
 */
export class LevelSorn17_204 extends SornLevel.on(scene) {
  openTouch() {
    const { boyfriend, singer, mouth, microphone, voice, song, louder, silence, praise, knob, muteCross } = this;
    const singLouder = () => {
      this.react(singer, 'louder');
      this.react(boyfriend, 'dizzy');
      song.run(pulse(2));
    };
    const mute = () => {
      singer.add(muteCross);
      this.put(muteCross, microphone, 0);
      for (const noise of [mouth, song]) noise.active = false;
      singer.picture = 'muted';
      silence.active = true;
      boyfriend.picture = 'delighted';
      boyfriend.life = 'breathe';
      boyfriend.run(bob(2, 30));
      praise.active = true;
      this.right(singer);
    };

    this.decoy([singer, song], 'tap', singLouder);
    this.drag(knob, {
      axis: 'y',
      within: ({ y }) => Math.abs(y) <= KNOB_RANGE,
      drop: () => {
        singLouder();
        if (knob.y < knob.startPos.y) this.showBriefly(louder);
      },
    });
    this.drag(muteCross, {
      to: voice,
      tap: (touch) => {
        this.wrong(touch, 'click');
        muteCross.run(wobble(3, 20));
      },
      hit: mute,
    });
  }
}
