import { setMotion } from '#engine/motion';

/** The device's motion. While it is enabled, readings come as `EventUpdate` on `deviceEvents`. */
export const AccelerometerUtil = {
  EventUpdate: 'motion',
  enabled: (): void => setMotion(true),
  disabled: (): void => setMotion(false),
};
