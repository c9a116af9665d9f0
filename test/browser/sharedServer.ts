/** Runs once before the browser tests, and gives them all one dev server, so that each module is compiled once. */
import type { TestProject } from 'vitest/node';
import { browserPath } from './chromium';
import { homeOf, startServer } from './run';

declare module 'vitest' {
  export interface ProvidedContext {
    /** The URL of the game's page on the shared server. Empty where there is no browser. */
    home: string;
  }
}

export default async function setup(project: TestProject): Promise<(() => Promise<void>) | undefined> {
  project.provide('home', '');
  if (!browserPath) return undefined;
  const server = await startServer();
  project.provide('home', homeOf(server));
  return () => server.close();
}
