/** The dialog in which the player recruits a wife: three doors, and a candidate behind each. */
import { eased, inTurn, moveBy, place, scaleTo, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine, HEIGHT, WIDEST } from '#engine/engine';
import { type Finger, type FingerEvent, phases } from '#engine/fingers';
import { holds } from '#engine/geometry';
import { log } from '#engine/log';
import { worldBox } from '#engine/node';
import { area, label, layer, picture, scene } from '#engine/scene';
import { captionButton, Dialog } from '#level/overlays/dialog';
import { AdUtils } from '#services/adUtils';
import { AudioManager } from '#shell/audioManager';
import { shuffle } from '#shell/ccUtil';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { heroManager } from '../hero/heroManager';
import { judgeUpgrade } from '../judgeUpgrade';
import { feel, suitor } from './suitor';
import { wifeSlot } from './wifeSlot';

const { State } = heroManager;
const doors = ['red', 'green', 'blue'] as const;
/** The units from one door to the next, and the height of their thresholds. */
const [STEP, FLOOR] = [164, 82];

const parts = scene({
  bg: picture('startImage.bg'),
  mainLayer: area({ width: WIDEST, height: HEIGHT }),
  stage: picture('stage', { y: 180 }),
  lights: picture(['lightsOdd', 'lightsEven'], { y: 180 }),
  title: picture('title', { y: 436 }),
  houseNodeArray: doors.map((colour, i) =>
    picture({ shut: colour, open: `${colour}Open` }, { x: (i - 1) * STEP, y: FLOOR, anchorY: 0 }),
  ),
  wifeLayerArray: doors.map((_, i) => wifeSlot({ x: (i - 1) * STEP, y: FLOOR + 4 })),
  ...suitor,
  btnLayer: layer(
    {
      Btn_again: captionButton('再选一次', { x: -118, width: 210 }),
      video: picture('video', { x: -222, y: 44 }),
      Btn_ok: captionButton('选回家', { colour: 'green', x: 118, width: 210 }),
    },
    { y: -430 },
  ),
  hint: label('温馨提示: 才人选中后进入御花园', { y: -518, fontSize: 26 }),
});

const bounce = inTurn(scaleTo(0.94, 0.05), scaleTo(1.04, 0.15), scaleTo(1, 0.15));

/** The recruit dialog. The player picks one of three doors, and may pick again after a video. */
export class wivePrefab extends Dialog.on(parts) {
  /** Called when the player leaves with a choice. */
  closeCallBack = () => {};
  /** What the player's progress allowed when the dialog opened. */
  currentData = judgeUpgrade.getLastData();
  /** The ids of the famous beauties, shuffled by each draw. */
  prettyList = [7, 8, 9, 10, 11, 12];
  /** The ids of the comic candidates, shuffled by each draw. */
  uglyList = [1, 2, 3, 4, 5, 6];
  /** The ids of the candidates, from the left door to the right. */
  resultIDList: readonly number[] = [];
  /** Whether this dialog has stored a pick, which the next one will replace. */
  selectAgagin = false;
  /** The finger whose release picks a door. */
  currentTouch: Finger | undefined;
  #open = false;
  #mood: number = State.shy;
  #videoAsked = false;

  override onLoad(): void {
    this.mainLayer.on(phases, (event) => {
      event.stop();
      this.#onTouch(event);
    });
    onClick(this.Btn_ok, () => this.onClickOK());
    onClick(this.Btn_again, () => this.onClickAgain());
    // Before the first frame, which would show all feelings at once.
    this.#begin();
  }
  override onStart(): void {
    this.lights.flip(['lightsOdd', 'lightsEven'], { fps: 3, times: Infinity });
    for (const [i, door] of this.houseNodeArray.entries()) {
      const { x, y } = door.startPos;
      door.run(wait(0.12 * i), place({ x, y: y + 10 }), eased(moveBy({ y: -10 }, 0.2), 'in'), bounce, () => {
        if (i === doors.length - 1) this.#open = true;
      });
    }
  }

