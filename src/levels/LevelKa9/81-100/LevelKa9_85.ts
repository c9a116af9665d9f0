import { hopBy, KaLevel, levelScene, moveBy, type Node, picture, set, show, wait, wobble } from '#kit';

const scene = levelScene('小虫子怎样才最好看？', {
  room: picture('bg', { y: -40 }),
  window: picture('window', { x: -135, y: 235 }),
  lamplight: picture('lamplight', { x: 20, y: 58 }),
  lightSwitch: picture({ on: 'switch_2', off: 'switch_1' }, { x: 205, y: 215 }),
  lipstick: picture('lipstick', { x: -195, y: -195 }),
  crown: picture('crown', { x: 180, y: -200 }),
  ribbon: picture('ribbon', { x: -110, y: -210 }),
  darkness: picture('darkness', { y: -40, active: false }),
  bug: picture(
    {
      drab: 'role',
      painted: 'bugPainted',
      crowned: 'bugCrowned',
      wrapped: 'bugWrapped',
      glowing: 'bugGlowing',
    },
    { x: 20, y: -75, life: 'breathe' },
  ),
  reader: picture('reader', { x: -42, y: -260, active: false }),
});

/** The seconds for which the bug wears what it tries on. */
const TRY_SECONDS = 1.4;

/**
 * "How does the little bug look its best?" Switch off the light: it is a firefly, and needs no finery. Grandpa takes
 * the star for a reading lamp.
 */
export class LevelKa9_85 extends KaLevel.on(scene) {
  openTouch() {
    const { room, lamplight, lightSwitch, lipstick, crown, ribbon, darkness, bug, reader } = this;
    // The bug lets touches through, to the ribbon behind its wing and to the room.
    this.decoy(room, () => bug.runIfIdle(wobble(1, 3)));
    const tryOn = (finery: Node, look: typeof bug.picture) =>
      this.decoy(finery, () => {
        this.react(bug, look, TRY_SECONDS);
        this.flash(finery, { opacity: 0 }, TRY_SECONDS);
      });
    tryOn(lipstick, 'painted');
    tryOn(crown, 'crowned');
    tryOn(ribbon, 'wrapped');
    this.touch(lightSwitch, (touch) => {
      this.right(touch, 2.6);
      lightSwitch.picture = 'off';
      lamplight.active = false;
      darkness.active = true;
      bug.run('glowing', set({ life: 'float' }), moveBy({ x: 20, y: 180 }, 0.8));
      reader.run(wait(1.1), show(), hopBy({}, 0.3, { height: 30 }));
    });
  }
}
