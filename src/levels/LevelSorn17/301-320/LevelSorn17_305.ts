import { bob, hopBy, hopTo, layer, levelScene, picture, SornLevel, together, turnBy, turnTo } from '#kit';

/** How far the beam leans towards the pillows at rest, in degrees. The pans turn back by as much, to hang straight. */
const LEAN = 12;
/** How long a sneeze keeps the top pillow in the air, in seconds. */
const SNEEZE_SECONDS = 0.9;

const scene = levelScene('天平哪边更轻？', {
  playground: picture('playground', { y: -40 }),
  stand: picture(
    'balance',
    { y: -70 },
    {
      beam: picture(
        'beam',
        { y: 310, rotation: LEAN },
        {
          girlSide: layer(
            {
              girlTag: picture('girlTag', { y: -428 }),
              girlPan: picture('pan', { y: -190 }),
              girl: picture(
                { sitting: 'girl', giggling: 'girlGiggling', cheering: 'girlCheering', startled: 'girlStartled' },
                { y: -220, life: 'breathe' },
              ),
            },
            { x: -136, rotation: -LEAN },
          ),
          pillowSide: layer(
            {
              pillowTag: picture({ lying: 'pillowTag', honest: 'honestTag' }, { y: -428 }),
              pillowPan: picture('pan', { y: -190 }),
              bear: picture(
                { asleep: 'bearAsleep', sneezing: 'bearSneezing', awake: 'bearAwake', leaving: 'bearLeaving' },
                { y: -192, life: 'breathe' },
              ),
              pillows: picture('pillows', { y: -278, life: 'breathe' }, { paw: picture('paw', { x: 64, y: -2 }) }),
              topPillow: picture('topPillow', { y: -198, life: 'breathe' }),
              snore: picture('snore', { x: 72, y: -110, life: 'float' }),
              sneeze: picture('sneeze', { x: -128, y: -78, active: false }),
            },
            { x: 136, rotation: -LEAN },
          ),
        },
      ),
    },
  ),
  tooLoud: picture('tooLoud', { x: 5, y: -262, active: false }),
});

/**
 * "Which side of the balance is lighter?" Tap the girl: the tags say 30 kg for her and 5 kg for the pillows, but her
 * pan hangs higher, because a bear sleeps among them.
 */
export class LevelSorn17_305 extends SornLevel.on(scene) {
  openTouch() {
    const { stand, beam, girlSide, girlTag, girlPan, girl } = this;
    const { pillowSide, pillowTag, pillowPan, bear, pillows, paw, topPillow, snore, sneeze, tooLoud } = this;
    const swing = () => {
      const angles = [LEAN + 4, LEAN - 3, LEAN];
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
    const wakeBear = () => {
      bear.picture = 'awake';
      paw.active = false;
      snore.active = false;
      topPillow.stopRuns();
      topPillow.run(together(hopTo({ x: 36, y: -596 }, 0.45, { height: 60 }), turnBy(368, 0.45)));
      pillowTag.picture = 'honest';
      girl.picture = 'cheering';
      girl.run(bob(3, 36));
    };

    /** The bear looks for a quieter bed, and now the other side is the lighter one. */
    const leave = () => {
      this.node.adopt(bear);
      bear.picture = 'leaving';
      bear.run(hopTo({ x: 128, y: -345 }, 0.4, { height: 60 }));
      topPillow.active = false;
      pillowTag.picture = 'lying';
      beam.runAs('swing', turnTo(-LEAN, 0.35));
      for (const side of [girlSide, pillowSide]) side.runAs('swing', turnTo(LEAN, 0.35));
      girl.picture = 'startled';
      tooLoud.active = true;
      tooLoud.z = 1;
    };

    this.decoy([stand, beam], swing);
    this.decoy([pillowTag, pillowPan, bear, pillows, topPillow], () => {
      swing();
      tickleBear();
    });
    this.touch([bear, pillows, topPillow], 'move', tickleBear);
    this.touch([girlTag, girlPan, girl], (touch) => {
      wakeBear();
      this.right(touch, 2.8);
      swing();
      this.after(1.3, leave);
    });
  }
}
