/*
 * Plays a chain of two drags, where the first makes the second possible. Dropping the dark cloud
 * decides whether it rains, and the rain decides whether the rainbow fades in. The palette drag
 * then reads the rainbow's opacity to tell whether there is any colour to take. Taps and pulls on
 * the other things only bring out reactions and speech bubbles.
 */
import { fadeTo, levelScene, meet, moveTo, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('画家忘带颜料了，帮帮他', {
  hills: picture('hills', { y: -40 }),
  rainbow: picture({ bright: 'rainbow', drained: 'rainbowDrained' }, { y: 0, opacity: 0 }),
  sun: picture({ shining: 'sun', cross: 'sunCross' }, { x: -165, y: 280, life: 'breathe' }),
  rain: picture({ first: 'rain1', second: 'rain2', third: 'rain3' }, { x: 140, y: 110, active: false }),
  whiteCloud: picture('cloud2', { x: 155, y: 298, life: 'float' }),
  darkCloud: picture({ sulking: 'cloud1', crying: 'cloudCrying' }, { x: -95, y: 225, life: 'float' }),
  easel: picture({ blank: 'easel', painted: 'easelPainted' }, { x: 25, y: -235 }),
  painter: picture(
    { worried: 'man', sad: 'manShrugging', inspired: 'manInspired' },
    { x: -130, y: -245, life: 'breathe' },
  ),
  stool: picture('stool', { x: 165, y: -388 }),
  palette: picture({ empty: 'palette1', full: 'palette2' }, { x: 160, y: -305 }),
  dip: picture('dip', { x: -30, y: -25, active: false }),
  giveBack: picture('giveBack', { x: 20, y: 60, active: false }),
  wish: picture('wish', { x: -70, y: -25, active: false }),
  asleep: picture('asleep', { x: 112, y: 200, active: false }),
  onDuty: picture('onDuty', { x: -118, y: 146, active: false }),
});

/** The seconds that the rainbow takes to appear. It has no paint to give before. */
const RAINBOW_SECONDS = 0.6;

/**
 * "The painter has forgotten his paints." Push the dark cloud into the white one, and dip the palette in the rainbow.
 */
export class LevelSorn17_194 extends SornLevel.on(scene) {
  openTouch() {
    const { rainbow, sun, rain, whiteCloud, darkCloud, easel, painter, palette, dip, giveBack, wish } = this;
    const { asleep, onDuty } = this;
    // The dip bubble is put away first because it stands almost where the wish bubble appears, and
    // the two would overlap.
    const lament = () => {
      this.react(painter, 'sad');
      dip.active = false;
      this.showBriefly(wish);
    };
    // The frames keep flipping for the whole level, and the drop of the cloud merely shows or
    // hides the rain. At 5 frames a second the three pictures repeat every 0.6 seconds.
    rain.flip(['first', 'second', 'third'], { fps: 5, times: Infinity });
    this.decoy(painter, 'tap', lament);
    this.decoy(sun, 'tap', () => this.react(sun, 'cross'));
    this.decoy([whiteCloud, rain], 'tap', () => whiteCloud.runIfIdle(wobble(2, 4)));
    // Neither comes to the dark cloud, and each says why.
    this.touch(whiteCloud, 'move', () => {
      darkCloud.runIfIdle(wobble(2, 4));
      // Moves keep coming while the finger drags, so the bubble is not started again while it is
      // still up.
      if (!asleep.active) this.showBriefly(asleep);
    });
    this.touch(sun, 'move', () => onDuty.active || this.showBriefly(onDuty));
    // The rainbow is in the scene from the start at opacity 0, so without this condition a press
    // on an empty sky would bring up the hint.
    this.touch(rainbow, { on: 'press', silent: true, when: () => rainbow.opacity > 0 }, () => {
      wish.active = false;
      this.showBriefly(dip, 2);
    });
    this.drag(darkCloud, {
      axis: 'x',
      within: 'middle',
      drop: () => {
        // Worked out afresh at each drop, so pulling the clouds apart undoes it all. The lines
        // below read this flag and must follow it.
        rain.active = meet(darkCloud, whiteCloud);
        rain.x = darkCloud.x;
        darkCloud.picture = rain.active ? 'crying' : 'sulking';
        palette.life = rain.active ? 'sway' : undefined;
        // A fade that is still running would go on raising the opacity after it has been set to 0,
        // so it is stopped first.
        rainbow.stopRuns();
        if (rain.active) rainbow.run(fadeTo(255, RAINBOW_SECONDS));
        else rainbow.opacity = 0;
      },
    });
    this.drag(palette, {
      to: rainbow,
      orBring: rainbow,
      // Only a fully faded-in rainbow gives paint: a palette dropped 0.3 seconds into the 0.6
      // second fade counts as a miss.
      fits: () => rainbow.opacity === 255,
      hit: () => {
        palette.picture = 'full';
        // After 0.2 seconds of waiting and 0.2 of moving the palette is back at 0.4, the moment
        // the painting appears on the easel. The rainbow drains later, at 0.9.
        palette.run(wait(0.2), moveTo(palette.startPos, 0.2));
        easel.run(wait(0.4), 'painted');
        painter.picture = 'inspired';
        this.right(undefined, 2.2);
        // He took all of it.
        rainbow.run(wait(0.9), 'drained', wobble(2, 3));
        sun.run(wait(0.9), 'cross');
        giveBack.run(wait(0.9), show());
      },
      missSound: 'click',
      missed: lament,
    });
  }
}
