import { pictures } from '../../../art/drawing';
import * as signs from '../../../art/signs';
import { topStrip } from '../../../art/ui';

/** Light and shade. Their gradients need the 256 colours of a page for themselves. */
export default pictures({
  topStrip: topStrip(),
  shadow: signs.shadow(),
  glow: signs.light(),
});
