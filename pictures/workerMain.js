// The worker process of worker.ts. Plain JavaScript, because this file sets up the loading of TypeScript.
import { fileURLToPath } from 'node:url';
import { createRunnableDevEnvironment, resolveConfig } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));

async function start() {
  const recipes = { consumer: 'server', dev: { moduleRunnerTransform: true }, resolve: { external: true } };
  // Without `watch: null`, Vite would remember for good that an imported file was missing.
  const server = { watch: null };
  // As strings, the drawing kit's large JSON files load much faster.
  const json = { stringify: true, namedExports: false };
  const options = {
    root,
    configFile: false,
    envDir: false,
    logLevel: 'silent',
    server,
    json,
    environments: { recipes },
  };
  const environment = createRunnableDevEnvironment('recipes', await resolveConfig(options, 'serve'), { hot: false });
  await environment.init();
  return environment;
}

const started = start();
let lastStep = started;

/** Runs the steps that touch modules one after another, so that no job sees two copies of the drawing kit. */
function inTurn(step) {
  const result = lastStep.then(async () => step(await started));
  lastStep = result.catch(() => {});
  return result;
}

function forget(files) {
  inTurn(({ moduleGraph, runner }) => {
    for (const file of files) moduleGraph.onFileChange(file);
    runner.clearCache();
  });
}

async function run({ id, job, file, args }) {
  try {
    const [{ jobs }, module] = await inTurn(async ({ runner }) => [
      await runner.import('/pictures/jobs.ts'),
      await runner.import(file),
    ]);
    process.send({ id, result: await jobs[job](file, module, ...args) });
  } catch (error) {
    process.send({ id, error: error?.message ?? String(error) });
  }
}

process.on('message', (message) => (message.changed ? forget(message.changed) : run(message)));
process.on('disconnect', () => process.exit());
