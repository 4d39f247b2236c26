/*
 * Celebrates an opening in two steps: a festive door that a tap closes, then a choice of two red
 * packets, one free and one worth ten times as much for a video. kaiyeLayer() builds the nodes and
 * hands the script its panels and labels, which setData() or setFengweiData() then fills. Both
 * packets end in #pay(), which books the gold and destroys the screen. A video can still report
 * back after that, so its reward is handled apart from the life of the screen.
 */
import { Common5 } from '../../../core/common5';
import { soft, ui } from '../../../core/pictures';
import { OUTTYPE, ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { offerVideo, screen } from '../../../core/screens';
import { Button, Component, glide, type Label, Node, type Picture } from '../../../engine';
import { HERO } from '../../../people/family';
import { wearing } from '../../../people/look';
import { cheer } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { rosette } from '../../../people/wardrobe/accessories';
import { Dues, FengWeiManager, IndustryManager, UserManager } from '../../../rules';
import { effects } from '../../../sound';
import { group, labelOf, OUTLINED, picture, text } from '../../../ui/build';
import { curtain } from '../../../ui/popup';
import art from './pictures';

/** The name in reports. */
const PLACE = '开业';
/** How many times the reward a video brings. */
const VIDEO_TIMES = 10;
const iconArray = [art.firecrackers, art.flowers, art.drums, art.balloons];
const GOLDEN = { ...OUTLINED, size: 44, color: 0xffe680, outlineColor: 0x7a1810 };

/** Celebrates a new stall or restaurant, and pays its reward. Only taking the reward closes it. */
export class KaiYeScript extends Component {
  /**
   * These fields are assigned by kaiyeLayer() right after the script is added, and must be in
   * place before any data is set.
   */
  kaiyeNode!: Node;
  kaiyeNode2!: Node;
  descLabel!: Label;
  moneyLab!: Label;
  moneyTenLab!: Label;
  earnMoney = 0;
  #whenTaken: (() => void) | undefined;
  #isTenfold = false;

  override start(): void {
    springUp(this.kaiyeNode);
    Common5.playRecipe(effects.fireworks);
  }

  /** For a stall of the food street. */
  setData(id: number, whenTaken?: () => void): void {
    // Kept for stalls alone. For a restaurant it stays undefined, and #pay() then has nobody to
    // tell.
    this.#whenTaken = whenTaken;
    this.#show(IndustryManager, id);
  }

  /** For a restaurant of the tavern. */
  setFengweiData(id: number): void {
    this.#show(FengWeiManager, id);
  }

  onBtnCloseNodeClick(): void {
    report('点击关闭');
    ZaVuDurizo.OUTReport(OUTTYPE.FANHUI);
    // The first panel is hidden and the packets spring up in its place, while the curtain stays
    // behind them.
    this.kaiyeNode.active = false;
    springUp(this.kaiyeNode2);
  }

  lingquClickEvent(packet: Node, byVideo: boolean): void {
    if (!byVideo) {
      report('免费领取');
      this.#pay(this.earnMoney, packet);
      return;
    }
    offerVideo({
      tag: '林氏美食城-AD-开业十倍领取',
      name: '林氏美食城开业十倍领取',
      place: PLACE,
      // May run long after the tap, even when the screen is gone. The first reward is used here; a
      // further one goes to keep() and isn't paid again.
      reward: (keep) => {
        if (this.#isTenfold) return keep();
        // The free packet has then paid the reward once, so nine times are still due: for a reward
        // of 500, the 500 already taken and 4500 now make the 5000 promised.
        this.#isTenfold = true;
        // After a late video the plain packet may have been taken already.
        if (this.destroyed) UserManager.addMoney((VIDEO_TIMES - 1) * this.earnMoney);
        else this.#pay(VIDEO_TIMES * this.earnMoney, packet);
      },
    });
  }

  /**
   * Both managers offer the same two calls, so stalls and restaurants can share this.
   */
  #show(business: typeof IndustryManager | typeof FengWeiManager, id: number): void {
    // Asked for once and kept, so that the sum paid is the sum written on the packets.
    this.earnMoney = business.openingReward();
    this.descLabel.text = `【${business.rowOf(id).IndustryName}】开业啦`;
    this.moneyLab.text = Common5.getNumberChangeHanzi(this.earnMoney);
    this.moneyTenLab.text = Common5.getNumberChangeHanzi(VIDEO_TIMES * this.earnMoney);
    const trimmings = iconArray[Common5.getRandomNum(0, iconArray.length)] as Picture;
    this.kaiyeNode.child('door').addChild(picture('icon', trimmings, { y: -24 }));
  }

  #pay(gold: number, packet: Node): void {
    // The plain reward is struck even when ten times as much is paid.
    Dues.strike('gold', this.earnMoney);
    // The packet is passed along with the gold, so this has to come before the screen is
    // destroyed.
    UserManager.addMoney(gold, packet);
    this.node.destroy();
    // Comes last: whoever waits for it finds the gold booked and the screen destroyed.
    this.#whenTaken?.();
  }
}

