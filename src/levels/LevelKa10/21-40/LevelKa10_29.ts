import { bob, KaLevel, levelScene, picture, stir, wobble } from '#kit';

/** The chocolate loses this opacity at each long step of the finger, and comes off once it is down to `until`. */
const WEAR = { by: 1, until: 245 };

const scene = levelScene('他不停地给熊猫送竹子，快让他停下', {
  bedroom: picture('bedroom', { y: -40 }),
  desk: picture('desk', { x: 30, y: -215 }),
  screen: picture('tv', { x: 15, y: 90 }),
  jumper: picture('role_2', { x: 25, y: -42 }),
  face: picture(
    { panda: 'face_1', polarBear: 'face_2' },
    { x: 25, y: 90, life: 'breathe' },
    { smear: picture('smear', { opacity: 0 }) },
  ),
  hearts: picture('hearts', { x: 165, y: 215, life: 'float' }),
  boy: picture(
    { giving: 'role_1', insisting: 'boyInsisting', amazed: 'role_3' },
    { x: -128, y: -268, life: 'breathe' },
  ),
  parcel: picture({ bamboo: 'gift', fish: 'fish' }, { x: 165, y: -350, life: 'sway' }),
  list: picture('paper', { x: 45, y: -372 }),
  remark: picture({ none: null, insist: 'insist', fishThen: 'fishThen' }, { x: 70, y: -130 }),
});

/** "He keeps sending the panda bamboo. Stop him." Rub the panda's face: it is a polar bear that ate chocolate. */
export class LevelKa10_29 extends KaLevel.on(scene) {
  openTouch() {
    const { screen, jumper, face, smear, hearts, boy, parcel, list, remark } = this;
    const insist = () => {
      this.react(boy, 'insisting');
      this.react(remark, 'insist');
      boy.runIfIdle(wobble());
    };
    this.decoy([jumper, screen], insist);
    this.drag([parcel, list], { missed: insist });

    stir(face);
    const showFur = (share: number) => {
      smear.opacity = 255 * share;
    };
    this.rubAway(face, { ...WEAR, progress: showFur }, (touch) => {
      this.right(touch);
      face.opacity = 255;
      face.picture = 'polarBear';
      smear.active = false;
      hearts.active = false;
      boy.picture = 'amazed';
      boy.run(bob());
      parcel.picture = 'fish';
      remark.picture = 'fishThen';
    });
  }
}
