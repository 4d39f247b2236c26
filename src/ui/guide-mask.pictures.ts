import { combine, pictures } from '../../art/drawing';
import { GOLD, sliced } from '../../art/ui';

/** The clear window of the guide mask, with round corners inside its dark square. */
const window = sliced(
  combine(
    64,
    64,
    '<path d="M0 0H64V64H0ZM24 3A21 21 0 0 0 3 24V40A21 21 0 0 0 24 61H40A21 21 0 0 0 61 40V24A21 21 0 0 0 40 3Z" fill="#000" fill-opacity="0.65" fill-rule="evenodd"/>',
    `<rect x="3" y="3" width="58" height="58" rx="21" fill="none" stroke="${GOLD}" stroke-width="5"/>`,
  ),
  26,
  26,
  26,
  26,
);

export default pictures({ window });
