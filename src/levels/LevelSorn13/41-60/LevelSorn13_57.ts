import { area, bob, label, levelScene, moveTo, picture, pulse, Sorn13Level, show, wait, wobble } from '#kit';

const CAPTION = { fontSize: 60 };
const scene = levelScene('哪张图你最熟悉？', {
  table: picture('table', { y: -40 }),
  icon1: picture('icon1', { x: -121, y: 160 }),
  icon2: picture('icon2', { x: 121, y: 160 }),
  icon3: picture('icon3', { x: -121, y: -225 }),
  icon4: picture('icon4', { x: 121, y: -225 }),
  river: label('河', { x: 121, y: 30, ...CAPTION }),
  mountain: label('苍山', { x: -121, y: -355, ...CAPTION }),
  xiang: label('乡', { x: 121, y: -355, ...CAPTION }),
  // 故 need not touch 乡: close beside it, the two are read as one word.
  besideXiang: area({ x: 121, y: -355, width: 95, height: 70 }),
  gong: label('宫', { x: -91, y: 30, ...CAPTION }),
  gu: label('故', { x: -151, y: 30, ...CAPTION }),
  grandma: picture('grandma', { x: 121, y: -212, active: false }),
  // He comes out of the palace, whose caption has lost its first word.
  emperor: picture('emperor', { x: -183, y: 72, active: false }),
  whereIsIt: picture('whereIsIt', { x: -115, y: 195, active: false }),
  butterfly: picture('butterfly', { x: 172, y: 258, life: 'float' }),
});

/** "Which picture do you know best?" Your home: drag 故 from 故宫 (the palace) in front of 乡, to read 故乡. */
export class LevelSorn13_57 extends Sorn13Level.on(scene) {
  openTouch() {
    const { icon1, icon2, icon3, icon4, xiang, besideXiang, gong, gu, grandma, emperor, whereIsIt, butterfly } = this;
    this.decoy([icon1, icon2, icon3, icon4, gong, xiang, butterfly], (_touch, thing) => thing.runIfIdle(wobble(1, 3)));
    this.drag(gu, {
      to: besideXiang,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        this.play('click');
        this.right(icon4, 2.2);
        const half = (gu.width + xiang.width) / 4;
        this.put(gu, { x: icon4.x - half, y: xiang.y });
        this.put(xiang, { x: icon4.x + half });
        icon4.run(pulse(1, 1.04));
        grandma.run(show(), bob());
        butterfly.run(moveTo({ x: 180, y: -130 }, 0.8));
        emperor.run(wait(0.9), show(), bob());
        whereIsIt.run(wait(0.9), show());
      },
    });
  }
}
