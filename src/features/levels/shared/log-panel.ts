import { ui } from '../../../core/pictures';
import { logPrefabScript } from '../../../kit/log-bubble';
import { group, labelOf, picture, text } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { AboveBubbles } from '../../../ui/speech-bubble';

const STYLE = { size: 30, lineHeight: 40, bold: true, color: 0xfff3da };

/** A dark plate for the lines of a narrator, with room for three rows of 18 letters. */
export function logPanel(y: number): logPrefabScript {
  const label = text('str', '', { width: 544, height: 124 }, STYLE);
  const duihuaNode = picture('duihua', ui.cell, { width: 590, height: 140, tint: 0x4a3444 })
    .set({ active: false })
    .addChildren(label)
    .with(AboveBubbles)
    .with(PopIn, { from: 0.9 });
  const tabLab = labelOf(label);
  return group('logPrefab', { y }, [duihuaNode]).add(logPrefabScript, { tabLab, duihuaNode });
}
