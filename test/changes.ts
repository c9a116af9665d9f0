/** A scene at rest, and one change for each thing that the renderer reads from a node. */
import { engine } from '#engine/engine';
import { Mask } from '#engine/mask';
import type { Node } from '#engine/node';
import { Plate } from '#engine/plate';
import { label, layer, picture, plate, richLabel, scene, sketch } from '#engine/scene';
import { ResRequirer } from '#shell/resRequirer';

const square = { width: 120, height: 120 };

const parts = scene({
  red: plate({ ...square, x: -150, y: 400, tint: 0xff0000 }),
  blue: plate({ ...square, x: -100, y: 360, tint: 0x0000ff }),
  animal: picture(['LoadingScene.dog', 'LoadingScene.rabbit'], { x: 130, y: 400 }),
  paper: picture('commentImage.smallbg', { y: 120, scale: 0.5 }),
  plain: label('12\n3456', { x: -130, y: -120 }),
  rich: richLabel('1<color=#E22332>2</color>', { x: 130, y: -120 }),
  frame: layer({ framed: plate({ ...square, tint: 0x008000 }) }, { x: -130, y: -350, width: 60, height: 60 }),
  lamp: layer({}, { x: 130, y: -350 }),
  lines: sketch({ x: 0, y: 250 }),
  hidden: layer({ inHidden: plate({ ...square, tint: 0 }) }, { y: -480, active: false }),
  faded: layer({ inFaded: plate({ ...square, tint: 0 }) }, { y: -240, opacity: 0 }),
});

export class Changes extends ResRequirer.on(parts) {
  readonly spot = new Mask();

  override onLoad(): void {
    this.spot.circle({ x: 0, y: 0 }, 30);
    this.spot.add(Object.assign(new Plate(), square, { tint: 0 }));
    this.lamp.add(this.spot);
  }
}

type Change = (scene: Changes) => unknown;
const set = <N extends Node>(node: N, fields: Partial<N>) => Object.assign(node, fields);

/** Changes that no player can see. */
export const invisible: Readonly<Record<string, Change>> = {
  'the same values again': ({ red, plain }) => [set(red, { x: -150, z: 0 }), set(plain, { text: '12\n3456' })],
  'a move in an inactive node': ({ inHidden }) => set(inHidden, { x: 30 }),
  'a move in a transparent node': ({ inFaded }) => set(inFaded, { x: 30 }),
  'a thing that may be pulled at': ({ blue }) => set(blue, { springy: true }),
};

