import { layer, levelScene, picture, pulse, SornLevel, scaleTo, wobble } from '#kit';

const scene = levelScene('她唱个不停，让男朋友清静一会儿', {
  park: picture('park', { y: -40 }),
  boyfriend: picture(
    { suffering: 'boyfriend', dizzy: 'boyfriendDizzy', asleep: 'boyfriendAsleep' },
    { x: 140, y: -185, life: 'shiver' },
  ),
  singer: picture(
    { singing: 'girl', louder: 'singerLouder', muted: 'singerMuted' },
    { x: -35, y: -180, life: 'breathe' },
    { mouth: picture('mouth', { y: 84, life: 'flicker' }) },
  ),
  song: picture('gorssip', { x: 30, y: 150, life: 'float' }),
  louder: picture('louder', { x: 40, y: 240, active: false }),
  hum: picture('hum', { x: 10, y: 135, active: false }),
  zzz: picture('zzz', { x: 190, y: 85, active: false, life: 'float' }),
  volume: layer({ bar: picture('bar', { y: -30 }), knob: picture('bt', { y: 170 }) }, { x: -188, y: 0 }),
  muteCross: picture('wrong', { x: -185, y: -312, rotation: 12, life: 'sway' }),
});

/** The units by which the knob slides up and down from the middle of its bar. */
const KNOB_RANGE = 200;

/** "She won't stop singing. Give her boyfriend some quiet." Stick the cross of the mute sign onto her mouth. */
export class LevelSorn17_204 extends SornLevel.on(scene) {
  openTouch() {
    const { boyfriend, singer, mouth, song, louder, hum, zzz, knob, muteCross } = this;
    const singLouder = () => {
      this.react(singer, 'louder');
      this.react(boyfriend, 'dizzy');
      song.run(pulse(2));
    };
    const mute = () => {
      singer.add(muteCross);
      this.put(muteCross, mouth, 0);
      muteCross.run(scaleTo(0.7, 0.1));
      for (const noise of [mouth, song]) noise.active = false;
      singer.picture = 'muted';
      hum.active = true;
      boyfriend.picture = 'asleep';
      boyfriend.life = 'breathe';
      zzz.active = true;
      this.right(singer);
    };

    this.decoy([singer, song], 'tap', singLouder);
    this.drag(knob, {
      axis: 'y',
      within: ({ y }) => Math.abs(y) <= KNOB_RANGE,
      afterWin: false,
      drop: () => {
        singLouder();
        if (knob.y < knob.startPos.y) this.showBriefly(louder);
      },
    });
    this.drag(muteCross, {
      to: mouth,
      afterWin: false,
      tap: (touch) => {
        this.wrong(touch, 'click');
        muteCross.run(wobble(3, 20));
      },
      hit: mute,
    });
  }
}
