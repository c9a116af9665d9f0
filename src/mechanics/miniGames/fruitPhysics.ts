/** The physics of the fruit game: round things that fall, roll and push each other inside walls. */
import { type Body, BoxShape, CircleShape, World } from 'planck';
import { TICK } from '#engine/engine';
import type { Box } from '#engine/geometry';
import type { Node } from '#engine/node';

/** Design units in a metre of the physics, which is exact for bodies of a few metres. */
const METRE = 32;
/** How fast things fall, in design units per second, each second. */
const GRAVITY = 2880;
/** What the fruits are made of: heavy enough to push, a little smooth, hardly bouncing. */
const FLESH = { density: 1, friction: 0.2, restitution: 0.1 };

/** A node's body in the physics. A node that falls again gets a new one. */
export interface Collider {
  /** The node that moves with the body. */
  readonly node: Node;
  /** The body, as the physics knows it. */
  readonly body: Body;
}

/** Moves nodes as bodies. They all lie in one parent, whose space is that of the physics. */
export class FruitPhysics {
  readonly #world = new World({ gravity: { x: 0, y: -GRAVITY / METRE } });
  readonly #colliders = new Map<Node, Collider>();
  #met: (readonly [Collider, Collider])[] = [];

  constructor() {
    this.#world.on('begin-contact', (contact) => {
      const [a, b] = [contact.getFixtureA(), contact.getFixtureB()].map((one) => one.getBody().getUserData());
      if (a && b) this.#met.push([a as Collider, b as Collider]);
    });
  }

  /** Adds a wall that never moves. */
  addWall({ x, y, width, height }: Box): void {
    const middle = { x: (x + width / 2) / METRE, y: (y + height / 2) / METRE };
    this.#world.createBody({ position: middle }).createFixture(new BoxShape(width / 2 / METRE, height / 2 / METRE));
  }

  /** Lets a node fall from where it is, as a ball of this radius. */
  add(node: Node, radius: number): void {
    this.remove(node);
    const body = this.#world.createBody({
      type: 'dynamic',
      position: { x: node.x / METRE, y: node.y / METRE },
      angle: (node.angle * Math.PI) / 180,
    });
    body.createFixture({ shape: new CircleShape(radius / METRE), ...FLESH });
    const collider = { node, body };
    body.setUserData(collider);
    this.#colliders.set(node, collider);
  }

  /** Takes a node out of the physics. It stays where it is. */
  remove(node: Node): void {
    const collider = this.#colliders.get(node);
    if (!collider) return;
    this.#world.destroyBody(collider.body);
    this.#colliders.delete(node);
  }

  /** Whether this is still the body with which its node moves. */
  has(collider: Collider): boolean {
    return this.#colliders.get(collider.node) === collider;
  }

  /** Advances by a tick, moves the nodes, and returns the pairs that have begun to touch. */
  step(): readonly (readonly [Collider, Collider])[] {
    this.#met = [];
    this.#world.step(TICK);
    for (const { node, body } of this.#colliders.values()) {
      if (!body.isAwake()) continue;
      const { x, y } = body.getPosition();
      node.position = { x: x * METRE, y: y * METRE };
      node.angle = (body.getAngle() * 180) / Math.PI;
    }
    return this.#met;
  }
}
