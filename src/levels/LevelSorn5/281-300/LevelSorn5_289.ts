import {
  area,
  bob,
  covers,
  hide,
  hopTo,
  isTap,
  layer,
  levelScene,
  type Motion,
  mask,
  meetAlone,
  moveTo,
  picture,
  place,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** A piggy bank, without the corner above its tail. */
const PIG = [
  [-180, -166],
  [-180, 166],
  [90, 166],
  [110, 0],
  [180, -50],
  [180, -166],
] as const;

const scene = levelScene('戒指掉进存钱罐了，快找出来', {
  room: layer({
    wall: picture('wall', { y: -40 }),
    owner: picture({ worried: 'owner', happy: 'ownerHappy' }, { x: 0, y: 55, life: 'breathe' }),
    coinPig: picture(
      { calm: 'girl', giggling: 'pigGiggling' },
      { x: -128, y: -90, life: 'breathe', outline: PIG, exact: true },
      {
        coinBand: picture('clothe', { x: -8, y: -100 }),
        coinView: mask({}, { coins: picture('coins', { x: -8, y: -100 }) }),
        rattle: picture('rattle', { y: 200, active: false }),
      },
    ),
    ringPig: picture(
      { calm: 'girl', giggling: 'pigGiggling' },
      { x: 128, y: -90, life: 'breathe', outline: PIG, exact: true },
      {
        ringBand: picture('clothe', { x: -8, y: -100 }),
        ringView: mask({}, { coinsAndRing: picture('coinsAndRing', { x: -8, y: -100 }) }),
        ringSpot: area({ x: -20, y: -86, width: 10, height: 10 }),
        jingle: picture('jingle', { y: 200, active: false }),
      },
    ),
    hammer: picture({ ready: 'hammer', dizzy: 'hammerDizzy' }, { x: -165, y: -345 }),
    request: picture({ goOn: 'request', teeth: 'teethFound' }, { x: 118, y: 315, active: false }),
    toothache: picture('toothache', { x: 140, y: 58, active: false }),
    mumble: picture('mumble', { x: 118, y: 315, active: false }),
    ring: picture('ring', { active: false }),
    teeth: picture('teeth', { active: false }),
    magnifierGrip: area(
      { y: -240, width: 140, height: 140 },
      { magnifier: picture('magnifier', {}, { lens: area({ x: -24, y: 24, width: 64, height: 64 }) }) },
    ),
  }),
});

/** Where the ring comes to lie, in front of the piggy banks. */
const ON_THE_FLOOR = { x: -26, y: -275 };
/** Where grandma's false teeth come to lie. They were in the same piggy bank. */
const BESIDE_THE_RING = { x: 105, y: -300 };

/**
 * "The ring has fallen into a piggy bank. Get it out!" Shake the right-hand piggy bank: it jingles when it is touched.
 * The hammer can't do anything to them: it only makes them ring, as does turning the phone upside down. Or shake the
 * phone with both of them. Or fetch the magnifier from beyond the right edge, and hold it over the ring.
 */
export class LevelSorn5_289 extends WriteLevel.on(scene) {
  openTouch() {
    const { room, owner, mumble, coinPig, rattle, ringPig, ringSpot, jingle, request, magnifierGrip, lens, hammer } =
      this;
    const views = [
      { band: this.coinBand, view: this.coinView },
      { band: this.ringBand, view: this.ringView },
    ];
    const clearViews = () => {
      for (const { view } of views) view.clear();
    };
    const lookThrough = () => {
      clearViews();
      for (const { band, view } of views)
        if (meetAlone(lens, band)) this.drawCircleInMask(view, lens.parent!.toWorld(lens.position), lens.width / 2);
    };

    this.setAccelerometerEnabled(true);
    this.add_outside_the_window_right(magnifierGrip);
    this.clickMainLayer(room);
    // Without her teeth, grandma is no help.
    this.clickCallBack({
      elementNode: owner,
      endCallback: () => {
        request.active = false;
        this.showBriefly(mumble);
        owner.runIfIdle(wobble(1, 4));
      },
    });
    this.clickTarget({
      elementNode: coinPig,
      stopPropagation: true,
      limitedRange: 'default',
      startCallback: () => {
        this.showBriefly(rattle);
        this.react(coinPig, 'giggling');
      },
    });
    // The blow shakes both, and one can hear what is in them.
    this.clickTarget({
      elementNode: hammer,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(hammer);
        if (![coinPig, ringPig].some((pig) => meetAlone(hammer, pig))) return;
        this.#rattleBoth();
        this.react(hammer, 'dizzy');
      },
    });
    this.rubTargetCrash({
      elementNode: ringPig,
      crashNode: ringPig,
      stopPropagation: true,
      showLose: true,
      axis: 'any',
      startCallback: () => {
        this.showBriefly(jingle);
        this.react(ringPig, 'giggling');
      },
      progressCallback: (_share, wearsOff) => !wearsOff && this.showBriefly(jingle, 0.5),
      rubCallback: () => {
        this.#findRing();
        this.moveTargetTo(ringPig);
      },
      endCallback: (event) => {
        if (!isTap(event)) this.showBriefly(request);
        this.moveTargetTo(ringPig);
      },
    });
    this.clickTarget({
      elementNode: magnifierGrip,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: lookThrough,
      endCallback: (event) => {
        if (!covers(lens, ringSpot)) {
          this.wrong(event, 'click');
          if (meetAlone(lens, ringPig)) this.showBriefly(jingle);
          else if (meetAlone(lens, coinPig)) this.showBriefly(rattle);
          return;
        }
        this.#findRing();
        this.moveTargetTo(magnifierGrip, { x: 170, y: -330 });
      },
    });
  }

  /** Shaking the phone shakes both piggy banks. Upside down, they only rattle. */
  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({ accEvent, progressCallback: () => this.#rattleBoth(), winCallback: () => this.#findRing() });
    this.onGravity({ accEvent, type: 'down', winCallback: () => this.#rattleBoth() });
  }

  #rattleBoth() {
    const { coinPig, rattle, ringPig, jingle } = this;
    for (const pig of [coinPig, ringPig]) {
      this.react(pig, 'giggling');
      pig.runIfIdle(wobble(2, 12));
    }
    this.showBriefly(rattle);
    this.showBriefly(jingle);
  }

  #findRing() {
    const { room, owner, ringPig, ring, teeth, request, toothache } = this;
    this.right(ringPig, 3);
    room.run(moveTo({ x: 0 }, 0.4));
    for (const view of [this.coinView, this.ringView]) view.clear();
    owner.picture = 'happy';
    ring.run(place(ringPig), show(), hopTo(ON_THE_FLOOR, 0.8, { height: 220 }));
    teeth.run(wait(0.7), place(ringPig), show(), hopTo(BESIDE_THE_RING, 0.6, { height: 200 }));
    request.run('teeth', wait(1.3), show(), wait(0.8), hide());
    ringPig.run('giggling', wait(2.1), bob(2));
    toothache.run(wait(2.1), show());
  }
}
