// Opens the built game once, as a player's browser does: npm run opens
import sharp from 'sharp';
import { preview } from 'vite';
import { browserPath, launch } from '../test/browser/chromium';

/** Seconds in which something has to be seen. */
const PATIENCE = 30;

if (browserPath) await openOnce();
else console.log('No Chromium on the PATH, nor in the variable CHROMIUM: the built game was not opened.');

async function openOnce(): Promise<void> {
  const [server, browser] = await Promise.all([preview({ preview: { port: 0 }, logLevel: 'error' }), launch()]);
  const page = await browser.newPage({ viewport: { width: 390, height: 664 } });
  const errors: string[] = [];
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto(server.resolvedUrls?.local[0] as string);
  let seen = false;
  for (let tries = 0; !seen && tries < PATIENCE; tries += 1) {
    await page.waitForTimeout(1000);
    // An empty page has one colour, and so nothing to tell.
    const { entropy } = await sharp(await page.screenshot()).stats();
    seen = entropy > 1;
  }
  await Promise.all([browser.close(), server.close()]);
  if (!seen || errors.length > 0) {
    console.error(['The built game does not open.', ...errors].join('\n'));
    process.exitCode = 1;
  } else console.log('The built game opens.');
}
