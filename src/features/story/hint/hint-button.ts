import { ui } from '../../../core/pictures';
import { GameType, offerVideo, PrefabManage } from '../../../core/screens';
import { Component, type Node } from '../../../engine';
import { group, picture, textButton } from '../../../ui/build';
import { pale } from '../../../ui/numbered';

/** How a scene is solved. */
export interface Walkthrough {
  /** Its number in the statistics, which no other scene may have. */
  tipIndex: number;
  text: string;
}

/**
 * Opens the walkthrough of its scene. The first look costs a rewarded video; after it the button is
 * free for as long as the scene stays open.
 */
export class JuQingTipNode extends Component {
  /** The button that plays a video. */
  tipADBtn!: Node;
  /** The free one. */
  tipBtn!: Node;
  walkthrough!: Walkthrough;
  /** The act that is being played, from 0. */
  act = 0;
  #view: Node | undefined;

  override onDestroy(): void {
    this.#view?.destroy();
  }

  juQingTipBtnClick(): void {
    this.showTipView();
  }

  juQingTipADBtnClick(): void {
    offerVideo({
      tag: `剧情关卡${this.walkthrough.tipIndex}-AD-提示`,
      button: '剧情提示',
      reward: (keep) => {
        // A scene that is solved hides its hint.
        if (!this.node.shown || this.tipBtn.active) return keep();
        this.tipADBtn.active = false;
        this.tipBtn.active = true;
        this.showTipView();
      },
    });
  }

  showTipView(): void {
    PrefabManage.open(GameType.JuQingTipView, { owner: this }, (view) => {
      view.initView(stressAct(this.walkthrough.text, this.act));
      // A late video can bring the hint while it is open.
      this.#view?.destroy();
      this.#view = view.node;
    });
  }
}

/** Of a walkthrough in several acts, only the one that is being played has its full colour. */
function stressAct(text: string, current: number): string {
  const acts = text.split(/\n(?=第.幕\n)/);
  if (acts.length === 1) return text;
  return acts.map((act, i) => (i === current ? act : pale(act))).join('\n');
}

/** The hint button of a story scene. */
export function hintButton(place: { x: number; y: number }, walkthrough: Walkthrough): Node {
  const node = group('juQingTipNode', place);
  const script = node.add(JuQingTipNode, { walkthrough });
  script.tipADBtn = textButton('提示1', '提示', 'green', () => script.juQingTipADBtnClick());
  script.tipADBtn.addChild(picture('video', ui.video, { x: 74, y: 34 }));
  script.tipBtn = textButton('提示2', '提示', 'green', () => script.juQingTipBtnClick(), {
    active: false,
  });
  return node.addChildren(script.tipADBtn, script.tipBtn);
}
