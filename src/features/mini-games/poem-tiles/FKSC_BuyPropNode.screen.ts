/*
 * Shows a popup that offers one prop in return for a video. The builder makes it with a default
 * icon and empty texts, so initView() has to follow with the kind of prop and the reward to run.
 * Once the video's reward comes, the stored callback runs and the popup destroys itself.
 */
import { soft } from '../../../core/pictures';
import { offerVideo, screen, type VideoOffer } from '../../../core/screens';
import { Component, type Label, type Node, Sprite } from '../../../engine';
import { bobbing } from '../../../props/idling';
import { labelOf, picture, text } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { popup } from '../../../ui/popup';
import { PROP_ICONS } from './prop-icons';
import { DaoJuConfig, DaoJuType } from './rules/props';

/** Offers a prop for a video. */
export class BuyPropNode extends Component {
  propIcon!: Sprite;
  propName!: Label;
  desc!: Label;
  /**
   * A starting value that matches the builder's default icon, until initView() replaces both.
   */
  config = DaoJuConfig[DaoJuType.ChongXinPaiLie];
  /**
   * Does nothing, so a reward that came before initView() would just close the popup.
   */
  callFunc: VideoOffer['reward'] = () => {};

  initView(type: DaoJuType, action: VideoOffer['reward']): void {
    this.config = DaoJuConfig[type];
    this.callFunc = action;
    this.propIcon.picture = PROP_ICONS[type];
    this.propName.text = this.config.daoJuName;
    this.desc.text = this.config.desc;
  }

  onBtnADClick(): void {
    offerVideo({
      tag: `游戏-AD-道具解锁${this.config.daoJuName}`,
      // The argument is handed on untouched for the caller's callback to use. The callback runs
      // before the popup is destroyed, so if it throws, the popup stays open.
      reward: (keep) => {
        this.callFunc(keep);
        this.onBtnClose();
      },
    });
  }

  onBtnClose(): void {
    this.node.destroy();
  }
}

function buyPropNode(): Node {
  const icon = picture('propIcon', PROP_ICONS[DaoJuType.ChongXinPaiLie], { y: 112, scale: 1.9 });
  const name = text('propName', '', { y: -30 }, { size: 42, bold: true, color: 0xa8322c });
  const desc = text('desc', '', { y: -90 }, { size: 30, bold: true });
  const content = [
    picture('glow', soft.glow, { y: 116, width: 320, height: 320 }),
    bobbing(icon, 8, 0.9),
    name,
    desc,
    videoButton('btnAD', '免费获得', 'green', () => script.onBtnADClick(), { y: -190, width: 300 }),
  ];
  const size = { width: 540, height: 570 };
  const root = popup('buyPropNode', '获得道具', size, content, () => script.onBtnClose());
  // The button handlers above refer to this constant before it is set, which works because they
  // read it when tapped.
  const script = root.add(BuyPropNode, {
    propIcon: icon.get(Sprite) as Sprite,
    propName: labelOf(name),
    desc: labelOf(desc),
  });
  return root;
}

export default screen({ build: buyPropNode, script: BuyPropNode });
