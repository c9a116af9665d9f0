import {
  area,
  bob,
  KaLevel,
  levelScene,
  moveTo,
  outlinesMeet,
  picture,
  pulse,
  shaken,
  squash,
  wait,
  wobble,
} from '#kit';

const TREETOP = { x: -122, y: 190 };

/** The branches, without the air beside the slender top. */
const BRANCHES = [
  [-123, -160],
  [-75, 80],
  [-15, 242],
  [15, 242],
  [75, 80],
  [123, -160],
] as const;

/** The tree with its pot. */
const TREE = [...BRANCHES, [75, -160], [75, -241], [-75, -241], [-75, -160]] as const;

const scene = levelScene(
  { before: '给圣诞树找一颗', writtenStar: '星星' },
  {
    room: picture('room', { y: -40 }),
    halo: picture('halo', { ...TREETOP, active: false, life: 'flicker' }),
    tree: picture(
      'tree',
      { x: -122, y: -60, outline: TREE, exact: true },
      { branches: area({ width: 246, height: 484, outline: BRANCHES }) },
    ),
    santa: picture(
      {
        pondering: 'role_1',
        overjoyed: 'role_2',
        tickled: 'santaTickled',
        pleased: 'santaPleased',
        unpacked: 'santaUnpacked',
      },
      { x: 125, y: -120, life: 'breathe' },
      { body: area({ width: 170, height: 440 }) },
    ),
    remark: picture(
      {
        forgot: 'forgot',
        none: null,
        emptyHanded: 'emptyHanded',
        forOthers: 'forOthers',
        noStar: 'noStar',
        onlyAWord: 'onlyAWord',
        thanks: 'thanks',
        sock: 'sock',
      },
      { x: 115, y: 165 },
    ),
    joy: picture('dizzy', { x: 125, y: 165, active: false }, { star: picture('star', { life: 'float' }) }),
    gift: picture('axe', { x: -60, y: -362, life: 'breathe' }),
  },
);

/**
 * "Find a star for the Christmas tree." Give Santa the present: nobody ever gave him one, so his eyes shine, and a star
 * flies out of them. Hang it on the tree. The word "star" of the question can be carried there too, but slips off.
 */
export class LevelKa9_46 extends KaLevel.on(scene) {
  openTouch() {
    const { tree, branches, santa, body, remark, halo, joy, star, gift, writtenStar } = this;
    this.decoy(tree, () => tree.runIfIdle(wobble(2, 3)));
    this.decoy(santa, () => {
      if (joy.active) return;
      this.react(santa, 'tickled');
      this.react(remark, 'emptyHanded');
    });
    this.drag(gift, {
      to: body,
      hit: () => {
        santa.picture = 'overjoyed';
        remark.picture = 'none';
        joy.active = true;
        gift.active = false;
        santa.run(squash(), bob());
      },
      missed: () => {
        const onTree = outlinesMeet(gift, branches);
        if (onTree) tree.runIfIdle(wobble(3, 4));
        this.react(remark, onTree ? 'noStar' : 'forOthers');
      },
    });
    writtenStar.z = 1;
    this.drag(writtenStar, {
      miss: 'home',
      missed: () => {
        if (joy.active) return;
        this.react(santa, 'tickled');
        this.react(remark, 'onlyAWord');
      },
    });
    this.drag(star, {
      fits: () => outlinesMeet(star, branches),
      hit: () => {
        this.right(star, 3.2);
        tree.adopt(star);
        star.run(moveTo({ x: 0, y: TREETOP.y - tree.y }, 0.25), pulse(2));
        joy.active = false;
        halo.active = true;
        santa.run('pleased', bob(), wait(0.9), 'unpacked', squash());
        remark.run('thanks', wait(1.5), 'sock');
      },
    });
    // No star falls out of the tree.
    const shakeTree = () => {
      tree.runIfIdle(wobble(2, 5));
      if (!joy.active) this.react(remark, 'noStar');
    };
    this.tilt(shaken({ progress: shakeTree }), shakeTree);
  }
}
