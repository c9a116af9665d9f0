import { beyondEdge, bob, hide, hopTo, layer, levelScene, picture, place, SornLevel, show, stir, wait } from '#kit';

const scene = levelScene('生日惊喜在最左边的门后，快打开！', {
  mainLayer: layer({
    corridor: picture('corridor', { x: -276, y: -40 }),
    surprise: picture(
      'doorBG',
      { y: 132, scale: 0.85 },
      { party: picture('party', { y: -26 }), partyDoor: picture({ shut: 'door1', open: 'door2' }, { springy: false }) },
    ),
    bathroom: picture(
      'doorBG',
      { x: -76, y: 132, scale: 0.85 },
      { bear: picture('bear', { y: -26 }), bearDoor: picture({ shut: 'door1', open: 'door2' }, { springy: false }) },
    ),
    closet: picture(
      'doorBG',
      { x: 142, y: 132, scale: 0.85 },
      {
        brooms: picture('brooms', { y: -26 }),
        closetDoor: picture({ shut: 'door1', open: 'door2' }, { springy: false }),
      },
    ),
    // One of the guests has hidden behind the wrong door.
    lateGuest: picture('bearRuns', { x: -76, y: 40, active: false }),
    notHere: picture('notHere', { x: 0, y: 300, active: false }),
    late: picture('late', { active: false }),
  }),
  birthdayGirl: picture(
    { curious: 'girl', startled: 'girlStartled', thrilled: 'girlThrilled' },
    { x: 150, y: -265, life: 'breathe' },
  ),
});

/** How far to the right of the party the late guest arrives, in units. */
const BESIDE_THE_PARTY = 145;

/**
 * "The birthday surprise waits behind the leftmost door. Open it!" Pan to the third door, further left than the screen.
 * A bear has hidden behind the wrong one, and comes running.
 */
export class LevelSorn5_70 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.surprise, 'left');
  }

  openTouch() {
    const { mainLayer, surprise, partyDoor, bathroom, bearDoor, closet, closetDoor, birthdayGirl } = this;
    const { bear, lateGuest, notHere, late } = this;
    this.scroll(mainLayer, 0, -surprise.x);
    for (const frame of [bathroom, closet, surprise]) stir(frame);
    this.decoy([bathroom, closet], (_touch, frame) => {
      this.react(frame === closet ? closetDoor : bearDoor, 'open', 1);
      this.react(birthdayGirl, 'startled', 1);
      if (frame === bathroom) this.showBriefly(notHere, 1);
    });
    this.touch(surprise, (touch) => {
      this.right(touch, 2.2);
      partyDoor.picture = 'open';
      birthdayGirl.run('thrilled', bob(3));
      const there = { x: surprise.x + BESIDE_THE_PARTY, y: 10 };
      bearDoor.run(wait(0.6), 'open');
      bear.run(wait(0.6), hide());
      lateGuest.run(wait(0.6), show(), wait(0.1), hopTo(there, 0.6, { height: 40, hops: 2 }));
      late.run(place({ x: there.x + 25, y: there.y + 165 }), wait(1.3), show());
    });
  }
}
