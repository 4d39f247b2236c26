import { ui } from '../../../core/pictures';
import { screen } from '../../../core/screens/screen';
import { Blocker, Button, Fasten, HEIGHT, Node, type Picture, Sprite } from '../../../engine';
import { group, labelOf, OUTLINED, picture, pictureButton, text } from '../../../ui/build';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { Countdown } from './countdown';
import { Game } from './game';
import { Help } from './hint-book';
import art from './pictures';

const ROUND = { width: 78, height: 83 };

/** A round button with its caption on the lower edge. */
function captioned(name: string, face: Picture, caption: string, handler: () => void): Node {
  return pictureButton(name, face, handler, ROUND).addChildren(
    text('caption', caption, { y: -36 }, OUTLINED),
  );
}

function countdown(addTime: () => void): Countdown {
  const bar = picture('bar', ui.progressFill, { x: -12, width: 176, height: 26 });
  const timeSpript = bar.get(Sprite) as Sprite;
  timeSpript.mode = 'filled';
  // Large enough to be read when the countdown shrinks.
  const label = text('time', '', { x: -12, y: 1 }, { ...OUTLINED, size: 35 });
  const clock = picture('clock', art.clock, { x: -120, y: 2, width: 52, height: 52 });
  const button = group('addTime', { width: 76, height: 64 }, [
    picture('plus', ui.plus, { width: 52, height: 52 }),
    picture('video', ui.video, { x: 26, y: -14, scale: 0.55 }),
  ]).with(Button, { handler: addTime, sound: 'ui' });
  // A press scales the button, and `shrink` its holder.
  const addtimeBtn = group('holder', { x: 116 }, [button]);
  const node = group('timeNode', { width: 300, height: 60 }, [
    picture('plate', ui.plate, { x: -12, width: 200, height: 40 }),
    bar,
    label,
    clock,
    addtimeBtn,
  ]).with(Fasten, { top: 84 });
  return node.add(Countdown, {
    timeSpript,
    timeLabel: labelOf(label),
    clock,
    addtimeBtn,
  });
}

/** The level fills the window, and the shell's few buttons float over its upper edge. */
function gameMain(): Node {
  const prefabNode = new Node('prefabNode');
  const title = text('title', '', { y: 3, width: 364, height: 48 }, { size: 32, bold: true });
  const titleBar = picture('titleBar', ui.titleFrame, { width: 416, height: 72 });
  const hintFaces = {
    [Help.None]: captioned('tishiAd', art.tip, '提示', () => game.tipAd()).addChildren(
      picture('video', ui.video, { x: -28, y: 26, scale: 0.6 }),
    ),
    [Help.Tip]: captioned('tishiNoAd', art.tip, '提示', () => game.showTipAnswer()),
    [Help.Answer]: captioned('答案', art.answer, '答案', () => game.showTipAnswer()),
  };
  const guizeBtnNode = captioned('规则', art.rules, '规则', () => game.showGui());
  const time = countdown(() => game.addtimeClick());
  const root = group('GameMain', { width: 1000, height: HEIGHT, opaque: true }, [
    picture('dark', ui.white, { width: 1000, height: HEIGHT, tint: 0x2c1a12 }),
    prefabNode,
    titleBar.addChildren(title).with(Fasten, { top: 12 }),
    time.node.with(AboveBubbles),
    group('topBar', { width: 1000, height: 96 }).with(Fasten, { top: 0 }).with(AboveBubbles),
    pictureButton('主页', art.home, () => game.clickBack(), ROUND).with(Fasten, {
      left: 10,
      top: 8,
    }),
    group('hint', ROUND, Object.values(hintFaces)).with(Fasten, { right: 10, top: 8 }),
    guizeBtnNode.with(Fasten, { right: 10, top: 106 }).with(AboveBubbles),
  ]).with(Blocker);
  const game: Game = root.add(Game, {
    prefabNode,
    titleBar,
    titleLabel: labelOf(title),
    countdown: time,
    guizeBtnNode,
    hintFaces,
  });
  return root;
}

export default screen({ build: gameMain, script: Game });
