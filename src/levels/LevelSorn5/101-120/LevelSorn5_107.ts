import { beyondEdge, layer, levelScene, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('箱子打不开，怎么知道里面是什么？', {
  mainLayer: layer({
    village: picture('village', { x: -250, y: -40 }),
    chest: picture({ front: 'box1', side: 'chest2' }, { y: -95 }),
    box: picture({ front: 'box1', side: 'box2' }, { x: -80, y: -95 }),
    ouch: picture('ouch', { x: -150, y: 105, active: false }),
  }),
  courier: picture(
    { puzzled: 'courier', straining: 'courierStraining', delighted: 'courierDelighted' },
    { x: 158, y: -180, life: 'breathe' },
  ),
  axe: picture('ax', { x: -170, y: -355 }),
  latchkey: picture('key', { x: -10, y: -360 }),
});

/** How far the finger has to go to turn a box, in units. */
const STROKE = 40;
/** How far the village can be panned. */
const PAN = 500;

/**
 * "The box won't open. How can you tell what is inside?" Swipe right across it: it turns and shows its other side, where
 * something has been peeping out all along.
 */
export class LevelSorn5_107 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.chest, 'left');
  }

  openTouch() {
    const { mainLayer, chest, box, ouch, courier, axe, latchkey } = this;
    this.scroll(mainLayer, 0, PAN);
    this.drag([axe, latchkey], {
      tap: 'drop',
      missSound: 'click',
      missed: () => {
        this.react(courier, 'straining');
        box.runIfIdle(wobble(2, 3));
      },
    });
    for (const thing of [box, chest]) stir(thing);
    this.decoy([box, chest], 'tap', () => this.react(courier, 'straining'));
    this.touch([box, chest], { on: 'lift', silent: true }, (touch, thing) => {
      if (touch.way.x <= -STROKE) this.showBriefly(ouch);
      if (touch.way.x < STROKE) return;
      const start = { x: touch.x - touch.way.x, y: touch.y - touch.way.y };
      thing.picture = 'side';
      if (thing === chest) return this.wrong(start);
      this.put(mainLayer, { x: 0 }, 0);
      this.right(start);
      courier.picture = 'delighted';
    });
  }
}
