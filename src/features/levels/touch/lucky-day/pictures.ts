/*
 * Draws the wedding hall and what appears in it, as strings of shapes joined with plus signs or
 * handed to a wrapper that sets the size. Later shapes cover earlier ones, so each drawing runs
 * from back to front. Pictures made with centred are drawn about the point 0, 0, those made with
 * combine from their upper left corner. The hall itself is drawn in scene coordinates, and several
 * pictures are measured to fall exactly on parts of it, so a shift in the hall needs the same
 * shift in them and in the scene.
 */
import { room } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { halo } from '../../../../../art/furniture/lights';
import { inked, lantern, rod, shadow, slab, spot } from '../../../../../art/map';
import { couplet } from '../../../../../art/notices';
import { moved } from '../../../../../art/people/part';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const RED = '#dc3438';
const DARK_RED = '#b02430';
const GOLD = '#ffd868';
const WOOD = '#84482c';
/**
 * The blank scroll and strips in the hall have this colour, and so has the sign on the shut door.
 */
const PAPER = '#f8ecd0';

/**
 * A stick 18 wide about x, with a wick from 536 up to 528 and a golden holder below. The holder's
 * foot reaches down to 616, just past the altar's upper edge at 614, so the candle seems to stand
 * on it. The heights are fixed; only x can be chosen.
 */
const candle = (x: number) =>
  slab(x - 9, 536, 18, 54, RED, 3) +
  stroke(`M${x} 536v-8`, '#403030', 3) +
  inked(`M${x - 20} 588h40l-14 10v10l12 8h-36l12-8v-10Z`, GOLD);

/**
 * Symmetrical about x 440: the top runs from 324 to 556, and the candles stand 38 to either side,
 * at 402 and 478. They are added last, so that their feet lie over the table top. The flames
 * picture and the scene's candle gaps use the same two places.
 */
const altar =
  shadow(440, 756, 130, 12) +
  slab(344, 630, 18, 124, WOOD) +
  slab(518, 630, 18, 124, WOOD) +
  slab(352, 632, 176, 34, '#9c5c38') +
  slab(324, 614, 232, 20, '#a8683c', 8) +
  candle(402) +
  candle(478);

/** The bridal chamber: a bed with red hangings. */
const doorway =
  slab(660, 470, 144, 272, WOOD) +
  box(672, 482, 120, 260, 0, '#5c2028') +
  box(672, 650, 120, 50, 0, RED) +
  oval(732, 646, 34, 12, GOLD) +
  mirrored(732, shape('M672 482h60Q716 580 682 610V700H672Z', '#f06870'));

/** A couplet and its scroll, about the middle of the hall's wall. */
const couplets = (scroll: string, left: string, right: string, paper: string, ink: string) =>
  centred(
    440,
    330,
    slab(-116, -111, 232, 64, paper, 3),
    label(scroll, 0, -62, 46, ink),
    couplet(left, -178, -84, 44, paper, ink),
    couplet(right, 178, -84, 44, paper, ink),
  );

/**
 * The cloth colours both the back and the seat, while the frame stays wooden. Called with brown
 * and with red it gives two chairs of one outline, so the red one can take the place of the plain
 * one.
 */
const chair = (cloth: string) =>
  combine(
    130,
    190,
    shadow(65, 178, 60, 9),
    rod('M24 176V30Q65 0 106 30V176M24 156H106', WOOD, 10),
    slab(46, 18, 38, 100, cloth, 6),
    rod('M24 76H10V120M106 76H120V120', WOOD, 8),
    slab(8, 114, 114, 20, cloth, 8),
  );

/** Somebody who kneels, from behind; the knees are at the lower edge. */
const back = (head: string) =>
  centred(
    180,
    300,
    inked('M-24-6Q-62 6-66 84L-48 92Q-66 120-62 140H62Q66 120 48 92L66 84Q62 6 24-6Z', RED),
    stroke('M-38 30L-44 88M38 30L44 88', DARK_RED, 3),
    slab(-44, 70, 88, 16, GOLD, 4) + spot(0, 38, 15, GOLD),
    oval(-20, 138, 15, 10, '#55464a') + oval(20, 138, 15, 10, '#55464a'),
    head,
  );

/**
 * The keys are the names the scene asks for. Both couplets cover the hall's blank papers: put at
 * 440, 385, the scroll starts at 440 - 116 = 324 and 385 - 111 = 274, just where the blank one
 * does. The flames are drawn about 440, 520, so the moved candles land on the altar's own, with
 * the halo behind them. Each curtain ring is an arc that ends .1 beside its start, because SVG
 * leaves out an arc whose ends coincide. The door plate bears only its right character; the left
 * half is free for the gaps.
 */
