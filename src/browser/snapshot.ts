/** Remembers a list of values, so that a view can tell whether its node has changed since the last frame. */
export class Snapshot {
  #values: readonly unknown[] | undefined;

  /**
   * Stores `values`. Returns whether they differ from the stored ones (by `Object.is`); the first call returns true.
   */
  update(values: readonly unknown[]): boolean {
    const old = this.#values;
    this.#values = values;
    return old?.length !== values.length || values.some((value, i) => !Object.is(value, old[i]));
  }
}
