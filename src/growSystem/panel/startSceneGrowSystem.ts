/** The start scene's panel of the grow system: the hero, his house and his wives, and the buttons that raise them. */
import { fadeTo, hide, hopBy, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import type { Prefabs } from '#engine/loader';
import { log } from '#engine/log';
import { area, button, label, layer, type Place, picture, scene } from '#engine/scene';
import { growth, hideWives } from '#level/growthHooks';
import { captionButton } from '#level/overlays/dialog';
import { AudioManager } from '#shell/audioManager';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { loadDialog } from '#shell/waitingSign';
import { point } from '../celebrate';
import { EasterEggWifeStyle, easterEggs } from '../eggs/easterEggWifeStyle';
import type { GrowPanel } from '../eggs/screens';
import { garden } from '../garden/garden';
import { heroFigure, heroManager } from '../hero/heroManager';
import { houseFigure } from '../house/houseManager';
import { judgeUpgrade } from '../judgeUpgrade';
import { houseList, rankList } from '../lists/growSystemList';
import { wifeListPart } from '../lists/wifeSystemList';
import { GrowDataEvent, resetData } from './resetData';
import { StartAnimation } from './startAnimation';
import { StartSceneGrowSystemStyle } from './startSceneGrowSystemStyle';

/** How far the wives keep from the edges of the screen, the widest area that they stand in, and their size. */
const MARGIN = 26;
const WIDEST_AREA = 600;
const WIVES_SCALE = 1.12;

/** Where the hero stands, and the stone that he comes from. */
const HERO = { x: 30, y: -98 };

const heroLines = [
  '哎呀，好痒！',
  '点我干嘛？\n点开始呀！',
  '答案嘛……\n我也忘了',
  '你的手指\n真闲！',
  '再点我就……\n再笑一个！',
];

const upgradeButton = (caption: string, place: Place) => ({
  ...captionButton(caption, { colour: 'green', width: 124, scale: 0.84, active: false, ...place }),
  inside: { start_hand: picture('hand', { x: 48, y: -38, scale: 0.7 }) },
});

const parts = scene({
  house: houseFigure({ x: -56, y: 34 }),
  wifeLayer: area({ y: -10, width: 0, height: 300, scale: WIVES_SCALE }),
  roleLayer: layer({
    hero: heroFigure({ scale: 1.3 }),
    rank: picture('plate', { y: -78 }, { heroNameLabel: label('', { y: 2, fontSize: 28 }) }),
  }),
  /** Holds the `StartAnimation` of a new game. */
  startAnimation: layer({}, { ...HERO, active: false }),
  upgradeButtons: [
    upgradeButton('买房', { x: -190, y: -146 }),
    upgradeButton('晋升', { x: 190, y: -146 }),
    upgradeButton('招贤', { x: -190, y: -64 }),
  ],
  /** Opens the list of wives. It stands in the sky, clear of the widest roofs. */
  wives: button('wives', { x: -219, y: 300 }),
  goal: layer({ tipsLabel: label('', { fontSize: 30 }) }, { y: 354 }),
  bubble: picture('bubble', { x: 132, y: 108, active: false }, { talk: label('', { y: 10, fontSize: 32 }) }),
  garden: garden({ x: 200, y: 60 }),
  rankList: rankList(),
  houseList: houseList(),
  wifeList: wifeListPart(),
});

/** The panel of hero, house and wives on the start scene. */
export class StartSceneGrowSystem extends EagerResRequirer.on(parts) implements GrowPanel {
  /** Sent when the panel has published the tables of the grow system. */
  static readonly EventLoadedData = GrowDataEvent.loaded;
  /** Sent when the operators' level settings have changed the ladders. */
  static readonly EventReloadedData = GrowDataEvent.reloaded;
  static readonly resetData = resetData;

  /** What the player's progress allows, as of the last `onReloadData`. */
  lastData = judgeUpgrade.getLastData();
  /** The component that draws the wives. */
  style!: StartSceneGrowSystemStyle;
  #linesSpoken = 0;

  /** The highest rank that the player's progress allows. */
  get lastHeroID(): number {
    return this.lastData.hero;
  }
  /** The best house that the player's progress allows. */
  get lastHouseID(): number {
    return this.lastData.house;
  }
  get btn_House() {
    return this.upgradeButtons[0]!;
  }
  get btn_hero() {
    return this.upgradeButtons[1]!;
  }
  get btn_wife() {
    return this.upgradeButtons[2]!;
  }
  /** The button of the garden. */
  get wifeLayerOtherBtnNode() {
    return this.garden.wifeLayerOtherBtnNode;
  }

  override onLoad(): void {
    const { wifeLayer, garden, roleLayer, hero, rank, house, btn_House, btn_hero, btn_wife } = this;
    growth.easterEggs ??= easterEggs;
    growth.levelCases ??= EasterEggWifeStyle.LevelCase;
    GameConfig.Instance.didLoadedGrowData = true;
    gameEvents.send(GrowDataEvent.loaded);
    roleLayer.position = HERO;
    wifeLayer.width = Math.min(WIDEST_AREA, engine.stage.width - 2 * MARGIN) / WIVES_SCALE;
    this.style = this.node.attach(StartSceneGrowSystemStyle, {
      kind: 'StartSceneGrowSystemStyle',
      areas: { wifeLayer, wifeOtherLayer: garden.wifeOtherLayer },
    });
    onClick(btn_hero, () => this.onClick_upgradeHero());
    onClick(btn_House, () => this.onClick_upgradeHouse());
    onClick(btn_wife, () => this.onClick_wive());
    onClick(rank, () => this.rankList.onClickToShow());
    onClick(this.wives, () => this.wifeList.onClickToShow());
    house.house.on('end', () => this.houseList.onClickToShow());
    for (const part of [hero.head, hero.foot]) part.on('end', () => this.#answerTap());
  }

  override onStart(): void {
    this.onReloadData();
    const off = gameEvents.on(
      GrowDataEvent.reloaded,
      () => {
        off();
        this.onReloadData();
      },
      this,
    );
    this.#showHero();
    hideWives('StartSceneGrowSystem', { startSceneGrowSystem: this });
    this.#showHouse();
    this.refreshWife();
    gameEvents.on('clickWife', () => this.eventClickWife(), this);
  }

  /** Opens the list of wives, unless it is open. */
  eventClickWife(): void {
    if (!this.wifeList.node.active) this.wifeList.onClickToShow();
  }

  /** Draws the wives that the player has. */
  refreshWife(): void {
    this.style.refreshWifeImp();
  }

  /** Shows the name of a rank below the hero. */
  changeHeroNameLabel(id: number): void {
    this.heroNameLabel.text = GameConfig.Instance.nameData[id - 1]?.name ?? '';
  }
  /** Shows the hero at a rank, then with an expression of `heroManager.State`, and calls `done`. */
  changeHeroFrame(id: number, state: number = heroManager.State.default, done = () => {}): void {
    const onShown = this.guard(() => {
      this.hero.changeMouth(state);
      done();
    });
    // A picture that has failed follows by itself.
    this.hero.init(id).then(onShown, onShown);
  }
  /** Shows how many levels remain to the next upgrade. */
  changeTipsLabel(): void {
    this.tipsLabel.text = judgeUpgrade.getTipsLabel().tipsString;
  }

  /** Reads anew what the player's progress allows, and shows the buttons of the upgrades that are waiting. */
  onReloadData(): void {
    this.lastData = judgeUpgrade.getLastData();
    this.#updateButtons();
    this.changeTipsLabel();
  }

  /** Promotes the hero by one rank, with a dialog. */
  onClick_upgradeHero(): void {
    log.info('按钮：升官');
    this.#openDialog('upgradeHeroPrefab', (dialog) => {
      dialog.showDelay(0.01);
      dialog.onDestroyCallback = this.guard(() => this.#showRank());
    });
  }
  /** Builds the next house. */
  onClick_upgradeHouse(): void {
    AudioManager.Instance.playEffectWX('build');
    if (!GameConfig.Instance.addCurrentHouseID(this.lastHouseID)) return;
    this.#showHouse();
    this.#updateButtons();
    this.#openDialog(
      'upgradeHousePrefab',
      (dialog) => {
        dialog.mainLayer.position = this.house.node.position;
      },
      // The house stands already, so the player misses nothing but the animation.
      () => {},
    );
  }
  /** Lets the player recruit a wife. */
  onClick_wive(): void {
    AudioManager.Instance.playEffectWX('click');
    this.#openDialog('wivePrefab', (dialog) => {
      dialog.closeCallBack = this.guard(() => {
        this.refreshWife();
        this.#updateButtons();
      });
    });
  }

  /** Shows the hero at his rank. A new player first has to free him; one who has won a level gets the first rank. */
  #showHero(): void {
    const { getCurrentHeroID, setCurrentHeroID, getLastLevel, addCurrentHeroID } = GameConfig.Instance;
    if (getCurrentHeroID() < 1 && getLastLevel() >= 2) setCurrentHeroID(1);
    if (getCurrentHeroID() >= 1) {
      this.#showRank();
      return;
    }
    this.startAnimation.active = true;
    this.startAnimation.attach(StartAnimation, { kind: 'StartAnimation' }).play({
      roleLayer: this.roleLayer,
      upgradeInfos: [this.goal, this.wives],
      onFreed: () => {
        if (addCurrentHeroID(this.lastHeroID)) this.#showRank();
      },
    });
  }
  #showRank(): void {
    const rank = GameConfig.Instance.getCurrentHeroID();
    this.changeHeroNameLabel(rank);
    this.changeHeroFrame(rank);
    this.#updateButtons();
  }
  #showHouse(): void {
    this.house.init(GameConfig.Instance.getCurrentHouseID()).catch(() => {});
  }
  #updateButtons(): void {
    // The first rank comes with freeing the hero.
    this.btn_hero.active = GameConfig.Instance.getCurrentHeroID() >= 1 && judgeUpgrade.canUpGradeHero();
    this.btn_House.active = judgeUpgrade.canUpGradeHouse();
    this.btn_wife.active = judgeUpgrade.canUpGradeWife();
    for (const button of this.upgradeButtons) {
      const hand = button.child('start_hand');
      if (hand && button.active && !hand.busy) point(hand, 1);
    }
  }

  /**
   * Opens a dialog of the grow system over the start scene, unless it is open already. Calls `failed` if it can't load.
   */
  #openDialog<Name extends 'upgradeHeroPrefab' | 'upgradeHousePrefab' | 'wivePrefab'>(
    name: Name,
    wire: (dialog: Prefabs[`common/GrowSystem/prefab/${Name}`]) => void,
    failed = () => Toast.show('网络异常，请稍后重试'),
  ): void {
    loadDialog(
      `common/GrowSystem/prefab/${name}`,
      this.guard((root) => {
        const startScene = this.node.parent;
        if (!root) failed();
        else if (startScene && !startScene.child(name)) {
          startScene.add(root, { z: 2 });
          wire(root.components[0]);
        }
      }),
    );
  }

  /** Says a text in the hero's speech bubble for 1.5 s. */
  #say(text: string): void {
    this.talk.text = text;
    Object.assign(this.bubble, { active: true, opacity: 255 });
    this.bubble.runAs('say', wait(1.5), fadeTo(0, 0.5), hide());
  }
  #answerTap(): void {
    AudioManager.Instance.playEffectWX('click');
    this.#say(heroLines[this.#linesSpoken % heroLines.length] as string);
    this.#linesSpoken += 1;
    const { hero } = this;
    hero.changeMouth(heroManager.State.laugh);
    hero.node.position = hero.node.startPos;
    hero.node.runAs('cheer', hopBy({}, 0.35, { height: 30 }), wait(0.9), () =>
      hero.changeMouth(heroManager.State.default),
    );
  }
}
