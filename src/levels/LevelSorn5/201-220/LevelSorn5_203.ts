import { area, levelScene, mask, moveTo, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('饼干一鼠一半，怎么掰开？', {
  table: picture('table', { y: -40 }),
  photo: picture('photo', { y: 235 }),
  photoFrame: mask({ y: 235, width: 122, height: 142 }, { ghost: picture('ghost', { y: -150 }) }),
  mice: [-1, 1].map((side) =>
    picture(
      { hungry: 'mouse', disgusted: 'mouseDisgusted', glad: 'mouseGlad' },
      { x: -134 * side, y: 72, scaleX: -side, life: 'breathe' },
    ),
  ),
  cookieGrip: area(
    { y: -90, width: 510, height: 360 },
    { cookie: picture({ whole: 'cake1', cracked: 'cakeCracked', halved: 'cake2' }) },
  ),
  chilli: picture('lighter', { x: -130, y: -365 }),
  water: picture('water', { x: 130, y: -365 }),
});

/**
 * "Half of the biscuit for each mouse: how do you break it?" Pull it apart with two fingers. One finger only cracks it.
 * Rubbing the photo brings a ghost into it.
 */
export class LevelSorn5_203 extends WriteLevel.on(scene) {
  openTouch() {
    const { photo, ghost, mice, cookieGrip, cookie, chilli, water } = this;
    const disgust = () => {
      for (const mouse of mice) this.react(mouse, 'disgusted');
    };

    for (const thing of [chilli, water])
      this.clickTarget({ elementNode: thing, limitedRange: 'default', wrongCallback: disgust });
    this.splitTarget({
      elementNode: cookieGrip,
      stopPropagation: true,
      endCallback: () => {
        this.right(cookie);
        cookie.picture = 'halved';
        for (const mouse of mice) mouse.picture = 'glad';
      },
    });
    this.clickError({ elementNode: cookie, wrongCallback: () => cookie.runIfIdle(wobble(2)) });
    this.clickTarget({
      elementNode: cookieGrip,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.react(cookie, 'cracked', 0.6),
    });
    this.rubTarget({ elementNode: photo, rubCallback: () => ghost.run(moveTo({ x: 0, y: 0 }, 1)) });
    this.clickError({ elementNode: photo, wrongCallback: () => photo.runIfIdle(wobble()) });
  }
}
