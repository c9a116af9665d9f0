import { createLogger, createServer, type ViteDevServer } from 'vite';

/** The development server on a free port, for one run: what changes meanwhile doesn't matter. */
export async function serve(): Promise<{ readonly address: string; readonly server: ViteDevServer }> {
  const told = new Set<string>();
  const customLogger = createLogger('error');
  customLogger.error = (message) => {
    // One line for each file that doesn't compile is enough.
    const [line = ''] = message.split('\n');
    if (!told.has(line)) console.error(line);
    told.add(line);
  };
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, customLogger });
  await server.listen();
  return { address: server.resolvedUrls?.local[0] as string, server };
}
