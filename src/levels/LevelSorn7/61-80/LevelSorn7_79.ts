import { bob, hide, levelScene, moveTo, picture, pulse, show, WriteLevel, wait, widenGrip } from '#kit';

const scene = levelScene(
  { feeling: '这是心动的感觉！', search: '快找到老王的', word: '心' },
  {
    park: picture('park', { y: -40 }),
    puppy: picture({ gazing: 'girl', inLove: 'puppyKissing', fed: 'puppyFed' }, { x: 140, y: -300, life: 'breathe' }),
    man: picture({ smiling: 'man', tickled: 'manTickled', inLove: 'manInLove' }, { x: -110, y: -190, springy: false }),
    remark: picture(
      {
        heartbeat: 'bubble1',
        tickles: 'notHere',
        close: 'close',
        onlyWord: 'onlyWord',
        bashful: 'bashful',
        found: 'bubble2',
      },
      { x: -105, y: 95, life: 'float' },
    ),
    hearts: picture('heart', { x: -110, y: -73, active: false, life: 'breathe' }),
    sunglasses: picture('eye', { x: -110, y: -73, life: 'breathe' }),
  },
);

/** The height of his chin, in units. */
const CHIN = -140;
/** Where the glasses rest on his bald head. */
const ON_HIS_HEAD = { x: -110, y: 5 };

/**
 * "So that's how a racing heart feels! Find Lao Wang's heart." He has met a puppy. Take off his sunglasses, and tap
 * what shines out of his eyes. The puppy loves his lunch.
 */
export class LevelSorn7_79 extends WriteLevel.on(scene) {
  openTouch() {
    const { word, puppy, man, remark, hearts, sunglasses } = this;
    this.clickError({ elementNode: puppy, wrongCallback: () => this.react(puppy, 'inLove', 1) });
    this.clickError({ elementNode: remark, wrongCallback: () => remark.runIfIdle(pulse(2)) });
    this.clickError({
      elementNode: man,
      wrongCallback: ({ point }) => {
        if (!hearts.active) this.react(man, 'tickled');
        this.react(remark, this.node.fromWorld(point).y > CHIN ? 'close' : 'tickles');
      },
    });
    widenGrip(word);
    word.on('start', () => {
      word.runIfIdle(pulse(2));
      this.react(remark, 'onlyWord');
    });
    this.clickTarget({
      elementNode: sunglasses,
      stopPropagation: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      startCallback: () => {
        if (hearts.active) return;
        man.picture = 'inLove';
        remark.picture = 'bashful';
        hearts.run(show(), pulse(2));
      },
      endCallback: () => sunglasses.run(moveTo(ON_HIS_HEAD, 0.2)),
    });
    this.clickCallBack({
      elementNode: hearts,
      stopPropagation: true,
      endCallback: (event) => {
        this.right(event, 2.6);
        hearts.run(pulse(2));
        remark.run('found', wait(1.1), hide());
        // The puppy's heart beats for his lunch.
        puppy.run('inLove', bob(2), wait(0.5), 'fed', bob(3));
      },
    });
  }
}
