import { area, bob, levelScene, meetAlone, type Node, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('宝宝渴了，想快点喝到水', {
  room: picture('room', { y: -40 }),
  baby: picture(
    {
      crying: 'man1',
      hot: 'babyHot',
      cold: 'babyCold',
      rattling: 'babyRattling',
      eager: 'babyEager',
      drinking: 'babyDrinking',
    },
    { y: -75, anchorY: 0.1, life: 'breathe' },
    // The baby's pictures are wider, since it stretches out its arms.
    { body: area({ y: 140, width: 220, height: 350 }), tears: picture('tears', { y: 185, life: 'flicker' }) },
  ),
  hearts: picture('hearts', { x: 165, y: 200, active: false, life: 'float' }),
  hotMug: picture(
    { hot: 'water1', warm: 'water3' },
    { x: -125, y: -268 },
    {
      steam: picture('steam', { x: -16, y: 100, life: 'sway' }),
      pouring: picture('pouring', { x: 60, y: 125, active: false }),
    },
  ),
  coldMug: picture('water2', { x: 145, y: -268 }, { iceCubes: picture('iceCubes', { x: -16, y: 62, life: 'float' }) }),
  milk: picture('milk', { x: 12, y: -262 }),
  rattle: picture('rattle', { x: 150, y: 265, active: false }),
  burp: picture('burp', { x: -160, y: 215, active: false }),
  tooHot: picture('tooHot', { x: -165, y: 240, opacity: 0 }),
  tooCold: picture('tooCold', { x: 165, y: 240, opacity: 0 }),
});

/** The seconds for which the baby's complaint shows, and for which it pulls a face. */
const COMPLAINT = 0.4;
const GRIMACE = 1.2;

/**
 * "The baby is thirsty and wants water quickly." Drag one mug to the other, then the mixture to the baby: one is too
 * hot and one too cold, but together they are warm. The bottle of milk between them is a rattle.
 */
export class LevelSorn17_258 extends SornLevel.on(scene) {
  openTouch() {
    const { baby, body, tears, hearts, hotMug, steam, pouring, coldMug, milk, rattle, burp, tooHot, tooCold } = this;
    const isMixed = () => hotMug.picture === 'warm';
    const mix = () => {
      hotMug.picture = 'warm';
      for (const thing of [coldMug, steam, tears]) thing.active = false;
      this.showBriefly(pouring, 0.5);
      baby.picture = 'eager';
    };
    const refuse = (mug: Node) => {
      const hot = mug === hotMug;
      this.flash(hot ? tooHot : tooCold, { opacity: 255 }, COMPLAINT);
      this.react(baby, hot ? 'hot' : 'cold', GRIMACE);
    };
    const drink = () => {
      this.right(baby, 2.6);
      hotMug.active = false;
      baby.run('drinking', wait(0.9), bob(1, 20));
      hearts.active = true;
      burp.run(wait(0.9), show());
    };

    // A mug that is put down by the bottle can be taken up again.
    const raise = (_: unknown, mug: Node) => {
      mug.z = 1;
    };

    this.decoy(baby, () => baby.runIfIdle(wobble(3, 4)));
    // Comes first, so that the drop which mixes the mugs isn't judged twice.
    this.drag(hotMug, {
      when: isMixed,
      within: 'middle',
      picked: raise,
      tap: 'drop',
      miss: 'stay',
      to: body,
      alone: true,
      hit: drink,
    });
    this.drag<Node>([hotMug, coldMug], {
      when: () => !isMixed(),
      within: 'middle',
      picked: raise,
      drop: (_, mug) => {
        if (meetAlone(hotMug, coldMug)) mix();
        else if (meetAlone(mug, body)) refuse(mug);
      },
    });
    // The bottle of milk is a rattle.
    this.drag(milk, {
      tap: 'nothing',
      miss: 'home',
      missed: () => {
        if (!meetAlone(milk, body)) return;
        this.react(baby, 'rattling', GRIMACE);
        this.flash(milk, { opacity: 0 }, GRIMACE);
        this.showBriefly(rattle, GRIMACE);
      },
    });
  }
}
