import { Common5 } from '../../../core/common5';
import { DateUtils } from '../../../core/common5/date-utils';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { GameType, PrefabManage } from '../../../core/screens';
import { Button, Component, Fasten, type Label, type Node } from '../../../engine';
import { wave } from '../../../people/movements/basics';
import { type Person, person } from '../../../people/person';
import { autoIncomeOf, type Employer, Recruits } from '../../../rules';
import { group, labelOf, picture, text } from '../../../ui/build';
import { STAFF } from '../recruit';
import art from './pictures';

const WIDTH = 170;
const STYLE = { size: 24, bold: true, color: 0xffffff, outlineWidth: 4, outlineColor: 0x4a2c1a };

/** Shows what a business earns by itself and how long its staff stay, and leads to hiring them. */
export class RecruitBadge extends Component {
  business!: Employer;
  /** Who was hired last. */
  renSpine!: Person;
  /** Stands in her place while nobody is hired, and always in the smelter, which buys engines. */
  vacancy!: Node;
  timeStr!: Label;
  shouYiStr!: Label;
  moneyStr!: Label;

  override start(): void {
    this.#refresh();
    this.schedule(this.refreshZhaoMuTime, 1);
    EventMgr.onEvent_custom(kpd_Event.refreshZhaoMuTimes, this.#refresh, this);
  }

  refreshZhaoMuTime(): void {
    const { zhaoMuTime, zhaoMuBeiShu } = Recruits.of(this.business);
    const isStaffed = zhaoMuTime > 0;
    this.renSpine.active = isStaffed && this.business !== 'YeLianChang';
    this.vacancy.active = !this.renSpine.active;
    this.timeStr.text = isStaffed ? DateUtils.formatTime_custom(zhaoMuTime) : '';
    const gain = this.business === 'YeLianChang' ? '效率' : '收益';
    this.shouYiStr.text = isStaffed ? `${gain}x${zhaoMuBeiShu}` : `${gain} x N`;
  }

  showShouYiNode(): void {
    const income = Common5.getNumberChangeHanzi(autoIncomeOf(this.business));
    // The smelter earns nothing by itself.
    this.moneyStr.text = this.business === 'YeLianChang' ? '提升产量' : `收益:${income}/秒`;
  }

  zhaomuClickEvent(): void {
    const { business } = this;
    const opening = { owner: this };
    if (business === 'ChaChang') PrefabManage.open(GameType.ChaChangZhaoMu, opening);
    else if (business === 'YeLianChang') PrefabManage.open(GameType.YeLianChangZhaoMu, opening);
    else {
      PrefabManage.open(GameType.MeiNvZhaoMu, opening, (screen) => screen.initView(business));
    }
  }

  #refresh(): void {
    const [page = 0] = Recruits.of(this.business).unLockTab.slice(-1);
    // Only the look of an old one tells the age.
    this.renSpine.become({ age: 'grown', ...STAFF[this.business][page]?.[2] });
    this.refreshZhaoMuTime();
    this.showShouYiNode();
  }
}

/** It stands at the right edge, beneath the dealer's button. */
export function recruitBadge(business: Employer): Node {
  const label = (name: string, y: number) => text(name, '', { y }, STYLE);
  const [timeStr, shouYiStr, moneyStr] = [
    label('timeStr', 92),
    label('shouYiStr', 2),
    label('moneyStr', 0),
  ];
  const renSpine = person(
    'renSpine',
    { woman: true, mood: 'happy', wears: [] },
    { y: -44, scale: 0.36 },
  ).loop(wave);
  const sign = business === 'YeLianChang' ? art.upgrade : art.vacancy;
  const vacancy = picture('vacancy', sign, { y: 20 });
  const node = group('zhaoMuNode', { width: WIDTH, height: 210 }, [
    vacancy,
    renSpine,
    timeStr,
    picture('tipSpr', art.tag, { y: -52 }).addChildren(shouYiStr),
    picture('shouYiNode', ui.plate, { y: -96, width: WIDTH + 16, height: 40 }).addChildren(
      moneyStr,
    ),
  ]);
  const script = node.add(RecruitBadge, {
    business,
    renSpine,
    vacancy,
    timeStr: labelOf(timeStr),
    shouYiStr: labelOf(shouYiStr),
    moneyStr: labelOf(moneyStr),
  });
  return node
    .with(Button, { handler: () => script.zhaomuClickEvent() })
    .with(Fasten, { right: 16, top: 256 });
}
