import { gameEvents, type Unsubscribe } from '#engine/events';
import { log } from '#engine/log';
import { Node } from '#engine/node';
import { label, type Part, picture, plate, scene, scrollView } from '#engine/scene';
import { growth } from '#level/growthHooks';
import { captionButton, Dialog, ignoreDoubleTap, onAudibleClick, sheet, springUp } from '#level/overlays/dialog';
import type { RankingRow } from '#services/remote/serviceHost';
import { TopVideoConfig } from '#services/topVideoConfig';
import { TopVideoItem } from './topVideoItem';

/** The ranking's event on `gameEvents`. */
export const EventKey = {
  Top50Video: {
    /** Sent when a request for the ranking has ended, well or badly. */
    Data: 'Top50Video_data',
  },
} as const;

const COLUMNS = 2;
/** The distances between the middles of two items, in units. */
const STEP = { x: 212, y: 270 };

const parts = scene({
  container: sheet('title', 980, {
    scrollview: scrollView({ y: -6, width: 424, height: 868 }),
    edge: plate({ y: 428, width: 424, height: 4, tint: 0xf0dcb0, active: false }),
    nobody: picture('nobody', { y: 70, active: false }),
    tipsLabel: label('', { y: -154, fontSize: 34, maxWidth: 290, active: false }),
    searcher: picture('searcher', { y: 70, active: false, life: 'float' }),
    requestLabel: label('', { y: -134, fontSize: 34, active: false }),
    awardNode: captionButton('领取奖励', { colour: 'green', width: 240, y: -490 }),
  }),
});

/** The list of this week's most popular videos. It opens each time its node is made active. */
export class TopVideoRank extends Dialog.on(parts) {
  /** How many videos the list shows. */
  totalCount = 0;
  /** Whether the service host has given no ranking, so that nobody knows if there are videos. */
  isUnanswered = false;
  #rows: readonly RankingRow[] = [];
  /** Whether the rows are what there is to show, so that no request has to be waited for. */
  #ready = false;
  #stopWaiting: Unsubscribe = () => {};
  readonly #items: Node[] = [];

  override onLoad(): void {
    onAudibleClick(this.close, () => this.onClickClose());
    onAudibleClick(this.awardNode, () => this.onClickAward());
  }
  override onEnable(): void {
    springUp(this.container);
    ignoreDoubleTap(this, this.scrollview.node);
    this.awardNode.active = false;
    if (this.#ready) {
      this.#showRanking();
      return;
    }
    this.#removeItems();
    this.requestLabel.text = '数据请求中...';
    this.#showOnly('request');
    this.#stopWaiting = gameEvents.on(EventKey.Top50Video.Data, () => {
      this.#stopWaiting();
      this.#showRanking();
    });
  }
  override onDisable(): void {
    this.#stopWaiting();
    if (this.#items.length < this.totalCount) log.info('生成器中断');
    this.totalCount = 0;
    this.#rows = [];
  }
  /** Makes one line of items in each tick, so that a long list opens at once. Hides the items that are out of view. */
  override update(): void {
    const { content, node } = this.scrollview;
    const next = this.#items.length;
    for (let i = next; i < Math.min(next + COLUMNS, this.totalCount); i += 1) this.renderTextureItem(i);
    for (const item of this.#items) item.active = Math.abs(item.y + content.y) < (node.height + STEP.y) / 2;
  }

  /** Handles the close button. */
  onClickClose(): void {
    this.node.active = false;
  }
  /** Handles the button of the award, which is an easter-egg wife. */
  onClickAward(): void {
    const onAwardCallback = () => {
      TopVideoConfig.Instance.setTop50VideoAward(true);
      if (this.alive) this.awardNode.active = false;
    };
    growth.easterEggs?.TopVideoRank_Award?.onClickAward?.({ onAwardCallback });
  }

  /** Sets the videos that the list shows when it next opens, or when the request that it waits for has ended. */
  setRankData(rows: readonly RankingRow[]): void {
    this.#rows = rows;
  }
  /** Says whether the videos are there already; otherwise the list waits for `EventKey.Top50Video.Data`. */
  setUseLocal(ready: boolean): void {
    this.#ready = ready;
  }
  /** Shows these videos, or why there are none. */
  handleRankData(rows: readonly RankingRow[]): void {
    this.totalCount = rows.length;
    this.tipsLabel.text = this.isUnanswered ? '网络异常，\n请稍后重试' : '当前排行榜无数据 请上传视频';
    this.#showOnly(rows.length === 0 ? 'tips' : 'rows');
    this.frameLoadingAndNodeReuse();
  }
  /** Offers the award if one of the player's own videos was in last week's ranking. */
  handleLastAward(): void {
    const config = TopVideoConfig.Instance;
    if (config.getTop50VideoAward()) return;
    const own = config.getTop50VideoIDArr();
    const won = config.getTop50Video_lastRank().data.some(({ video_id }) => own.includes(video_id));
    this.awardNode.active = won;
    if (!won) config.setTop50VideoAward(true);
  }
  /** Begins the list anew: `update` makes its items. */
  frameLoadingAndNodeReuse(): void {
    this.#removeItems();
    this.scrollview.content.height = Math.ceil(this.totalCount / COLUMNS) * STEP.y;
    this.scrollview.toStart();
  }
  /** Makes the item of the video at this index. */
  renderTextureItem(index: number): void {
    const { content } = this.scrollview;
    const node = new Node();
    node.x = ((index % COLUMNS) - (COLUMNS - 1) / 2) * STEP.x;
    node.y = content.height / 2 - (Math.floor(index / COLUMNS) + 0.5) * STEP.y;
    this.#items.push(content.add(node));
    node.attach(TopVideoItem, { kind: 'TopVideoItem' }).setData(this.#rows[index] ?? {});
  }

  #showRanking(): void {
    this.handleRankData(this.#rows);
    this.handleLastAward();
  }
  #showOnly(what: 'rows' | 'tips' | 'request'): void {
    this.tipsLabel.active = this.nobody.active = what === 'tips';
    this.requestLabel.active = this.searcher.active = what === 'request';
    this.edge.active = what === 'rows';
  }
  #removeItems(): void {
    for (const item of this.#items.splice(0)) item.destroy();
  }
}

/** A scene part: the list, hidden. */
export const videoList = (): Part<TopVideoRank> => ({
  make: () => new Node().attach(TopVideoRank, { kind: 'TopVideoRank' }),
  place: { active: false },
});
