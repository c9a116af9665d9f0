import {
  beyondEdge,
  bob,
  engine,
  hide,
  hopTo,
  layer,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  SornLevel,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('鬼屋里，钱包长腿跑了，它躲在哪儿？', {
  mainLayer: layer({
    hauntedHouse: picture('hauntedHouse', { x: -276, y: -40 }),
    coins: picture('coins', { x: -288, y: -210 }),
    // They lead to the wrong door.
    strayCoins: picture('strayCoins', { x: 60, y: -104 }),
    farNiche: picture('doorBG', { y: 132, scale: 0.8 }),
    ghostNiche: picture(
      'doorBG',
      { x: -96, y: 132, scale: 0.8 },
      {
        ghostDoor: picture({ shut: 'door1', broken: 'door3' }, { springy: false }),
      },
    ),
    batNiche: picture(
      'doorBG',
      { x: 106, y: 132, scale: 0.8 },
      {
        bat: picture({ asleep: 'bat', rich: 'batRich' }, { y: 70, life: 'sway' }),
        batDoor: picture({ shut: 'door1', open: 'door2' }, { springy: false }),
      },
    ),
    ghost: picture({ fleeing: 'ghost', landlord: 'ghostLandlord' }, { x: -96, y: 70, active: false, life: 'float' }),
    occupied: picture({ ghost: 'occupied', rent: 'rent' }, { x: -60, y: 215, active: false }),
    finder: picture('finder', { x: 70, y: 268, active: false }),
    wallet: picture(
      { hiding: 'wallet', caught: 'walletCaught' },
      { y: 66, life: 'breathe', emptyCorners: { lower: [40, 55] } },
    ),
    hammer: picture('hammer', { y: -330 }),
  }),
  owner: picture(
    { searching: 'owner', scared: 'ownerScared', glad: 'ownerGlad' },
    { x: 140, y: -270, life: 'breathe' },
  ),
});

/** The units between the wallet and its owner, once it is back. */
const BESIDE_OWNER = 200;

/**
 * "In the haunted house, the wallet ran off on its own legs. Where does it hide?" Follow its coins beyond the left
 * edge. Some coins lead to a door, behind which a bat has found one. The wallet hid because it owes a ghost the rent.
 */
export class LevelSorn5_76 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    const { farNiche, wallet, hammer } = this;
    beyondEdge(farNiche, 'left');
    wallet.x = farNiche.x;
    beyondEdge(hammer, 'left', hammer.width / 2);
  }

  openTouch() {
    const {
      mainLayer,
      coins,
      farNiche,
      ghostNiche,
      ghostDoor,
      batNiche,
      bat,
      batDoor,
      strayCoins,
      finder,
      ghost,
      occupied,
      wallet,
      hammer,
      owner,
    } = this;
    this.scroll(mainLayer, 0, -farNiche.x);
    const freeGhost = () => {
      ghostDoor.picture = 'broken';
      ghostDoor.position = { x: 0, y: -290 };
      ghost.active = true;
      const offScreen = -(engine.stage.width + ghost.width) / 2 - mainLayer.x;
      ghost.run(wait(0.2), moveTo({ x: offScreen }, 1), hide());
    };

    this.touch(coins, { on: 'tap', silent: true, pass: true }, () => coins.runIfIdle(bob(1, 12)));
    const scare = () => this.react(owner, 'scared');
    this.decoy(farNiche, scare);
    this.decoy(ghostNiche, () => {
      scare();
      if (ghostDoor.picture === 'broken') return;
      ghostDoor.runIfIdle(wobble(2, 2));
      this.showBriefly(occupied);
    });
    this.decoy(batNiche, () => {
      scare();
      this.react(batDoor, 'open', 2.4);
      this.react(bat, 'rich', 2.4);
      this.showBriefly(finder, 2.4);
    });
    this.drag(hammer, {
      missed: () => {
        if (!meet(hammer, ghostNiche)) return;
        if (ghostDoor.picture === 'shut') freeGhost();
        scare();
      },
    });
    // Also where the finger carries it to its owner.
    this.touch(wallet, 'lift', (touch) => {
      this.right(touch, 3);
      for (const stray of [coins, strayCoins, hammer]) stray.active = false;
      const home = { x: owner.x - BESIDE_OWNER - mainLayer.x, y: owner.y + 20 };
      wallet.run('caught', hopTo(home, 0.6, { height: 60 }), wait(1.3), bob(3));
      owner.run('glad', wait(0.6), bob(2));
      ghost.stopRuns();
      ghost.run(hide(), 'landlord', place({ x: farNiche.x, y: 70 }), wait(0.7), show());
      occupied.run(hide(), 'rent', place({ x: farNiche.x + 90, y: 250 }), wait(0.7), show());
    });
  }
}