/**
 * The place is set anew before each button, so that the report doesn't carry one left by another
 * screen.
 */
function report(button: string): void {
  ZaVuDurizo.SetCurGame(PLACE);
  ZaVuDurizo.BtnsReport(button);
}

function springUp(panel: Node): void {
  // Sets the panel active as well, since the one with the packets is built hidden. The backOut
  // easing overshoots full size a little before it settles.
  glide(panel.set({ active: true, scale: 0.01 }), 0.5, { scale: 1 }, 'backOut');
}

const glow = (y: number) =>
  picture('glow', soft.glow, { y, width: 950, height: 950, tint: 0xff9038 });

function kaiyeLayer(): Node {
  const root = new Node('kaiyeLayer');
  const script = root.add(KaiYeScript);

  const desc = text('descLabel', '', { y: 6, width: 480, height: 56 }, { ...GOLDEN, size: 40 });
  const hero = person('男主', wearing(HERO, rosette()), { y: -232, scale: 0.82 });
  script.descLabel = labelOf(desc);
  // The whole screen takes the tap, however small the panel still is.
  const sheet = curtain(200)
    .set({ name: 'closeNode' })
    .with(Button, {
      pressedScale: 1,
      handler: () => {
        // One tap is enough: a second would report the closing again and restart the packets'
        // entrance.
        (sheet.get(Button) as Button).interactable = false;
        script.onBtnCloseNodeClick();
      },
    });
  script.kaiyeNode = group('kaiyeNode', {}, [
    glow(100),
    picture('door', art.door, { y: 120 }).addChildren(hero.mood('laughing').loop(cheer)),
    picture('ribbon', ui.ribbon, { y: -220, width: 600 }).addChildren(desc),
    text('hint', '点击关闭', { y: -350 }, { ...OUTLINED, size: 32 }),
  ]);

  // Returns the label along with the node, because the amount isn't known until #show() writes it.
  const packet = (name: string, face: Picture, caption: string, x: number, byVideo: boolean) => {
    const amount = text('money', '', { y: -30, width: 230, height: 60 }, GOLDEN);
    const node = picture(name, face, { x }).addChildren(
      amount,
      picture('plate', ui.buttonOrange, { y: -126, width: 216, height: 80 }),
      text('caption', caption, { y: -121 }, { ...OUTLINED, size: 34, outlineColor: 0x9a4f0b }),
      byVideo ? picture('video', ui.video, { x: 92, y: -88 }) : undefined,
    );
    // Added once the node exists, as the handler passes it on to the payment.
    node.add(Button, { handler: () => script.lingquClickEvent(node, byVideo) });
    return { node, amount: labelOf(amount) };
  };
  const free = packet('红包', art.packet, '免费领取', -144, false);
  const tenfold = packet('十倍红包', art.largePacket, '10倍领取', 144, true);
  script.moneyLab = free.amount;
  script.moneyTenLab = tenfold.amount;
  // Stays hidden until the first panel is closed, so no packet can be taken before that.
  script.kaiyeNode2 = group('kaiyeNode2', { active: false }, [
    glow(0),
    picture('ribbon', ui.ribbon, { y: 280, width: 400 }).addChildren(
      text('title', '开业红包', { y: 6 }, GOLDEN),
    ),
    free.node,
    tenfold.node,
  ]);
  // The curtain goes in first, to lie behind both panels.
  return root.addChildren(sheet, script.kaiyeNode, script.kaiyeNode2);
}

export default screen({ build: kaiyeLayer, script: KaiYeScript });
