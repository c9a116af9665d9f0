// Weighs the pictures of levels in KB, the heaviest first, and fails if one is above its limit:
//   npm run weigh                               the ten heaviest levels
//   npm run weigh -- LevelKa9_3 LevelKa9_15     these levels
import { parseArgs } from 'node:util';
import { HEAVIEST, weighLevels } from './bench/pictures';

const { positionals } = parseArgs({ allowPositionals: true });
const weights = [...(await weighLevels())].sort((a, b) => b[1] - a[1]);
const shown = positionals.length > 0 ? weights.filter(([level]) => positionals.includes(level)) : weights.slice(0, 10);
for (const [level, weight] of shown) console.log(level, weight.toFixed(1), weight > HEAVIEST ? 'too heavy' : '');
if (shown.some(([, weight]) => weight > HEAVIEST)) process.exitCode = 1;
