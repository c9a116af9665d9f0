import {
  area,
  beyondEdge,
  hopTo,
  isTap,
  layer,
  levelScene,
  moveTo,
  type Point,
  picture,
  SornLevel,
  set,
  shaken,
  show,
  stir,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('箱子打不开，怎么知道里面是什么？', {
  mainLayer: layer({
    village: picture('village', { x: -250, y: -40 }),
    chest: picture({ side: 'chest2', front: 'chest1' }, { y: -95 }),
    gossip: picture('gossip', { y: 95, active: false }),
    box: picture({ front: 'box1', side: 'box2' }, { x: -68, y: -95 }),
    remark: picture(
      { none: null, ouch: 'ouch', giddy: 'giddy', mySide: 'mySide', wasOpen: 'wasOpen' },
      { x: -125, y: 105 },
    ),
    courier: picture(
      { puzzled: 'courier', straining: 'courierStraining', delighted: 'courierDelighted', startled: 'courierStartled' },
      { x: 170, y: -180, life: 'breathe' },
      // Beside him, the box is seen.
      { figure: area({ x: 12, width: 146, height: 410 }) },
    ),
    mouse: picture('mouse', { x: -330, y: -330, active: false }),
    axe: picture('ax', { x: -170, y: -355 }),
    latchkey: picture('key', { x: -10, y: -360 }),
  }),
});

/** How far to the right the finger has to go to turn a box, in units. */
const STROKE = 40;
/** A finger that comes down further than this to the left of the box's middle has the tail, in units. */
const TAIL = 112;
/** Where the mouse hides, measured from the courier's x. */
const ON_HELMET = { x: 4, y: 46 };
/** How far the village can be panned. */
const PAN = 500;

/**
 * "The box won't open. How can you tell what is inside?" Swipe across it to the right: it turns and shows its other
 * side, which has been open all along. Whoever is inside asks for another side after each wrong try. The neighbour's
 * crate, beyond the left edge, already stands with its open side to the front. The mouse in it tells how the cat sits,
 * and flees when it has turned round.
 */
export class LevelSorn5_107 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.chest, 'left');
    this.gossip.x = this.chest.x + 30;
  }

  openTouch() {
    const { mainLayer, chest, gossip, box, remark, courier, figure, mouse, axe, latchkey } = this;
    const complain = (words: 'ouch' | 'giddy' | 'mySide') => {
      if (words === 'mySide') this.react(courier, 'straining');
      this.react(remark, words, 3);
      box.runIfIdle(wobble(3, 4));
    };
    const turnRound = (at: Point) => {
      this.right(at, 2.6);
      this.put(mainLayer, { x: 0 }, 0);
      box.run('side');
      remark.run('wasOpen');
      courier.run('delighted', wait(1.7), 'startled');
      // The neighbour has seen the cat, and flees to the highest place.
      const refuge = { x: courier.x + ON_HELMET.x, y: ON_HELMET.y };
      mouse.run(wait(0.8), show(), moveTo({ x: 40 }, 0.5), hopTo(refuge, 0.4, { height: 60 }), set({ life: 'shiver' }));
    };

    this.scroll(mainLayer, 0, PAN);
    this.drag([axe, latchkey], { tap: 'drop', missSound: 'click', missed: () => complain('mySide') });
    this.touch(figure, { on: 'tap', silent: true, pass: true }, () => complain('mySide'));
    for (const thing of [box, chest]) stir(thing);
    this.touch([box, chest], { on: 'lift', silent: true }, (touch, thing) => {
      const start = { x: touch.x - touch.way.x, y: touch.y - touch.way.y };
      if (touch.way.x >= STROKE && thing === box) return turnRound(start);
      if (touch.way.x >= STROKE) {
        chest.picture = 'front';
        gossip.active = false;
        return this.wrong(start);
      }
      if (isTap(touch.event)) this.wrong(touch, 'click');
      if (thing === box) return complain(start.x - mainLayer.x < box.x - TAIL ? 'ouch' : 'mySide');
      chest.runIfIdle(wobble(1, 3));
      if (chest.picture === 'side') this.showBriefly(gossip, 3);
    });
    const awaitShake = () => {
      const rattle = () => box.runIfIdle(wobble(1, 4));
      this.tilt(shaken({ progress: rattle }), () => {
        complain('giddy');
        awaitShake();
      });
    };
    awaitShake();
  }
}
