import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { spot } from '../../../../art/map';
import { portrait } from '../../../../art/people/still';
import { MODEL } from './looks';

const medal = (colour: string, inside: string) =>
  combine(100, 100, spot(50, 50, 48, '#fff6e6'), spot(50, 50, 43, colour), inside);

export default pictures({
  recruit: medal('#f8a8c4', place(portrait(MODEL), 10, 2, { width: 80 })),
  iq: medal('#8cd0f0', place(thing('brain', { size: 68 }), 16, 16)),
  step: medal('#58b85c', ''),
});
