/*
 * Asks whether a price that falls and then rises by the same share ends higher, lower or equal.
 * Two answers are decoys that please the agent and dismay the buyer for a while; the third fills
 * in the prices and plays an ending in two halves, first the agent's loss, then the buyer's odd
 * payment.
 */
import { bob, hopTo, KaLevel, levelScene, picture, place, scaleTo, set, tile, together, wait, wobble } from '#kit';

const scene = levelScene('房价先降10%再涨10%，比原来怎样？', {
  street: picture('street', { y: 52 }),
  house: picture({ shut: 'home', open: 'homeOpen' }, { x: -85, y: 70 }),
  buyer: picture(
    { reckoning: 'buyer', dismayed: 'buyerDismayed', movingIn: 'buyerMovingIn', paying: 'buyerPaying' },
    { x: -165, y: -16, life: 'breathe' },
  ),
  agent: picture(
    { sly: 'agent', gleeful: 'agentGleeful', crying: 'agentCrying', stunned: 'agentStunned' },
    { x: 145, y: 40, life: 'breathe' },
  ),
  remark: picture({ patter: 'patter', glee: 'glee', lament: 'lament', rate: 'rate' }, { x: 110, y: 228 }),
  prices: picture({ open: 'prices', solved: 'pricesSolved' }, { y: -190 }),
  higher: tile('button', '升了', { x: -165, y: -355 }),
  lower: tile('button', '降了', { y: -355 }),
  same: tile('button', '不变', { x: 165, y: -355 }),
});

/**
 * "A house's price falls by 10 % and then rises by 10 %. How does it compare?" It is lower: 100 becomes 90, and 90 only
 * 99.
 */
export class LevelKa9_88 extends KaLevel.on(scene) {
  openTouch() {
    const { house, buyer, agent, remark, prices, higher, lower, same } = this;
    this.decoy([higher, same], () => {
      this.react(agent, 'gleeful');
      this.react(buyer, 'dismayed');
      this.react(remark, 'glee');
      agent.runIfIdle(bob());
    });
    // These taps show the same looks as a wrong answer, but by `touch`, not `decoy`, and without
    // the remark.
    this.touch(agent, () => this.react(agent, 'gleeful', 1));
    this.touch([buyer, prices], () => this.react(buyer, 'dismayed', 1));
    this.touch(lower, (touch) => {
      this.right(touch, 3);
      prices.picture = 'solved';
      house.run('open', wobble(2, 3));
      agent.run('crying', wait(1.5), 'stunned');
      // The last remark is the buyer's, so the bubble leaves its place at x 110 for x 0, above the
      // spot to which the buyer hops. Four runs wait the same 1.5 seconds; change them together.
      remark.run('lament', wait(1.5), 'rate', place({ x: 0, y: 190 }));
      buyer.run('movingIn', bob());
      // All that it has to pay with are carrots.
      buyer.run(wait(1.5), 'paying', set({ z: 1 }));
      buyer.run(wait(1.5), together(hopTo({ x: 0, y: 14 }, 0.35, { height: 40 }), scaleTo(1.25, 0.35)));
    });
  }
}
