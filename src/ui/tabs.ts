/*
 * Builds a row of nodes of which one is chosen at a time. Each value gets a node holding a chosen
 * and a plain mark, both with their own caption, and a Toggle that is given the two marks. The
 * ToggleGroup on the row holds the value and calls `onChoose`; the Layout spaces the nodes.
 */
import { ui } from '../core/pictures';
import { Layout } from '../engine';
import { Toggle, ToggleGroup } from '../engine/widgets/toggle';
import { group, type Place, picture, text } from './build';
import art from './tabs.pictures';

const HEIGHT = 84;
const GAP = 8;
const CHOSEN = { size: 30, bold: true, color: 0xffffff, outlineWidth: 4, outlineColor: 0x9a4f0b };
const OTHER = { size: 30, bold: true, color: 0x8a5a36 };

/**
 * A row of tabs that share its width. Each is named by its value; the first is chosen at the start.
 *
 *     tabs('tabs', [['listS', '全部'], ['listG', '普通']], (value) => …, { y: 400, width: 560 });
 */
export function tabs<Value extends string>(
  name: string,
  choices: readonly (readonly [value: Value, caption: string])[],
  onChoose: (value: Value) => void,
  place: Place & { width: number },
): ToggleGroup {
  // The added GAP stands for the one missing after the last tab: a width of 560 and two choices
  // give 568 / 2 - 8 = 276, and 276 + 8 + 276 = 560.
  const size = { width: (place.width + GAP) / choices.length - GAP, height: HEIGHT };
  const room = { width: size.width - 24, height: 48 };
  const toggles = choices.map(([value, caption]) => {
    const checkMark = picture('chosen', art.chosen, size);
    const uncheckedMark = picture('other', ui.cell, { ...size, height: HEIGHT - 8 });
    checkMark.addChild(text('caption', caption, { ...room, y: 4 }, CHOSEN));
    uncheckedMark.addChild(text('caption', caption, room, OTHER));
    const marks = { checkMark, uncheckedMark };
    return group(value, size, [uncheckedMark, checkMark]).with(Toggle, { value, ...marks });
  });
  return group(name, { height: HEIGHT, ...place }, toggles)
    .with(Layout, { gapX: GAP })
    .add(ToggleGroup, { value: choices[0]?.[0], onChoose: (value) => onChoose(value as Value) });
}
