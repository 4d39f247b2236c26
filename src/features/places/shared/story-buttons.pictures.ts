import { pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';

export default pictures({
  notebook: thing('notebook-with-decorative-cover', { size: 92, tint: '#b8583c' }),
  task: thing('clipboard', { size: 92 }),
  bag: thing('backpack', { size: 92, tint: '#6f9a58' }),
});
