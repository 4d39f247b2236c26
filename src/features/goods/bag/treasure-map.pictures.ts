/*
 * Draws the parchment and the jade that lies on it: the whole, its three pieces, and the same
 * pieces in grey. A grey picture has its piece's name with 灰 after it, and `treasureMap` builds
 * that name to find it.
 */
import { darker } from '../../../../art/colour';
import { combine, type Drawing, pictures } from '../../../../art/drawing';
import { jade, jadePiece } from '../../../../art/jade';
import { disc, label, shape, stroke } from '../../../../art/shapes';

const PARCHMENT = '#efd9a4';
const INK = '#b98a54';
const MISSING = '#b3aa9c';

/**
 * `x` and `y` are the left foot. The steps add up to 76 across and 0 down, so the right foot
 * stands at the same height.
 */
const peak = (x: number, y: number) => stroke(`M${x} ${y}l22 -38l16 22l14 -14l24 30`, INK, 4);

function parchment(): Drawing {
  const edge =
    'M14 16L120 6l20 14l24 -12L380 14L512 6l4 150l-14 22l16 24l-4 316l-150 8l-22 -16l-18 14L10 520l6 -170l14 -20l-20 -18Z';
  return combine(
    526,
    532,
    stroke(edge, darker(PARCHMENT, 0.4), 8) + shape(edge, PARCHMENT),
    label('皇玉藏宝图', 263, 72, 40, '#8a3a28'),
    peak(30, 150) + peak(420, 160) + peak(34, 450),
    `<path d="M44 220Q30 360 120 400T440 420" fill="none" stroke="${INK}" stroke-width="4" stroke-dasharray="10 10"/>`,
    stroke('M446 398l30 30m0 -30l-30 30', '#c8402f', 8),
    disc(263, 270, 166, darker(PARCHMENT, 0.14)),
  );
}

export default pictures({
  parchment: parchment(),
  完整玉佩: jade(),
  碎玉佩1: jadePiece(0),
  碎玉佩2: jadePiece(1),
  碎玉佩3: jadePiece(2),
  碎玉佩1灰: jadePiece(0, MISSING),
  碎玉佩2灰: jadePiece(1, MISSING),
  碎玉佩3灰: jadePiece(2, MISSING),
});
