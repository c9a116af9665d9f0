import { area, bob, FirstLevel, forgetStrokes, levelScene, picture, Strokes, type Touch, wait, wobble } from '#kit';

const scene = levelScene('妈妈到后台接女儿，却找不到她', {
  backstage: picture('backstage', { y: -40 }),
  mum: picture({ worried: 'mum', amazed: 'mumAmazed', glad: 'mumGlad' }, { x: -135, y: -190, life: 'breathe' }),
  girl: picture(
    'girl',
    { x: 115, y: -272, life: 'breathe' },
    {
      face: picture({ painted: 'face1', smeared: 'faceSmeared', faint: 'faceFaint', clean: 'face2' }, { y: 118 }),
      // The face without the hair.
      paint: area({ y: 139, width: 230, height: 210 }),
    },
  ),
  table: picture('table', { y: -40 }),
  photo: picture('photo', { x: -72, y: -352, rotation: -6 }),
  asks: picture('asks', { x: -130, y: 60, life: 'float' }),
  girlSays: picture({ nothing: null, roars: 'roars', tickles: 'tickles', allAlong: 'allAlong' }, { x: 55, y: 130 }),
});

/** The strokes that wipe the paint off. */
const STROKES = 6;

/**
 * "Mother has come backstage for her daughter, but can't find her." Rub the fierce general's face: under the paint is
 * the daughter.
 */
export class LevelPel4_27 extends FirstLevel.on(scene) {
  openTouch() {
    const { node, mum, girl, face, paint, photo, asks, girlSays } = this;
    const strokes = new Strokes();
    // The finger that rubs. Any other is ignored until it lifts.
    let rubbing: Touch['event']['finger'] | undefined;
    const smear = () => {
      face.picture = strokes.count > 3 ? 'faint' : strokes.count > 1 ? 'smeared' : 'painted';
    };
    const frighten = () => {
      this.react(girlSays, strokes.count > 1 ? 'tickles' : 'roars');
      mum.runIfIdle(wobble(2, 4));
    };
    this.touch(node, 'press', ({ event }) => {
      if (!rubbing?.down) rubbing = event.finger;
    });
    this.touch(node, 'move', (touch) => {
      if (touch.event.finger !== rubbing || !touch.over(paint) || !strokes.add(touch.event)) return;
      smear();
      if (strokes.count < STROKES) return;
      this.right(face, 2.4);
      face.picture = 'clean';
      girlSays.picture = 'allAlong';
      asks.active = false;
      mum.run('amazed', wait(0.9), 'glad', bob(2));
    });
    this.touch(node, 'lift', (touch) => {
      if (touch.event.finger !== rubbing) return;
      if (touch.over(girl)) this.wrong(touch);
      // Taken to her mother as she is, she only frightens her.
      if (touch.over(girl) || (touch.over(mum) && touch.way.x < -100)) frighten();
    });
    this.touch(mum, { pass: true }, () => mum.runIfIdle(wobble(2, 4)));
    // Nobody sees a likeness under so much paint.
    this.drag(photo, {
      tap: 'drop',
      missed: (touch) => {
        if (!touch.over(girl)) return;
        this.wrong(touch);
        frighten();
      },
    });
    forgetStrokes(this, node, strokes, STROKES, smear);
  }
}
