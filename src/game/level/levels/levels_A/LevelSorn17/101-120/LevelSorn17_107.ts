import { area, EarlySorn17Level, eased, levelScene, type Node, picture, turnTo, upsideDown, wait } from '#kit';

const scene = levelScene('让画里的爷爷笑一笑', {
  room: picture('room', { y: -40 }),
  face: picture(
    'face',
    { y: 130 },
    {
      eyePlace: area({ width: 260, height: 260 }),
      mouthPlace: area({ y: -82, width: 260, height: 160 }),
    },
  ),
  monkey: picture('monkey', { x: -165, y: -400, anchorY: 0, life: 'sway' }),
  girl: picture({ puzzled: 'girlPuzzled', sad: 'girlSad', glad: 'girlGlad' }, { x: 175, y: -275, life: 'breathe' }),
  giggle: picture('giggle', { x: -70, y: -115, active: false, life: 'float' }),
  eye: picture('eye', { y: -265 }),
  mouth: picture('mouth', { y: -375 }),
});

/**
 * "Make the old man in the painting smile." Stick on his eyes and mouth, and turn the phone upside down: the wrinkle
 * on his brow becomes a smile.
 */
export class LevelSorn17_107 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { face, eyePlace, mouthPlace, girl, giggle, eye, mouth } = this;
    const stuck = new Set<Node>();
    const complete = () => stuck.has(eye) && stuck.has(mouth);
    const stickOn = (feature: Node, place: Node) =>
      this.drag(feature, {
        to: place,
        moves: () => !stuck.has(feature),
        afterWin: false,
        hit: () => {
          this.put(feature, place);
          stuck.add(feature);
          if (!complete()) return;
          girl.picture = 'sad';
          giggle.active = true;
        },
      });
    const joinFeatures = () => {
      face.adopt(eye);
      face.adopt(mouth);
    };

    this.decoy(face);
    stickOn(eye, eyePlace);
    stickOn(mouth, mouthPlace);
    this.tilt(upsideDown, { when: complete, silent: true }, () => {
      this.right(face);
      girl.picture = 'glad';
      giggle.active = false;
      // The result is read with the phone upright again, so the painting turns too.
      face.run(wait(0.6), joinFeatures, eased(turnTo(180, 0.5), 'out'));
    });
  }
}
