/*
 * Drags a finger over a fresh level of pictures, ticks the strains by hand, and measures in world
 * space how far a node is drawn from its true place. `pull` leaves the finger down, so a test sees
 * the held strain first, and the swing back only once it lifts the finger. Only `strains` is
 * ticked here, so a thing moves just where a handler or the test moves it.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, startEngine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { testPlatform } from '../../test/platform';
import { Strains } from './strain';

let level: Node;
let strains: Strains;
beforeEach(() => {
  startEngine(testPlatform());
  level = engine.swap(() => Object.assign(new Node(), { x: 320, y: 568, width: 640, height: 1136 }));
  strains = new Strains(() => 1);
});

const thing = (fields: Partial<Picture> = {}, parent = level) =>
  parent.add(Object.assign(new Picture(), { url: 'any', width: 100, height: 100, springy: true, ...fields }));
const tick = (ticks: number) => {
  for (let i = 0; i < ticks; i += 1) strains.tick();
};
/** Presses a place of the level, pulls there in six steps and rests for a moment. */
function pull(from: Point, by: Point) {
  const finger = engine.fingers.press(level.toWorld(from));
  for (let i = 1; i <= 6; i += 1) {
    engine.fingers.move(finger, level.toWorld({ x: from.x + (by.x * i) / 6, y: from.y + (by.y * i) / 6 }));
    tick(1);
  }
  // Each tick makes up 0.35 of the way, so after twenty the strain is as good as at its goal: 0.65
  // ** 20 is about 0.0002.
  tick(20);
  return finger;
}
/** How far a point of a node is drawn from its true place, in world space. */
function offsetOf(node: Node, at: Point = { x: 0, y: 0 }): Point {
  const place = node.toParent(at);
  // A strain acts in the space of the parent, so the point is mapped there before it goes on to
  // world space. A node without one gets the identity, and so an offset of 0.
  const [xx, xy, yx, yy, x, y] = strains.all.get(node) ?? [1, 0, 0, 1, 0, 0];
  const drawn = { x: xx * place.x + yx * place.y + x, y: xy * place.x + yy * place.y + y };
  const [is, seen] = [node.toWorld(at), (node.parent as Node).toWorld(drawn)];
  return { x: seen.x - is.x, y: seen.y - is.y };
}

it('a stuck thing comes along, however it is turned, mirrored and nested, and swings back to rest', () => {
  const nest = Object.assign(new Node(), { rotation: 70, scaleX: -0.5, scaleY: 0.5, springy: true });
  for (const node of [thing({ y: 300 }), thing({ rotation: 90, scaleX: -2 }, level.add(nest))]) {
    const finger = pull(node.placeIn(level), { x: 60, y: 0 });
    expect(offsetOf(node).x).toBeGreaterThan(8);
    expect(Math.abs(offsetOf(node).y)).toBeLessThan(3);
    engine.fingers.lift(finger);
    tick(7);
    expect(offsetOf(node).x).toBeLessThan(-2);
    tick(38);
    expect(strains.all.size).toBe(0);
  }
});

it('what belongs together strains as one, whichever part is pulled', () => {
  const hidden = thing({ x: -20, width: 30, height: 30 });
  const man = thing({ width: 200, height: 400 });
  const hand = thing({ x: 60, y: 20, width: 60, height: 40 });
  const neighbour = thing({ x: 180, width: 120, height: 400 });
  const bird = thing({ y: 100, width: 60, height: 60, life: 'hop' });
  for (const part of [man, hand]) {
    const finger = pull(part === man ? { x: 0, y: -150 } : hand.position, { x: -60, y: 30 });
    // The point of the man under the hand's origin. Equal offsets there mean that the hand doesn't
    // slide on him while he leans.
    const joint = man.fromWorld(hand.toWorld({ x: 0, y: 0 }));
    expect(offsetOf(hand).x).toBeLessThan(-8);
    expect(offsetOf(hand).x).toBeCloseTo(offsetOf(man, joint).x);
    expect([man, hand, hidden, bird, neighbour].map((node) => strains.all.has(node))).toEqual([
      true,
      true,
      true,
      true,
      false,
    ]);
    engine.fingers.lift(finger);
    tick(60);
  }
  pull(bird.position, { x: 60, y: 0 });
  expect([...strains.all.keys()]).toEqual([bird]);
});

