import { fadeTo, hopTo, isTap, levelScene, meet, moveBy, picture, place, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('嫦娥在月球上用什么擦脸？', {
  moon: picture('moon', { y: -40 }),
  fairy: picture('girl', { y: 60, springy: false }),
  cleanHead: picture({ glad: 'face', shocked: 'faceShocked' }, { y: 60, active: false, springy: false }),
  stains: picture('stains', { x: 5, y: -70, active: false }),
  drop: picture('shit', { x: 70, y: 90 }),
  mud: picture('inquire', { y: 150, springy: false }),
  cactus: picture('disturb1', { x: -190, y: -90 }),
  mooncake: picture('disturb2', { x: -185, y: -330 }),
  rock: picture('disturb3', { x: 190, y: -90 }),
  pestle: picture('club', { x: 180, y: -330, rotation: 25 }),
  request: picture('request', { x: 140, y: 275, active: false }),
  rabbit: picture({ folded: 'rabbit1', unfolded: 'rabbit2', clean: 'rabbitClean' }, { y: -320, life: 'breathe' }),
});

/** The strokes that clean her face. */
const STROKES = 5;

/**
 * "What does the fairy wipe her face with on the moon?" Rub the white rabbit to and fro over it: it is a towel, folded
 * into a rabbit. What is wiped off stays off. Then it is the rabbit's turn to wipe itself, on her dress.
 */
export class LevelSorn7_35 extends WriteLevel.on(scene) {
  openTouch() {
    const { moon, fairy, cleanHead, stains, drop, mud, cactus, mooncake, rock, pestle, request, rabbit } = this;
    const home = drop.position;
    let strokes = 0;
    this.clickError({ elementNode: moon });
    for (const thing of [cactus, mooncake, rock, pestle])
      this.clickTarget({ elementNode: thing, limitedRange: 'default' });
    this.clickCallback({
      elementNode: fairy,
      endCallback: (event) => {
        this.wrong(event);
        drop.runIfIdle(moveBy({ y: -150 }, 0.8), fadeTo(0, 0.2), place(home), fadeTo(255, 0.1));
      },
    });
    this.clickCallBack({ elementNode: rabbit, endCallback: () => rabbit.runIfIdle(wobble()) });
    this.rubTargetCrash({
      elementNode: rabbit,
      crashNode: mud,
      axis: 'any',
      maxMoveCount: STROKES,
      progressCallback: (_share, wearsOff) => {
        if (wearsOff) return;
        strokes += 1;
        mud.opacity = 255 * (1 - strokes / STROKES);
        if (strokes < STROKES) return;
        this.right({ x: 130, y: 200 }, 3);
        cleanHead.active = true;
        drop.active = false;
        rabbit.picture = 'unfolded';
        this.moveTargetTo(rabbit);
        rabbit.run(wait(0.7), hopTo({ x: 0, y: -150 }, 0.4, { height: 40 }), wobble(3, 14), () => {
          stains.active = true;
          cleanHead.picture = 'shocked';
          rabbit.picture = 'clean';
          rabbit.run(hopTo({ x: 0, y: -335 }, 0.4, { height: 40 }));
        });
      },
      endCallback: (event) => {
        if (!isTap(event) && meet(rabbit, mud)) this.showBriefly(request);
        this.moveTargetTo(rabbit);
      },
    });
  }
}
