import { combine, pictures } from '../../../../art/drawing';
import { spot } from '../../../../art/map';
import { disc } from '../../../../art/shapes';
import { GOLD } from '../../../../art/ui';

export default pictures({
  medal: combine(
    84,
    84,
    spot(42, 42, 40, GOLD),
    disc(42, 42, 33, '#ffe9a0'),
    disc(42, 42, 30, '#f0a02c'),
  ),
});
