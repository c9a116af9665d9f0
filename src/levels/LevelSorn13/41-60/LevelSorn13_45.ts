import { area, held, levelScene, meet, offer, pick, picture, Sorn13Level, stir, wait } from '#kit';

const scene = levelScene('爷爷爱偷偷换牌，怎样翻到大王？', {
  room: picture('room', { y: -40 }),
  lamp: area({ y: 305, width: 90, height: 110 }),
  desk: picture(
    {
      dealing: 'desk',
      sly: 'deskSly',
      lost: 'deskLost',
      hiding: 'deskHiding',
    },
    { y: 65, springy: false },
    { eyeNode: area({ y: 70, width: 190, height: 90 }) },
  ),
  remark: picture(
    {
      none: null,
      swapped: 'swapped',
      dark: 'dark',
      gap: 'gap',
      lamp: 'tooHigh',
      farSighted: 'farSighted',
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

/** "Grandpa secretly swaps the cards. How to turn up the joker?" Put the note over his eyes, and turn two cards. */
export class LevelSorn13_45 extends Sorn13Level.on(scene) {
  openTouch() {
    const { lamp, desk, eyeNode, cards, glasses, money, remark } = this;
    // He sees past a note that lies askew, or that a finger holds.
    const isBlind = () => !held(money) && money.rotation === 0 && meet(money, eyeNode);
    let turnedUnseen = 0;
    let showing = false;
    const glare = (seconds?: number) => this.react(desk, 'sly', seconds);

    // He puts them on again at once, and hasn't needed them to see the cards.
    this.drag(glasses, {
      tap: 'drop',
      miss: 'home',
      missed: () => {
        glare();
        this.react(remark, 'farSighted');
      },
    });
    this.drag(money, {
      to: eyeNode,
      tap: (touch) => {
        this.wrong(touch, 'click');
        if (!meet(money, eyeNode)) return offer(money);
        money.rotation = 12;
        this.react(remark, 'gap');
      },
      hit: () => {
        money.rotation = 0;
        this.put(money, eyeNode);
        this.react(remark, 'dark');
      },
      miss: 'home',
      missed: () => {
        money.rotation = 0;
        turnedUnseen = 0;
        for (const card of cards) card.picture = 'closed';
      },
    });
    this.touch(lamp, { on: 'lift', silent: true }, () => {
      glare();
      this.react(remark, 'lamp');
    });
    this.touch(desk, { on: 'press', silent: true }, () => glare());
    for (const card of cards) stir(card);
    this.touch(cards, { on: 'release', when: (card) => !showing && card.picture === 'closed' }, (touch, card) => {
      card.picture = pick(['face2', 'face3', 'face4'] as const);
      if (isBlind()) {
        turnedUnseen += 1;
        if (turnedUnseen < JOKER) return;
        this.right(desk, 2.4);
        card.picture = 'joker';
        // He has another one in his collar.
        desk.run('lost', wait(1), 'hiding');
        this.put(money, money.startPos, 0.4);
        return;
      }
      this.wrong(touch);
      showing = true;
      glare(0.7);
      this.react(remark, meet(money, eyeNode) ? 'gap' : 'swapped');
      this.after(0.7, () => {
        showing = false;
        card.picture = 'closed';
      });
    });
  }
}
