import { deviceEvents } from '#engine/events';
import { type Motion, setMotion } from '#engine/motion';
import { type Hosts, hosts } from '#hosts/hosts';

/** Stops the sensor, while it is on. */
let stop: (() => void) | undefined;

/** Switches the motion sensor. While it is on, readings are sent on `deviceEvents` under the name `EventUpdate`. */
export const AccelerometerUtil = {
  EventUpdate: 'AccelerometerUtilEventUpdate',
  /** Switches the sensor on: the host's own, if it has one. */
  enabled(): void {
    AccelerometerUtil.disabled();
    if (hosts.motion) stop = hosts.motion((reading) => AccelerometerUtil.onChange(reading));
    else {
      // The engine's own readings have the game's signs already.
      const unsubscribe = deviceEvents.on<Motion>('motion', send);
      setMotion(true);
      stop = () => {
        unsubscribe();
        setMotion(false);
      };
    }
  },
  /** Switches the sensor off. */
  disabled(): void {
    stop?.();
    stop = undefined;
  },
  /** Sends a reading of a host's sensor to the game, with the signs that all platforms share. */
  onChange({ x, y, z }: Motion): void {
    const signs = signsOf(hosts);
    send({ x: signs.x * x, y: signs.y * y, z: signs.z * z });
  },
};

const send = (reading: Motion): void => deviceEvents.send(AccelerometerUtil.EventUpdate, reading);

/** The factors that turn a host's readings into the game's, in which a phone that lies on its face has a z of -1. */
function signsOf({ kind, kuaishou, douyin, weChat, system }: Hosts): Motion {
  if (kind === 'vivo') return { x: -1, y: -1, z: 1 };
  const isWeChat = weChat && !kind && !kuaishou && !douyin;
  return { x: 1, y: 1, z: isWeChat || (!kind && kuaishou && system === 'ios') ? -1 : 1 };
}
