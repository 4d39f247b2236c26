import { HERO, WIFE } from '../../../../people/family';
import { type Look, wearing } from '../../../../people/look';
import { bandagedFoot, handPrint, rags } from '../../../../people/wardrobe/basics';

export const INJURED_HERO: Look = wearing({ ...HERO, mood: 'sad' }, bandagedFoot());
export const RUINED_HERO: Look = wearing(INJURED_HERO, rags(), handPrint());
export const PREGNANT_WIFE: Look = { ...WIFE, body: 'pregnant', mood: 'crying' };
