import { label, picture, scene } from '#engine/scene';
import { ProductConfig } from '#shell/productConfig';
import { ResRequirer } from '#shell/resRequirer';

const parts = scene({
  background: picture('commentImage.mainbg'),
  releaseVersion: label(`V ${ProductConfig.WXReleaseVersion}`, { y: -530, fontSize: 24 }),
});

/** Where the player chooses a level order. */
export class StartScene extends ResRequirer.on(parts) {}
