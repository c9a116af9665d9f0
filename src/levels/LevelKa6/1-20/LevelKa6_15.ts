import { area, bob, hopTo, KaLevel, levelScene, meet, picture, wait, wobble } from '#kit';

const scene = levelScene('化装舞会开始了，他忘带面具！怎么办？', {
  restaurant: picture('restaurant', { y: -40 }),
  fox: picture({ masked: 'fox', puzzled: 'foxPuzzled' }, { x: -152, y: -60, life: 'breathe' }),
  rabbit: picture({ masked: 'rabbit', puzzled: 'rabbitPuzzled' }, { x: 158, y: -60, life: 'breathe' }),
  host: picture(
    { worried: 'boy', sulking: 'boySulking', dancing: 'boyDancing' },
    { x: 0, y: -115, life: 'breathe' },
    { face: area({ y: 130, width: 130, height: 120 }) },
  ),
  table: picture('table', { y: -375 }),
  topHat: picture('basin', { x: -176, y: -270 }),
  cupcake: picture('soap', { x: -74, y: -275 }),
  sunglasses: picture('clothe2', { x: 28, y: -290 }),
  napkin: picture(
    { folded: 'clothe', worn: 'clotheWorn', smeared: 'napkinSmeared' },
    { x: 168, y: -262 },
    { cover: area({ width: 130, height: 110 }) },
  ),
  remark: picture({ waiting: 'waiting', noMask: 'noMask', known: 'known', unknown: 'unknown' }, { x: -95, y: 225 }),
});

/** Where he would have his mouth if there weren't the napkin. */
const AT_HIS_MOUTH = { x: 0, y: -32 };

/**
 * "The masked ball begins, and he has forgotten his mask! What now?" Hang the napkin over his face: nobody knows him.
 */
export class LevelKa6_15 extends KaLevel.on(scene) {
  openTouch() {
    const { fox, rabbit, host, face, topHat, cupcake, sunglasses, napkin, cover, remark } = this;
    this.drag([topHat, cupcake, sunglasses, napkin, host], {
      fits: () => meet(face, cover),
      hit: (touch) => {
        this.right(touch, 2.2);
        this.put(napkin, face, 0.15);
        napkin.picture = 'worn';
        host.picture = 'dancing';
        fox.picture = 'puzzled';
        rabbit.picture = 'puzzled';
        rabbit.run(bob());
        remark.picture = 'unknown';
        // The buffet is open. Only, where is his mouth?
        cupcake.z = 1;
        const smear = () => {
          napkin.picture = 'smeared';
          fox.run(bob(2));
        };
        cupcake.run(wait(0.7), hopTo(AT_HIS_MOUTH, 0.5, { height: 40 }), smear, wobble(2));
      },
      missed: (_touch, thing) => {
        this.react(host, 'sulking');
        // The napkin is right, only not there.
        if (thing !== napkin) this.react(remark, thing === topHat || thing === sunglasses ? 'known' : 'noMask');
        fox.runIfIdle(wobble());
      },
    });
  }
}
