import { screen } from '../../../core/screens';
import type { Node, Script } from '../../../engine';
import { type DrawEntry, Good, ProbabilityManager } from '../../../rules';
import { goHome } from '../../places';
import { DRAW_PLACES, DrawGame, drawScreen, goButtons, hasGood } from '../shared';
import { bestOf, isLucky } from '../shared/haul';
import { boardTip } from './board-tip';
import { Junkyard } from './scene';

const PLACE = DRAW_PLACES.junkyard;
/** A find that is worth so much gold makes him cheer. */
const LUCKY_PRICE = 100;

/** The junkyard: rummaging is free and has no limit. */
export class LaJiZhan extends DrawGame {
  readonly place = PLACE;
  yard!: Junkyard;

  override start(): void {
    super.start();
    const remark = () => this.yard.regulars.remark(PLACE.seconds.remark);
    remark();
    this.schedule(remark, PLACE.seconds.betweenRemarks);
  }

  onBtnFanYiFanClick(): void {
    this.go(this.#rummage(1, false), '垃圾桶翻一翻');
  }

  onBtnWuLianClick(): void {
    this.goForVideo(PLACE.videos.five, this.#rummage(5, true));
  }

  goHomeClick(): void {
    this.node.destroy();
    goHome();
  }

  protected override drawFromAfar(): DrawEntry[] {
    ProbabilityManager.gameClickLajiTimeAdd(true);
    return super.drawFromAfar();
  }

  *#rummage(count: number, isVideo: boolean): Script {
    ProbabilityManager.gameClickLajiTimeAdd(isVideo);
    // The video has been watched, so what it brings is the player's from here on.
    const paid = isVideo && this.draw(count, true);
    yield* this.yard.rummage(PLACE.seconds.rummage, isVideo ? 12 : 5);
    const lines = paid || this.draw(count, false);
    this.yard.holdUp(bestOf(lines).goodId);
    yield this.award(lines);
    this.yard.climbOut(isLucky(lines, LUCKY_PRICE));
    if (hasGood(lines, Good.Board)) this.node.addChild(boardTip(() => this.goHomeClick()));
  }
}

function laJiZhan(): Node {
  const yard = new Junkyard();
  const buttons = goButtons(
    PLACE,
    ['btn_fanYiFan', '翻一翻', () => script.onBtnFanYiFanClick()],
    ['btn_wuLian', '翻个够', () => script.onBtnWuLianClick()],
  );
  const root = drawScreen('lajizhan', PLACE, yard.set, buttons.node);
  const script = root.add(LaJiZhan, { yard });
  return root;
}

export default screen({ build: laJiZhan, script: LaJiZhan });
