import type { Picture } from '../engine/picture';
import type { PartSink } from '../engine/rig';
import { FACES, HANDS, held, type Outfit, picture } from './look';
import type { Posture, State } from './motion';

// Lengths of the body in design units.
const HIP = 106.5;
const TORSO = 100;
const SHOULDER = 14;
const UPPER_ARM = 44;
const FOREARM = 41;
const THIGH = 48;
const SHIN = 46;
/** From the hips up to the waist, where a skirt hangs. */
const WAIST = 40;
/** From the neck to the middle of the head. */
const HEAD = 58;

const WHITE = 0xffffff;
const DEGREE = Math.PI / 180;

const SHADOW = picture('shadow');
const NECK = picture('neck');
const SKULL = picture('head');
const BROW = picture('face/brow');
const BLUSH = picture('face/blush');
const LASHES = picture('face/lashes');
const BEARD = picture('face/beard');
const GLASSES = picture('face/glasses');
const TEARS = picture('face/tears');
const TALK = picture('face/mouth-talk');
const ARM = picture('arm');
const FOREARM_PICTURE = picture('forearm');
const SLEEVE = picture('sleeve');
const CUFF = picture('cuff');
const THIGH_PICTURE = picture('thigh');
const SKIRT = picture('skirt');

// What one person's drawing needs in between is kept here, so that a frame allocates nothing.
let sink: PartSink;
let originX = 0;
let originY = 0;
let across = 1;
let up = 1;
let alpha = 1;
let outfit: Outfit;
let pose: Posture;
let state: State;
let hipY = 0;
let neckY = 0;
/** Turn of the torso. */
let cos = 1;
let sin = 0;
/** Turn and size of the head. */
let headCos = 1;
let headSin = 0;
/** The elbow or knee that `bend` found, and the end that was reached. */
let midX = 0;
let midY = 0;
let endX = 0;
let endY = 0;
let kneeX = 0;
let kneeY = 0;
let farKneeX = 0;
let farKneeY = 0;

/** Where and how large the next person is drawn; a flip of -1 faces the other way. */
export function placePerson(put: PartSink, x: number, y: number, scale: number, flip: number) {
  sink = put;
  originX = x;
  originY = y;
  across = scale * flip;
  up = scale;
}

/** `swing` is what hangs behind the head's turn, in degrees; `time` moves the mouth. */
export function drawPerson(
  look: Outfit,
  posture: Posture,
  now: State,
  time: number,
  swing: number,
  blink: boolean,
) {
  outfit = look;
  pose = posture;
  state = now;
  const lean = -pose.lean * DEGREE;
  cos = Math.cos(lean);
  sin = Math.sin(lean);
  hipY = HIP + pose.hipY;
  const { build } = outfit;
  const swell = 1 + pose.breath / 100;
  neckY = TORSO * swell;
  const throatX = pose.hipX - sin * neckY;
  const throatY = hipY + cos * neckY;
  const turn = lean - pose.head * DEGREE;
  headCos = Math.cos(turn) * outfit.headSize;
  headSin = Math.sin(turn) * outfit.headSize;
  const headX = throatX - headSin * HEAD;
  const headY = throatY + headCos * HEAD;

  shadow(headX, headY);
  if (outfit.back) {
    // Long hair hangs down rather than out.
    const hang = turn - 0.15 * Math.sin(turn * 2) + swing * 0.03;
    const c = Math.cos(hang) * outfit.headSize;
    const s = Math.sin(hang) * outfit.headSize;
    part(outfit.back, outfit.hair, headX, headY, c, s);
    if (outfit.twice) part(outfit.back, outfit.hair, headX, headY, c, s, -1);
  }
  if (state.farArm === 0) farArm();
  if (state.nearArm === 0) nearArm();
  if (!state.lap) legs();
  part(outfit.torso, outfit.top[0], pose.hipX, hipY, cos, sin, build, swell);
  part(NECK, outfit.skin[0], throatX, throatY, cos, sin);
  if (outfit.over) part(outfit.over, outfit.overColor, pose.hipX, hipY, cos, sin, build, swell);
  if (state.lap) legs();
  if (outfit.skirt) skirt();
  if (state.farArm === 1) farArm();
  if (state.nearArm === 1) nearArm();
  head(headX, headY, time, blink);
  if (state.farArm === 2) farArm();
  if (state.nearArm === 2) nearArm();
}

