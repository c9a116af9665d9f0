import { beyondEdge, bob, layer, levelScene, picture, SornLevel, stir } from '#kit';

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
  }),
  birthdayGirl: picture(
    { curious: 'girl', startled: 'girlStartled', thrilled: 'girlThrilled' },
    { x: 150, y: -265, life: 'breathe' },
  ),
});

/** "The birthday surprise waits behind the leftmost door. Open it!" Pan to the third door, further left than the screen. */
export class LevelSorn5_70 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.surprise, 'left');
  }

  openTouch() {
    const { mainLayer, surprise, partyDoor, bathroom, bearDoor, closet, closetDoor, birthdayGirl } = this;
    this.scroll(mainLayer, 0, -surprise.x);
    for (const frame of [bathroom, closet, surprise]) stir(frame);
    this.decoy([bathroom, closet], (_touch, frame) => {
      this.react(frame === closet ? closetDoor : bearDoor, 'open', 1);
      this.react(birthdayGirl, 'startled', 1);
    });
    this.touch(surprise, (touch) => {
      this.right(touch);
      partyDoor.picture = 'open';
      birthdayGirl.picture = 'thrilled';
      birthdayGirl.run(bob(3));
    });
  }
}
