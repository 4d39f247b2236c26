/*
 * Builds the popup of tips: an informer in a window, his rumour, and a newspaper with the low-risk
 * names above the high-risk ones. The names are written just as the caller passes them. The popup
 * is returned without a parent, so the caller decides where it hangs, and its button destroys it.
 */
import { Mask, type Node } from '../../../engine';
import type { Look } from '../../../people/look';
import { talk } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { cap, sunglasses } from '../../../people/wardrobe/accessories';
import { shortHair } from '../../../people/wardrobe/basics';
import { coat } from '../../../people/wardrobe/modern';
import { group, picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { colourOf } from '../shared/quotes';
import { RUMOUR } from './lines';
import art from './pictures';

const INFORMER: Look = {
  body: 'thin',
  mood: 'sly',
  wears: [shortHair(), cap('#54485a'), sunglasses(), coat('#b08c5c')],
};

const LEFT = { size: 30, bold: true, align: 'left' } as const;

/**
 * The caption lies 22 above y and the names 22 below. With y at 57 and -57 the two blocks fall on
 * either side of the paper's middle rule. The names take the colour of a rise.
 */
const column = (name: string, caption: string, companies: string, y: number): Node[] => [
  text('caption', caption, { x: -226, y: y + 22, anchorX: 0 }, LEFT),
  text(name, companies, { y: y - 22, width: 476, height: 44 }, { ...LEFT, color: colourOf(1) }),
];

/** An informer leans over his paper, which names the companies that will rise tomorrow. */
export function headlines(tip: { stockNameArrGao: string; stockNameArrDi: string }): Node {
  // He is placed 250 below the window's middle, though it reaches down only 140, so the mask cuts
  // off what hangs below.
  const informer = person('线人', INFORMER, { y: -250 }).loop(talk);
  const root = popup('JinRongTouTiaoBox', '金融头条', { width: 570, height: 720 }, [
    group('window', { x: -150, y: 160, width: 250, height: 280 }, [informer]).with(Mask),
    text(
      'rumour',
      RUMOUR,
      { x: 112, y: 164, width: 280, height: 220 },
      { ...LEFT, size: 28, lineHeight: 42 },
    ),
    picture('paper', art.newspaper, { y: -90 }).addChildren(
      ...column('diFengXianStr', '低风险：', tip.stockNameArrDi, 57),
      ...column('gaoFengXianStr', '高风险：', tip.stockNameArrGao, -57),
    ),
    textButton('confirm', '确 定', 'green', () => root.destroy(), { y: -274, width: 280 }),
  ]);
  return root;
}
