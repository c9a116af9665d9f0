import { picture, scene } from '#engine/scene';
import { ResRequirer } from '#shell/resRequirer';

const parts = scene({ background: picture('commentImage.mainbg') });

export class LoadingScene extends ResRequirer.on(parts) {}
