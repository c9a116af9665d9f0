import { log } from '#engine/log';
import { Node } from '#engine/node';
import { type Part, type Place, scene } from '#engine/scene';
import { Figure, sprite } from '../growPictures';

const parts = scene({ house: sprite({ anchorY: 0 }) });

/** The figure of a house. */
export class houseManager extends Figure.on(parts) {
  /** The id of the house that is shown. Default: 1. */
  currentID = 1;

  /** Shows a house. Resolves when its picture is in place, and rejects if it fails to load. */
  init(id: number): Promise<void> {
    this.currentID = id;
    log.info('当前房子id：', id);
    this.beginFigure();
    return this.load([`common/GrowSystem/house/house_${id}`], ([url]) => this.house.show(url));
  }
}

/** A scene part: the figure of a house, empty until its `init`. It stands on its place. */
export const houseFigure = (place: Place = {}): Part<houseManager> => ({
  make: () => new Node().attach(houseManager, { kind: 'houseManager' }),
  place,
});
