import { bob, KaLevel, levelScene, picture, stir, wobble } from '#kit';

/** The paint loses this opacity at each long step of the finger, and comes off once it is down to `until`. */
const WEAR = { by: 1, until: 245 };

const scene = levelScene('榜一大哥在狂刷礼物，快阻止他', {
  bedroom: picture('bedroom', { y: -40 }),
  desk: picture('desk', { x: 30, y: -215 }),
  screen: picture('tv', { x: 15, y: 90 }),
  streamer: picture('role_2', { x: 25, y: -42 }),
  face: picture(
    { panda: 'face_1', bear: 'face_2' },
    { x: 25, y: 90, life: 'breathe' },
    { smear: picture('smear', { opacity: 0 }) },
  ),
  hearts: picture('hearts', { x: 165, y: 215, life: 'float' }),
  tipper: picture(
    { smitten: 'role_1', cross: 'tipperCross', shocked: 'role_3' },
    { x: -128, y: -268, life: 'breathe' },
  ),
  gift: picture('gift', { x: 170, y: -365, life: 'sway' }),
  bill: picture('paper', { x: 45, y: -372 }),
  remark: picture({ none: null, insist: 'insist', refund: 'refund' }, { x: 70, y: -130 }),
});

/** "The top tipper keeps sending gifts. Stop him." Rub the panda's face: it is a brown bear in paint. */
export class LevelKa10_29 extends KaLevel.on(scene) {
  openTouch() {
    const { screen, streamer, face, smear, hearts, tipper, gift, bill, remark } = this;
    const insist = () => {
      this.react(tipper, 'cross');
      this.react(remark, 'insist');
      tipper.runIfIdle(wobble());
    };
    this.decoy([streamer, screen], insist);
    this.drag([gift, bill], { missed: insist });

    stir(face);
    const showFur = (share: number) => {
      smear.opacity = 255 * share;
    };
    this.rubAway(face, { ...WEAR, progress: showFur }, (touch) => {
      this.right(touch);
      face.opacity = 255;
      face.picture = 'bear';
      smear.active = false;
      hearts.active = false;
      tipper.picture = 'shocked';
      tipper.run(bob());
      remark.picture = 'refund';
    });
  }
}
