import { eased, fadeTo, forever, hide, hopBy, inTurn, moveBy, moveTo, wait } from '#engine/actions';
import { Node } from '#engine/node';
import type { ScenePicture } from '#engine/picture';
import { label, layer, type Part, picture, scene } from '#engine/scene';
import { AudioManager } from '#shell/audioManager';
import { EagerResRequirer } from '#shell/resRequirer';

const heroLines = [
  '哎呀，好痒！',
  '点我干嘛？\n点开始呀！',
  '答案嘛……\n我也忘了',
  '你的手指\n真闲！',
  '再点我就……\n再笑一个！',
];

const parts = scene({
  clouds: [picture('cloud1', { x: -190, y: 285 }), picture('cloud2', { x: 150, y: 225 })],
  title: picture(
    'startImage.title',
    { y: 402 },
    { face: picture(['face', 'faceShut', 'faceLaugh'], { x: -190, y: 10 }) },
  ),
  tree: picture('tree', { x: -225, y: 64 }),
  guest: picture(['fox', 'rabbit', 'monkey', 'sheep', 'pig'], { x: 190, y: 30 }),
  bush: picture('bush', { x: 190, y: -36 }),
  growSystem: layer({
    house: picture(['house', 'houseOpen'], { x: -85, y: 89 }),
    hero: picture(['hero', 'heroBlink', 'heroJump', 'heroShock', 'heroSly'], { x: 60, y: -58 }),
  }),
  info: picture('bubble', { x: 112, y: 164, active: false }, { text: label('', { y: 10, fontSize: 32 }) }),
});

/** The start scene's landscape. Its title, house, hero and bush each react to a touch. */
export class Valley extends EagerResRequirer.on(parts) {
  #linesSpoken = 0;

  override onLoad(): void {
    const { title, face, house, hero, guest, bush } = this;
    this.#onTouch(title, () => this.#cheer(face, 'faceLaugh', 0));
    this.#onTouch(house, () => this.#cheer(house, 'houseOpen', 6));
    this.#onTouch(hero, () => {
      const looks = ['heroJump', 'heroShock', 'heroSly'] as const;
      this.#cheer(hero, looks[this.#linesSpoken % looks.length] as (typeof looks)[number], 30);
      this.say(heroLines[this.#linesSpoken % heroLines.length] as string);
      this.#linesSpoken += 1;
    });
    for (const one of [guest, bush]) this.#onTouch(one, () => this.#peep());
  }
  override onReady(): void {
    const { clouds, face, hero } = this;
    clouds.forEach((cloud, i) => {
      const drift = 50 - 90 * i;
      cloud.run(forever(inTurn(moveBy({ x: drift }, 14), moveBy({ x: -drift }, 14))));
    });
    blink(face, 'face', 'faceShut', 3.7);
    blink(hero, 'hero', 'heroBlink', 2.9);
  }

  /** Shows a text in the hero's speech bubble for 1.5 s, then fades the bubble out. */
  say(text: string): void {
    this.text.text = text;
    Object.assign(this.info, { active: true, opacity: 255 });
    this.info.runAs('say', wait(1.5), fadeTo(0, 0.5), hide());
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
