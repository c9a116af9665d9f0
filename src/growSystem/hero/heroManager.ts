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

  override onLoad(): void {
    // The mouth moves with the head.
    for (const part of [this.mouthEmpty, this.mouth]) this.head.add(part);
  }
  override start(): void {
    this.shakeHead();
  }

  /** Shows the hero at a rank, with the default expression. Resolves when his three pictures are in place. */
  async init(id: number): Promise<void> {
    this.currentID = id;
    log.info('当前人物id：', id);
    const names = heroData.HeroFrameArr[id - 1]!;
    const [anchor, joint, centre, mouthBox] = heroData.HeroPosArr[id - 1]!;
    const show = (part: Picture, url: string | undefined, { x, y }: Point) => {
      part.show(url);
      part.position = { x: x * HERO_DETAIL, y: y * HERO_DETAIL };
    };
    this.beginFigure();
    const paths = names.map((name) => `${FOLDER}/${name}`);
    await this.load(paths, ([head, body, box]) => {
      show(this.head, head, joint);
      Object.assign(this.head, { anchorX: anchor.x, anchorY: anchor.y });
      show(this.foot, body, centre);
      show(this.mouthEmpty, box, mouthBox);
      this.changeMouth(heroManager.State.default);
    });
  }
  /** Shows one of `State`'s expressions, as large as fits into the mouth box. */
  changeMouth(state: number): void {
    const { mouth, mouthEmpty: box } = this;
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
