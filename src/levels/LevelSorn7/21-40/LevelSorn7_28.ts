import { area, isTap, levelScene, type Node, picture, turnTo, WriteLevel, wobble } from '#kit';

const scene = levelScene('怎样让小两口一起看手机？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  people: picture(
    { bored: 'people', grumbling: 'peopleGrumbling', laughing: 'peopleLaughing' },
    { y: -20, springy: false },
  ),
  boyEyes: area({ x: -122, y: 112, width: 200, height: 130 }, { boyPupils: picture('eyeBoy') }),
  girlEyes: area({ x: 122, y: 112, width: 200, height: 130 }, { girlPupils: picture('eyeGirl') }),
  blanket: picture('shoulder', { y: -40 }),
  hands: picture('hands', { y: -245, anchorY: 0.3 }),
  phoneGrip: area({ y: -95, width: 240, height: 270 }),
  complaint: picture('complaint', { x: 60, y: 290, active: false }),
  whereHe: picture('whereHe', { x: -100, y: 300, active: false }),
  whereShe: picture('whereShe', { x: 85, y: 300, active: false }),
  hearts: picture('hearts', { y: 290, active: false, life: 'float' }),
});

/** The units that a finger can slide a pair of eyes, and those short of it that still count as all the way. */
const WAY = 4;
const TOLERANCE = 1;
/** The length of a stroke down that turns them to the phone as well. */
const DOWN = 20;
/** How many units the pupils roll for each unit that the eyes slide. */
const ROLL = 6;
/** The angle, in degrees counter-clockwise, from which the phone has its back to the girl. */
const TURNED_AWAY = 25;

/**
 * "How do you get the couple to look at the phone together?" Slide his eyes to the right and hers to the left: the phone
 * has been between them all the time. If it is turned to him, she sees nothing.
 */
export class LevelSorn7_28 extends WriteLevel.on(scene) {
  openTouch() {
    const { people, boyEyes, boyPupils, girlEyes, girlPupils, hands, phoneGrip, complaint, whereHe, whereShe, hearts } =
      this;
    const slid = (eyes: Node) => Math.abs(eyes.x - eyes.startPos.x);
    const watchTogether = () => {
      this.right(people);
      people.picture = 'laughing';
      for (const pupils of [boyPupils, girlPupils]) pupils.y -= 9;
      hearts.active = true;
      hands.run(wobble(3, 3));
    };

    this.clickError({ elementNode: people });
    this.rotateTarget({
      elementNode: hands,
      eventNode: phoneGrip,
      banRotationRangeArr: [60, 360],
      moveCallback: () => {
        if (hands.angle < TURNED_AWAY) return;
        this.react(people, 'grumbling');
        this.showBriefly(complaint);
      },
      // Let go, the phone sinks back onto its stand.
      errorCallback: () => hands.run(turnTo(0, 0.3)),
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
          if (this.gameOver) return;
          // The phone lies lower than their eyes, so a stroke down means it too.
          if (event.point.y < event.start.y - DOWN) {
            eyes.x = eyes.startPos.x + way;
            pupils.x = way * (ROLL - 1);
          }
          if (isTap(event)) this.showBriefly(eyes === boyEyes ? whereHe : whereShe);
          else if (slid(girlEyes) >= WAY - TOLERANCE && slid(boyEyes) >= WAY - TOLERANCE) watchTogether();
        },
      });
  }
}
