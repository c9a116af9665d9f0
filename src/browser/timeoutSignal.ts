/** Returns a signal that ends a request after so many milliseconds. (Older phones lack `AbortSignal.timeout`.) */
export function timeoutSignal(ms: number): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), ms);
  return controller.signal;
}
