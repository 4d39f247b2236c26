export interface Cell {
  caption: string;
  picture: HTMLCanvasElement;
}

/** Pixels. */
const GAP = 10;
const CAPTION = 30;

/** Pictures of one size in rows, each above its caption, as a PNG in base64. */
export function contactSheet(cells: Cell[], columns: number): string {
  const { width = 0, height = 0 } = cells[0]?.picture ?? {};
  const sheet = document.createElement('canvas');
  sheet.width = GAP + Math.min(cells.length, columns) * (width + GAP);
  sheet.height = GAP + Math.ceil(cells.length / columns) * (height + CAPTION + GAP);
  const pen = sheet.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  pen.fillStyle = '#f2e9d8';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  pen.fillStyle = '#2b2320';
  pen.font = '18px sans-serif';
  cells.forEach(({ caption, picture }, index) => {
    const left = GAP + (index % columns) * (width + GAP);
    const top = GAP + Math.floor(index / columns) * (height + CAPTION + GAP);
    pen.drawImage(picture, left, top);
    pen.fillText(caption, left, top + height + 23, width);
  });
  return png(sheet);
}

export function png(picture: HTMLCanvasElement): string {
  return picture.toDataURL().replace(/^.*,/, '');
}
