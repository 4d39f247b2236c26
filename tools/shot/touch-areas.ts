import type { TouchArea } from '../../src/dev/inspect';

/** Design units from top to bottom. */
const HEIGHT = 1334;
/** Units; smaller areas are marked red. */
const LEAST_SIZE = 60;

/** Outlines and names what listens to touches, on a picture of the screen. */
export function markTouchAreas(pen: CanvasRenderingContext2D, areas: TouchArea[]): void {
  const { width, height } = pen.canvas;
  pen.translate(width / 2, height / 2);
  pen.scale(height / HEIGHT, height / HEIGHT);
  pen.font = 'bold 18px sans-serif';
  pen.textBaseline = 'top';
  pen.lineWidth = 3;
  for (const { name, box } of areas) {
    const colour = Math.min(box.width, box.height) < LEAST_SIZE - 0.5 ? '#e00020' : '#0060e0';
    const top = -box.y - box.height;
    pen.strokeStyle = pen.fillStyle = colour;
    pen.strokeRect(box.x, top, box.width, box.height);
    pen.fillRect(box.x, top, pen.measureText(name).width + 6, 21);
    pen.fillStyle = '#fff';
    pen.fillText(name, box.x + 3, top + 2);
  }
}
