import { area, KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('怎样让小红帽发现危险？', {
  cottage: picture('cottage', { y: -40 }),
  clock: picture('clock', { x: -175, y: -15 }),
  wolf: picture({ sly: 'wolf', innocent: 'wolfInnocent', blurry: 'wolfBlurry' }, { x: 112, y: -120, life: 'breathe' }),
  girl: picture(
    { chatting: 'girl', puzzled: 'girlPuzzled', shocked: 'girlShocked' },
    { x: -85, y: -262, life: 'breathe' },
  ),
  eyes: area({ x: -85, y: -218, width: 130, height: 110 }),
  remark: picture({ greeting: 'greeting', chime: 'chime', fluffy: 'fluffy', alarm: 'alarm' }, { x: -85, y: -25 }),
  glasses: picture('grass', { x: 114, y: -60 }),
  groping: picture('groping', { x: 135, y: 130, active: false }),
});

/** "How does Little Red Riding Hood notice the danger?" Give her the wolf's glasses: she is greeting the clock. */
export class LevelKa9_100 extends KaLevel.on(scene) {
  openTouch() {
    const { clock, wolf, girl, eyes, remark, glasses, groping } = this;
    this.decoy(clock, () => {
      clock.runIfIdle(wobble(2, 3));
      this.react(remark, 'chime');
    });
    this.decoy(girl, () => this.react(girl, 'puzzled'));
    this.decoy(wolf, () => {
      this.react(wolf, 'innocent');
      this.react(remark, 'fluffy');
    });
    this.drag(glasses, {
      to: eyes,
      hit: () => {
        this.put(glasses, eyes);
        this.right(glasses, 1.5);
        girl.picture = 'shocked';
        remark.picture = 'alarm';
        wolf.picture = 'blurry';
        wolf.run(wobble(4, 4));
        groping.active = true;
      },
    });
  }
}
