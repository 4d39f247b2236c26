import { pictures } from '../../../../../art/drawing';
import { head, solid } from '../../../../../art/people/part';
import { repeat } from '../../../../../art/shapes';

export default pictures({
  drips: head(
    repeat(4, (i) =>
      solid(`M${[-52, -26, 30, 58][i]} ${[4, -30, -34, -4][i]}q9 14 0 17q-9-3 0-17Z`, '#8fdcff', 0),
    ),
  ),
});