/** Lies under the feet and whatever else is near the ground. */
function shadow(headX: number, headY: number) {
  const low = Math.min(Math.max(1.3 - headY / 160, 0), 1);
  const reach = pose.hipX + (headX - pose.hipX) * low;
  const left = Math.min(pose.hipX - 44, pose.nearFootX - 22, pose.farFootX - 22, reach - 50);
  const right = Math.max(pose.hipX + 44, pose.nearFootX + 34, pose.farFootX + 34, reach + 50);
  part(SHADOW, WHITE, (left + right) / 2, 0, 1, 0, (right - left) / 112);
}

function head(x: number, y: number, time: number, blink: boolean) {
  const { hair, woman } = outfit;
  // The face slides over the skull to where it looks.
  const lookX = pose.lookX * 7;
  const lookY = pose.lookY * 5;
  const faceX = x + headCos * lookX - headSin * lookY;
  const faceY = y + headSin * lookX + headCos * lookY;
  const face = FACES[state.mood || outfit.mood];
  const talks = state.speak && Math.sin(time * 19) + Math.sin(time * 12) > 0;

  onHead(SKULL, outfit.skin[0], x, y);
  if (woman) onHead(BLUSH, WHITE, faceX, faceY);
  if (outfit.beard) onHead(BEARD, hair, faceX, faceY);
  onHead(talks ? TALK : face.mouth, WHITE, faceX, faceY);
  onHead(blink ? FACES.sleeping.eyes : face.eyes, WHITE, faceX, faceY);
  if (woman) onHead(LASHES, WHITE, faceX, faceY);
  for (let side = -1; side < 2; side += 2) {
    const browX = 24 * side;
    const browY = 15 + face.lift;
    const atX = faceX + headCos * browX - headSin * browY;
    const atY = faceY + headSin * browX + headCos * browY;
    const c = Math.cos(face.tilt);
    const s = Math.sin(face.tilt) * side;
    part(BROW, hair, atX, atY, headCos * c - headSin * s, headSin * c + headCos * s, side);
  }
  if (face.extra) {
    // Tears run down the cheeks, again and again.
    const run = face.extra === TEARS ? (time * 1.25) % 1 : 0;
    alpha = 1 - run ** 3;
    onHead(face.extra, WHITE, faceX + headSin * run * 14, faceY - headCos * run * 14);
    alpha = 1;
  }
  if (outfit.front) onHead(outfit.front, hair, x, y);
  if (outfit.glasses) onHead(GLASSES, WHITE, faceX, faceY);
  if (outfit.hat) onHead(outfit.hat, WHITE, x, y);
}

function onHead(name: Picture, tint: number, x: number, y: number) {
  part(name, tint, x, y, headCos, headSin);
}

function farArm() {
  // An arm behind the torso lies in the shade.
  arm(
    19 - pose.twist,
    pose.farX,
    pose.farY,
    state.farElbow,
    state.farHand,
    '',
    state.farArm ? 0 : 1,
    -1,
  );
}

function nearArm() {
  const hold = state.hold ?? outfit.hold;
  arm(-25 + pose.twist, pose.nearX, pose.nearY, state.nearElbow, state.nearHand, hold, 0, 1);
}

function arm(
  shoulder: number,
  toX: number,
  toY: number,
  elbow: number,
  hand: keyof typeof HANDS,
  hold: string,
  shade: 0 | 1,
  thumb: number,
) {
  const aside = shoulder * outfit.build;
  const x = pose.hipX + cos * aside - sin * (neckY - SHOULDER);
  const y = hipY + sin * aside + cos * (neckY - SHOULDER);
  const fromNeck = neckY + toY;
  const handX = pose.hipX + cos * toX - sin * fromNeck;
  const handY = hipY + sin * toX + cos * fromNeck;
  bend(x, y, handX, handY, UPPER_ARM, FOREARM, elbow);
  const tipX = endX * 2 - midX;
  const tipY = endY * 2 - midY;
  if (hold) {
    const wrist = -pose.wrist * DEGREE;
    part(held(hold), WHITE, endX, endY, Math.cos(wrist), Math.sin(wrist));
  }
  bone(HANDS[hand], outfit.skin[shade], endX, endY, tipX, tipY, thumb);
  bone(FOREARM_PICTURE, outfit.arms[shade], midX, midY, endX, endY);
  if (outfit.cuffs) bone(CUFF, WHITE, endX, endY, tipX, tipY);
  bone(ARM, outfit.arms[shade], x, y, midX, midY);
  if (outfit.shortSleeves) bone(SLEEVE, outfit.top[shade], x, y, midX, midY);
}

