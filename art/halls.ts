import { room, rug, sunbeam, underLight } from './backdrops';
import { type Drawing, place } from './drawing';
import { thing } from './emoji';
import { casement, chandelier, curtains, fire, fireplace, halo, painting, sofa } from './furniture';
import { faint, oval } from './shapes';

/** The hall of the family's mansion, by day or on an evening with candles. */
export function mansionHall(evening = false): Drawing {
  const light = evening ? '#c8a4a6' : '#ffffff';
  const lit = (...parts: string[]) => underLight(light, parts.join(''));
  const firelight = faint(0.2, oval(330, 860, 210, 46, '#ffd27a'));
  return room(
    {
      wall: '#f0d9ae',
      paper: 'damask',
      wainscot: '#fbf0da',
      floor: '#ecd6b0',
      boards: 'checks',
      light,
    },
    evening ? halo(500, 215, 310, 0.09) : '',
    place(casement(270, 500, { arched: true, look: evening ? 'dusk' : 'day' }), 585, 300),
    lit(
      place(curtains(400, 560, '#b5342f'), 520, 268),
      place(painting(250, 180), 205, 330),
      place(fireplace(), 190, 596),
      place(thing('mantelpiece-clock', { size: 92 }), 284, 508),
      place(thing('potted-plant', { size: 150 }), 40, 700),
    ),
    place(fire(), 270, 722),
    evening ? firelight : sunbeam(600, 840, 240, 330),
    place(chandelier(150, evening), 370, 0),
    lit(place(sofa(330, '#3f7f8c'), 555, 720), rug(500, 1060, 760, '#ad3a34', '#e7b45a')),
  );
}
