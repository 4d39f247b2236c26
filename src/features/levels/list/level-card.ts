import { ui } from '../../../core/pictures';
import { bundles, type Node } from '../../../engine';
import { levelName, recordOf } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import art from './pictures';

export const WHITE = { bold: true, color: 0xffffff, outlineWidth: 4, outlineColor: 0x4a2c1a };
/** The middle of a card's picture, above that of the card. */
const COVER_Y = 26;

/** A level's picture in a frame, with its name. The picture is the child "levelImg". */
export function levelCard(level: number): Node {
  const record = recordOf(level);
  const cover = bundles.get('ZoomGame')?.pictures?.[levelName(record)];
  if (!cover) throw new Error(`Level ${level} has no cover: its folder needs a cover.pictures.ts`);
  return group('card', { width: art.card.width, height: art.card.height }, [
    picture('levelImg', cover, { y: COVER_Y }),
    picture('frame', art.card),
    text('levelName', record.title2, { y: -94, width: 240, height: 46 }, { size: 32, bold: true }),
    record.tag && (record.tag === 'hot' ? tag('热门', 0xe4533f) : tag('新', 0x3fb15d)),
  ]);
}

function tag(caption: string, color: number): Node {
  return picture('tag', ui.bubble, {
    x: 68,
    y: 96,
    width: 150,
    height: 72,
    scale: 0.72,
  }).addChildren(text('caption', caption, { y: 2 }, { size: 34, bold: true, color }));
}
