import { guwanConfigs as antiques, RECIPE_BOOK } from '../antique-table';
import { APPRAISER } from '../lines';

const { firstStep, secondStep, genuine, fake, recipe } = APPRAISER;

/** The antiques, with columns that nothing reads. */
export const guwanConfigs = antiques.map((piece) =>
  Object.assign(piece, {
    isSpine: false,
    spriteArray: `texture/古董鉴定/古董/${piece.goodName}`,
    saleTalk: piece === RECIPE_BOOK ? [recipe] : [firstStep, secondStep, genuine, fake],
    /** Where the cloth is placed for each step, and where it rests. */
    chachuPosiArray: [0, 0, 0].map((x) => ({ x, y: 0 })),
    mabuRecoveryPosi: { x: 228, y: 100 },
  }),
);

export const GuWanManager = { getGuwanList: () => guwanConfigs };
