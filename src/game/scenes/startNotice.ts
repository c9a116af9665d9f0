import { richLabel, scene } from '#engine/scene';
import { captionButton, Dialog, onAudibleClick, sheet } from '#level/overlays/dialog';
import { ProductConfig } from '#shell/productConfig';
import { storedRecord } from '#shell/saved/stored';

const parts = scene({
  container: sheet('startNoticeImage.title', 500, {
    content: richLabel('1.新增中秋特别关卡:戏嫦娥\n2.解锁戏嫦娥，首页开启兑换彩蛋\n3.新增彩蛋：烈焰凤凰和冰晶凤凰', {
      y: 30,
      fontSize: 25,
      lineHeight: 56,
      maxWidth: 430,
    }),
    ok: captionButton('确定', { colour: 'green', y: -150 }),
  }),
});

/** The release notes dialog. The screen that shows it checks `didNoticedVersion` and calls `setNoticedVersion`. */
export class StartNotice extends Dialog.on(parts) {
  /** The release that the notes describe. If the game's version is another, the dialog closes itself. */
  noticeVersion = '1.0.0';

  /** The versions whose notes the player has seen. */
  static getNoticedVersions(): readonly string[] {
    return noticed().get() ?? [];
  }
  /** Saves that the player has seen a version's notes. Default: the game's version. */
  static setNoticedVersion(version?: string): void {
    noticed().set([...StartNotice.getNoticedVersions(), version || ProductConfig.WXReleaseVersion]);
  }
  /** Whether the player has seen a version's notes. Default: the game's version. */
  static didNoticedVersion(version?: string): boolean {
    return StartNotice.getNoticedVersions().includes(version || ProductConfig.WXReleaseVersion);
  }

  override onLoad(): void {
    if (this.noticeVersion !== ProductConfig.WXReleaseVersion) {
      this.node.active = false;
      this.node.destroy();
      return;
    }
    for (const button of [this.ok, this.close]) onAudibleClick(button, () => this.onClickButtonClose());
  }

  /** Handles the close button and "确定". */
  onClickButtonClose(): void {
    this.node.destroy();
  }
}

const noticed = () =>
  storedRecord('StartNoticedVersions', (found) => (Array.isArray(found) ? found.map(String) : undefined));