function legs() {
  leg(12, 3, pose.farFootX, pose.farFootY, pose.farToe, 1);
  farKneeX = kneeX;
  farKneeY = kneeY;
  leg(-12, 0, pose.nearFootX, pose.nearFootY, pose.nearToe, 0);
}

function leg(hip: number, rise: number, toX: number, toY: number, toe: number, shade: 0 | 1) {
  const x = pose.hipX + hip * outfit.build;
  const y = hipY + rise;
  const heel = -toe * DEGREE;
  bend(x, y, toX, toY, THIGH, SHIN, -1);
  // A bare foot goes into its shoe, trousers fall over it.
  if (outfit.skirt) bone(outfit.shin, outfit.shins[shade], midX, midY, endX, endY);
  part(outfit.shoe, outfit.shoes[shade], endX, endY, Math.cos(heel), Math.sin(heel));
  if (!outfit.skirt) bone(outfit.shin, outfit.shins[shade], midX, midY, endX, endY);
  // On a lap the skirt is too short to cover all of the thighs: they are dressed, too.
  const thigh = state.lap ? outfit.bottom : outfit.shins;
  bone(THIGH_PICTURE, thigh[shade], x, y, midX, midY);
  kneeX = midX;
  kneeY = midY;
}

/** Hangs from the waist to between the knees, and gives way in its cloth. */
function skirt() {
  const x = pose.hipX - sin * WAIST;
  const y = hipY + cos * WAIST;
  const dx = (kneeX + farKneeX) / 2 - x;
  const dy = (kneeY + farKneeY) / 2 - y;
  const length = Math.hypot(dx, dy) || 1;
  const spread = Math.abs(kneeX - farKneeX);
  const wide = (0.46 + Math.min(spread, 90) / 280 - Math.abs(dx) / length / 8) * outfit.build;
  // The hem ends a little below the knees, and on the ground at the latest.
  const room = dy < 0 ? (4 - y) / dy / 1.2 : 2;
  const long = -Math.min(outfit.skirt, room) / (WAIST + THIGH);
  // The waistline goes halfway along with the turn of the legs.
  const a = (cos - dy / length) * wide;
  const b = (sin + dx / length) * wide;
  place(SKIRT, outfit.bottom[0], a, b, dx * long, dy * long, x, y);
}

/** Finds the elbow or knee between (x, y) and a target, which may lie out of reach. */
function bend(
  x: number,
  y: number,
  toX: number,
  toY: number,
  upper: number,
  lower: number,
  side: number,
) {
  const distance = Math.hypot(toX - x, toY - y) || 1;
  const dx = (toX - x) / distance;
  const dy = (toY - y) / distance;
  const reach = Math.min(Math.max(distance, 14), upper + lower - 0.01);
  const along = (reach * reach + upper * upper - lower * lower) / (2 * reach);
  const aside = Math.sqrt(upper * upper - along * along) * side;
  midX = x + dx * along + dy * aside;
  midY = y + dy * along - dx * aside;
  endX = x + dx * reach;
  endY = y + dy * reach;
}

/** A picture that hangs from (x, y) towards (toX, toY). */
function bone(name: Picture, tint: number, x: number, y: number, toX: number, toY: number, sx = 1) {
  const length = Math.hypot(toX - x, toY - y) || 1;
  part(name, tint, x, y, (y - toY) / length, (toX - x) / length, sx);
}

/** A picture with its joint at (x, y), turned by the angle of this cosine and sine. */
function part(name: Picture, tint: number, x: number, y: number, c = 1, s = 0, sx = 1, sy = 1) {
  place(name, tint, c * sx, s * sx, -s * sy, c * sy, x, y);
}

function place(
  name: Picture,
  tint: number,
  a: number,
  b: number,
  c: number,
  d: number,
  x: number,
  y: number,
) {
  sink(
    name,
    tint,
    a * across,
    b * up,
    c * across,
    d * up,
    originX + x * across,
    originY + y * up,
    alpha,
  );
}
