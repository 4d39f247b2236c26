/*
 * Flattens the records of parts into one table keyed by folder and name, such as held/phone, and
 * passes it to pictures for the default export.
 */
import { type Drawing, pictures } from '../drawing';
import { BODY } from './body';
import { FACE } from './face';
import { HAIR } from './hair';
import { HELD } from './held';

const drawings: Record<string, Drawing> = {};
const folders = { '': BODY, 'face/': FACE, 'hair/': HAIR, 'held/': HELD };
for (const [folder, parts] of Object.entries(folders)) {
  for (const [name, drawing] of Object.entries(parts)) drawings[`${folder}${name}`] = drawing;
}

/** All parts of the paper doll. */
export default pictures(drawings);
