import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { GameBase, GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Fasten, type Node, type Script } from '../../../engine';
import { Dues, Good, JADES, Smelter } from '../../../rules';
import { placeScreen } from '../../../ui/place-screen';
import { recruitBadge } from '../index';
import { GREETINGS } from './lines';
import { ingots, treasure } from './machine';
import { type Controls, Panel } from './panel';
import { Hall } from './scene';
import { sounds } from './sounds';
import { currentMode, holdsJades, payForMap } from './workbench';

/** Seconds that a tray waits before it rides, and that a product stays at the end of the belt. */
const ORE = { waits: 0.3, stays: 0.2 };
const JADE = { waits: 1, stays: 0.5 };

/** The smelter: ore becomes yuanbao and, once in the story, three jades become a map. */
export class WorkScript extends GameBase implements Controls {
  hall!: Hall;
  panel!: Panel;
  zhaoMuNode!: Node;
  /** A smelt by hand is under way. */
  isRunAnim = false;

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.autoAddYuanBao, this.startAutoTime, this);
    this.initView();
    this.hall.greet(greeting());
  }

  override onDestroy(): void {
    Dues.pay('yuanbao');
    super.onDestroy();
  }

  initView(): void {
    const mode = currentMode();
    this.zhaoMuNode.active = mode === 'gold';
    this.panel.show(mode);
    this.panel.refreshRun();
    this.refreshView();
  }

  refreshView(): void {
    this.panel.refreshMaterials();
    this.hall.machine.ore.active = Smelter.hasOre();
  }

  hechengYBEvent(): void {
    if (!Smelter.hasOre()) this.#refuse('没有可合成的原料');
    else if (this.isRunAnim) PrefabManage.showTextTips('机器运行中请稍后');
    else {
      Common5.playEffect('sound/按键点击');
      this.isRunAnim = true;
      this.startAuto();
    }
  }

  autoHechengClickEvent(): void {
    if (!Smelter.hasOre()) {
      this.#refuse('没有可合成的原料');
      return;
    }
    offerVideo({
      tag: '仓库-AD-自动合成',
      whenOver: (outcome) => {
        if (outcome === 'closed') ZaVuDurizo.ADReport('自动合成', 0, this.GameScene);
      },
      reward: (keep) => {
        if (Smelter.isRunning() || !Smelter.hasOre()) return keep();
        Smelter.startRun();
        if (!this.destroyed) this.startAuto();
      },
    });
  }

  /** One smelt. The ore goes at once; its yuanbao come at the end of the belt, or on leaving. */
  startAuto(): void {
    const yuanbao = Smelter.takeLoad();
    if (yuanbao === 0) return;
    Dues.owe('yuanbao', yuanbao);
    this.refreshView();
    this.hall.pullLever();
    this.run(
      this.#smelt((moveEnd) => {
        Dues.pay('yuanbao', yuanbao, moveEnd);
        this.hall.rejoice();
      }),
    );
  }

  /** A second of the automatic run, which has been booked already. */
  startAutoTime(): void {
    this.panel.refreshRun();
    this.refreshView();
    if (Smelter.hasOre()) this.run(this.#smelt(PrefabManage.showGoldFlyEffect));
  }

  clickHechengCBTEvent(): void {
    if (holdsJades()) this.run(this.#forge());
    else this.#refuse('道具不足');
  }

  *#smelt(whenDone: (moveEnd: Node) => void): Script {
    const { machine } = this.hall;
    const product = ingots();
    yield* machine.process([Good.GoldOre], product, ORE.waits);
    this.isRunAnim = false;
    yield ORE.stays;
    product.destroy();
    this.hall.stackIngot();
    whenDone(machine.moveEnd);
  }

  *#forge(): Script {
    const product = treasure(Good.ForgedMap);
    this.panel.showForging();
    this.hall.pullLever();
    PrefabManage.preloadPrefabByType(GameType.GetAward);
    yield* this.hall.machine.process(JADES, product, JADE.waits);
    this.hall.rejoice();
    PrefabManage.open(
      GameType.GetAward,
      { owner: this, whenMissed: () => this.initView() },
      (popup) =>
        popup.initView([{ goodId: Good.ForgedMap, goodNum: 1 }], () => {
          payForMap();
          if (!this.destroyed) this.initView();
        }),
    );
    yield JADE.stays;
    product.destroy();
  }

  #refuse(tip: string): void {
    PrefabManage.showTextTips(tip);
    this.hall.regret();
  }
}

function greeting(): string {
  const mode = currentMode();
  if (mode === 'gold') return Smelter.hasOre() ? GREETINGS.ore : GREETINGS.noOre;
  if (mode === 'forging') return holdsJades() ? GREETINGS.jades : GREETINGS.noJades;
  return GREETINGS.closed;
}

function workPrefab(): Node {
  const hall = new Hall();
  const panel: Panel = new Panel(() => script);
  const zhaoMuNode = recruitBadge('YeLianChang');
  (zhaoMuNode.get(Fasten) as Fasten).top = 126;
  const root = placeScreen('WorkPrefab', hall.set, panel.oreSign, panel.node, zhaoMuNode);
  const script = root.add(WorkScript, { hall, panel, zhaoMuNode });
  return root;
}

export default screen({ build: workPrefab, script: WorkScript, sounds });
