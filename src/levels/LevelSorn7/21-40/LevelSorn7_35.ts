/*
 * Runs a level that is won by rubbing a folded towel over a muddy face. Taps on the fairy or the
 * background count as mistakes, and the other things can merely be dragged about. While the towel
 * rubs, the mud fades with the progress, and its opacity later decides whether a hint is due.
 */
import { area, fadeTo, levelScene, moveBy, picture, place, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('嫦娥在月球上用什么擦脸？', {
  view: picture('moon', { y: -40 }),
  // Without the sky.
  moon: area({ y: -215, width: 510, height: 470 }),
  fairy: picture('girl', { y: 60, springy: false }),
  cleanHead: picture('face', { y: 60, active: false, springy: false }),
  drop: picture('shit', { x: 70, y: 90 }),
  mud: picture('inquire', { y: 150, springy: false }),
  cactus: picture('disturb1', { x: -190, y: -90 }),
  mooncake: picture('disturb2', { x: -185, y: -330 }),
  rock: picture('disturb3', { x: 190, y: -90 }),
  pestle: picture('club', { x: 180, y: -330, rotation: 25 }),
  request: picture('request', { x: 140, y: 275, active: false }),
  rabbit: picture({ folded: 'rabbit1', muddy: 'rabbit2', asking: 'rabbitAsking' }, { y: -320, life: 'breathe' }),
});

/**
 * "What does the fairy wipe her face with on the moon?" Rub the white rabbit to and fro over it: it is a towel, folded
 * into a rabbit. Now it is the rabbit that needs a wash.
 */
export class LevelSorn7_35 extends WriteLevel.on(scene) {
  openTouch() {
    const { moon, fairy, cleanHead, drop, mud, cactus, mooncake, rock, pestle, request, rabbit } = this;
    // Read before any tap can start the fall, so that the drop has a fixed place to return to.
    const home = drop.position;
    this.clickError({ elementNode: moon });
    for (const thing of [cactus, mooncake, rock, pestle])
      this.clickTarget({ elementNode: thing, limitedRange: 'default' });
    this.clickCallback({
      elementNode: fairy,
      endCallback: (event) => {
        this.wrong(event);
        // It falls from y 90 to -60 and fades out before it is put back, so the jump home isn't
        // seen.
        drop.runIfIdle(moveBy({ y: -150 }, 0.8), fadeTo(0, 0.2), place(home), fadeTo(255, 0.1));
      },
    });
    this.rubTargetCrash({
      elementNode: rabbit,
      crashNode: mud,
      axis: 'any',
      showLose: true,
      progressCallback: (share) => {
        // A share of 0.25 leaves an opacity of 255 * 0.75 = 191.25.
        mud.opacity = 255 * (1 - share);
      },
      rubCallback: () => {
        this.right({ x: 130, y: 200 }, 2.6);
        cleanHead.active = true;
        drop.active = false;
        this.moveTargetTo(rabbit);
        rabbit.run('muddy', wait(1), 'asking', wobble());
      },
      endCallback: () => {
        // At full opacity nothing has been wiped off, so there is no "more" to ask for.
        if (mud.opacity < 255) this.showBriefly(request);
        this.moveTargetTo(rabbit);
      },
    });
  }
}
