import type { GameType } from '../../base/game-type';
import { flag, list, map, number, recordOrEmpty, text } from '../field';
import type { ChatRecordEntry, MainTaskInfo, SubTaskInfo } from '../shapes';
import type { GateStage, GuideStage, HomeStage, Taken, WifeStage } from '../stages';

const TASK: MainTaskInfo = { Id: 0, StartDay: 0, EndDay: 0, IsFinish: false };

/** How far the story has come, and what it has opened. */
export const story = {
  firstStepIndex: number<GuideStage>(0),
  gameGuideStepIndex: number(0),

  /** The story index that was unlocked last, such as "WX_2"; empty when no conversation is due. */
  curJuQingUnLockIndex: text('DH_1'),
  /** Steps reached in each chat, by the name of its script. */
  chatRecordData: map<ChatRecordEntry[]>([{ indexStr: '', isFinish: false }]).as(
    'getAllChatRecordData',
    '',
  ),

  curUnLockMainTaskInfo: recordOrEmpty(TASK),
  /** The last main task whose `Id` was not 0. */
  recodeMainTaskInfo: recordOrEmpty(TASK).quiet(),
  curUnLockSubTaskInfo: recordOrEmpty<SubTaskInfo>({
    Id: 0,
    curProgressNum: 0,
    targetProgressNum: 0,
    IsFinish: false,
  }),
  /** Ordinal of the main task that began last: places open by it. */
  curTaskIndex: number(0),

  /** Frames lit on the notebook's memory tree, 1 to 16. */
  treeUnlockIndex: number(1),
  roomGoodStatus: number<HomeStage>(0),
  newRoomStatus: number<WifeStage>(0),
  naiNaiStatus: number(0),
  /** New-Year goods that were handed in. */
  nianHuoExistIdTab: list(0),

  /** The player is back in the mansion. */
  isChongFanHaoMen: flag(false),
  /** Seconds left for that. */
  ChongFanHaoMenTimes: number(86400),
  ChongFanHaoMenPeriod: number(0),

  isStartTask505: flag(false),
  isOpenYanHua: flag(false),
  isFinishTask540: flag(false),
  isFinishTask546: flag(false),
  isFinishTask556: flag(false),
  isFinishTask567: flag(false),
  guWanShiChangIndex: number<GateStage>(0),
  xiaoYanZhanChangStatus: number<Taken>(0),
  /** The battle that is due has been paid for, but not decided. */
  isBattlePaid: flag(false),

  /** Places that the story has opened. */
  canInterGameList: list(0 as GameType)
    .quiet()
    .as('getCanInterGameList', 'setCanInterGameListArray'),
  /** Buildings on the maps that are marked as new. */
  unLockGameNameTab: list('').as('getUnLockGameNameTab', ''),
};
