import { after, bell, effect, lines, noise, repeat, soundBank } from '../../../sound';
import { CHU_LI, CHU_LIANG } from './lines';

export const sounds = soundBank(lines('woman', ...[CHU_LIANG, CHU_LI].flatMap(Object.values)));

const bead = (pitch: number) => [bell(pitch, 0.035, { ratio: 2.3 }), noise(3000, 0.015)];

export const abacus = effect(0.3, repeat(4, 0.12, bead(1150), after(0.05, bead(900))));
