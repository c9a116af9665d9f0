/**
 * An idle motion of a node and everything in it. Life is only drawn: positions, boxes, touches and `busy` know nothing
 * of it, and it rests on a device that asks for less motion.
 *
 * - `'breathe'` swells slowly, with its feet on the ground: people and animals.
 * - `'sway'` leans to and fro about its foot, or about its anchor if that is not its middle: plants, things that hang.
 * - `'float'` rises and sinks: clouds, balloons, ghosts, things in water.
 * - `'flicker'` flares unevenly above its foot: flames, sparkles.
 * - `'shiver'` trembles sideways: the cold, the frightened, a ringing clock.
 * - `'hop'` jumps on the spot: who can't wait any longer.
 */
export type Life = 'breathe' | 'sway' | 'float' | 'flicker' | 'shiver' | 'hop';
