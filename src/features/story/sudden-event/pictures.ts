import { centred, combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { inked, slab, spot } from '../../../../art/map';
import { box, label, repeat, shape, stroke } from '../../../../art/shapes';

const GOLD = '#f6c445';

/** The lines that rush towards a surprise in a comic. */
const panel = combine(
  500,
  330,
  box(0, 0, 500, 330, 0, '#ffd978'),
  repeat(
    14,
    (i) =>
      `<g transform="rotate(${(i * 360) / 14} 360 165)">${shape('M360 165l-52 -460h104Z', '#ffe9a8')}</g>`,
  ),
  stroke('M2 2H498V328H2Z', '#8c5632', 8),
);

const invitation = centred(
  220,
  240,
  slab(-84, -110, 168, 220, '#fff8e8', 6),
  label('今晚八点', 0, -56, 34, '#4a2c1a') + label('老地方见', 0, -10, 34, '#4a2c1a'),
  place(thing('alarm-clock', { size: 92 }), -46, 8),
);

const admission = centred(
  220,
  240,
  slab(-96, -110, 192, 220, '#d0382f', 8) + stroke('M-84 -98H84V98H-84Z', GOLD, 3),
  place(thing('graduation-cap', { size: 96 }), -48, -96),
  label('录取', 0, 36, 44, '#ffe9a0') + label('通知书', 0, 82, 40, '#ffe9a0'),
);

const watch = centred(
  220,
  240,
  inked('M-30 -114H30l8 70V44l-8 70H-30l-8 -70V-44Z', '#e0a830'),
  stroke('M-30 -96H30M-32 -78H32M-32 78H32M-30 96H30', '#a87418', 3),
  slab(62, -10, 16, 20, GOLD, 3) + spot(0, 0, 66, GOLD) + spot(0, 0, 51, '#1f4a48'),
  repeat(12, (i) => `<g transform="rotate(${i * 30})">${spot(0, -58, 4, '#e8faff')}</g>`),
  stroke('M-22 -18L0 0L32 -26', '#ffe9a0', 6),
  place(thing('sparkles', { size: 64 }), 44, -100),
);

/** What each event is about goes by the event's number. */
export default pictures({ panel, 0: invitation, 1: admission, 2: watch });
