import { afterEach, expect, it } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { EventMgr, kpd_Event } from '../../../core/events';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage, provideScreen, screen } from '../../../core/screens';
import { Component, Node, stage } from '../../../engine';
import { BagManager, DISGUISE, MainTaskIdEnum, TaskManager } from '../../../rules';

const player = new Player(new Headless());

afterEach(() => stage.clear());

it('keeps one disguise scene, and hides its own buttons only while that is played', async () => {
  const scenes: Disguise[] = [];
  class Disguise extends Component {
    isOpen = false;
    override onLoad = () => void scenes.push(this);
    initView(): void {}
    showAdvice(): void {}
    showGoods(isOpen: boolean): void {
      this.isOpen = isOpen;
    }
  }
  const build = () => new Node('disguise').with(Disguise);
  provideScreen(GameType.KaiShiYiRong, async () => ({
    default: screen({ build, script: Disguise }),
  }));
  openCanvas();
  User.initiUser_custom();
  for (const goodId of DISGUISE) BagManager.addBagList({ goodId, goodNum: 1 });
  TaskManager.startMainTask(MainTaskIdEnum.DisguiseHero);

  PrefabManage.open(GameType.NewRoom);
  await player.loaded();
  await player.wait(0.1);
  const state = async () => [scenes.map(({ isOpen }) => isOpen), await player.isSeen('出门')];
  expect(await state()).toEqual([[false], true]);

  await player.tap('开始易容');
  EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
  expect(await state()).toEqual([[true], false]);

  TaskManager.finishCurMainTask(MainTaskIdEnum.DisguiseHero);
  expect([await player.isSeen('disguise'), await player.isSeen('出门')]).toEqual([false, true]);
});
