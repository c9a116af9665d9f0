import { eased, forever, hopBy, inTurn, moveBy, moveTo, wait } from '#engine/actions';
import { Node } from '#engine/node';
import type { ScenePicture } from '#engine/picture';
import { type Part, picture, scene } from '#engine/scene';
import { AudioManager } from '#shell/audioManager';
import { EagerResRequirer } from '#shell/resRequirer';

const parts = scene({
  clouds: [picture('cloud1', { x: -190, y: 285 }), picture('cloud2', { x: 150, y: 225 })],
  title: picture(
    'startImage.title',
    { y: 436 },
    { face: picture(['face', 'faceShut', 'faceLaugh'], { x: -190, y: 10 }) },
  ),
  /** Far enough away for the hero's companions to stand in front of it. */
  tree: picture('tree', { x: -225, y: 104, scale: 0.82 }),
  guest: picture(['fox', 'rabbit', 'monkey', 'sheep', 'pig'], { x: 192, y: 0, scale: 0.78 }),
  /** Low enough for a companion to stand behind it. */
  bush: picture('bush', { x: 192, y: -50, scale: 0.78 }),
});

/** The start scene's landscape. Its title and its bush react to a touch. */
export class Valley extends EagerResRequirer.on(parts) {
  override onLoad(): void {
    const { title, face, guest, bush } = this;
    this.#onTouch(title, () => this.#cheer(face, 'faceLaugh', 0));
    for (const one of [guest, bush]) this.#onTouch(one, () => this.#peep());
  }
  override onReady(): void {
    const { clouds, face } = this;
    clouds.forEach((cloud, i) => {
      const drift = 50 - 90 * i;
      cloud.run(forever(inTurn(moveBy({ x: drift }, 14), moveBy({ x: -drift }, 14))));
    });
    blink(face, 'face', 'faceShut', 3.7);
  }

  #onTouch(part: Node, callback: () => void): void {
    part.on('start', () => {
      AudioManager.Instance.playEffectWX(AudioManager.AudioName.click);
      callback();
    });
  }
  /** Makes a part hop `height` design units and show `look` for a moment. */
  #cheer<Look extends string>(part: ScenePicture<Look>, look: Look, height: number): void {
    part.picture = look;
    part.position = part.startPos;
    part.runAs('cheer', hopBy({}, 0.35, { height }), wait(0.9), () => {
      part.picture = part.looks[0] as Look;
    });
  }
  /** Makes the animal behind the bush peep out and hide; the next animal then takes its place. */
  #peep(): void {
    const { guest } = this;
    const { looks, startPos } = guest;
    const { y } = startPos;
    guest.runAs(
      'peep',
      eased(moveTo({ y: y + 56 }, 0.22), 'backOut'),
      wait(0.8),
      moveTo({ y: y - 60 }, 0.2),
      () => {
        guest.picture = looks[(looks.indexOf(guest.picture) + 1) % looks.length] ?? guest.picture;
      },
      wait(1.2),
      moveTo({ y }, 0.4),
    );
  }
}

function blink<Look extends string>(part: ScenePicture<Look>, open: Look, shut: Look, seconds: number): void {
  const change = (from: Look, to: Look) => () => {
    if (part.picture === from) part.picture = to;
  };
  part.run(forever(inTurn(wait(seconds), change(open, shut), wait(0.13), change(shut, open))));
}

/** A scene part that makes the `Valley`. */
export const valley = (): Part<Valley> => ({ make: () => new Node().attach(Valley, { kind: 'Valley' }) });