it('a thing that is held at a hinge or at the edge of the card gives way from there', () => {
  thing({ width: 514, height: 824 });
  const table = thing({ x: -150, y: -100, width: 200 });
  const ground = thing({ y: -360, width: 510 });
  const bat = thing({ x: 100, y: 200, anchorY: 1 });
  const pulls = [
    { node: table, by: { x: 60, y: 0 }, held: { x: -100, y: 0 }, free: { x: 100, y: 0 } },
    { node: ground, by: { x: 60, y: 0 }, held: { x: 0, y: -50 }, free: { x: 0, y: 50 } },
    { node: bat, by: { x: 0, y: -60 }, held: { x: 0, y: 0 }, free: { x: 0, y: -100 } },
    { node: bat, by: { x: 60, y: 0 }, held: { x: 0, y: 0 }, free: { x: 0, y: -100 } },
  ];
  for (const { node, by, held, free } of pulls) {
    const { x, y } = node.position;
    // Ten units lower is still inside each picture, even the bat, which hangs down from its
    // origin.
    const finger = pull({ x, y: y - 10 }, by);
    const lengthAt = (at: Point) => Math.hypot(offsetOf(node, at).x, offsetOf(node, at).y);
    expect(lengthAt(held)).toBeLessThan(0.1);
    expect(lengthAt(free)).toBeGreaterThan(4);
    engine.fingers.lift(finger);
    tick(60);
  }
});

it('a thing strains only where it stays behind the finger, and never while the game moves it', () => {
  const slider = thing();
  slider.on('move', ({ step }) => {
    slider.x = Math.min(50, slider.x + step.x);
  });
  const finger = pull(slider.position, { x: 40, y: 60 });
  // The slider follows the 40 units sideways, which clears the lag on that axis in each step,
  // while the 60 upwards add up.
  expect(Math.abs(offsetOf(slider, { x: 0, y: -50 }).x)).toBeLessThan(1);
  expect(offsetOf(slider).y).toBeGreaterThan(8);
  // This step takes the slider to its limit of 50, and since it still moves, no sideways lag is
  // left. The next 60 units move nothing and count in full.
  engine.fingers.move(finger, level.toWorld({ x: 120, y: 60 }));
  tick(1);
  engine.fingers.move(finger, level.toWorld({ x: 180, y: 60 }));
  tick(20);
  expect(offsetOf(slider).x).toBeGreaterThan(8);
  for (let i = 0; i < 20; i += 1) {
    slider.position = { x: slider.x - 5, y: slider.y + 5 };
    tick(1);
  }
  expect(Math.hypot(offsetOf(slider).x, offsetOf(slider).y)).toBeLessThan(1);
});

it('a backdrop rests, unless it belongs to a wide scene that goes no further', () => {
  const street = level.add(Object.assign(new Node(), { springy: true }));
  const backdrop = thing({ width: 510, height: 800, springy: undefined }, street);
  // A wide scene is looked for among the children of the finger's owner, so the level has to take
  // the moves.
  level.on('move', () => {});
  engine.fingers.lift(pull({ x: 0, y: 0 }, { x: 60, y: 60 }));
  // No tick follows the lift, so a strain that had begun would still be listed.
  expect(strains.all.size).toBe(0);
  backdrop.width = 1200;
  pull({ x: 0, y: 0 }, { x: 60, y: 60 });
  expect(offsetOf(street).x).toBeGreaterThan(8);
  // The hold of a scene that is wide along x fixes y, so the 60 units upwards are dropped.
  expect(offsetOf(street).y).toBe(0);
});
