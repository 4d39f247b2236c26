import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { things, ui } from '../../../core/pictures';
import { GameBase, PrefabManage, screen } from '../../../core/screens';
import { glide, Node, type Script } from '../../../engine';
import { autoIncomeOf, UserManager } from '../../../rules';
import { effects } from '../../../sound';
import { picture, pictureButton, text, textButton } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { curtain } from '../../../ui/popup';
import art from './deed.pictures';
import { buyPlantation, curGameZujin } from './rules';

const [RED, GREEN] = [0xc8362e, 0x2c8a44];
const BODY = { size: 28, lineHeight: 44, align: 'left' } as const;
const PRESS_SECONDS = 0.5;

/** The deed by which the tribe hands over its tea plantation. */
export class ChaChangHeTong extends GameBase {
  handPrint!: Node;
  #isSigned = false;

  qianyueClickEvent(): void {
    if (this.#isSigned) return;
    this.#isSigned = buyPlantation();
    if (!this.#isSigned) {
      PrefabManage.showTextTips('元宝不足，请凑足银两再来！');
      return;
    }
    this.run(this.gaizhangAnim());
    EventMgr.emitEvent_custom(kpd_Event.refreshJianZaoXinXi, 0);
  }

  closeClickEvent(): void {
    this.node.destroy();
  }

  *gaizhangAnim(): Script {
    this.handPrint.set({ active: true, opacity: 0, scale: 1.7 });
    glide(this.handPrint, PRESS_SECONDS, { opacity: 255, scale: 1 }, 'quadIn');
    yield PRESS_SECONDS;
    Common5.playRecipe(effects.hit);
    Common5.playRecipe(effects.success);
    yield PRESS_SECONDS;
    this.node.destroy();
  }
}

function deed(): Node {
  const terms = `楚氏部落三百口人，愿将祖传茶山六垄归还秦氏。自画押之日起，每秒进账${autoIncomeOf('ChaChang')}元宝，新茶任采。空口无凭，按手印为证。`;
  const color = UserManager.getCurYuanBao() < curGameZujin ? RED : GREEN;
  const party = (name: string, content: string, y: number) =>
    text(name, content, { y, width: 436, height: 44 }, { ...BODY, bold: true });
  const handPrint = picture('手印', art.handPrint, { x: 110, y: -320, angle: -12, active: false });
  const scroll = picture('地契', art.scroll, { y: 30 })
    .with(PopIn, { from: 0.86 })
    .addChildren(
      text('title', '茶场地契', { y: 366 }, { size: 56, bold: true, color: RED }),
      text('terms', terms, { y: -12, width: 436, height: 224 }, BODY),
      picture('price', ui.cell, { y: -184, width: 440, height: 92 }).addChildren(
        picture('yuanbao', things.yuanbao, { x: -160, width: 68, height: 68 }),
        text('zujin', '一万五千元宝', { x: 36, y: 2 }, { size: 46, bold: true, color }),
      ),
      party('seller', '立契人：楚氏部落', -290),
      party('buyer', '承契人：秦嘉', -350),
      handPrint,
      textButton('qianyue', '签 约', 'orange', () => script.qianyueClickEvent(), {
        y: -540,
        width: 300,
      }),
      pictureButton('关闭按钮', ui.close, () => script.closeClickEvent(), { x: 250, y: 452 }),
    );
  const root = new Node('ChaChangHeTong').addChildren(curtain(), scroll);
  const script = root.add(ChaChangHeTong, { handPrint });
  return root;
}

export default screen({ build: deed, script: ChaChangHeTong });