export default pictures({
  hall: room(
    { wall: '#e4cca4', floor: '#a8988c', boards: 'checks', line: 740, wainscot: '#a8683c' },
    box(0, 0, 1000, 112, 0, WOOD),
    box(168, 112, 40, 640, 0, DARK_RED) + box(810, 112, 40, 640, 0, DARK_RED),
    rod('M196 140H812', '#c89858', 9),
    repeat(13, (i) => stroke(`M${224 + i * 46} 134a9 11 0 1 0 .1 0`, '#a07830', 3)),
    slab(324, 274, 232, 64, PAPER, 3),
    slab(229, 301, 66, 216, PAPER) + slab(585, 301, 66, 216, PAPER),
    altar,
    doorway,
  ),
  curtain: combine(
    660,
    300,
    mirrored(
      330,
      inked('M8 6H96Q84 110 40 150Q50 200 46 250H8Z', RED) +
        stroke('M36 20Q40 100 28 146M66 20Q60 100 36 146', DARK_RED, 4) +
        rod('M10 150H42', GOLD, 8),
    ),
    repeat(
      4,
      (i) =>
        inked(`M${10 + i * 160} 6h160v26q-80 92-160 0Z`, RED) +
        stroke(`M${10 + i * 160} 32q80 92 160 0`, GOLD, 5) +
        stroke(`M${24 + i * 160} 18q66 56 132 0`, DARK_RED, 4),
    ),
    repeat(3, (i) => spot(170 + i * 160, 28, 20, '#f85858') + disc(170 + i * 160, 28, 6, GOLD)),
    stroke('M556 78V110', DARK_RED, 3) + lantern(556, 96, 3.4),
  ),
  funeralCouplet: couplets('流芳百世', '音容宛在', '一路走好', '#ffffff', '#303038'),
  weddingCouplet: couplets('百年好合', '永结同心', '早生贵子', RED, GOLD),
  doubleHappiness: centred(
    160,
    160,
    spot(0, 0, 74, GOLD),
    disc(0, 0, 67, RED),
    label('囍', 0, 36, 98, GOLD),
  ),
  flames: centred(
    240,
    220,
    halo(0, 0, 104, 0.2),
    moved('translate(-440 -520)', candle(402) + candle(478)),
    mirrored(0, shape('M38-30Q58 2 38 12Q18 2 38-30Z', '#ff9830') + oval(38, 2, 5, 9, '#fff4a0')),
  ),
  chair: chair('#a8683c'),
  seatOfHonour: chair(RED),
  carpet: combine(
    560,
    400,
    inked('M170 4H390L556 396H4Z', '#a01c28'),
    stroke('M182 14H378L536 392H24Z', GOLD, 5),
  ),
  cushion: centred(
    140,
    56,
    oval(0, 6, 66, 20, '#c89830'),
    oval(0, -2, 66, 20, GOLD),
    oval(0, -2, 40, 10, '#f8b848'),
  ),
  doorPlate: combine(
    160,
    84,
    slab(8, 4, 144, 74, WOOD, 4),
    stroke('M13 9H147V73H13Z', GOLD, 3),
    label('房', 114, 58, 46, '#ffe9a0'),
  ),
  openLeaf: combine(40, 300, inked('M38 20L4 2V296L38 278Z', RED)),
  shutDoor: combine(
    124,
    264,
    slab(2, 2, 120, 260, RED),
    box(14, 16, 96, 120, 4, '#ffe8a8'),
    label('囍', 62, 102, 70, RED),
    stroke('M62 140V260', DARK_RED, 3),
    slab(8, 168, 108, 38, PAPER, 4),
    label('请勿打扰', 62, 196, 25, DARK_RED),
  ),
  groomsBack: back(
    spot(-58, -48, 11, '#ffdcc0') +
      spot(58, -48, 11, '#ffdcc0') +
      spot(0, -58, 58, '#54434a') +
      rod('M-82-84H82', '#4c4658', 13) +
      inked('M-58-70Q-60-112-32-116Q-30-146 0-146T32-116Q60-112 58-70Z', '#4c4658'),
  ),
  bridesBack: back(
    slab(-50, -50, 100, 110, '#54434a', 36) +
      spot(0, -58, 60, '#54434a') +
      rod('M-70-76L70-52M-70-52L70-76', GOLD, 5) +
      spot(0, -56, 28, '#66545a') +
      inked('M-54-92L-60-128L-28-114L0-144L28-114L60-128L54-92Q0-116-54-92Z', GOLD) +
      spot(0, -118, 8, RED),
  ),
  gap: centred(
    64,
    64,
    box(-29, -29, 58, 58, 8, '#ffffffa0'),
    `<rect x="-29" y="-29" width="58" height="58" rx="8" fill="none" stroke="${DARK_RED}" stroke-width="3" stroke-dasharray="8 6"/>`,
  ),
  tile: centred(
    100,
    92,
    slab(-46, -38, 92, 80, '#d8a868', 12),
    slab(-46, -43, 92, 78, '#fff6e0', 12),
  ),
  tray: combine(1000, 210, box(0, 0, 1000, 210, 0, WOOD), box(0, 0, 1000, 7, 0, GOLD)),
});
