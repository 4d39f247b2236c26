import { combine, pictures } from '../../art/drawing';
import { GOLD, sliced } from '../../art/ui';

const RIM = 26;
const cutOut = (svg: string) => sliced(combine(64, 64, svg), RIM, RIM, RIM, RIM);

/** The frame of the guide mask's clear window. */
const window = cutOut(
  `<rect x="3" y="3" width="58" height="58" rx="21" fill="none" stroke="${GOLD}" stroke-width="5"/>`,
);

/** What is dark outside the round corners of that frame. */
const corners = cutOut(
  '<path d="M0 0H64V64H0ZM24 3A21 21 0 0 0 3 24V40A21 21 0 0 0 24 61H40A21 21 0 0 0 61 40V24A21 21 0 0 0 40 3Z" fill="#000" fill-rule="evenodd"/>',
);

export default pictures({ window, corners });
