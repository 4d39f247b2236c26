import type { Node } from '../../src/engine';
import type { Game } from '../../tests/player/virtual';

/** Pixels between the places that are tried, and the width of the lines. */
const STEP = 3;
const BLUE = '#0060e0';
const RED = '#e00020';

/** Outlines and names what a finger can reach, on a picture of the screen; in red if it is small. */
export function markTouchAreas(pen: CanvasRenderingContext2D, game: Game): void {
  const { width, height } = pen.canvas;
  const units = game.engine.unitsIn(width, height);
  const colours = new Map<Node | undefined, string>();
  for (const { node, box } of game.touchAreas()) {
    const isSmall = Math.min(box.width, box.height) < game.LEAST_TOUCH_SIZE - 0.5;
    colours.set(node, isSmall ? RED : BLUE);
  }
  const corners = new Map<Node, { x: number; y: number }>();
  let above: (Node | undefined)[] = [];
  for (let y = 0; y < height; y += STEP) {
    const row: typeof above = [];
    for (let x = 0; x < width; x += STEP) {
      const node = game.touchedAt((x - width / 2) * units, (height / 2 - y) * units);
      const beside = row.at(-1);
      const over = above[row.length];
      row.push(node);
      if (node && !corners.has(node)) corners.set(node, { x, y });
      if (node === beside && node === over) continue;
      pen.fillStyle = colours.get(node ?? beside ?? over) ?? BLUE;
      pen.fillRect(x, y, STEP, STEP);
    }
    above = row;
  }
  pen.font = `bold ${18 / units}px sans-serif`;
  pen.textBaseline = 'bottom';
  for (const [node, { x, y }] of corners) {
    pen.fillStyle = colours.get(node) ?? BLUE;
    pen.fillRect(x, y, pen.measureText(node.name).width + 4, -21 / units);
    pen.fillStyle = '#fff';
    pen.fillText(node.name, x + 2, y);
  }
}
