import { pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';

/** In the order of the contracts. */
const THINGS = [
  'amphora',
  'handbag',
  'pill',
  'bed',
  'bubble-tea',
  'microphone',
  'water-wave',
  'sun',
  'house-with-garden',
  'love-letter',
  'clapper-board',
  'red-paper-lantern',
  'barber-pole',
  'pot-of-food',
  'cat',
  'hot-dog',
  'racing-car',
  'snow-capped-mountain',
  'building-construction',
  'rocket',
];

/** The photo on each proposal, by the contract's position. */
export default pictures(
  Object.fromEntries(THINGS.map((name, position) => [position, thing(name, { size: 124 })])),
  { onDemand: true },
);
