// What the maps are made of. The town (`../../town`) shows how the pieces go together.

export { type Building, isNew, leaseContract, passesGate, putBuildings } from './building';
export { type Income, incomeBubbles } from './income-bubble';
export { type Passer, putPassers, stepsOf, swaying, twinkling } from './life';
export { busButton, drawnBy, isPigeonWaiting, MapScreen, ModernMap, shownWhile } from './map';
export { bobbing, callBubble, nameSign } from './signs';
export { hasOrder, TRADER_SCALE, trader } from './trader';
