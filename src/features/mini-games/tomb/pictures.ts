/*
 * Draws the tomb's chests, shut and open, in two sets of colours, and also the hero's lantern, the
 * stars and the shaft of light. A chest is a string of SVG about its foot at 0, 0, so heights are
 * negative. The shut and the open form share one trunk and differ in what is drawn above it, and
 * `onFoot` then moves the result into a picture whose lower edge is the foot, where the scene
 * anchors it.
 */
import { darker, LAMPLIGHT, lighter } from '../../../../art/colour';
import { centred, combine, pictures } from '../../../../art/drawing';
import { fret } from '../../../../art/goods/vessels';
import { at, inked, rod, scatter, shadow, slab, spot } from '../../../../art/map';
import { down } from '../../../../art/paint';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';

/** The colours of a chest: its walls and its fittings. */
type Metals = readonly [wall: string, fittings: string];
/**
 * Further shades of wall and fittings are worked out from the pair with `darker` and `lighter`, so
 * another kind of chest needs just two colours.
 */
const BRONZE: Metals = ['#3f9c88', '#e0b458'];
const ROYAL: Metals = ['#c8362f', '#ffd45c'];

// Chests are drawn about their foot.
const trunk = ([wall, fittings]: Metals) =>
  [
    shadow(0, -10, 94, 10),
    mirrored(0, inked('M-80-22h30l-6 14h-28Z', darker(fittings, 0.2))),
    slab(-80, -88, 160, 70, wall, 4),
    box(-79, -36, 158, 17, 0, darker(wall, 0.2)),
    at(-54, -66, 1.2, fret(0, 0, 2, lighter(wall, 0.5)), fret(70, 0, 2, lighter(wall, 0.5))),
    mirrored(
      0,
      slab(-82, -88, 20, 71, fittings, 3) +
        repeat(3, (i) => spot(-72, -74 + i * 22, 3, lighter(fittings, 0.5))),
    ),
  ].join('');

/** The lock is a beast's face with a ring in its mouth. */
const lock = (fittings: string) =>
  mirrored(0, inked('M-6-104q-12-16-22-10q2 10 8 16Z', fittings)) +
  inked('M-22-100q22-12 44 0q4 24-12 32h-20q-16-8-12-32Z', fittings) +
  mirrored(0, oval(-10, -90, 5, 3.6, '#7a2820') + stroke('M-17-98l12 3', '#7a4a20', 2)) +
  rod('M-7-74a13 13 0 1 0 14 0', fittings, 4) +
  slab(-8, -82, 16, 10, lighter(fittings, 0.3), 4);

/**
 * Painted from back to front. The trunk's top is at -88 and the lid starts at -92, so the rim from
 * -96 to -85 has to come after both to cover the gap. The lock is last, since it hangs across lid,
 * rim and trunk.
 */
const shut = (metals: Metals) => {
  const [wall, fittings] = metals;
  return [
    trunk(metals),
    inked('M-84-92v-16l22-34H62l22 34v16Z', wall),
    shape('M-60-140H60l19 30H-79Z', lighter(wall, 0.22)),
    at(-42, -131, 1.5, fret(0, 0, 5, darker(wall, 0.2))),
    mirrored(0, inked('M-84-92v-16l22-34h16l-17 34v16Z', fittings)),
    slab(-86, -96, 172, 11, fittings, 3),
    lock(fittings),
  ].join('');
};

/**
 * Here the trunk comes after the lid, which is thrown back and stands behind it from -108 up to
 * -178. Drawn in the order of `shut`, the dark inside would lie over the front wall. A plain plate
 * takes the place of the beast's face.
 */
const open = (metals: Metals) => {
  const [wall, fittings] = metals;
  return [
    inked('M-70-108l-10-62q0-8 8-8H72q8 0 8 8l-10 62Z', darker(fittings, 0.15)),
    shape('M-62-112l-8-56H70l-8 56Z', darker(wall, 0.5)),
    inked('M-82-88l12-22H70l12 22Z', darker(fittings, 0.15)),
    shape('M-70-90l7-15H63l7 15Z', '#241c28'),
    trunk(metals),
    slab(-84, -92, 168, 9, fittings, 3) + slab(-10, -86, 20, 20, darker(fittings, 0.2), 4),
  ].join('');
};

/**
 * The height must hold all that rises above the foot: the shut lid ends at -142 and gets 146, the
 * open one at -178 and gets 182, which leaves 4 for the outline. At scale 1.8 a shut chest takes
 * 345.6 by 262.8, with its foot at 172.8, 262.8.
 */
const onFoot = (height: number, scale: number, svg: string) =>
  combine(192 * scale, height * scale, at(96 * scale, height * scale, scale, svg));

/**
 * The shaft is narrow at its foot, 136 against 280 at the top, because the chest stretches it
 * upwards from its lower edge. The stars' radius goes round 2, 3 and 4 with `i % 3`.
 */
export default pictures({
  bronze: onFoot(146, 1, shut(BRONZE)),
  bronzeOpen: onFoot(182, 1, open(BRONZE)),
  bronzeClose: onFoot(146, 1.8, shut(BRONZE)),
  royal: onFoot(146, 1, shut(ROYAL)),
  royalOpen: onFoot(182, 1, open(ROYAL)),
  royalClose: onFoot(146, 1.8, shut(ROYAL)),
  lantern: centred(
    120,
    180,
    disc(0, 42, 46, '#ffe08c30') + stroke('M0 0v20', '#6a4a38', 3),
    inked('M-12 20h24c18 8 18 38 0 46h-24c-18-8-18-38 0-46Z', '#ffb04a') +
      oval(0, 43, 11, 19, LAMPLIGHT),
    slab(-13, 16, 26, 7, '#8c3c2c', 2) + slab(-13, 63, 26, 7, '#8c3c2c', 2),
  ),
  stars: combine(
    1000,
    170,
    repeat(26, (i) =>
      disc(10 + scatter(i, 3) * 980, 10 + scatter(i, 5) * 150, 2 + (i % 3), '#d8f4ff'),
    ),
  ),
  'soft/shaft': {
    ...combine(280, 380, shape('M72 380L0 0H280L208 380Z', down('#ffe9a000', '#ffe9a0e0'))),
    scale: 0.5,
  },
});
