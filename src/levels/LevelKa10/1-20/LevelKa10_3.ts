/*
 * Runs a search with a pick among four stones, of which only the miner's seat wins. The scene lays
 * out stones, finds and glitters in matching order, and openTouch relies on that order to tell the
 * seat from the rest and to pair each other stone with its contents. A drop on the seat plays the
 * ending; any other drop goes through the missed handler.
 */
import { bob, hopBy, hopTo, KaLevel, levelScene, meet, moveBy, picture, place, show, wait, wobble } from '#kit';

const stone = (x: number, y: number) =>
  picture(
    { whole: 'stone_1', split: null },
    { x, y },
    {
      leftShard: picture('stone_2', { active: false }),
      rightShard: picture('stone_3', { active: false }),
    },
  );

/**
 * The seat must stay first among the stones. The others run one index ahead of finds and glitters:
 * stones[1] at (-155, -15) hides finds[0], the boot, and loses glitters[0].
 */
const scene = levelScene('帮矿工挖出藏着的宝石', {
  cave: picture('cave', { y: -40 }),
  finds: [
    picture('boot', { x: -155, y: -15, active: false }),
    picture('bone', { x: 20, y: 32, active: false }),
    picture('mole', { x: -125, y: -185, active: false, life: 'breathe' }),
  ],
  stones: [stone(140, -265), stone(-155, -15), stone(20, 35), stone(-125, -190)],
  glitters: [
    picture('glitter', { x: -125, y: 20, life: 'flicker' }),
    picture('glitter', { x: -5, y: 60, life: 'flicker' }),
    picture('glitter', { x: -160, y: -160, life: 'flicker' }),
  ],
  miner: picture(
    { resting: 'role', glum: 'minerGlum', amazed: 'minerAmazed', rich: 'minerRich' },
    { x: 140, y: -100, life: 'breathe' },
  ),
  diamond: picture({ lying: 'diamond', walking: 'diamondWalks' }, { x: 140, y: -260, active: false, life: 'breathe' }),
  remark: picture({ seat: 'mySeat', moving: 'moving' }, { x: 130, y: 130, active: false }),
  glove: picture('glove', { x: -10, y: -380 }),
  axe: picture('axe', { x: -145, y: -372 }),
});

/**
 * "Help the miner dig out the hidden gem." Take the pick to the stone that he sits on: the glittering ones hold junk.
 * Another one is a snail's house, and the snail moves on.
 */
export class LevelKa10_3 extends KaLevel.on(scene) {
  openTouch() {
    const { finds, stones, glitters, miner, diamond, remark, glove, axe } = this;
    const seat = stones[0]!;
    const emptyStones = stones.slice(1);
    // The stone's own picture becomes null and its shards, which are its children, appear in its
    // place.
    const split = (rock: typeof seat) => {
      rock.picture = 'split';
      for (const shard of rock.children) shard.active = true;
    };
    this.decoy(stones, (_touch, rock) => rock.runIfIdle(wobble(1, 4)));
    // He won't give up his seat. A finger on a stone that he covers touches him.
    this.touch(miner, (touch) => {
      // Only a touch that also lies over a stone counts as wrong; elsewhere he just grumbles and
      // hops.
      if (stones.some((rock) => touch.over(rock))) this.wrong(touch);
      this.react(miner, 'glum');
      this.showBriefly(remark);
      miner.runIfIdle(hopBy({}, 0.4, { height: 40 }));
    });
    this.drag(glove, { missed: () => this.react(miner, 'glum') });
    this.drag(axe, {
      to: seat,
      hit: () => {
        this.right(diamond, 2.6);
        split(seat);
        axe.active = glove.active = false;
        // The snail shows itself after 1.2 seconds, just as the miner's leap of 0.6 and his wait
        // of 0.6 end and its bubble is due. Change these times together.
        diamond.run(show(), wait(1.2), 'walking', moveBy({ x: -40, y: -50 }, 1));
        miner.run('amazed', hopTo({ x: -60, y: -130 }, 0.6, { height: 160 }), wait(0.6), 'rich', bob());
        remark.run(place({ x: 122, y: -175 }), wait(1.2), 'moving', show());
      },
      missed: () => {
        emptyStones.forEach((rock, i) => {
          // A stone that is already split is passed over, so its find doesn't pop up twice. The
          // return leaves only this stone, so a pick dropped across two stones splits both.
          if (rock.picture === 'split' || !meet(axe, rock)) return;
          split(rock);
          glitters[i]!.active = false;
          finds[i]!.run(show(), bob(1, 50));
        });
        this.react(miner, 'glum');
      },
    });
  }
}
