import type { Player } from '../../../../../tests/player';

const PLACES = {
  'icon_2711/头发': 'touShangTouchArea',
  'icon_2710/肌肉衣': 'shenShangTouchArea',
  'icon_2709/领带': 'boZiShangTouchArea',
  'icon_2708/眼镜': 'lianShangTouchArea',
};

/** Once the scene has been started; ends with its result open. */
export async function putOnDisguise(player: Player): Promise<void> {
  for (const [item, place] of Object.entries(PLACES)) {
    await player.drag(item, place);
    await player.wait(1);
  }
  await player.see('易容成功');
}

/** Task DisguiseHero, at home. */
export async function disguiseHero(player: Player): Promise<void> {
  await player.tap('startBtnTask558');
  await putOnDisguise(player);
  await player.tap('即刻出发');
}
