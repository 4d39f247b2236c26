/*
 * Draws the close-ups: a scanner with its beam, two phone pages and a car rental contract. Both
 * pages get their frame from page, which paints the content last, over the white screen. The title
 * bar ends at y -96, so content has to start below that, as the pictures at -90 and -92 do.
 */
import { centred, drawingOf, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { slab } from '../../../../../art/map';
import { moved, round } from '../../../../../art/people/part';
import { box, label, stroke } from '../../../../../art/shapes';
import art from './pictures';

const INK = '#3c3048';
/**
 * Used for the price and the debt, the title bar of the second page and the stamp on the contract.
 */
const RED = '#d83830';

/** A page on a phone, under a title bar. */
const page = (title: string, colour: string, ...content: string[]) =>
  centred(
    250,
    350,
    slab(-120, -170, 240, 340, INK, 26),
    box(-108, -156, 216, 312, 16, '#fff'),
    box(-108, -156, 216, 60, 16, colour) + label(title, 0, -114, 34, '#fff'),
    ...content,
  );

/**
 * The beam is 108 wide and fits into the scanner's pane of 124; being a picture of its own, it can
 * be moved across it. The pane's colour ends in 66, an opacity of 40 percent, so what lies behind
 * shows through. The contract's stamp turns about 60, 116, its own centre, and so tilts without
 * leaving its place.
 */
export default pictures({
  扫码界面: centred(
    150,
    220,
    stroke('M-50-102H50q18 0 18 18V84q0 18-18 18H-50q-18 0-18-18V-84q0-18 18-18Z', '#f0789c', 12),
    box(-62, -96, 124, 192, 12, '#10202866'),
    stroke('M-44-20v-24h24M20-44h24v24M44 20v24H20M-20 44h-24V20', '#58f090', 6),
    label('扫一扫', 0, 84, 30, '#fff'),
  ),
  beam: centred(110, 10, box(-54, -4, 108, 8, 4, '#58f090')),
  假表界面: page(
    '搜到同款',
    '#f87830',
    place(drawingOf(art.watch), -60, -90, { width: 120 }),
    label('镀金大金表', 0, 66, 32, INK),
    label('9块9包邮', 0, 122, 42, RED),
  ),
  借钱界面: page(
    '借款催收',
    RED,
    thingAt('money-with-wings', -50, -92, 100),
    label('欠款20万', 0, 56, 42, RED),
    label('已逾期99天', 0, 112, 32, INK),
  ),
  租车合同: centred(
    220,
    340,
    slab(-106, -165, 212, 330, '#fffaec', 4),
    label('租车合同', 0, -106, 46, INK) + stroke('M-90-86H90', INK, 3),
    label('跑车一辆', 0, -36, 32, INK),
    label('租期：两小时', 0, 12, 32, INK),
    label('油费自理', 0, 60, 32, INK),
    moved(
      'rotate(-14 60 116)',
      stroke(round(60, 116, 38), RED, 5) + label('到期', 60, 127, 30, RED),
    ),
  ),
});
