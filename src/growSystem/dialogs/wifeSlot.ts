import { scaleTo } from '#engine/actions';
import { Node } from '#engine/node';
import { label, type Part, type Place, picture, scene } from '#engine/scene';
import { Dialog } from '#level/overlays/dialog';
import { GameConfig } from '#shell/saved/gameConfig';
import { wifeFigure } from '../wife/wifeManager';

const SCALE = 1.25;

const parts = scene({
  wife: wifeFigure({ scale: SCALE }),
  plate: picture(
    ['selectNameBGFrame', 'unSelectNameBGFrame'],
    { y: -42 },
    { caption: label('', { y: 2, fontSize: 28 }) },
  ),
});

/** A candidate in her doorway, with her name below. */
export class WifeSlot extends Dialog.on(parts) {
  /** The id of the candidate. */
  get id(): number {
    return this.wife.id;
  }

  /** Puts another candidate behind the door. */
  fill(id: number): void {
    this.node.active = false;
    this.wife.init(id, true, false, false, true);
    this.caption.text = GameConfig.Instance.wife.find((wife) => wife.id === id)?.name ?? '';
  }
  /** Lets the candidate step out, and calls `done` once she has her full size. */
  appear(picked: boolean, done: () => void): void {
    this.plate.picture = picked ? 'selectNameBGFrame' : 'unSelectNameBGFrame';
    this.node.active = true;
    const figure = this.wife.node;
    figure.scale = 0;
    figure.run(scaleTo(SCALE, 0.1), done);
  }
}

/** A scene part: a `WifeSlot`. She stands on its place. */
export const wifeSlot = (place: Place): Part<WifeSlot> => ({
  make: () => new Node().attach(WifeSlot, { kind: 'WifeSlot' }),
  place,
});
