import { onClick } from '#engine/button';
import { loadPicture } from '#engine/loader';
import { Picture } from '#engine/picture';
import { INK, label, picture, scene } from '#engine/scene';
import { lineWidth } from '#engine/text';
import { hosts } from '#hosts/hosts';
import type { RankingRow } from '#services/remote/serviceHost';
import { EagerResRequirer } from '#shell/resRequirer';
import { Toast } from '#shell/toast';

/** The side of a cover, in units. The frame hides its edge. */
const COVER = 164;
/** The colours of the frames and medals of the first three places. */
const METALS = [0xffc52e, 0xcdd8e6, 0xe79a5c];

const LIKES = { fontSize: 28, maxWidth: 130 };
/** The host's error code for a video that can't be fetched. Any other means that the video is gone. */
const NO_NETWORK = 1006;

const parts = scene({
  paper: picture('paper'),
  clapper: picture('clapper', { y: 30 }),
  icon: {
    make: () => Object.assign(new Picture(), { width: COVER, height: COVER, cropped: true }),
    place: { y: 30 },
  },
  frame: picture('frame', { y: 30 }),
  medal: picture(['badge', 'medal'], { x: -72, y: 92 }),
  indexLabel: label('', { x: -72, y: 92, fontSize: 28 }),
  heart: picture('heart', { x: -66, y: -94 }),
  zanLabel: label('', { x: -40, y: -94, anchorX: 0, fontSize: LIKES.fontSize }),
});

/** One video in the ranking: its cover, place and likes. On Douyin hosts a tap opens it. */
export class TopVideoItem extends EagerResRequirer.on(parts) {
  #videoId = '';

  override onLoad(): void {
    if (hosts.douyin?.openVideo) onClick(this.paper, () => this.#openVideo());
  }

  /** Shows a video. Fields that are missing leave what is there. */
  setData({ video_id, digg_count, rank, cover_url }: RankingRow): void {
    if (video_id !== undefined) this.#videoId = video_id;
    if (digg_count !== undefined) {
      this.zanLabel.fontSize = Math.min(LIKES.fontSize, LIKES.maxWidth / lineWidth(`${digg_count}`, 1));
      this.zanLabel.text = `${digg_count}`;
    }
    if (rank !== undefined) this.#showPlace(rank);
    if (cover_url !== undefined) this.#loadCover(cover_url);
  }

  #showPlace(rank: number): void {
    const metal = METALS[rank - 1];
    this.indexLabel.text = `${rank}`;
    this.indexLabel.tint = INK;
    this.medal.picture = metal ? 'medal' : 'badge';
    this.frame.tint = this.medal.tint = metal ?? 0xffffff;
  }
  /** Shows the cover once it has arrived. Without one the clapper board stays. */
  #loadCover(url: string): void {
    // The server may name anything; only the web holds covers.
    if (!/^https?:\/\//i.test(url)) return;
    loadPicture(
      url,
      this.guard((error) => {
        if (!error) this.icon.url = url;
      }),
    );
  }
  #openVideo(): void {
    const toast = hosts.douyin?.toast ?? Toast.show;
    hosts.douyin?.openVideo?.(this.#videoId, (errorCode) => {
      if (errorCode !== undefined) toast(errorCode === NO_NETWORK ? '网络错误' : '视频已经被删除');
    });
  }
}
