import { area, distance, fadeTo, hopTo, levelScene, picture, SornLevel, scaleTo, shaken, wobble } from '#kit';

const scene = levelScene('破房子后面藏着什么？', {
  village: picture('village', { y: -40 }),
  mushroom: picture({ asleep: 'mushroom', found: 'mushroomFound', hiding: 'mushroomHiding' }, { y: -245, anchorY: 0 }),
  house: picture({ standing: 'house1', collapsed: 'house2' }, { y: -60 }),
  walls: area({ y: -60, width: 300, height: 380 }),
  crow: picture({ dozing: 'crow', startled: 'crowStartled' }, { x: -18, y: 178, life: 'breathe' }),
  props: [picture('column', { x: -184, y: -205 }), picture('column', { x: 186, y: -205, scaleX: -1 })],
  dust: picture('dust', { y: -120, active: false }),
  crowSays: picture(
    { counting: 'counting', careful: 'careful', ready: 'ready', again: 'again' },
    { x: 90, y: 262, life: 'float' },
  ),
  found: picture({ found: 'found', hidden: 'hidden' }, { x: 144, y: 186, active: false }),
});

/** How far a prop has to be moved, any way, until it no longer holds the house, in units. */
const OUT_OF_PLACE = 35;

/**
 * "What hides behind the shabby house?" Pull or knock a prop away, or shake the phone: the house falls down, and there
 * is the mushroom.
 */
export class LevelSorn17_281 extends SornLevel.on(scene) {
  openTouch() {
    const { mushroom, house, walls, crow, props, dust, crowSays, found } = this;
    const creak = () => {
      house.runIfIdle(wobble(2, 2));
      this.react(crow, 'startled');
      this.react(crowSays, 'careful');
    };
    const collapse = () => {
      this.right(house, 2.8);
      for (const thing of props) thing.active = false;
      house.picture = 'collapsed';
      house.y = -265;
      dust.active = true;
      dust.run(fadeTo(0, 0.6));
      mushroom.picture = 'found';
      // Its picture has as much room below the foot as the hat takes above.
      mushroom.y = -322;
      mushroom.life = 'breathe';
      mushroom.run(scaleTo(1.35, 0.5), () => {
        found.active = true;
      });
      crow.picture = 'startled';
      crow.run(hopTo({ x: -38, y: 182 }, 0.7, { height: 90 }));
      crowSays.picture = 'ready';
      crowSays.position = { x: 20, y: 305 };
      // One more round, and the tallest hides behind a plank.
      this.after(1.5, () => {
        crow.picture = 'dozing';
        crowSays.picture = 'again';
        mushroom.picture = 'hiding';
        found.picture = 'hidden';
      });
    };

    this.decoy(walls, creak);
    this.touch(walls, 'move', creak);
    this.touch(crow, { on: 'press', silent: true }, creak);
    this.drag(props, {
      fits: (prop) => distance(prop, prop.startPos) >= OUT_OF_PLACE,
      tap: () => {
        this.play('click');
        collapse();
      },
      hit: collapse,
      missed: creak,
    });
    this.tilt(shaken({ progress: creak }), collapse);
  }
}
