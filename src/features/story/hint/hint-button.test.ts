/*
 * Checks what the hint button gives for each outcome of a video, and how an open hint depends on
 * its button. Each test starts on a cleared stage with a fresh button in the prefab layer, so the
 * number of that layer's children tells how many hints are open beside it.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import '../../../app/bundles';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import { layer } from '../../../core/base/layers';
import { pretendVideos } from '../../../core/platform/pretend-videos';
import { openCanvas } from '../../../core/screens';
import { bundles, type Node, stage } from '../../../engine';
import { HINT } from '../scenes/fallen-generals/lines';
import { turnToAct } from '../scenes/frame';
import { hintButton, JuQingTipNode } from './hint-button';
import { JuQingTipView } from './JuQingTipView.screen';

const player = new Player(new Headless());
let button: Node;

beforeEach(async () => {
  stage.clear();
  bundles.load('CommonRes', () => {});
  await player.loaded();
  openCanvas();
  button = hintButton({ x: 0, y: -600 }, HINT);
  layer('prefabLayer')?.addChild(button);
});
afterEach(() => stage.clear());

it.each([
  ['closed', '广告未观看完'],
  ['failed', ''],
] as const)('gives no hint for a video that was %s', async (outcome, tip) => {
  pretendVideos(outcome);
  await player.tap('提示1');
  await player.wait(0.1);
  // The button's own label is filtered out, which leaves the message. A failed video has to leave
  // none at all.
  expect((await player.texts()).filter((text) => text !== '提示')).toEqual(tip ? [tip] : []);
  expect(await player.isSeen('提示1')).toBe(true);
});

it('stresses the act that is being played', async () => {
  const hint = hintButton({ x: 0, y: 0 }, { tipIndex: 5, text: '第一幕\n1.门\n第二幕\n1.灯' });
  layer('prefabLayer')?.addChild(hint);
  // Opens the hint for an act and returns the text that has no colour of its own. The other act is
  // made pale by a colour, so only the stressed one is left.
  const shown = async (act: number) => {
    turnToAct(hint, act);
    hint.get(JuQingTipNode)?.showTipView();
    await player.loaded();
    const view = layer('prefabLayer')?.children.at(-1)?.get(JuQingTipView);
    return view?.contentStr.runs.filter(({ color }) => !color).map(({ text }) => text.trim());
  };
  expect(await shown(0)).toEqual(['第一幕\n1.门']);
  expect(await shown(1)).toEqual(['第二幕\n1.灯']);
});

it('is free after a video, and takes its hint along', async () => {
  pretendVideos('watched');
  await player.tap('提示1');
  await player.see('1.秦字帅旗\n2.冼英的脸');
  await player.tap('确定');
  // From here a video would bring nothing, so the hint that follows proves that the button is
  // free.
  pretendVideos('failed');
  // Impatient, while the hint is on its way.
  for (let press = 0; press < 2; press++) button.get(JuQingTipNode)?.juQingTipBtnClick();
  await player.see('1.秦字帅旗');
  // The button and one hint: of two that were asked for, the later replaces the earlier.
  expect(layer('prefabLayer')?.children).toHaveLength(2);
  button.destroy();
  expect(layer('prefabLayer')?.children).toHaveLength(0);
});

it('keeps for the next scene what was watched for one that is solved by now', async () => {
  pretendVideos('watched');
  // A hidden button stands for a solved scene. It cannot be tapped, so the test calls the handler
  // itself, and the reward is kept instead of opening a hint.
  button.active = false;
  button.get(JuQingTipNode)?.juQingTipADBtnClick();
  await player.see('下次免费');
  expect(layer('prefabLayer')?.children).toHaveLength(1);
});
