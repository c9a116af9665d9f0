/** Returns a signal that ends a request after so many milliseconds. (Older phones lack `AbortSignal.timeout`.) */
export function timeoutSignal(ms: number): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(new Error(`No answer in ${ms / 1000} s`)), ms);
  return controller.signal;
}
