import { Common5 } from '../../../../core/common5';
import { EventMgr, kpd_Event } from '../../../../core/events';
import { User } from '../../../../core/save';
import type { GameBase } from '../../../../core/screens';
import { now } from '../../../../engine';

const FIRST_VISIT = '逆风快递';

/** Reports the visit to the station at the next `subBack`, an event that nothing raises. */
export function reportOnSubBack(station: GameBase): void {
  const report = () => {
    if (!User.getDadianListGame()[FIRST_VISIT]) {
      User.setDadianListGame(FIRST_VISIT, true);
      Common5.ReportDY('inLevel', '小鸟快递-玩家');
    }
    Common5.ReportDYTime('inLevel', '小鸟快递', (now() - station.startDaDianTime) / 1000);
  };
  EventMgr.onceEvent_custom(kpd_Event.subBack, report, station);
}
