/** The panel of the weekly video ranking, which the start scene opens. */
import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { label, picture, scene } from '#engine/scene';
import { captionButton, Dialog, onAudibleClick, sheet, springUp } from '#level/overlays/dialog';
import { DeveloperService, type ServiceRequest } from '#services/remote/developerService';
import { type Ranking, readRanking, ServicePath } from '#services/remote/serviceHost';
import { TopVideoConfig } from '#services/topVideoConfig';
import { goTo } from '#shell/goTo';
import { ProductConfig } from '#shell/productConfig';
import { parsed } from '#shell/saved/stored';
import { EventKey, videoList } from './topVideoRank';

const parts = scene({
  container: sheet('title', 590, {
    podium: picture('podium', { y: 88 }),
    invitation: label('看看这周谁的视频最好笑', { y: -88, fontSize: 28 }),
    Button_rank: captionButton('最热榜单', { width: 190, x: -102, y: -180 }),
    Button_game: captionButton('我要上热门', { width: 190, colour: 'green', x: 102, y: -180 }),
  }),
  topVideoRank: videoList(),
});

/**
 * What follows when a request for the ranking has ended. A success without a ranking leaves the stored one as it is.
 */
interface Outcomes {
  readonly sucessCallback: (ranking?: Ranking) => void;
  readonly failCallback: () => void;
}

/** Leads to this week's most popular videos, and to the level orders that are made after such videos. */
export class TopVideoLayer extends Dialog.on(parts) {
  /** How many requests have failed, or brought no videos, since the panel opened. */
  requestCount = 0;
  /** From this many on, an answer is taken as it is. */
  readonly maxRequestCount = 3;
  #loading = false;

  override onLoad(): void {
    TopVideoConfig.start();
    DeveloperService.setup({
      urlPrefix: ProductConfig.ServeDomainName,
      requestHeader: { chn: ProductConfig.Channel, 'app-ver': ProductConfig.WXReleaseVersion },
    });
    onAudibleClick(this.close, () => this.onClickClose());
    onAudibleClick(this.Button_rank, () => this.onClickRank());
    onAudibleClick(this.Button_game, () => this.onClickGame());
    springUp(this.container);
  }

  /** Handles the close button. */
  onClickClose(): void {
    this.node.destroy();
  }
  /** Handles the button that leads to the level orders of popular videos. */
  onClickGame(): void {
    goTo('LevelOrderSelectSceneV2');
  }
  /** Handles the button that shows the list. */
  onClickRank(): void {
    this.checkRankData();
    this.topVideoRank.node.active = true;
  }

  /** Gives the list today's ranking: the stored one, or else a new one from the service host. */
  checkRankData(): void {
    const config = TopVideoConfig.Instance;
    const { data } = config.getTop50Video_curRank();
    if (config.getTop50Video_date() === TopVideoConfig.getCurrentDate() && data.length > 0) {
      this.topVideoRank.setRankData(data);
      this.topVideoRank.setUseLocal(true);
      return;
    }
    if (this.#loading) {
      log.info('正在请求数据中（top50）');
      return;
    }
    this.#loading = true;
    this.topVideoRank.setUseLocal(false);
    const end = (answered: boolean) => {
      this.#loading = false;
      this.topVideoRank.isUnanswered = !answered;
      this.topVideoRank.setUseLocal(true);
      gameEvents.send(EventKey.Top50Video.Data);
    };
    this.requestRankData({
      sucessCallback: (ranking) => {
        const { rank_id: lastWeek } = config.getTop50Video_lastRank();
        const stored = config.setTop50VideoRankData(ranking);
        const newWeek = stored && ranking?.last_week_rank.rank_id;
        // The award of a week that isn't stored could be had again and again.
        if (newWeek && newWeek !== lastWeek) config.setTop50VideoAward(false);
        if (!this.alive) return;
        this.topVideoRank.setRankData(config.getTop50Video_curRank().data);
        end(ranking !== undefined);
      },
      failCallback: this.guard(() => end(false)),
    });
  }

  /** Asks the service host for the ranking, up to `maxRequestCount` times. */
  requestRankData(outcomes: Outcomes): void {
    DeveloperService.openAndSendXMLHttpRequest(ServicePath.ranking, (request) => {
      if (request.readyState === request.DONE) this.#judge(request, outcomes);
    });
  }
  /** Counts an answer that is no use. Asks again, or calls `finish` if that was the last try. */
  judgeRequestCount(finish: () => void, outcomes: Outcomes): void {
    this.requestCount += 1;
    if (this.requestCount >= this.maxRequestCount) finish();
    else if (this.alive) {
      log.info('重新请求排行榜');
      this.requestRankData(outcomes);
    }
  }

  #judge({ status, responseText }: ServiceRequest, outcomes: Outcomes): void {
    const { sucessCallback, failCallback } = outcomes;
    if (status !== 200) {
      log.warn('排行榜请求失败：', responseText);
      this.judgeRequestCount(failCallback, outcomes);
      return;
    }
    if (parsed(responseText) === undefined) {
      log.warn('onClickRank-Error:', responseText);
      this.judgeRequestCount(failCallback, outcomes);
      return;
    }
    const ranking = readRanking(responseText);
    if (ranking && ranking.week_rank.data.length > 0) sucessCallback(ranking);
    else this.judgeRequestCount(() => sucessCallback(ranking), outcomes);
  }

  /** A sample of what the service host answers, dated today, for trying out the list. */
  getFalseData(): Ranking {
    const row = (rank: number) => ({ video_id: `sample-${rank}`, rank, cover_url: '', digg_count: 9000 - rank * 1000 });
    return {
      last_week_rank: { rank_id: '1', data: [row(1)] },
      week_rank: { rank_id: '2', data: [1, 2, 3, 4, 5, 6, 7, 8].map(row) },
      date: TopVideoConfig.getCurrentDate(),
    };
  }
}

/** The panel under the name of its prefab. */
export { TopVideoLayer as Top50Video };
