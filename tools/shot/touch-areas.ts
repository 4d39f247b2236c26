import type { Game } from '../../tests/player/virtual';

/** Outlines and names what a finger can reach, on a picture of the screen; in red if it is small. */
export function markTouchAreas(pen: CanvasRenderingContext2D, game: Game): void {
  const { width, height } = pen.canvas;
  const scale = 1 / game.engine.unitsIn(width, height);
  pen.translate(width / 2, height / 2);
  pen.scale(scale, scale);
  pen.font = 'bold 18px sans-serif';
  pen.textBaseline = 'top';
  pen.lineWidth = 3;
  for (const { node, box } of game.touchAreas()) {
    const { name } = node;
    const colour =
      Math.min(box.width, box.height) < game.LEAST_TOUCH_SIZE - 0.5 ? '#e00020' : '#0060e0';
    const top = -box.y - box.height;
    pen.strokeStyle = pen.fillStyle = colour;
    pen.strokeRect(box.x, top, box.width, box.height);
    pen.fillRect(box.x, top, pen.measureText(name).width + 6, 21);
    pen.fillStyle = '#fff';
    pen.fillText(name, box.x + 3, top + 2);
  }
}
