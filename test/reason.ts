/** The first line of an error's message, without the words that Playwright puts in front of an error from a page. */
export const reasonOf = (error: unknown): string =>
  ((error as Error).message.split('\n')[0] ?? '').replace(/^page\.\w+: (Error: )?/, '');
