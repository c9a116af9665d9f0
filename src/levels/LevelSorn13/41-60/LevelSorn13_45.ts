import { area, levelScene, meet, near, offer, picture, randomInt, Sorn13Level, stir, wobble } from '#kit';

const scene = levelScene('爷爷爱偷偷换牌，怎样翻到大王？', {
  room: picture('room', { y: -40 }),
  lamp: area({ y: 305, width: 90, height: 110 }),
  desk: picture(
    {
      dealing: 'desk',
      sly: 'deskSly',
      lost: 'deskLost',
      hiding: 'deskHiding',
      gropingLeft: 'deskGropingLeft',
      gropingRight: 'deskGropingRight',
    },
    { y: 65, springy: false },
    { eyeNode: area({ y: 70, width: 190, height: 90 }) },
  ),
  remark: picture(
    {
      none: null,
      swapped: 'swapped',
      dark: 'dark',
      blurred: 'blurred',
      unseen: 'unseen',
      gap: 'gap',
      lamp: 'tooHigh',
      whatJoker: 'whatJoker',
    },
    { x: 145, y: 288 },
  ),
  cards: [-180, -60, 60, 180].map((x) =>
    picture({ closed: 'cardBG', joker: 'card1', face2: 'card2', face3: 'card3', face4: 'card4' }, { x, y: -200 }),
  ),
  glasses: picture('glasses', { y: 142, springy: false }),
  money: picture('money', { y: -365 }),
});

/** The card that is the joker, counted from when grandpa stopped seeing. */
const JOKER = 2;
/** How far his glasses must be pulled away from his eyes, in units, and where they then go. */
const PULLED_OFF = 70;
const FOREHEAD = { x: 0, y: 216 };

/**
 * "Grandpa secretly swaps the cards. How to turn up the joker?" Put the note over his eyes or take his glasses off, and
 * turn two cards.
 */
export class LevelSorn13_45 extends Sorn13Level.on(scene) {
  openTouch() {
    const { lamp, desk, eyeNode, cards, glasses, money, remark } = this;
    let covered = false;
    let withoutGlasses = false;
    const isBlind = () => covered || withoutGlasses;
    let turnedUnseen = 0;
    let showing = false;
    const closeAll = () => {
      turnedUnseen = 0;
      for (const card of cards) card.picture = 'closed';
    };
    const glare = (seconds?: number) => {
      if (!withoutGlasses) this.react(desk, 'sly', seconds);
    };

    this.drag(glasses, {
      fits: () => !near(glasses, eyeNode, PULLED_OFF),
      miss: 'home',
      missed: () => {
        desk.stopFlip();
        withoutGlasses = false;
        if (!isBlind()) closeAll();
        glare();
      },
      hit: () => {
        withoutGlasses = true;
        // He looks for them everywhere but on his forehead.
        this.put(glasses, FOREHEAD, 0.2);
        desk.flip(['gropingLeft', 'gropingRight'], { fps: 2, times: Infinity });
        this.react(remark, 'blurred');
      },
    });

    this.drag(money, {
      to: eyeNode,
      picked: () => {
        covered = false;
        money.rotation = 0;
      },
      tap: (touch) => {
        this.wrong(touch, 'click');
        if (!meet(money, eyeNode)) return offer(money);
        // A tap sets it askew, and grandpa sees past it until it is put on his eyes again.
        money.rotation = 12;
        this.react(remark, 'gap');
      },
      hit: () => {
        covered = true;
        this.put(money, eyeNode);
        this.react(remark, 'dark');
      },
      miss: 'home',
      missed: () => {
        if (!isBlind()) closeAll();
      },
    });
    this.touch(money, 'taken', () => {
      covered = meet(money, eyeNode);
    });
    for (const card of cards) stir(card);
    this.touch(lamp, { on: 'lift', silent: true }, () => {
      glare();
      this.react(remark, 'lamp');
    });
    this.touch(desk, { on: 'press', silent: true }, () => glare());
    this.touch(cards, { on: 'release', when: (card) => !showing && card.picture === 'closed' }, (touch, card) => {
      if (isBlind()) turnedUnseen += 1;
      if (turnedUnseen === JOKER && isBlind()) {
        card.picture = 'joker';
        this.right(desk, 2.6);
        desk.picture = 'lost';
        // He snatches it back, and hides it where everybody sees it.
        this.after(1.2, () => {
          card.active = false;
          desk.picture = 'hiding';
          desk.adopt(glasses);
          desk.run(wobble(1, 3));
          remark.picture = 'whatJoker';
        });
        this.put(money, money.startPos, 0.4);
        return;
      }
      card.picture = `face${randomInt(2, 4)}` as 'face2' | 'face3' | 'face4';
      if (isBlind()) {
        this.react(remark, 'unseen');
        return;
      }
      this.wrong(touch);
      showing = true;
      glare(0.7);
      this.react(remark, 'swapped');
      this.after(0.7, () => {
        showing = false;
        card.picture = 'closed';
      });
    });
  }
}
