// What the maps are made of. The town (`../../town`) shows how the pieces go together.

export { swaying, twinkling } from '../../../../props/idling';
export { type Building, isNew, leaseContract, passesGate, putBuildings } from './building';
export { type Income, incomeBubbles } from './income-bubble';
export { type Passer, putPassers, stepsOf } from './life';
export { busButton, drawnBy, MapScreen, ModernMap, shownWhile } from './map';
export { callBubble, nameSign } from './signs';
export { hasOrder, TRADER_SCALE, trader } from './trader';
