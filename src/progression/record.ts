/** What was stored or sent as a record; lists, numbers and the like count as absent. */
export function record(found: unknown): Readonly<Record<string, unknown>> | undefined {
  return found !== null && typeof found === 'object' && !Array.isArray(found)
    ? (found as Record<string, unknown>)
    : undefined;
}
