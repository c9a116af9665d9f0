/** Keeps the faults of a host out of the game. */
import { attempt } from '#engine/log';

/** The host's own object behind each guarded one. */
const originals = new WeakMap<object, object>();

/**
 * Wraps what a host offers, so that an exception in any of its functions is logged and the caller goes on, without a
 * result. What the functions create, such as a banner, is guarded too.
 * @param name what the log calls it
 */
export function guarded<T>(thing: T, name: string): T {
  if (typeof thing === 'function') return guardedFunction(thing as unknown as AnyFunction, name) as T;
  if (typeof thing !== 'object' || thing === null) return thing;
  const own = thing as Record<PropertyKey, unknown>;
  const guard = new Proxy({} as T & object, {
    get(_, key) {
      const member = `${name}.${String(key)}`;
      const value = attempt(member, () => own[key]);
      return guarded(typeof value === 'function' ? value.bind(own) : value, member);
    },
    set(_, key, value) {
      attempt(`${name}.${String(key)}`, () => {
        own[key] = value;
      });
      return true;
    },
  });
  originals.set(guard, thing);
  return guard;
}

/** Returns the host's own object, for a caller that has a better answer to an exception than to go on. */
export function unguarded<T extends object>(thing: T): T {
  return (originals.get(thing) as T | undefined) ?? thing;
}

type AnyFunction = (...args: unknown[]) => unknown;

function guardedFunction(call: AnyFunction, name: string): AnyFunction {
  return (...args) => {
    const result = attempt(name, () => call(...args));
    // All that a host creates can be shown, or is a function that ends something. Other results are plain data.
    const isLive = typeof result === 'function' || (typeof result === 'object' && result !== null && 'show' in result);
    return isLive ? guarded(result, name) : result;
  };
}
