import { held, hosts, levelScene, moveTo, picture, ShareUtil, SornLevel, wait } from '#kit';

const scene = levelScene('这游戏没有双人模式，怎么办？', {
  playground: picture('playground', { y: -40 }),
  invite: picture('bt', { y: 170 }),
  seesaw: picture({ lopsided: 'seesaw', level: 'seesawLevel' }, { y: -315, springy: false }),
  emptySeat: picture('emptySeat', { x: 138, y: -166 }),
  girl: picture({ bored: 'girl1', cheering: 'girl2', shocked: 'girlShocked' }, { x: -142, y: -250, life: 'breathe' }),
  twin: picture('twin', { x: 144, y: -208, active: false, life: 'breathe' }),
  selection: picture('selection', { x: -142, y: -250, opacity: 0 }),
  remark: picture({ none: null, echo: 'echo', noInk: 'noInk' }, { x: -40, y: 10 }),
  copyMenu: picture('copy', { x: -142, y: -45, active: false }),
});

/** How long the girl must be held until she can be copied. */
const HOLD = 1;

/**
 * "This game has no mode for two. What now?" Hold the girl as one holds a picture on a phone, and tap "复制" (copy): then
 * there are two.
 */
export class LevelSorn5_55 extends SornLevel.on(scene) {
  #heldFor = 0;

  openTouch() {
    const { invite, seesaw, emptySeat, girl, twin, selection, copyMenu, remark } = this;
    this.touch(girl, { on: 'lift', silent: true }, (touch) => {
      if (!copyMenu.active) this.wrong(touch, 'lose');
      this.react(girl, 'cheering', 0.7);
    });
    this.touch(invite, () => {
      // Nobody comes but the echo.
      this.react(girl, 'cheering');
      this.react(remark, 'echo');
      ShareUtil.share('level', this.levelIndex, {
        success: () => hosts.weChat?.toast?.('分享成功', 2),
        fail: () => hosts.weChat?.confirm?.({ title: '分享', content: '分享失败', yes: '确定' }, () => {}),
      });
    });
    this.touch(copyMenu, () => {
      this.right(twin, 1.8);
      for (const thing of [copyMenu, selection, invite, emptySeat]) thing.active = false;
      seesaw.picture = 'level';
      twin.active = true;
      girl.run('cheering', moveTo({ y: twin.y }, 0.25), wait(0.5), 'shocked');
      remark.run(wait(0.75), 'noInk');
    });
  }

  /** Counts how long she is held. The finger may wander off with her, as if to carry her to the empty seat. */
  override update(seconds: number) {
    const { girl, selection, copyMenu } = this;
    if (copyMenu.active || this.gameOver) return;
    this.#heldFor = held(girl) ? Math.min(HOLD, this.#heldFor + seconds) : 0;
    selection.opacity = this.#heldFor && 100 + 155 * (this.#heldFor / HOLD);
    copyMenu.active = this.#heldFor === HOLD;
  }
}
