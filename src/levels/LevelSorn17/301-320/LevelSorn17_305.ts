import {
  area,
  bob,
  hide,
  hopBy,
  hopTo,
  layer,
  levelScene,
  picture,
  SornLevel,
  show,
  together,
  turnBy,
  turnTo,
  wait,
} from '#kit';

/** How far the beam leans towards the pillows at rest, in degrees. The pans turn back by as much, to hang straight. */
const LEAN = 12;
/** How far it leans once the whole family of bears is awake. */
const FAMILY_LEAN = 19;
/** How long a sneeze keeps the top pillow in the air, in seconds. */
const SNEEZE_SECONDS = 0.9;

/** A pan with its cords, without the corners above it, where the beam and the sky are seen. */
const PAN = [
  [-40, 165],
  [40, 165],
  [107, -60],
  [107, -194],
  [-107, -194],
  [-107, -60],
] as const;
/** The post with its foot. */
const STAND = [
  [-40, 329],
  [40, 329],
  [40, -190],
  [130, -250],
  [130, -329],
  [-130, -329],
  [-130, -250],
  [-40, -190],
] as const;

const scene = levelScene('天平哪边更轻？', {
  playground: picture('playground', { y: -40 }),
  stand: picture(
    'balance',
    { y: -70, outline: STAND, exact: true },
    {
      beam: picture(
        'beam',
        { y: 310, rotation: LEAN },
        {
          girlSide: layer(
            {
              girlTag: picture('girlTag', { y: -428 }),
              girlPan: picture('pan', { y: -190, outline: PAN, exact: true }),
              girl: picture(
                { sitting: 'girl', giggling: 'girlGiggling', cheering: 'girlCheering' },
                { y: -220, life: 'breathe' },
              ),
            },
            { x: -136, rotation: -LEAN },
          ),
          pillowSide: layer(
            {
              pillowTag: picture({ lying: 'pillowTag', honest: 'honestTag', family: 'familyTag' }, { y: -428 }),
              pillowPan: picture('pan', { y: -190, outline: PAN, exact: true }),
              bear: picture(
                { asleep: 'bearAsleep', sneezing: 'bearSneezing', awake: 'bearAwake' },
                { y: -192, life: 'breathe' },
              ),
              pillows: picture('pillows', { y: -278, life: 'breathe' }, { paw: picture('paw', { x: 64, y: -2 }) }),
              cubs: picture('cubs', { y: -278, active: false, life: 'breathe' }),
              topPillow: picture('topPillow', { y: -198, life: 'breathe' }),
              snore: picture('snore', { x: 72, y: -110, life: 'float' }),
              sneeze: picture('sneeze', { x: -128, y: -78, active: false }),
              // Stays where it is while the top pillow flies up.
              pile: area({ y: -230, width: 190, height: 230, emptyCorners: { upper: [25, 110] } }),
            },
            { x: 136, rotation: -LEAN },
          ),
        },
      ),
    },
  ),
});

/**
 * "Which side of the balance is lighter?" Tap the girl: the tags say 30 kg for her and 5 kg for the pillows, but her
 * pan hangs higher, because a bear sleeps among them. It has brought its cubs.
 */
export class LevelSorn17_305 extends SornLevel.on(scene) {
  openTouch() {
    const { stand, beam, girlSide, girlTag, girlPan, girl } = this;
    const { pillowSide, pillowTag, pillowPan, bear, paw, cubs, topPillow, snore, sneeze, pile } = this;
    const swing = (lean = LEAN) => {
      const angles = [lean + 4, lean - 3, lean];
      beam.runAs('swing', ...angles.map((angle) => turnTo(angle, 0.2)));
      for (const side of [girlSide, pillowSide]) side.runAs('swing', ...angles.map((angle) => turnTo(-angle, 0.2)));
    };
    const tickleBear = () => {
      if (topPillow.busy) return;
      topPillow.run(hopBy({}, SNEEZE_SECONDS, { height: 170 }));
      this.react(bear, 'sneezing', SNEEZE_SECONDS);
      this.showBriefly(sneeze, SNEEZE_SECONDS);
      this.react(girl, 'giggling', SNEEZE_SECONDS);
    };

    this.decoyAsOne([stand, beam, pillowPan], (_touch, part) => {
      swing();
      if (part === pillowPan) tickleBear();
    });
    this.decoy([pillowTag, pile], () => {
      swing();
      tickleBear();
    });
    this.touch(pile, 'move', tickleBear);
    this.touch([girlTag, girlPan, girl], (touch) => {
      this.right(touch, 2.8);
      swing();
      girl.run('cheering', bob(3, 36));
      bear.run('awake');
      for (const sign of [paw, snore]) sign.run(hide());
      topPillow.stopRuns();
      topPillow.run(together(hopTo({ x: 36, y: -596 }, 0.45, { height: 60 }), turnBy(368, 0.45)));
      pillowTag.run('honest', wait(1.3), 'family');
      cubs.run(wait(1.3), show(), bob());
      this.after(1.3, () => swing(FAMILY_LEAN));
    });
  }
}
