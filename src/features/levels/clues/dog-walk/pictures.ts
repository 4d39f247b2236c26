/*
 * Draws the park and the loose pieces used in the duel and with the leash. Repeated things get
 * their places from their index through remainders and divisions, so the scene looks irregular but
 * comes out the same each time. The faces on the icons are made from the same looks as the people
 * in the scene.
 */
import { backdrop } from '../../../../../art/backdrops';
import { lamp } from '../../../../../art/buildings';
import { centred, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { icon } from '../../../../../art/icons';
import { round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { OWNER, PLAYER } from './looks';

/**
 * Fifteen windows in three columns and five rows. Number 7 falls in column 1, row 2, which puts it
 * at x + 52, top + 108.
 */
const tower = (x: number, top: number) =>
  box(x, top, 130, 400, 0, '#f4d8c4') +
  repeat(15, (i) =>
    box(x + 16 + (i % 3) * 36, top + 20 + Math.floor(i / 3) * 44, 24, 24, 2, '#fff6e8'),
  );

/**
 * The crown is three discs 48 apart, with the middle one raised by 50; they overlap the top of the
 * trunk.
 */
const maple = (x: number, colour: string) =>
  box(x - 11, 370, 22, 110, 4, '#96663e') +
  repeat(3, (i) => disc(x + (i - 1) * 48, 350 - (i % 2) * 50, 62, colour));

/** Strung between two trees, over the heads and the bubbles. */
const banner =
  stroke('M262 290H748M262 332H748', '#8a5a34', 4) +
  solid(slab(340, 280, 330, 62), '#2f9a6c', 4) +
  label('文明遛狗', 434, 325, 38, '#fff') +
  label('请牵绳', 596, 325, 38, '#ffe84a');

/**
 * The pad lies at (x, y), with three toes above it, the middle one 4 higher.
 */
const pawPrint = (x: number, y: number) =>
  oval(x, y, 11, 8, '#96663e') +
  repeat(3, (i) => disc(x - 11 + i * 11, y - 12 - (i % 2) * 4, 4.5, '#96663e'));

/**
 * The lawn starts at 450 and covers the feet of the towers, so their different heights need no
 * common base. The paving has three rows of ten: because ten does not divide by three, the first
 * stones of the rows are shifted by 0, 30 and 60, and the joints do not line up. The paw prints
 * climb from y 1140 to 1002, out of the bed and onto the path.
 */
const park = backdrop(
  box(0, 0, 1000, 500, 0, '#ffeec8'),
  repeat(6, (i) => tower(i * 176 - 10, 200 + ((i * 70) % 120))),
  box(0, 450, 1000, 884, 0, '#9ccc70'),
  repeat(15, (i) => disc(i * 72, 452, 40, '#6cac5c')),
  maple(30, '#f08c4c') + maple(250, '#f4b43c') + maple(760, '#f08c4c') + maple(970, '#f4b43c'),
  box(0, 466, 1000, 50, 0, '#f0dcb8'),
  place(lamp(), 90, 430) + place(lamp(), 850, 430) + banner,
  shape('M0 790Q500 740 1000 790V1080Q500 1130 0 1080Z', '#fff3dc'),
  shape('M0 804Q500 754 1000 804V1066Q500 1116 0 1066Z', '#e0a488'),
  repeat(30, (i) =>
    box((i % 10) * 110 - (i % 3) * 30, 830 + Math.floor(i / 10) * 84, 62, 12, 6, '#d4947c'),
  ),
  // The dog has been through the flower bed.
  solid(round(500, 1240, 420, 86), '#a87848', 8),
  oval(520, 1226, 74, 26, '#6a4428'),
  ...[170, 250, 330, 690, 770, 850].map((x, i) => item('tulip', x, 1200 + (i % 2) * 30, 96)),
  item('tulip', 410, 1250, 90, -80) + item('tulip', 620, 1270, 90, 95),
  repeat(4, (i) => pawPrint(540 + (i % 2) * 30, 1140 - i * 46)),
);

/**
 * Shared by the coiled leash, the taut one and the collar, so that they look like one set.
 */
const STRAP = '#f0382c';

/**
 * The four fangs are 9 wide each and fill the 36 from -18 to 18.
 */
export default pictures({
  park,
  owner: icon(face(OWNER)),
  player: icon(face(PLAYER)),
  palm: thing('raised-hand-light-skin-tone', { size: 150 }),
  droppedCone: thing('soft-ice-cream', { size: 70, turn: 110 }),
  leash: centred(
    190,
    150,
    disc(0, 0, 72, '#fff8dc'),
    stroke('M-30-10C40-70 70 0 20 6S-10 44 26 36', STRAP, 8),
    stroke(round(-42, 4, 18, 26), '#2c5ca8', 12) + stroke(round(52, 36, 26, 16), STRAP, 11),
    disc(52, 56, 8, '#ffc82c'),
  ),
  tautLeash: centred(170, 20, stroke('M-80 0H76', STRAP, 7)),
  collar: centred(80, 50, stroke('M-30-10Q0 14 30-6', STRAP, 11) + disc(4, 12, 8, '#ffc82c')),
  fangs: centred(
    60,
    40,
    box(-20, -10, 40, 20, 8, '#5c2430'),
    shape(`M-18-9${repeat(4, () => 'l4.5 12l4.5-12')}Z`, '#fff'),
  ),
});
