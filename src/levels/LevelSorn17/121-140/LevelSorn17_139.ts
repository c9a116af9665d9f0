import {
  area,
  EarlySorn17Level,
  hide,
  hopTo,
  levelScene,
  moveTo,
  picture,
  place,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('流落荒岛，怎么发出SOS求救信号？', {
  beach: picture('bg', { y: -40 }),
  sand: area({ y: -330, width: 200, height: 160 }),
  palm: picture('tree', { x: -135, y: 105, life: 'sway' }),
  gap: area({ y: -330, width: 50, height: 80 }),
  helicopter: picture('helicopter', { x: 160, y: 290, scale: 0.5, life: 'float' }),
  mushroom: picture('mushroom', { x: -195, y: -60 }),
  fire: picture('fire', { x: -55, y: -110, life: 'flicker' }),
  lifeRing: picture('lifeRing', { y: -330, active: false }),
  ladder: picture('ladder', { x: 118, y: 35, active: false }),
  snake: picture('snake', { x: -170, y: -165, life: 'sway' }),
  phone: picture('phone', { x: 26, y: -210, rotation: 12 }),
  castaway: picture({ crying: 'boy1', lying: 'boy2', rescued: 'boy3' }, { x: 140, y: -45, life: 'breathe' }),
  remark: picture(
    {
      nothing: null,
      onlyS: 'onlyS',
      tooSmall: 'tooSmall',
      coconuts: 'coconuts',
      tooFaint: 'tooFaint',
      barbecue: 'barbecue',
      noSignal: 'noSignal',
      seen: 'seen',
      calledTwice: 'calledTwice',
    },
    { x: 40, y: 175 },
  ),
});

/**
 * "Stranded on an island: how to signal SOS?" Drag the castaway between the two S in the sand. Lying in his life ring,
 * he is the O. He leaves the ring there when he is fetched. The snake is an S, and has been called twice. His phone has
 * no signal here.
 */
export class LevelSorn17_139 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { sand, palm, gap, helicopter, mushroom, fire, lifeRing, ladder, snake, phone, castaway, remark } = this;
    const call = () => {
      phone.runIfIdle(wobble());
      this.react(remark, 'noSignal', 2.5);
    };

    // An O drawn with a finger.
    this.touch(sand, { on: 'press', silent: true }, () => this.react(remark, 'tooFaint'));
    this.touch(palm, { on: 'press', silent: true }, () => this.react(remark, 'coconuts'));
    this.decoy(palm);
    this.drag([fire, snake, mushroom], {
      tap: 'drop',
      miss: 'lose',
      missSound: 'click',
      missed: (_touch, thing) =>
        this.react(remark, thing === fire ? 'barbecue' : thing === snake ? 'onlyS' : 'tooSmall', 2),
    });
    this.drag(phone, { tap: call, missed: call });
    this.drag(castaway, {
      to: gap,
      hit: () => {
        this.put(castaway, gap, 0);
        this.right(castaway, 3);
        castaway.run('lying', wait(1.6), 'rescued', hopTo({ x: 118, y: -50 }, 0.5, { height: 60 }));
        lifeRing.run(wait(1.6), show());
        helicopter.run(together(moveTo({ x: 125, y: 275 }, 0.8), scaleTo(1, 0.8)));
        ladder.run(wait(0.8), show());
        for (const thing of [fire, phone]) thing.run(wait(1.2), hide());
        snake.run(wait(1), hopTo({ x: 118, y: 135 }, 0.5, { height: 80 }));
        remark.run(
          place({ x: 40, y: 155 }),
          'seen',
          wait(1.2),
          'nothing',
          wait(0.5),
          place({ x: -68, y: 185 }),
          'calledTwice',
        );
      },
    });
  }
}
