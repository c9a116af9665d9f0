/*
 * Runs a two-step drag puzzle in which a tap must open the mailbox before the gift can be dropped
 * there. The mailbox's picture is the only record of that step: the tap handler sets it, and the
 * drag's test reads it. Drops that miss are answered according to what the gift overlaps.
 */
import { area, bob, levelScene, meet, picture, SornLevel, show, wait, wobble } from '#kit';

/**
 * The two areas are placed apart from their pictures, so they must be moved along with them:
 * `flap` lies 63 above the mailbox's y, `chimney` 90 right of and 125 above the house's position.
 */
const scene = levelScene('门口守着一群狗，礼物怎么送？', {
  village: picture('village', { y: -40 }),
  house: picture('house', { x: -50, y: 165 }),
  chimney: area({ x: 40, y: 290, width: 50, height: 60 }),
  dogs: [
    { x: -160, y: 0 },
    { x: 60, y: -5 },
    { x: -50, y: -45 },
  ].map((place) =>
    picture(
      { guarding: 'dog', barking: 'dogBarking', baffled: 'dogBaffled', inLove: 'dogInLove' },
      { ...place, life: 'breathe' },
    ),
  ),
  mailbox: picture({ shut: 'box1', open: 'box2', full: 'box3', unpacked: 'boxUnpacked' }, { x: 162, y: -205 }),
  flap: area({ x: 162, y: -142, width: 128, height: 140 }),
  santa: picture({ worried: 'man', scared: 'manScared', merry: 'manMerry' }, { x: -155, y: -262, life: 'breathe' }),
  gift: picture('gift', { x: -5, y: -365, life: 'breathe' }),
  remark: picture({ none: null, dogs: 'afraid', shut: 'stillShut', chimney: 'chimney' }, { x: 0, y: -215 }),
  protest: picture({ forNothing: 'protest', forUs: 'forUs' }, { x: 122, y: 110, active: false }),
});

/**
 * "A pack of dogs guards the door. How does the present get there?" Open the mailbox, and put the present in. It is for
 * the dogs.
 */
export class LevelSorn17_175 extends SornLevel.on(scene) {
  openTouch() {
    const { house, chimney, dogs, mailbox, flap, santa, gift, remark, protest } = this;
    const say = (words: typeof remark.picture) => this.react(remark, words);
    const bark = () => {
      for (const thing of [...dogs, santa]) thing.runIfIdle(bob(thing === santa ? 1 : 3, 30));
      for (const dog of dogs) this.react(dog, 'barking', 1);
      this.react(santa, 'scared', 1);
      say('dogs');
    };

    const rattle = () => mailbox.runIfIdle(wobble(2, 4));

    this.decoy([house, santa, ...dogs], 'tap', bark);
    this.decoy(mailbox, 'tap', rattle);
    this.touch(flap, 'move', rattle);
    // Only the first tap opens the box; nothing shuts it again, and later taps count as wrong.
    this.touch(flap, 'tap', (touch) => {
      if (mailbox.picture === 'shut') mailbox.picture = 'open';
      else this.wrong(touch);
    });
    this.drag(gift, {
      to: flap,
      fits: () => mailbox.picture === 'open',
      missed: () => {
        if (meet(gift, flap)) say('shut');
        else if (meet(gift, chimney)) say('chimney');
        else bark();
      },
      hit: () => {
        gift.active = false;
        this.right(mailbox, 3);
        // The equal waits of 1.2 here and below make the unpacking, the dogs' change of mood and
        // the second bubble coincide, so change them together.
        mailbox.run('full', wait(1.2), 'unpacked', wobble());
        santa.run('merry', bob());
        for (const dog of dogs) dog.run('baffled', wait(1.2), 'inLove', bob(3, 26));
        protest.run(show(), wait(1.2), 'forUs');
      },
    });
  }
}
