import { hopTo, KaLevel, levelScene, meet, type Node, picture, turnTo, wobble } from '#kit';

const BOX_X = 126;
const BOX_Y = -325;
/** The scale of a photo that lies in a box. */
const PACKED = 0.75;
/** Its scale once it pushes for more room. */
const CROSS = 0.92;

const photo = (key: `photo_${number}`, x: number, y: number, rotation: number) =>
  picture({ calm: key, cross: `${key}Cross` }, { x, y, rotation, life: 'sway' });

const scene = levelScene('把同一类的东西放进一个箱子', {
  livingRoom: picture('livingRoom', { y: -40 }),
  boxes: [-BOX_X, BOX_X].map((x) => picture('photo_box', { x, y: BOX_Y })),
  cat: picture(
    { hoping: 'cat', sulking: 'catSulking', shocked: 'catShocked', content: 'catContent', asleep: 'catAsleep' },
    { y: -125, life: 'breathe' },
  ),
  photos: [
    photo('photo_1', -160, 245, -4),
    photo('photo_2', 0, 238, 3),
    photo('photo_3', 160, 245, -3),
    photo('photo_4', -160, 75, 3),
    photo('photo_5', 0, 68, -3),
    photo('photo_6', 160, 75, 4),
  ],
  boxFronts: [-BOX_X, BOX_X].map((x) => picture('boxFront', { x, y: BOX_Y, active: false })),
  grumble: picture('grumble', { y: 5, active: false }),
  claim: picture({ cat: 'claim', photos: 'crowded' }, { y: -85, active: false }),
});

/** "Put things of one kind into one box." All six go into the same box: fruit or animal, they are all photos. */
export class LevelKa10_22 extends KaLevel.on(scene) {
  openTouch() {
    const { boxes, cat, photos, boxFronts, grumble, claim } = this;
    const moveIn = (full: Node) => {
      photos.forEach((photo, i) => {
        const fan = (i % 3) - 1;
        photo.scale = PACKED;
        this.put(photo, { x: full.x + 48 * fan, y: BOX_Y + (i < 3 ? 125 : 62) }, 0.3);
        photo.run(turnTo(14 * fan, 0.3));
      });
      for (const front of boxFronts) front.active = true;
      cat.picture = 'content';
      cat.run(hopTo({ x: -full.x, y: BOX_Y + 75 }, 0.6, { height: 120 }));
      claim.x = -full.x;
      claim.active = true;
      // Six of them lie in one box, and the cat alone in the other.
      this.after(1.3, () => {
        for (const photo of photos) {
          photo.picture = 'cross';
          photo.scale = CROSS;
          photo.y += 16;
          photo.run(wobble(2));
        }
        cat.picture = 'asleep';
        claim.picture = 'photos';
        claim.position = { x: full.x * 0.9, y: -40 };
      });
    };

    this.touch(cat, () => {
      this.react(cat, 'shocked');
      cat.runIfIdle(wobble());
    });
    this.drag(photos, {
      drop: (touch, photo) => {
        photo.scale = PACKED;
        // One that lies over both boxes belongs to the nearer.
        const nearer = boxes[photo.x < 0 ? 0 : 1]!;
        const box = meet(photo, nearer) ? nearer : undefined;
        if (!box) {
          photo.scale = 1;
          this.reject(touch, photo);
          this.react(cat, 'shocked');
        } else if (photos.every((one) => meet(one, box))) {
          this.right(touch, 2.8);
          moveIn(box);
        } else if (boxes.every((one) => photos.some((packed) => meet(packed, one)))) {
          this.react(cat, 'sulking');
          this.showBriefly(grumble);
          cat.runIfIdle(wobble());
        }
      },
    });
  }
}
