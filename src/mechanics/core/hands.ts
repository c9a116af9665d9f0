/** What human hands need, once for all levels: how exactly gestures have to be timed. Everything is in seconds. */

/** The longest pause between two quick taps, from lift to lift. */
export const TAP_PAUSE = 0.35;
/** Fingers that press together come down within this time. */
export const TOGETHER = 0.3;
/** A rub goes on after a lift of up to this time. */
export const RUB_PAUSE = 0.5;
