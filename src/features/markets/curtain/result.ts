import { soft } from '../../../core/pictures';
import { glide, type Node, type Picture, stopTweens } from '../../../engine';
import { picture, text, textButton } from '../../../ui/build';
import { ABOVE_EXIT } from '../../../ui/place-screen';
import { popup } from '../../../ui/popup';
import art from './pictures';

const STORY = { size: 30, lineHeight: 42, bold: true };

/** A popup below the candidate's face. It covers the way out, so that no return is left behind. */
function lowPopup(name: string, title: string, content: Node[]): Node {
  const root = popup(name, title, { width: 570, height: 470 }, content);
  root.child('frame').y = -370;
  // Only a light shade, so that the candidate can still be seen.
  stopTweens(root.child('curtain').set({ opacity: 60 }));
  return root.set({ order: ABOVE_EXIT });
}

interface Result {
  isSuccess: boolean;
  descStr: string;
  moneyStr?: string;
  icon: Picture;
}

export function resultPanel(
  { isSuccess, descStr, moneyStr, icon }: Result,
  onSure: (button: Node) => void,
): Node {
  const mark = isSuccess ? 'success' : 'fail';
  const sure: Node = textButton('sure', '确 定', 'green', () => onSure(sure), {
    y: -152,
    width: 280,
  });
  const sum = { size: 38, bold: true, color: 0xc8602a };
  const words = moneyStr
    ? [
        text(
          'descStr',
          descStr,
          { x: 76, y: 84, width: 340, height: 170 },
          { ...STORY, size: 28, align: 'left' },
        ),
        text('moneyStr', moneyStr, { y: -54 }, sum),
      ]
    : [
        picture('glow', soft.glow, { x: 90, y: 90, width: 220, height: 200 }),
        picture('prize', icon, { x: 90, y: 90, scale: 1.5 }),
        text('descStr', descStr, { y: -54 }, sum),
      ];
  const root = lowPopup('finishLayer', '投资结果', [
    picture(mark, art[mark], { x: moneyStr ? -180 : -100, y: 84, angle: 12 }),
    ...words,
    sure,
  ]);
  glide(root.child('frame').child('board').set({ scale: 0.01 }), 0.5, { scale: 1 }, 'backOut');
  return root;
}

/** A turn of the story, with the people whom it is about. */
export function notice(story: string, ...people: Node[]): Node {
  const root = lowPopup('zhuJueTip', '重要提示', [
    ...people,
    text(
      'story',
      story,
      { x: 116, y: 40, width: 280, height: 280 },
      { ...STORY, size: 28, lineHeight: 38, align: 'left' },
    ),
    textButton('sure', '确定', 'orange', () => root.destroy(), { y: -152, width: 280 }),
  ]);
  return root;
}
