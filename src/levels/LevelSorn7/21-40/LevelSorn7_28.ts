import { area, hopBy, isTap, levelScene, type Node, picture, show, turnTo, WriteLevel, wait, wobble } from '#kit';

/** What is seen of the couple above the blanket. */
const ABOVE_BLANKET = [
  [-245, -90],
  [245, -90],
  [245, 150],
  [175, 275],
  [50, 275],
  [0, 235],
  [-50, 275],
  [-175, 275],
  [-245, 150],
] as const;

const scene = levelScene('怎样让小两口一起看手机？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  people: picture(
    'people',
    { y: -20, springy: false, outline: ABOVE_BLANKET, exact: true },
    {
      mood: picture(
        {
          bored: 'bored',
          sheGrumbles: 'sheGrumbles',
          heLaughs: 'heLaughs',
          sheLaughs: 'sheLaughs',
          laughing: 'laughing',
        },
        { springy: false },
      ),
    },
  ),
  boyEyes: area({ x: -122, y: 112, width: 180, height: 120 }, { boyPupils: picture('eyeBoy') }),
  girlEyes: area({ x: 122, y: 112, width: 180, height: 120 }, { girlPupils: picture('eyeGirl') }),
  blanket: picture('shoulder', { y: -40 }),
  hands: picture({ cat: 'hands', empty: 'handsEmpty' }, { y: -245, anchorY: 0.3 }),
  cat: picture('cat', { y: -270, active: false, life: 'breathe' }),
  phoneGrip: area({ y: -105, width: 130, height: 250 }),
  remark: picture(
    {
      none: null,
      itsACat: 'heSees',
      whereHe: 'whereHe',
      whereShe: 'whereShe',
      why: 'complaint',
    },
    { y: 295 },
  ),
  hearts: picture('hearts', { y: 290, active: false, life: 'float' }),
});

/** The units that a finger can slide a pair of eyes, and those short of it that still count as all the way. */
const WAY = 4;
const TOLERANCE = 1;
/** How many units the pupils roll for each unit that the eyes slide. */
const ROLL = 6;
/** The angle, in degrees, from which the phone has its back to her. */
const TURNED_AWAY = 25;

/**
 * "How do you get the couple to look at the phone together?" Slide his eyes to the right and hers to the left: the
 * phone has been between them all the time. Whoever sees it laughs, and she grumbles if it is turned away from her.
 */
export class LevelSorn7_28 extends WriteLevel.on(scene) {
  openTouch() {
    const { people, mood, boyEyes, boyPupils, girlEyes, girlPupils, hands, cat, phoneGrip, hearts, remark } = this;
    const sees = (eyes: Node) => Math.abs(eyes.x - eyes.startPos.x) >= WAY - TOLERANCE;
    const watchTogether = () => {
      this.right(people, 2.2);
      mood.picture = 'laughing';
      for (const pupils of [boyPupils, girlPupils]) pupils.y -= 9;
      hearts.active = true;
      // The cat comes out, and looks for something funny itself.
      hands.run(turnTo(0, 0.2), wobble(3, 3), 'empty');
      cat.run(wait(0.8), show(), hopBy({ y: 0 }, 0.5, { height: 110 }));
    };

    this.clickError({ elementNode: people });
    this.rotateTarget({
      elementNode: hands,
      eventNode: phoneGrip,
      banRotationRangeArr: [60, 360],
      moveCallback: () => {
        if (hands.angle < TURNED_AWAY) return;
        this.react(mood, 'sheGrumbles');
        this.react(remark, 'why');
      },
    });
    for (const [eyes, pupils, way] of [
      [girlEyes, girlPupils, -WAY],
      [boyEyes, boyPupils, WAY],
    ] as const)
      this.clickTarget({
        elementNode: eyes,
        singlePoint: true,
        moveY: false,
        limitedRange: 'custom',
        limitedCustomArr: { xMin: Math.min(eyes.x, eyes.x + way), xMax: Math.max(eyes.x, eyes.x + way) },
        moveCallback: () => {
          pupils.x = (eyes.x - eyes.startPos.x) * (ROLL - 1);
        },
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) {
            this.wrong(event, 'click');
            this.react(remark, eyes === boyEyes ? 'whereHe' : 'whereShe');
            return;
          }
          if (sees(girlEyes) && sees(boyEyes)) return watchTogether();
          mood.picture = sees(boyEyes) ? 'heLaughs' : sees(girlEyes) ? 'sheLaughs' : 'bored';
          if (sees(eyes)) this.react(remark, 'itsACat');
        },
      });
  }
}
