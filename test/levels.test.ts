import { levelPlays } from './levelPlays';
import { plays } from './plays';

plays(levelPlays);
