import { combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { icon } from '../../../../../art/icons';
import { face } from '../../../../../art/people/still';
import { type HidingPlace, numbersIn, PLACES } from './hiding-spots';
import { boyfriend } from './looks';

const SIDE = 100;

/** The heads of those who hid in a place. */
function heads(hidingPlace: HidingPlace): Drawing {
  const numbers = numbersIn(hidingPlace);
  const columns = Math.ceil(Math.sqrt(numbers.length));
  const pitch = SIDE / columns;
  const top = (SIDE - Math.ceil(numbers.length / columns) * pitch) / 2;
  const width = pitch * 1.24;
  const drawn = numbers.map((n, index) => {
    const [x, y] = [(index % columns) * pitch, top + Math.floor(index / columns) * pitch];
    return place(face({ ...boyfriend(n), mood: 'shocked' }), x - pitch * 0.12, y - pitch * 0.2, {
      width,
    });
  });
  return icon(combine(SIDE, SIDE, ...drawn));
}

export default pictures(
  Object.fromEntries(PLACES.map((name) => [name, heads(name)])) as Record<HidingPlace, Drawing>,
);
