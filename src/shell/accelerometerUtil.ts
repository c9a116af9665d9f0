import { setMotion } from '#engine/motion';

/** Switches the motion sensor. While it is on, readings are sent on `deviceEvents` under the name `EventUpdate`. */
export const AccelerometerUtil = {
  EventUpdate: 'motion',
  /** Switches the sensor on. */
  enabled: (): void => setMotion(true),
  /** Switches the sensor off. */
  disabled: (): void => setMotion(false),
};
