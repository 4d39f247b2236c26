import { type Box, clamp, contains, middleOf, type Point, sharedArea } from '../engine';

export type Size = Pick<Box, 'width' | 'height'>;

/** What a bubble has to fit between. All in one space. */
export interface Surroundings {
  /** The speaker's face, or a point without size. */
  head: Box;
  /** The bubble stays inside. */
  room: Box;
  /** Faces and other bubbles: covered only when there is no other place. */
  forbidden: Box[];
  /** Bodies, texts and things to touch: left free if a detour is short. */
  avoided: Box[];
}

/** Units between the face and the bubble, which the tail bridges; the first is preferred. */
const GAPS = [48, 90, 150, 230, 320, 440, 600];
/** Places tried around the face, at each distance. */
const DIRECTIONS = 24;
/** The middle of the bubble runs along rectangles around the face; `right` and `up` are -1 to 1. */
const SPOTS = GAPS.flatMap((gap) =>
  Array.from({ length: DIRECTIONS }, (_, index) => {
    const angle = (index / DIRECTIONS) * 2 * Math.PI;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const stretch = 1 / Math.max(Math.abs(cos), Math.abs(sin));
    return { gap, right: cos * stretch, up: sin * stretch };
  }),
);

/** Units: how far inside the frame the tail begins, and how far it sticks out at most. */
const TAIL = { inside: 26, outside: 170 };

/** Units between the places at which the way from a face to its bubble is looked at: no face is smaller. */
const STRIDE = 40;

/** The least cost of a place that covers a face or a bubble. */
export const COVERING = 5000;

/** The best place for a bubble that can take any of these sizes; earlier ones are preferred. */
export function bestPlace(sizes: Size[], around: Surroundings): Box {
  let best: Box | undefined;
  let least = Number.POSITIVE_INFINITY;
  sizes.forEach((size, rank) => {
    const handicap = rank ** 2 * 20;
    for (const box of placesAround(size, around)) {
      // Most places lose by their distance alone, which is quickly worked out.
      if (best && distanceCost(box, around.head) + handicap >= least) continue;
      const cost = costOf(box, around) + handicap;
      if (!best || cost < least) [best, least] = [box, cost];
    }
  });
  return best as Box;
}

/** How bad a place is: the further from the speaker and the more it covers, the higher. */
export function costOf(box: Box, { head, room, forbidden, avoided }: Surroundings): number {
  let cost = distanceCost(box, head);
  cost += box.width * box.height - sharedArea(box, room);
  for (const other of forbidden) {
    const area = sharedArea(box, other);
    if (area > 0) cost += COVERING + area / 10;
    // A tail that points across another face or bubble would seem to mean that one.
    else if (liesBetween(other, head, box)) cost += 300;
  }
  for (const other of avoided)
    cost += (160 * sharedArea(box, other)) / (other.width * other.height);
  return cost;
}

function distanceCost(box: Box, head: Box): number {
  const from = middleOf(head);
  const to = middleOf(box);
  const beyond = gapBetween(box, head) - (GAPS[0] as number);
  // Above the face is where readers look for it; below, it hides what the speaker does.
  const isBeside = gapsBetween(box, head).y <= 0;
  const side = to.y > from.y ? (isBeside ? 30 : 0) : isBeside ? 60 : 130;
  return (beyond < 0 ? -3 * beyond : 1.6 * beyond) + side + Math.abs(to.x - from.x) * 0.1;
}

/** The distance between the sides of two boxes; negative where they overlap. */
export function gapBetween(one: Box, other: Box): number {
  const { x, y } = gapsBetween(one, other);
  return x < 0 && y < 0 ? Math.max(x, y) : Math.hypot(atLeast0(x), atLeast0(y));
}

function gapsBetween(one: Box, other: Box): Point {
  const [from, to] = [middleOf(one), middleOf(other)];
  return {
    x: Math.abs(to.x - from.x) - (one.width + other.width) / 2,
    y: Math.abs(to.y - from.y) - (one.height + other.height) / 2,
  };
}

/** The tail from a bubble towards a face. Its root lies `length` units behind the tip. */
export function tailOf(bubble: Box, face: Box): { tip: Point; degrees: number; length: number } {
  const { x, y, width, height } = bubble;
  const [head, middle] = [middleOf(face), middleOf(bubble)];
  const { inside } = TAIL;
  // The tail leans from the side of the bubble's middle, as it is drawn in comics.
  const lean = clamp(middle.x - head.x, -30, 30);
  const root = {
    x: clamp(head.x + lean, x + 1.8 * inside, x + width - 1.8 * inside),
    y: clamp(head.y, y + inside, y + height - inside),
  };
  if (head.y > y && head.y < y + height) {
    root.x = clamp(head.x, x + inside, x + width - inside);
    root.y = clamp(head.y, y + 1.4 * inside, y + height - 1.4 * inside);
  }
  const angle = Math.atan2(head.y - root.y, head.x - root.x);
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const toEdge = Math.min(
    (cos > 0 ? x + width - root.x : root.x - x) / Math.abs(cos),
    (sin > 0 ? y + height - root.y : root.y - y) / Math.abs(sin),
  );
  const toFace = Math.hypot(head.x - root.x, head.y - root.y) - face.height * 0.8;
  const length = toEdge + clamp(toFace - toEdge, TAIL.inside, TAIL.outside);
  const tip = { x: root.x + cos * length, y: root.y + sin * length };
  return { tip, degrees: (angle * 180) / Math.PI, length };
}

const atLeast0 = (value: number) => Math.max(value, 0);

function placesAround({ width, height }: Size, { head, room }: Surroundings): Box[] {
  const from = middleOf(head);
  return SPOTS.map(({ gap, right, up }) => {
    const x = from.x + right * ((width + head.width) / 2 + gap) - width / 2;
    const y = from.y + up * ((height + head.height) / 2 + gap) - height / 2;
    return {
      x: clamp(x, room.x, room.x + room.width - width),
      y: clamp(y, room.y, room.y + room.height - height),
      width,
      height,
    };
  });
}

/** Whether `other` lies on the way from the speaker's face to the nearest point of his bubble. */
function liesBetween(other: Box, face: Box, bubble: Box): boolean {
  const from = middleOf(face);
  if (contains(other, from.x, from.y)) return false;
  const x = clamp(from.x, bubble.x, bubble.x + bubble.width);
  const y = clamp(from.y, bubble.y, bubble.y + bubble.height);
  const way = Math.hypot(x - from.x, y - from.y);
  for (let at = face.height / 2; at < way; at += STRIDE) {
    if (contains(other, from.x + ((x - from.x) * at) / way, from.y + ((y - from.y) * at) / way))
      return true;
  }
  return false;
}
