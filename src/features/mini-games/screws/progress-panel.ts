import { ui } from '../../../core/pictures';
import { type Node, ProgressBar, Sprite } from '../../../engine';
import type { ScrewLevel } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import art from './pictures';
import { flatHead } from './screw';

/** The plates' numbers. Each level fills the stretch from its target number to the next. */
const PLATES = [4, 5, 6, 7, 8, 9];
const STRETCHES = PLATES.length - 1;
const BAR = { y: -22, width: 390 };
const CAPTION = { size: 26, bold: true };

const stretchesBefore = ({ targetNumber }: ScrewLevel) => targetNumber - (PLATES[0] as number);

/** The way through the first five levels. Later ones have no panel. */
export function progressPanel(level: ScrewLevel) {
  const passed = stretchesBefore(level);
  const fill = picture('bar', ui.progressFill, { ...BAR, height: 20 });
  (fill.get(Sprite) as Sprite).mode = 'filled';
  const plates = PLATES.map((number, index) =>
    flatHead(`panzi${number}`, number, { x: (index / STRETCHES - 0.5) * BAR.width }).addChildren(
      picture('panziHei', art.flatHead, { tint: 0x2c3044, opacity: 150, active: index > passed }),
    ),
  );
  const size = { width: 490, height: 134, active: passed < STRETCHES };
  const node: Node = picture('DlsProgress', ui.cell, size).addChildren(
    text('promise', '螺丝打到5即可获得', { x: -92, y: 36 }, CAPTION),
    text('prize', '【设计师证书】', { x: 116, y: 36 }, { ...CAPTION, color: 0xd8483c }),
    picture('track', ui.progressTrack, { ...BAR, height: 28 }),
    fill,
    group('panziArray', { y: BAR.y }, plates),
  );
  const bar = node.add(ProgressBar, { bar: fill });
  return {
    node,
    /** `count` is the level's target count. The start of a level shows like the end of the one before. */
    show(current: ScrewLevel, count: number): void {
      bar.progress = (stretchesBefore(current) + count / current.targetAccount) / STRETCHES;
    },
  };
}
