import {
  area,
  EarlySorn17Level,
  eased,
  hopTo,
  levelScene,
  type Node,
  picture,
  together,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('让画里的爷爷笑一笑', {
  room: picture('room', { y: -40 }),
  face: picture(
    { blank: 'face', frowning: 'faceFrowning' },
    { y: 130, springy: false },
    {
      eyePlace: area({ width: 170, height: 70 }),
      mouthPlace: area({ y: -82, width: 110, height: 60 }),
    },
  ),
  cat: picture(
    { handstand: 'cat', upright: 'catUpright', relieved: 'catRelieved' },
    { x: -165, y: -400, anchorY: 0, life: 'sway' },
  ),
  girl: picture({ puzzled: 'girlPuzzled', sad: 'girlSad', glad: 'girlGlad' }, { x: 150, y: -295, life: 'breathe' }),
  noGlasses: picture('noGlasses', { x: 40, y: -110, active: false }),
  giggle: picture('giggle', { x: -70, y: -115, active: false, life: 'float' }),
  newHair: picture('newHair', { x: -40, y: -125, active: false }),
  eye: picture({ sticker: 'eye', sad: 'eyeSad', laughing: 'eyeLaughing' }, { x: -8, y: -262 }),
  mouth: picture({ sticker: 'mouth', stuck: 'mouthStuck' }, { x: -8, y: -368 }),
});

/**
 * "Make the old man in the painting smile." Stick on his eyes and mouth, and turn the phone upside down: the wrinkle on
 * his brow becomes a smile, and his beard a head of hair.
 */
export class LevelSorn17_107 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { face, eyePlace, mouthPlace, cat, girl, noGlasses, giggle, newHair, eye, mouth } = this;
    const stuck = new Set<Node>();
    const complete = () => stuck.has(eye) && stuck.has(mouth);
    const stickOn = (feature: Node, place: Node, smoothDown: () => void) =>
      this.drag(feature, {
        to: place,
        movable: () => !stuck.has(feature),
        hit: () => {
          face.adopt(feature);
          this.put(feature, place);
          stuck.add(feature);
          smoothDown();
          if (!complete()) return;
          face.picture = 'frowning';
          girl.picture = 'sad';
          giggle.active = true;
        },
      });
    const laugh = () => {
      this.right(face, 2.4);
      girl.picture = 'glad';
      giggle.active = false;
      eye.picture = 'laughing';
      // He only stood on his head to see the painting.
      cat.rotation = 180;
      cat.y += cat.height;
      cat.picture = 'upright';
      cat.run(wait(1.1), together(hopTo(cat.startPos, 0.5, { height: 90 }), turnTo(360, 0.5)), () => {
        cat.picture = 'relieved';
      });
      face.run(wait(0.4), eased(turnTo(180, 0.5), 'out'), () => {
        newHair.active = true;
      });
    };
    const complain = () => {
      this.react(girl, 'sad');
      this.showBriefly(noGlasses, 3);
    };
    /** A phone that is turned too early is answered, and may be turned again. */
    const waitForTilt = () => {
      // The result is read with the phone upright again, so the painting turns too.
      this.tilt(upsideDown, { when: complete, silent: true }, laugh);
      this.tilt(upsideDown, { when: () => !complete() && !noGlasses.active, silent: true }, () => {
        complain();
        waitForTilt();
      });
    };

    this.touch(girl, { silent: true }, () => this.react(girl, 'sad', 1));
    this.touch(cat, { silent: true }, () => cat.runIfIdle(wobble()));
    this.decoy(face, () => complete() || complain());
    stickOn(eye, eyePlace, () => {
      eye.picture = 'sad';
    });
    stickOn(mouth, mouthPlace, () => {
      mouth.picture = 'stuck';
      girl.picture = 'sad';
      girl.runIfIdle(wobble());
    });
    waitForTilt();
  }
}
