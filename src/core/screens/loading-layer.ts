import {
  Blocker,
  Component,
  Label,
  Node,
  type Picture,
  Sprite,
  stopTweens,
  tween,
} from '../../engine';
import { Common5 } from '../common5';
import { things, ui } from '../pictures';
import { Adapt } from './adapt';

/** After this the loading layer stops blocking the game. */
export const LOAD_TIMEOUT_SECONDS = 20;

/**
 * Covers the game while a screen is loading. It blocks touches at once, but fades in after a delay
 * so that fast loads don't flash.
 */
export class LoadingLayer extends Component {
  content!: Node;
  coins!: Node[];

  override onEnable(): void {
    this.content.opacity = 0;
    tween(this.content).delay(0.25).to(0.15, { opacity: 255 }).start();
    this.coins.forEach((coin, index) => {
      coin.y = 0;
      tween(coin)
        .delay(index * 0.15)
        .to(0.25, { y: 46 }, 'quadOut')
        .to(0.25, { y: 0 }, 'quadIn')
        .delay(0.5 - index * 0.15)
        .repeat()
        .start();
    });
    this.scheduleOnce(this.#giveUp, LOAD_TIMEOUT_SECONDS);
  }

  override onDisable(): void {
    for (const node of [this.content, ...this.coins]) stopTweens(node);
    this.unschedule(this.#giveUp);
  }

  #giveUp = (): void => {
    this.node.active = false;
    Common5.showTips_custom('网络不太顺畅，请再试一次');
  };
}

/** The node "loadLayer", hidden until something loads. */
export function loadingLayer(): Node {
  const shade = picture('shade', ui.white, 4).set({ tint: 0x2c1a12, opacity: 170 });
  const coins = [things.coin, things.yuanbao, things.coin].map((thing, index) =>
    picture('coin', thing, 80).set({ x: (index - 1) * 96 }),
  );
  const content = new Node('content').addChildren(
    shade.with(Adapt),
    words('加载中', 38, -90),
    words('正在加载', 26, -140),
    ...coins,
  );
  // Who waits taps again and again, and must not hit what comes at last.
  const doubleTapSeconds = 1;
  return new Node('loadLayer')
    .set({ active: false, doubleTapSeconds })
    .with(Adapt)
    .with(Blocker)
    .with(LoadingLayer, { content, coins })
    .addChildren(content);
}

function words(text: string, size: number, y: number): Node {
  const node = new Node('text').set({ y });
  return node.with(Label, { text, size, bold: true, color: 0xfff3da, outlineWidth: 5 });
}

function picture(name: string, shown: Picture, size: number): Node {
  return new Node(name).set({ width: size, height: size }).with(Sprite, { picture: shown });
}
