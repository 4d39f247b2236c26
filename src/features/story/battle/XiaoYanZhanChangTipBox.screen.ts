import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save';
import { GameType, PrefabManage, screen } from '../../../core/screens';
import { Component, type Label, type Node } from '../../../engine';
import { UserManager } from '../../../rules';
import { labelOf, picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import art from './briefing.pictures';
import { type BattleRow, battleRow } from './table';

/** Names the price of an attack, and takes it once the battlefield is there. */
class XiaoYanZhanChangTipBox extends Component {
  contentStr!: Label;
  #row!: BattleRow;

  initView(gameId: number): void {
    this.#row = battleRow(gameId);
    const price = Common5.getNumberChangeHanzi(this.#row.junFei);
    this.contentStr.text = `攻城将消耗${price}元宝，是否确定攻城?`;
  }

  onBtnClickEnter(): void {
    const { gameId, junFei } = this.#row;
    this.node.destroy();
    if (!canPay(junFei)) return;
    PrefabManage.open(GameType.XiaoYanZhanChang, {}, (field) => {
      // A long load gives back the screen meanwhile, and the yuanbao can be spent elsewhere.
      if (!canPay(junFei)) {
        field.node.destroy();
        return;
      }
      UserManager.subYuanBao(junFei);
      User.setIsBattlePaid(true);
      field.initView(gameId);
    });
  }

  onBtnClickClose(): void {
    this.node.destroy();
  }
}

/** Tells the player if he can't. */
function canPay(price: number): boolean {
  if (UserManager.getCurYuanBao() >= price) return true;
  PrefabManage.showTextTips('元宝数量不足！');
  return false;
}

function build(): Node {
  const style = { size: 34, lineHeight: 46, bold: true };
  const content = text('contentStr', '', { y: -56, width: 400, height: 100 }, style);
  const at = (x: number) => ({ x, y: -186, width: 236 });
  const root = popup('xiaoYanZhanChangTipBox', '硝烟战场', { width: 570, height: 540 }, [
    picture('banners', art.banners, { y: 108 }),
    content,
    textButton('btnClose', '下次再来', 'blue', () => script.onBtnClickClose(), at(-128)),
    textButton('btnEnter', '进入战斗', 'red', () => script.onBtnClickEnter(), at(128)),
  ]);
  const script = root.add(XiaoYanZhanChangTipBox, { contentStr: labelOf(content) });
  // For a start from the address bar, which hands it no battle.
  script.initView(0);
  return root;
}

export default screen({ build, script: XiaoYanZhanChangTipBox });
