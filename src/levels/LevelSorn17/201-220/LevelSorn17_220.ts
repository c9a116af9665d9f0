import { bob, counter, hopTo, levelScene, picture, SornLevel, scaleTo, show, together, wait } from '#kit';

const scene = levelScene('小伙带100元买75元的东西，没等找零就走了，他亏了多少？', {
  shop: picture('shop', { y: 75 }),
  shopkeeper: picture(
    { friendly: 'shopkeeper', puzzled: 'shopkeeperPuzzled', glad: 'shopkeeperGlad' },
    { x: -145, y: 30, life: 'breathe' },
  ),
  till: picture('till', { x: -122, y: -85 }),
  customer: picture(
    { whistling: 'icon', smug: 'customerSmug', paid: 'customerPaid', startled: 'customerStartled' },
    { x: 110, y: 14, life: 'breathe' },
  ),
  notThatMuch: picture('notThatMuch', { x: 30, y: 235, active: false }),
  note: picture({ leaving: 'note', grumbling: 'noteGrumbling' }, { x: 102, y: 20, scale: 0.5, active: false }),
  loss: counter({ start: 10 }),
});

/** Where the note stands when it has left the pocket. */
const BEFORE_TILL = { x: -137, y: -138 };

/**
 * "He takes 100 yuan, buys something for 75 and leaves without his change. How much has he lost?" Answer 0: he paid by
 * phone, and the note is still in his pocket, out of work.
 */
export class LevelSorn17_220 extends SornLevel.on(scene) {
  openTouch() {
    const { shopkeeper, customer, notThatMuch, note, loss } = this;
    const showReceipt = () => {
      shopkeeper.picture = 'glad';
      customer.run('paid', wait(1), 'startled');
      note.run(wait(1), show(), together(hopTo(BEFORE_TILL, 0.5, { height: 60 }), scaleTo(1, 0.5)), 'grumbling');
    };
    const deny = () => {
      this.react(customer, 'smug');
      this.react(shopkeeper, 'puzzled');
      this.showBriefly(notThatMuch);
      customer.runIfIdle(bob(2, 14));
    };

    this.touch(shopkeeper, { silent: true }, () => this.react(shopkeeper, 'puzzled'));
    this.touch(customer, { silent: true }, () => this.react(customer, 'smug'));
    this.answer(loss, 0, { delay: 2.6, solved: showReceipt, missed: deny });
  }
}
