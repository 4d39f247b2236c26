import sharp, { type OverlayOptions, type Sharp } from 'sharp';
import type { Frame } from '../../src/render/spread';

/** A picture (or a part of it, in pixels) out of its page. */
export const cut = (page: string, frame: Frame, x = 0, y = 0, w = frame.w, h = frame.h): Sharp =>
  sharp(page)
    .extract({ left: frame.x + x, top: frame.y + y, width: w, height: h })
    .png();

/** A picture with nine-slice borders, its middle drawn out to `width` × `height` pixels. */
export async function stretch(page: string, frame: Frame, width: number, height: number) {
  const [left, top, right, bottom] = (frame.slice ?? [0, 0, 0, 0]).map((units) =>
    Math.round(units * frame.scale),
  ) as [number, number, number, number];
  const pieces: OverlayOptions[] = [];
  for (const row of lanes(frame.h, height, top, bottom)) {
    for (const column of lanes(frame.w, width, left, right)) {
      const piece = cut(page, frame, column.from, row.from, column.size, row.size);
      const input = await piece.resize(column.room, row.room, { fit: 'fill' }).toBuffer();
      pieces.push({ input, left: column.to, top: row.to });
    }
  }
  return sharp({ create: { width, height, channels: 4, background: '#0000' } })
    .composite(pieces)
    .png()
    .toBuffer();
}

/** The two borders and the middle of one direction, before and after stretching. */
const lanes = (size: number, room: number, start: number, end: number) =>
  [
    { from: 0, size: start, to: 0, room: start },
    { from: start, size: size - start - end, to: start, room: room - start - end },
    { from: size - end, size: end, to: room - end, room: end },
  ].filter((lane) => lane.size > 0 && lane.room > 0);
