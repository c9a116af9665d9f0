import {
  area,
  bob,
  distance,
  hide,
  levelScene,
  moveTo,
  picture,
  place,
  scaleTo,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('演唱会检票啦，快把票撕开', {
  stage: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 190, active: false, life: 'float' }),
  singer: picture({ singing: 'singer', bowing: 'singerHappy' }, { x: -135, y: 45, life: 'sway' }),
  notes: picture('notes', { x: -20, y: 190, life: 'float' }),
  /** Where a finger starts that means to tear down the perforation. */
  aboveSeam: area({ y: -180, width: 110, height: 110 }),
  checker: picture(
    {
      waiting: 'girl1',
      straining: 'checkerStraining',
      dancing: 'girl2',
      frowning: 'checkerFrowning',
      happy: 'checkerHappy',
    },
    {
      x: 125,
      y: -10,
      life: 'breathe',
      emptyCorners: { lowerLeft: [40, 110] },
    },
  ),
  oneHand: picture('oneHand', { x: 0, y: 225, active: false }),
  ticket: picture({ whole: 'ticket1', torn: 'ticket2' }, { y: -320, springy: false }),
  /** The half with the seat, once the ticket is torn. */
  betterHalf: picture('betterHalf', { x: -122, y: -320, active: false, springy: false }),
});

/** Where the woman at the gate holds up her half. */
const IN_HER_HAND = { x: 126, y: 250 };

/**
 * "The tickets are being checked: tear yours." Pull it apart with two fingers. A stroke to the left makes the woman at
 * the gate dance. She keeps the better half.
 */
export class LevelSorn5_144 extends WriteLevel.on(scene) {
  openTouch() {
    const { confetti, singer, notes, checker, oneHand, aboveSeam, ticket, betterHalf } = this;
    this.slideTarget({
      elementNode: checker,
      direction: 'leftX',
      wrongCallback: () => this.react(checker, 'frowning'),
      endCallback: () => {
        checker.picture = 'dancing';
        checker.runIfIdle(bob(2));
      },
    });
    wobbleAtTouch(singer);
    stir(ticket);
    const strain = () => {
      ticket.runIfIdle(scaleTo({ x: 1.12, y: 0.86 }, 0.15), scaleTo({ x: 1, y: 1 }, 0.15), wobble(1, 3));
      this.react(checker, 'straining', 1);
      this.showBriefly(oneHand);
    };
    this.clickTarget({ elementNode: aboveSeam, limitedRange: 'callback', endType: 'none', moveCallback: strain });
    this.clickTarget({
      elementNode: ticket,
      limitedRange: 'callback',
      endType: 'error',
      moveCallback: ({ fingers }) => {
        // A second finger that only holds the ticket is no help.
        const ways = fingers.map(({ start, point }) => distance(start, point));
        if (ways.length === 1 || (Math.max(...ways) > 100 && Math.min(...ways) < 50)) strain();
      },
      wrongCallback: () => this.react(checker, 'frowning'),
    });
    this.splitTarget({
      elementNode: ticket,
      stopPropagation: true,
      endCallback: () => {
        this.right(ticket, 2.8);
        ticket.picture = 'torn';
        confetti.active = true;
        singer.picture = 'bowing';
        checker.picture = 'happy';
        // She keeps the half with the seat.
        betterHalf.run(show(), wait(1.2), moveTo(IN_HER_HAND, 0.4));
        notes.run(place({ x: 82, y: 270 }), wait(1.2), hide());
      },
    });
  }
}
