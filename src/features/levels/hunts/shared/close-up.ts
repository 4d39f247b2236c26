/** Things to be read, as they show when the player looks closely. */
import { ui } from '../../../../core/pictures';
import type { Node } from '../../../../engine';
import { group, picture, text } from '../../../../ui/build';
import art from './pictures';

const INK = { size: 32, lineHeight: 48, bold: true, color: 0x4a3444 };

const rounded = (name: string, width: number, height: number, tint: number, x = 0, y = 0) =>
  picture(name, art.rounded, { x, y, width, height, tint });

/** A sheet with a heading and up to six lines of twelve letters. */
export function paperCloseUp(heading: string, ...lines: string[]): Node {
  return group(heading, { angle: 2 }, [
    picture('edge', ui.white, { width: 492, height: 592, tint: 0xc9a878 }),
    picture('sheet', ui.white, { width: 480, height: 580, tint: 0xfffaec }),
    text('heading', heading, { y: 210 }, { ...INK, size: 54, lineHeight: 60, color: 0xc8382e }),
    ...lines.flatMap((words, row) => [
      text('words', words, { y: 112 - row * 66 }, INK),
      picture('rule', ui.white, { y: 84 - row * 66, width: 410, height: 2, tint: 0xe4d4b4 }),
    ]),
  ]);
}

/** A phone with up to three messages of two lines. Those of its owner begin with "我：". */
export function chatCloseUp(partner: string, ...messages: string[]): Node {
  const bubbles = messages.map((message, row) => {
    const isOwn = message.startsWith('我：');
    const words = text('words', message.replace('我：', ''), { width: 330, height: 100 }, INK);
    const [tint, x] = isOwn ? [0xffe08c, 22] : [0xffffff, -22];
    return rounded('message', 366, 128, tint, x, 150 - row * 152).addChildren(words);
  });
  return group('手机放大', {}, [
    rounded('case', 476, 740, 0x565070),
    rounded('screen', 440, 700, 0xdce6f2),
    text('partner', partner, { y: 290 }, { ...INK, size: 38 }),
    picture('rule', ui.white, { y: 244, width: 440, height: 3, tint: 0xb4c2d6 }),
    ...bubbles,
    rounded('home', 140, 10, 0x8c92a8, 0, -326),
  ]);
}
