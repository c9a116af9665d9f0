import { fadeTo, forever, inTurn, scaleTo, together, turnBy, wait } from '#engine/actions';
import { gameEvents } from '#engine/events';
import { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import { layer, type Part, type Place, scene } from '#engine/scene';
import { Figure, sprite } from '../growPictures';
import { sway } from '../hero/heroManager';
import { detailOf, wifeData } from './wifeData';

const FOLDER = 'common/GrowSystem/wife';
/** The figures are drawn twice as large as they stand in the valley, for the dialogs that show them large. */
const SCALE = 0.5;

const parts = scene({
  figure: layer(
    {
      footLight1: sprite(),
      footLight2: sprite({ anchorY: 0 }),
      headLight: sprite(),
      foot: sprite({ anchorY: 0 }),
      head: sprite(),
    },
    { scale: SCALE },
  ),
});

type FootAnimation = (typeof wifeData.WifeDataArr)[number][4];

/** The figure of a wife. It stands on its node's position, about 145 design units high. */
export class wifeManager extends Figure.on(parts) {
  /** The id of the wife that is shown; -1 before the first `init`. */
  id = -1;
  /** Whether any of the figure's pictures has arrived, so that it has a size. */
  firstResLoaded = false;

  /** Shows a wife. The switches turn on the swaying head, the lights and the moving body of those who have them. */
  init(id: number, shake = true, withHeadLight = true, withFootLight = true, withFootAnim = true): void {
    const [anchor, joint, light, footLights, animation] = wifeData.WifeDataArr[id - 1] ?? [];
    this.id = id;
    this.beginFigure();
    for (const part of this.#pictures) {
      part.stopRuns();
      part.stopFlip();
      part.url = undefined;
    }
    this.#place(this.head, joint ?? { x: 0, y: 1 });
    Object.assign(this.head, { anchorX: anchor?.x ?? 0.5, anchorY: anchor?.y ?? 0.5, rotation: 0 });
    if (anchor || joint) this.#show(this.getWifeHeadPath(id), this.head);
    this.#show(this.getWifeFootPath(id), this.foot);
    if (light) {
      this.#place(this.headLight, light);
      this.#show(this.getWifeHeadLightPath(id), this.headLight);
    }
    if (footLights) {
      this.#place(this.footLight1, footLights.light1Pos);
      this.#place(this.footLight2, footLights.light2Pos);
      this.load(this.getWifeFootLightPath(id), ([first, second]) => {
        this.footLight1.show(first);
        this.footLight2.show(second);
      }).catch(() => {});
    }
    this.headLight.active = withHeadLight;
    this.footLight1.active = this.footLight2.active = withFootLight;
    if (shake) this.shakeHead();
    if (withHeadLight) this.rotateHeadLight();
    if (withFootLight) this.showFootLight();
    if (withFootAnim) this.showFootAnim(animation);
  }

  /** Makes a touch of the figure send `clickWife` with her `id`, once her head and body are there. */
  openTouch(): void {
    for (const part of [this.foot, this.head])
      part.on('start', () => {
        if (this.head.url && this.foot.url) gameEvents.send('clickWife', { id: this.id });
      });
  }

  /** Shows the figure as a black silhouette. */
  setBlackTexture(): void {
    for (const part of this.#pictures) part.tint = 0x000000;
  }
  /** Shows the figure in its own colours. */
  setNormalTexture(): void {
    for (const part of this.#pictures) part.tint = 0xffffff;
  }

  getWifeHeadPath = (id: number): string => `${FOLDER}/wife_${id}_1`;
  getWifeFootPath = (id: number): string => `${FOLDER}/wife_${id}_2`;
  getWifeHeadLightPath = (id: number): string => `${FOLDER}/wife_${id}_3`;
  getWifeFootLightPath = (id: number): [string, string] => [`${FOLDER}/wife_${id}_4-1`, `${FOLDER}/wife_${id}_4-2`];

  /** Lets the head sway for ever. */
  shakeHead(): void {
    sway(this.head);
  }
  /** Turns the light behind the head for ever. */
  rotateHeadLight(): void {
    this.headLight.runAs('light', forever(turnBy(360, 3)));
  }
  /** Lets the light at the feet sink and rise for ever, in 4 s. */
  showFootLight(): void {
    const light = this.footLight2;
    Object.assign(light, { opacity: 0, scaleY: 0 });
    const sink = together(inTurn(fadeTo(0, 0.8), wait(0.4)), scaleTo({ x: 1, y: 0 }, 1.2));
    const rise = together(inTurn(wait(0.4), fadeTo(255, 0.8)), scaleTo({ x: 1, y: 1 }, 1.2));
    light.runAs('light', forever(inTurn(sink, wait(0.4), rise, wait(1.2))));
  }
  /** Shows the body's frames in turn for ever, for a wife who has several. */
  showFootAnim(animation: FootAnimation): void {
    if (!animation) return;
    const { frameNum, frameInterval } = animation;
    const first = this.getWifeFootPath(this.id);
    const frames = Array.from({ length: frameNum }, (_, i) => (i === 0 ? first : `${first}-${i + 1}`));
    this.load(frames, (urls) => this.foot.flip(urls, { fps: 1 / frameInterval, times: Infinity })).catch(() => {});
  }

  get #pictures(): readonly Picture[] {
    return [this.foot, this.head, this.footLight1, this.footLight2, this.headLight];
  }
  #place(part: Picture, { x, y }: { readonly x: number; readonly y: number }): void {
    part.position = { x: x * detailOf(this.id), y: y * detailOf(this.id) };
  }
  /** Shows a picture when it arrives. One that fails leaves its part empty. */
  #show(path: string, part: Picture): void {
    this.load([path], ([url]) => {
      this.firstResLoaded = true;
      part.show(url);
    }).catch(() => {});
  }
}

/** A scene part: the figure of a wife, empty until its `init`. */
export const wifeFigure = (place: Place = {}): Part<wifeManager> => ({
  make: () => new Node().attach(wifeManager, { kind: 'wifeManager' }),
  place,
});
