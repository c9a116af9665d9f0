import {
  area,
  bob,
  distance,
  fadeTo,
  levelScene,
  mask,
  picture,
  plate,
  scaleTo,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('合影只拍到肚皮，怎样拍下大家？', {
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
              shutEyes: picture('shutEyes', { x: -192, y: 41, active: false, springy: false }),
              othersBlink: picture('othersBlink', { active: false, springy: false }),
            },
          ),
        },
      ),
    },
  ),
  shutter: picture('bt', { x: 165, y: 268, springy: false }),
  photographer: picture(
    { puzzled: 'photographer', dazzled: 'photographerDazzled', glad: 'photographerGlad' },
    { x: -110, y: -300, life: 'breathe' },
  ),
  complaint: picture(
    { belly: 'complaint', blinked: 'blinked', others: 'othersBlinked' },
    { x: 90, y: -215, life: 'float' },
  ),
  flashlight: plate({ y: -40, width: 510, height: 820, cornerRadius: 28, active: false }),
});

/** The photo's size that wins, as a share of its own. The rest shrinks by itself. */
const SMALL_ENOUGH = 0.3;
/** How far the photographer has to step back, in any direction, in units. */
const STEP_BACK = 50;
/** The size at which it fits the screen. */
const WHOLE_PHOTO = 0.25;

/**
 * "The group photo shows nothing but a belly: how do you get everybody in?" Pinch the photo on the camera's screen. Or
 * let the photographer step back. In the flash the elephant blinks, and in the next one all the others do.
 */
export class LevelSorn5_166 extends WriteLevel.on(scene) {
  openTouch() {
    const { camera, photo, othersBlink, shutEyes, shutter, photographer, complaint, flashlight } = this;
    const flash = () => {
      shutter.runIfIdle(bob(1, -8));
      this.react(photographer, 'dazzled');
    };
    this.clickError({ elementNode: shutter, wrongCallback: flash });
    this.clickCallBack({ elementNode: camera, endCallback: flash });
    this.clickTarget({
      elementNode: camera,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: ({ fingers }) => {
        if (fingers.length === 1) camera.runIfIdle(wobble(1, 1));
      },
    });
    const showAll = () => {
      this.play('click');
      this.right(camera, 3.3);
      photo.run(scaleTo(WHOLE_PHOTO, 0.2));
      photographer.picture = 'glad';
      photographer.run(bob(3));
      complaint.active = false;
      // At last everybody is in the picture, and then this.
      flashlight.run(wait(0.6), show(), fadeTo(0, 0.4), () => {
        shutEyes.active = true;
        photographer.picture = 'dazzled';
        complaint.picture = 'blinked';
        complaint.active = true;
        // Another try.
        flashlight.run(wait(0.7), fadeTo(255, 0), fadeTo(0, 0.4), () => {
          shutEyes.active = false;
          othersBlink.active = true;
          complaint.picture = 'others';
          photographer.run(wobble(2));
        });
      });
    };
    this.clickTarget({
      elementNode: photographer,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        if (distance(photographer, photographer.startPos) >= STEP_BACK) return showAll();
        this.react(photographer, 'dazzled');
        this.moveTargetTo(photographer);
      },
    });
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
