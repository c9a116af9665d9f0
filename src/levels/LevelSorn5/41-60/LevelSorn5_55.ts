import { held, hosts, isTap, levelScene, moveTo, picture, ShareUtil, SornLevel, stir, wait } from '#kit';

const scene = levelScene('这游戏怎么没有双人模式？', {
  playground: picture('playground', { y: -40 }),
  invite: picture('bt', { y: 170 }),
  seesaw: picture({ lopsided: 'seesaw', level: 'seesawLevel' }, { y: -315, springy: false }),
  emptySeat: picture('emptySeat', { x: 138, y: -166 }),
  girl: picture({ bored: 'girl1', cheering: 'girl2', shocked: 'girlShocked' }, { x: -142, y: -250, life: 'breathe' }),
  twin: picture('twin', { x: 144, y: -208, active: false, life: 'breathe' }),
  selection: picture('selection', { x: -142, y: -250, opacity: 0 }),
  remark: picture('alone', { x: 28, y: -95, active: false }),
  noInk: picture('noInk', { x: -40, y: 10, active: false }),
  copyMenu: picture('copy', { x: -142, y: -45, active: false }),
});

/** How long the girl must be held until she can be copied. */
const HOLD = 1;

/**
 * "Why does this game have no mode for two?" Hold the girl as one holds a picture on a phone, and tap "复制" (copy): then
 * there are two.
 */
export class LevelSorn5_55 extends SornLevel.on(scene) {
  #heldFor = 0;

  openTouch() {
    const { invite, seesaw, emptySeat, girl, twin, selection, remark, copyMenu, noInk } = this;
    stir(girl);
    this.touch(girl, { on: 'lift', silent: true }, (touch) => {
      if (!copyMenu.active) {
        // Whoever touches her is on the way.
        if (isTap(touch.event)) this.play('click');
        this.showBriefly(remark);
      }
      this.react(girl, 'cheering', 0.7);
    });
    this.touch([seesaw, emptySeat], { on: 'press', silent: true }, () => this.showBriefly(remark));
    this.touch(invite, () => {
      this.showBriefly(remark);
      ShareUtil.share('level', this.levelIndex, {
        success: () => hosts.weChat?.toast?.('分享成功', 2),
        fail: () => hosts.weChat?.confirm?.({ title: '分享', content: '分享失败', yes: '确定' }, () => {}),
      });
    });
    this.touch(copyMenu, () => {
      this.right(twin, 1.8);
      copyMenu.active = false;
      selection.active = false;
      invite.active = false;
      emptySeat.active = false;
      seesaw.picture = 'level';
      twin.active = true;
      girl.picture = 'cheering';
      girl.run(moveTo({ y: twin.y }, 0.25), wait(0.5), () => {
        girl.picture = 'shocked';
        noInk.active = true;
      });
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
