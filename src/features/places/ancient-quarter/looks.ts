import type { Look } from '../../../people/look';
import { boots } from '../../../people/wardrobe/accessories';
import { armour, hairpin, helmet, robe } from '../../../people/wardrobe/ancient';
import { shoes, trousers } from '../../../people/wardrobe/basics';
import { coiledHair, crewCut } from '../../../people/wardrobe/hair';
import { fan, spear } from '../../../people/wardrobe/things';
import { type House, LIN, QIN } from './colours';

const soldier = ({ cloth, metal }: House): Look => ({
  mood: 'determined',
  wears: [
    crewCut(),
    helmet(metal, cloth),
    armour(cloth, metal),
    trousers('#54485a'),
    boots(),
    spear(),
  ],
});

export const LIN_SOLDIER = soldier(LIN);
export const QIN_SOLDIER = soldier(QIN);

export const SINGER: Look = {
  woman: true,
  wears: [coiledHair(), hairpin('#ff8fb0'), robe('#7cd4c8', '#fff', '#f0688c'), shoes(), fan()],
};
