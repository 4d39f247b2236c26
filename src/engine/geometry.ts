export interface Point {
  x: number;
  y: number;
}

/** An upright rectangle; x and y are its lower left corner. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Maps (x, y) to (a x + c y + tx, b x + d y + ty). */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

/** The nearest number from `least` to `most`. Where the two cross, `most` holds. */
export const clamp = (value: number, least: number, most: number): number =>
  Math.min(Math.max(value, least), most);

export function apply(m: Matrix, x: number, y: number): Point {
  return { x: m.a * x + m.c * y + m.tx, y: m.b * x + m.d * y + m.ty };
}

export function applyInverse(m: Matrix, x: number, y: number): Point {
  const determinant = m.a * m.d - m.b * m.c;
  if (determinant === 0) return { x: 0, y: 0 };
  const dx = x - m.tx;
  const dy = y - m.ty;
  return { x: (m.d * dx - m.c * dy) / determinant, y: (m.a * dy - m.b * dx) / determinant };
}

/** The matrix that undoes this one. */
export function invert(m: Matrix): Matrix {
  const { x: tx, y: ty } = applyInverse(m, 0, 0);
  const determinant = m.a * m.d - m.b * m.c || 1;
  const [a, b, c, d] = [m.d, -m.b, -m.c, m.a];
  return { a: a / determinant, b: b / determinant, c: c / determinant, d: d / determinant, tx, ty };
}

export function multiply(m: Matrix, n: Matrix): Matrix {
  return {
    a: m.a * n.a + m.c * n.b,
    b: m.b * n.a + m.d * n.b,
    c: m.a * n.c + m.c * n.d,
    d: m.b * n.c + m.d * n.d,
    tx: m.a * n.tx + m.c * n.ty + m.tx,
    ty: m.b * n.tx + m.d * n.ty + m.ty,
  };
}

/** The upright box around a mapped rectangle. */
export function mapBox(m: Matrix, box: Box): Box {
  const middle = apply(m, box.x + box.width / 2, box.y + box.height / 2);
  const width = Math.abs(m.a) * box.width + Math.abs(m.c) * box.height;
  const height = Math.abs(m.b) * box.width + Math.abs(m.d) * box.height;
  return { x: middle.x - width / 2, y: middle.y - height / 2, width, height };
}

/** Whether a point lies in a mapped rectangle. One that is squeezed to a line holds no points. */
export function covers(m: Matrix, box: Box, x: number, y: number): boolean {
  if (m.a * m.d === m.b * m.c) return false;
  const point = applyInverse(m, x, y);
  return contains(box, point.x, point.y);
}

export function unite(first: Box | undefined, second: Box): Box {
  if (!first) return second;
  const x = Math.min(first.x, second.x);
  const y = Math.min(first.y, second.y);
  return {
    x,
    y,
    width: Math.max(first.x + first.width, second.x + second.width) - x,
    height: Math.max(first.y + first.height, second.y + second.height) - y,
  };
}

export function contains(box: Box, x: number, y: number): boolean {
  return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
}

export function overlap(first: Box, second: Box): boolean {
  return (
    first.x < second.x + second.width &&
    second.x < first.x + first.width &&
    first.y < second.y + second.height &&
    second.y < first.y + first.height
  );
}

export function sharedArea(first: Box, second: Box): number {
  const right = Math.min(first.x + first.width, second.x + second.width);
  const top = Math.min(first.y + first.height, second.y + second.height);
  const width = right - Math.max(first.x, second.x);
  const height = top - Math.max(first.y, second.y);
  return width > 0 && height > 0 ? width * height : 0;
}

export function middleOf({ x, y, width, height }: Box): Point {
  return { x: x + width / 2, y: y + height / 2 };
}
