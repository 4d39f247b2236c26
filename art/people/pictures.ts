import type { Drawing, PictureSet } from '../drawing';
import { BODY } from './body';
import { FACE } from './face';
import { HAIR } from './hair';
import { HELD } from './held';

const pictures: Record<string, Drawing> = {};
const folders = { '': BODY, 'face/': FACE, 'hair/': HAIR, 'held/': HELD };
for (const [folder, parts] of Object.entries(folders)) {
  for (const [name, drawing] of Object.entries(parts))
    pictures[`people/${folder}${name}`] = drawing;
}

/** All parts of the paper doll. */
export default { bundle: 'CommonRes', pictures } satisfies PictureSet;