  onClickOK(): void {
    AudioManager.Instance.playEffectWX('click');
    this.closeCallBack();
    this.node.destroy();
  }
  /** Draws anew in return for a video. */
  onClickAgain(): void {
    AudioManager.Instance.playEffectWX('click');
    if (this.#videoAsked) return;
    this.#videoAsked = true;
    AdUtils.instance.showVideoWivePrefab(
      this.guard((watched) => {
        this.#videoAsked = false;
        if (!watched) {
          Toast.show('中途退出视频\n无法进行重选', 2.3);
          return;
        }
        this.#begin();
        this.#open = true;
      }),
    );
  }

  /** Shuts the doors, and puts three new candidates behind them. */
  #begin(): void {
    this.btnLayer.active = false;
    for (const door of this.houseNodeArray) door.picture = 'shut';
    this.#draw();
    this.#mood = State.shy;
    feel(this, State.shy);
    // A player from before the hero's first rank has none.
    const rank = Math.max(1, GameConfig.Instance.getCurrentHeroID());
    const showMood = this.guard(() => this.hero.changeMouth(this.#mood));
    this.hero.init(rank).then(showMood, showMood);
  }
  /** Draws one or two comic candidates, and beauties for the other doors. Those whom the player lacks come first. */
  #draw(): void {
    const { IDArray } = GameConfig.Instance.getWifeInfo();
    // Another pick takes the place of the last one.
    const owned = this.selectAgagin ? IDArray.slice(0, -1) : IDArray;
    const lackedFirst = (ids: readonly number[]) =>
      [...ids].sort((a, b) => Number(owned.includes(a)) - Number(owned.includes(b)));
    const plain = 1 + Math.floor(2 * engine.random());
    const comic = lackedFirst(shuffle(this.uglyList));
    const beauties = lackedFirst(shuffle(this.prettyList));
    const wanted = [...comic.splice(0, plain), ...beauties.splice(0, 3 - plain)];
    this.resultIDList = shuffle(lackedFirst([...wanted, ...comic, ...beauties]).slice(0, 3));
    for (const [i, id] of this.resultIDList.entries()) this.wifeLayerArray[i]!.fill(id);
  }

  #onTouch({ phase, finger, point, taken }: FingerEvent): void {
    if (phase === 'start' && this.#open) this.currentTouch ??= finger;
    if (finger !== this.currentTouch || phase === 'start' || phase === 'move') return;
    this.currentTouch = undefined;
    const picked = taken ? -1 : this.houseNodeArray.findIndex((door) => holds(worldBox(door), point));
    if (picked !== -1) this.#pick(picked);
  }
  #pick(picked: number): void {
    log.info('点击了', picked);
    AudioManager.Instance.playEffectWX('upgrade');
    this.#open = false;
    const id = this.resultIDList[picked]!;
    const mood = this.uglyList.includes(id) ? State.cry : State.laugh;
    this.question.active = false;
    this.#mood = mood;
    this.hero.changeMouth(mood);
    this.#store(id);
    this.#reveal(picked, true, () => {
      feel(this, mood);
      const others = [0, 1, 2].filter((i) => i !== picked);
      for (const i of others)
        this.#reveal(i, false, () => {
          if (i === others.at(-1)) this.btnLayer.active = true;
        });
    });
  }
  /** Stores the first pick of this dialog as a new wife. Later ones take her place. */
  #store(id: number): void {
    const game = GameConfig.Instance;
    if (this.selectAgagin) {
      game.changeLastWifeInfo(id);
      return;
    }
    const before = game.getWifeInfo().IDArray.length;
    game.setWifeInfo(this.currentData.wifenum, id);
    // With a full house nothing was stored, and the next pick must not replace an older wife.
    this.selectAgagin = game.getWifeInfo().IDArray.length > before;
  }
  #reveal(i: number, picked: boolean, done: () => void): void {
    const door = this.houseNodeArray[i]!;
    door.run(bounce, () => {
      door.picture = 'open';
      this.wifeLayerArray[i]!.appear(picked, done);
    });
  }
}
