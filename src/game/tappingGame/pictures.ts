/*
 * Draws the friends in their three moods, the planks and the signs for a touch or a miss, as
 * recipes under the name of the game's scene.
 */
import { type Art, type Colour, dizzyStars, draw, group, oval, place, rect, ribbon, withFace } from '#draw';
import type { Recipes } from '../../../pictures/recipes';

type Mood = 'happy' | 'love' | 'dizzy';

/** A round friend who looks to the right, with a big nose at the picture's edge. */
const friend = (colour: Colour, nose: Colour, mood: Mood): Art =>
  group(withFace(oval(76, 84, colour), mood, { at: [8, 8] }), oval(20, 18, nose).at(34, 2)).boxed({
    left: -44,
    right: 44,
    bottom: -44,
    top: 44,
  });
const blue = (mood: Mood) => friend('cyan', 'blue', mood);
/**
 * The shared drawing looks right, so this friend is mirrored to face the other. The box is the
 * same on both sides, so the flip does not shift it.
 */
const pink = (mood: Mood) => friend('pink', 'rose', mood).flip();
/** A plank that carries a friend. */
const plank = (colour: Colour): Art => rect(128, 32, colour, 8);

/**
 * The scene builds names such as `blueInLove` from the friend's name, so both friends need the
 * same endings.
 */
export const pictures: Readonly<Record<string, Recipes>> = {
  PPGame_MainScene: {
    meadow: place('meadow', 852, 1136, { ground: 0.3 }),
    title: ribbon('碰碰鼻子', 'orange'),
    missed: ribbon('哎呀，碰歪了', 'blue'),
    blue: blue('happy'),
    blueInLove: blue('love'),
    blueDizzy: blue('dizzy'),
    pink: pink('happy'),
    pinkInLove: pink('love'),
    pinkDizzy: pink('dizzy'),
    restingPlank: plank('sand'),
    movingPlank: plank('wood'),
    bump: dizzyStars(80),
    heart: draw('💖', 60).ink(),
  },
};
