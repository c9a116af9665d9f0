import { forever, inTurn, turnTo, wait } from '#engine/actions';
import type { Point } from '#engine/geometry';
import { log } from '#engine/log';
import { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import { layer, type Part, type Place, scene } from '#engine/scene';
import { Figure, growPicture, sprite } from '../growPictures';
import { HERO_DETAIL, heroData } from './heroData';

const FOLDER = 'common/GrowSystem/role';

const parts = scene({
  figure: layer({ foot: sprite(), head: sprite(), mouthEmpty: sprite(), mouth: sprite() }, { scale: 1 / HERO_DETAIL }),
});

/** Lets a figure's head sway for ever, in place of any sway that is running. */
export const sway = (head: Node): void =>
  void head.runAs('sway', forever(inTurn(turnTo(-4, 0.7), wait(0.2), turnTo(2, 0.7), wait(0.2))));

/** The hero's figure: a body, a head that sways, and a mouth that shows what he feels. */
export class heroManager extends Figure.on(parts) {
  /** The hero's expressions. */
  static readonly State = { default: 0, shy: 1, laugh: 2, cry: 3 } as const;
  /** The addresses of the mouths, by `State`. */
  readonly mouthFrameArray = [1, 2, 3, 4].map((n) => growPicture(`${FOLDER}/unchangeable/expression_${n}`));
  /** The id of the rank that is shown. Default: 1. */
  currentID = 1;
  #state: number = heroManager.State.default;

  override onLoad(): void {
    // The mouth moves with the head.
    for (const part of [this.mouthEmpty, this.mouth]) this.head.add(part);
  }
  override start(): void {
    this.shakeHead();
  }

  /**
   * Shows the hero at a rank, with the default expression. Each of his three pictures shows as it arrives. Resolves
   * when all are in place, and rejects if one fails at first.
   */
  async init(id: number): Promise<void> {
    this.currentID = id;
    this.#state = heroManager.State.default;
    log.info('当前人物id：', id);
    const [head, body, box] = heroData.HeroFrameArr[id - 1]!;
    const [anchor, joint, centre, mouthBox] = heroData.HeroPosArr[id - 1]!;
    this.beginFigure();
    const show = (name: string, part: Picture, { x, y }: Point, { x: anchorX, y: anchorY } = { x: 0.5, y: 0.5 }) =>
      this.load([`${FOLDER}/${name}`], ([url]) => {
        part.show(url);
        Object.assign(part, { position: { x: x * HERO_DETAIL, y: y * HERO_DETAIL }, anchorX, anchorY });
        this.changeMouth(this.#state);
      });
    await Promise.all([
      show(head, this.head, joint, anchor),
      show(body, this.foot, centre),
      show(box, this.mouthEmpty, mouthBox),
    ]);
  }
  /** Shows one of `State`'s expressions, as large as fits into the mouth box. */
  changeMouth(state: number): void {
    this.#state = state;
    const { mouth, mouthEmpty: box, head } = this;
    // Without a head they would float.
    box.active = mouth.active = head.url !== undefined;
    if (!box.url) return;
    mouth.show(this.mouthFrameArray[state]);
    mouth.scale = Math.min(box.width / mouth.width, box.height / mouth.height) || 1;
    mouth.position = box.position;
  }
  /** Lets the head sway for ever. */
  shakeHead(): void {
    sway(this.head);
  }
  /** Stops the head upright. */
  stopShakeHead(): void {
    this.head.stopRuns('sway');
    this.head.rotation = 0;
  }
}

/** A scene part: the hero's figure, empty until its `init`. Its middle is the middle of his body. */
export const heroFigure = (place: Place = {}): Part<heroManager> => ({
  make: () => new Node().attach(heroManager, { kind: 'heroManager' }),
  place,
});