/** Changes that show on the screen when they are made in this order. */
export const visible: Readonly<Record<string, Change>> = {
  x: ({ red }) => set(red, { x: -170 }),
  y: ({ red }) => set(red, { y: 420 }),
  scaleX: ({ red }) => set(red, { scaleX: 1.2 }),
  scaleY: ({ red }) => set(red, { scaleY: 1.2 }),
  rotation: ({ red }) => set(red, { rotation: 20 }),
  order: ({ red }) => set(red, { z: 1 }),
  opacity: ({ red }) => set(red, { opacity: 100 }),
  'fading out': ({ red }) => set(red, { opacity: 0 }),
  'fading in': ({ faded }) => set(faded, { opacity: 255 }),
  showing: ({ hidden }) => set(hidden, { active: true }),
  hiding: ({ hidden }) => set(hidden, { active: false }),
  'a removed node': ({ inFaded }) => inFaded.remove(),
  'an added node': ({ faded, inFaded }) => faded.add(inFaded),
  "a plate's size": ({ blue }) => set(blue, { width: 60 }),
  "a plate's corners": ({ blue }) => set(blue, { cornerRadius: 25 }),
  "a plate's tint": ({ blue }) => set(blue, { tint: 0x00ff00 }),
  "a picture's look": ({ animal }) => set(animal, { url: animal.addresses[1] }),
  "a picture's tint": ({ animal }) => set(animal, { tint: 0xff0000 }),
  "a picture's anchor": ({ animal }) => set(animal, { anchorX: 0 }),
  'a fill': ({ animal }) => set(animal, { fill: { axis: 'x', from: 0, share: 0.5 } }),
  "a fill's share": ({ animal }) => set(animal, { fill: { axis: 'x', from: 0, share: 0.7 } }),
  'a share': ({ animal }) => set(animal, { share: 0.9 }),
  'a picture that shows nothing': ({ animal }) => set(animal, { url: undefined }),
  'a picture that shows its last look again': ({ animal }) => set(animal, { url: animal.addresses[1] }),
  "a picture's size": ({ paper }) => set(paper, { width: 900 }),
  'a cropped picture': ({ paper }) => set(paper, { cropped: true }),
  'a picture that is stretched again': ({ paper }) => set(paper, { cropped: false }),
  slices: ({ paper }) => set(paper, { slices: { left: 90, right: 90, top: 90, bottom: 90 } }),
  'a picture that is not fetched yet': (scene) => set(scene.paper, { url: scene.addressOf('LoadingScene.page') }),
  "a label's text": ({ plain }) => set(plain, { text: '21\n3456' }),
  "a label's alignment": ({ plain }) => set(plain, { align: 'left' }),
  "a label's anchor": ({ plain }) => set(plain, { anchorX: 0 }),
  "a label's tint": ({ plain }) => set(plain, { tint: 0x0000ff }),
  'a drawn sign': ({ plain }) => set(plain, { text: '2★\n3456' }),
  'an emptied label': ({ plain }) => set(plain, { text: '' }),
  "a rich label's tint": ({ rich }) => set(rich, { tint: 0x0000ff }),
  clipping: ({ frame }) => set(frame, { clips: true }),
  'the size of a clipping node': ({ frame }) => set(frame, { width: 90 }),
  'the end of clipping': ({ frame }) => set(frame, { clips: false }),
  "a mask's shapes": ({ spot }) => spot.circle({ x: 30, y: 30 }, 20),
  'a painted mask': ({ spot }) => {
    for (let x = -40; x < 0; x += 1) spot.circle({ x, y: -40 }, 10);
  },
  'one more dab of paint': ({ spot }) => spot.circle({ x: 40, y: -40 }, 10),
  'as many shapes, but others': ({ spot }) => {
    const { length } = spot.shapes;
    spot.clear();
    for (let i = 0; i < length; i += 1) spot.circle({ x: 0, y: 0 }, 10);
  },
  'a cleared mask': ({ spot }) => spot.clear(),
  'an inverted mask': ({ spot }) => set(spot, { inverted: true }),
  'a drawn line': ({ lines }) => {
    lines.moveTo({ x: -40, y: 0 });
    lines.lineTo({ x: 40, y: 20 });
    lines.stroke();
  },
  'one more line in another colour': ({ lines }) => {
    lines.strokeColor = 0xff0000;
    lines.lineTo({ x: 0, y: 40 });
    lines.stroke();
  },
  'a filled area': ({ lines }) => {
    for (const [x, y] of [
      [0, 0],
      [30, 30],
      [0, 30],
    ] as const)
      lines.lineTo({ x, y });
    lines.fill();
  },
  "a sketch's tint": ({ lines }) => set(lines, { tint: 0x8080ff }),
  'as many strokes, but others': ({ lines }) => {
    const { length } = lines.strokes;
    lines.clear();
    for (let i = 0; i <= length; i += 1) lines.lineTo({ x: 15 * i, y: -10 * i });
    for (let i = 0; i < length; i += 1) lines.stroke();
  },
  'a cleared sketch': ({ lines }) => lines.clear(),
};

/** Changes that are drawn as motion, unless the device asks for less of it. */
export const moving: Readonly<Record<string, Change>> = {
  'a springy thing with a new look': ({ animal }) => set(animal, { springy: true, url: animal.addresses[0] }),
  life: ({ animal }) => set(animal, { life: 'float' }),
};

/** A mask that takes the outline of a picture, and gives it up. Such a mask is rendered in more than one step. */
export const outlining: Readonly<Record<string, Change>> = {
  outlined: (scene) => {
    const picture = scene.addressOf('LoadingScene.dog');
    set(scene.spot, { inverted: false, picture, width: 90, height: 90 });
  },
  unmasked: ({ spot }) => set(spot, { inverted: true, picture: undefined }),
};

/** Makes one of the changes in the running `Changes` scene. */
export function change(name: string): void {
  (visible[name] ?? invisible[name] ?? moving[name] ?? outlining[name])?.(engine.root?.get(Changes) as Changes);
}
