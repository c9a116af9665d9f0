import { area, bob, levelScene, picture, show, WriteLevel, wait, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene('捉迷藏，她躲到哪儿去了？', {
  bedroom: picture('setting', { y: -40 }),
  seeker: picture({ looking: 'seeker', amazed: 'seekerAmazed' }, { x: -138, y: -20, life: 'breathe' }),
  pyjamas: picture('underwear', { x: 165, y: 115, anchorY: 1, life: 'sway' }),
  // He has been hiding behind the bed since an earlier game.
  grandpa: picture('grandpa', { x: 62, y: -45, active: false }),
  bed: picture('bed', { x: 25, y: -215 }),
  eyes: picture({ open: 'eye_1', shut: 'eye_2' }, { x: 80, y: -288 }),
  teddy: area({ x: -85, y: -301, width: 90, height: 90 }),
  lump: area({ x: 25, y: -110, width: 330, height: 90 }),
  pillows: picture('pillows', { x: 25, y: -121 }),
  // The seeker's elbow is seen above its corner.
  quilt: picture('quilt', { x: 25, y: -95, life: 'breathe', emptyCorners: { upperLeft: [100, 65] } }),
  hider: picture('girl', { x: 50, y: -290, active: false, life: 'breathe' }),
  hush: picture('hush', { x: -45, y: -215, active: false }),
  stillHere: picture('stillHere', { x: 75, y: 190, active: false }),
});

/**
 * "Hide-and-seek: where is she?" Tap the eyes that blink in the dark under the bed. What breathes under the quilt is
 * only a heap of pillows.
 */
export class LevelKa12_54 extends WriteLevel.on(scene) {
  openTouch() {
    const { seeker, lump, pillows, quilt, pyjamas, eyes, hider, grandpa, stillHere, teddy, hush } = this;
    // She peeps out for a moment, and keeps them shut for longer.
    eyes.flip(['shut', 'shut', 'shut', 'shut', 'open', 'shut', 'open'], { fps: 2.5, times: Infinity });
    this.clickTarget({
      elementNode: quilt,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallbackNotBack',
      crashResultFun: () => false,
      wrongCallback: () => seeker.runIfIdle(wobble()),
    });
    this.clickTarget({ elementNode: pyjamas, singlePoint: true, limitedRange: 'visible' });
    this.clickTarget({
      elementNode: lump,
      singlePoint: true,
      wrongCallback: () => pillows.runIfIdle(wobble()),
    });
    this.clickTarget({ elementNode: teddy, endType: 'none', startCallback: () => this.showBriefly(hush) });
    wobbleAtTouch(seeker);
    this.clickCallBack({
      elementNode: eyes,
      endCallback: () => {
        this.right(eyes, 2.2);
        eyes.active = false;
        hider.active = true;
        seeker.picture = 'amazed';
        grandpa.run(wait(0.9), show(), bob());
        stillHere.run(wait(0.9), show());
      },
    });
  }
}
