import { afterEach, expect, it, vi } from 'vitest';
import { Common5 } from '../../../core/common5';
import { AppPlatform } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { stage } from '../../../engine';
import { TuFaShiJian_Id } from './events';
import suddenEvent, { TuFaShiJian } from './TuFaShiJian.screen';

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

function opened() {
  const [popup, goOn] = [
    stage.root.addChild(suddenEvent.build()).get(TuFaShiJian) as TuFaShiJian,
    vi.fn(),
  ];
  popup.initView(TuFaShiJian_Id.TFSJ_3, false, goOn);
  return { popup, goOn };
}

it('lets its opener go on after the right answer', () => {
  const { popup, goOn } = opened();
  popup.onRightBtnClick();
  expect(goOn).toHaveBeenCalledOnce();
});

it('lets it go on after a wrong one only for a video', () => {
  vi.spyOn(Common5, 'ReportDY').mockImplementation(() => {});
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation((video) => video.onClose?.(true));
  const { popup, goOn } = opened();
  popup.onLeftBtnClick();
  expect(goOn).not.toHaveBeenCalled();
  popup.regret.onBtnADClick();
  expect(goOn).toHaveBeenCalledOnce();
});

it('starts no new game while a video is under way', () => {
  const restart = vi.spyOn(User, 'restartGame').mockImplementation(() => {});
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation(() => {});
  const { popup } = opened();
  popup.onLeftBtnClick();
  popup.regret.onBtnADClick();
  popup.regret.onBtnRestart();
  expect(restart).not.toHaveBeenCalled();
});
