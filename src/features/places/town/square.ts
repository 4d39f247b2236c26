import { EventMgr, kpd_Event } from '../../../core/events';
import { User } from '../../../core/save';
import { GameType, PrefabManage } from '../../../core/screens';
import { Button, Component, type Node } from '../../../engine';
import { WINTER } from '../../../people/cast';
import { wave } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { BagManager, Good, MainTaskIdEnum, TaskManager } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { isNew, nameSign, shownWhile, TRADER_SCALE, trader } from '../shared/map';
import art from './streets.pictures';

const isFireworksNight = () => TaskManager.isCurrentTask(MainTaskIdEnum.LightFireworks);

/** The birthday fireworks, which stand in the square until they are lit. They are used up as the show begins. */
export function fireworks(): Node {
  const clickYanHuaEvent = () => {
    node.active = false;
    if (!isFireworksNight()) return;
    PrefabManage.open(GameType.YanHuaNode, { owner: node, mustCome: true }, () => {
      BagManager.subBagList(Good.Fireworks);
      TaskManager.finishCurMainTask(MainTaskIdEnum.LightFireworks);
    });
  };
  const node = group('yanHuaBtnNode', {}, [
    group('好运烟花', { width: 130, height: 210, anchorY: 0.17 }, [
      picture('rockets', art.fireworks, { anchorY: 0 }),
      nameSign('好运烟花', 'owned', { y: -14 }),
    ]).with(Button, { handler: clickYanHuaEvent }),
  ]);
  return shownWhile(node, isFireworksNight);
}

/** The trader calls while she is new, and when the story or her order has just changed. */
class TradersCall extends Component {
  bubble!: Node;

  override start(): void {
    const call = () => this.bubble.set({ active: true });
    const callIfNew = () => this.bubble.set({ active: isNew('daoye') });
    EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, call, this);
    EventMgr.onEvent_custom(kpd_Event.updateDaoYe, call, this);
    EventMgr.onEvent_custom(kpd_Event.RefreshUnLockGame, callIfNew, this);
    callIfNew();
  }
}

/** 楚靓, and later her sister. `map` is a node that stays shown while the trader is away. */
export function townTrader(map: Node): Node {
  const sisters = [
    person('城镇商人', WINTER.MERCHANT, { scale: TRADER_SCALE }),
    person('商人妹妹', WINTER.MERCHANTS_SISTER, { scale: TRADER_SCALE }).loop(wave),
  ];
  const node = trader(
    1,
    sisters.map((sister, index) => shownWhile(sister, () => User.getDaoyeIndex() === index)),
  );
  map.add(TradersCall, { bubble: node.child('jieSuoQiPao') });
  return node;
}
