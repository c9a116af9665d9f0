import { label } from '#kit';

/** The name that a character bears, on a scene of `customNames`. Five wide characters take 130 units. */
export const nameTag = (name: string, place: { x?: number; y?: number; tint?: number }) =>
  label(name, { fontSize: 26, ...place });

/** The tint of a name tag in the dark. */
export const ON_DARK = 0xffffff;
