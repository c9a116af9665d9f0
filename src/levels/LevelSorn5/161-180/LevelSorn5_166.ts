import {
  area,
  bob,
  fadeTo,
  hide,
  levelScene,
  mask,
  picture,
  plate,
  scaleTo,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('合影只拍到肚皮，怎样把大家都拍进去？', {
  savannah: picture('savannah', { y: -40 }),
  camera: picture('camera', { y: 85 }),
  screen: mask(
    { y: 65, width: 336, height: 252 },
    {
      photo: area(
        { width: 1344, height: 1008 },
        {
          group: picture(
            'photo',
            { scale: 2 },
            {
              shutEyes: picture('shutEyes', { x: -142, y: 72, active: false, springy: false }),
              selfTimer: picture('photographerGlad', { x: -120, y: -130, scale: 0.8, active: false }),
            },
          ),
        },
      ),
    },
  ),
  shutter: picture('bt', { x: 165, y: 268, springy: false }),
  photographer: picture(
    { puzzled: 'photographer', dazzled: 'photographerDazzled', glad: 'photographerGlad' },
    { x: -110, y: -262, life: 'breathe' },
  ),
  complaint: picture({ belly: 'complaint', blinked: 'blinked', meToo: 'meToo' }, { x: 90, y: -215, life: 'float' }),
  flashlight: plate({ y: -40, width: 510, height: 820, cornerRadius: 28, active: false }),
});

/** The photo's size that wins, as a share of its own. The rest shrinks by itself. */
const SMALL_ENOUGH = 0.3;
/** The size at which it fits the screen. */
const WHOLE_PHOTO = 0.25;

/**
 * "The group photo shows nothing but a belly: how do you get everybody in?" Pinch the photo on the camera's screen. In
 * the flash the elephant blinks, and in the next one the photographer is there too.
 */
export class LevelSorn5_166 extends WriteLevel.on(scene) {
  openTouch() {
    const { camera, photo, selfTimer, shutEyes, shutter, photographer, complaint, flashlight } = this;
    const flash = () => {
      shutter.runIfIdle(bob(1, -8));
      this.react(photographer, 'dazzled');
    };
    for (const one of [camera, shutter]) this.clickError({ elementNode: one, wrongCallback: flash });
    camera.on('move', ({ fingers }) => {
      if (fingers.length === 1 && !this.gameOver) camera.runIfIdle(wobble(1, 1));
    });
    const showAll = () => {
      this.play('click');
      this.right(camera, 3.3);
      photo.run(scaleTo(WHOLE_PHOTO, 0.2));
      // At last everybody is in the picture. Then the elephant blinks, and for another try the photographer runs along.
      flashlight.run(wait(0.6), show(), fadeTo(0, 0.4), wait(0.7), fadeTo(255, 0), fadeTo(0, 0.4));
      shutEyes.run(wait(1), show(), wait(1.1), hide());
      selfTimer.run(wait(2.1), show());
      photographer.run('glad', wait(1), 'dazzled', wait(0.7), hide(), wait(0.8), 'glad', show());
      complaint.run(hide(), wait(1), 'blinked', show(), wait(0.7), hide(), wait(0.8), 'meToo', show());
    };
    stir(photographer);
    photographer.on('start', () => this.react(photographer, 'dazzled'));
    this.scaleTarget({
      elementNode: photo,
      eventNode: camera,
      minScale: WHOLE_PHOTO,
      rightScale: SMALL_ENOUGH,
      changeBig: false,
      failScaleCallback: () => {
        complaint.active = photo.scale > 0.6;
      },
      scaleCallback: showAll,
    });
  }
}
