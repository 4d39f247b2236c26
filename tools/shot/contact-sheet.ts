export interface Cell {
  caption: string;
  picture: HTMLCanvasElement;
}

/** Pictures side by side; more would be too small to judge when a sheet is seen whole. */
const COLUMNS = 5;
export const PER_SHEET = 10;

/** Pixels. */
const GAP = 10;
const CAPTION = 30;

/** Pictures of one size in rows, each above its caption; PNGs in base64. */
export function contactSheets(cells: Cell[]): string[] {
  return Array.from({ length: Math.ceil(cells.length / PER_SHEET) }, (_, index) =>
    contactSheet(cells.slice(index * PER_SHEET, (index + 1) * PER_SHEET)),
  );
}

function contactSheet(cells: Cell[]): string {
  const { width = 0, height = 0 } = cells[0]?.picture ?? {};
  const sheet = document.createElement('canvas');
  sheet.width = GAP + Math.min(cells.length, COLUMNS) * (width + GAP);
  sheet.height = GAP + Math.ceil(cells.length / COLUMNS) * (height + CAPTION + GAP);
  const pen = sheet.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  pen.fillStyle = '#f2e9d8';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  pen.fillStyle = '#2b2320';
  pen.font = '18px sans-serif';
  cells.forEach(({ caption, picture }, index) => {
    const left = GAP + (index % COLUMNS) * (width + GAP);
    const top = GAP + Math.floor(index / COLUMNS) * (height + CAPTION + GAP);
    pen.drawImage(picture, left, top);
    pen.fillText(caption, left, top + height + 23, width);
  });
  return png(sheet);
}

export function png(picture: HTMLCanvasElement): string {
  return picture.toDataURL().replace(/^.*,/, '');
}
