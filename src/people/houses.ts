/*
 * Dresses one soldier for each of two houses from the same pattern, so that only the colours of
 * helmet and armour tell them apart.
 */
import type { Colour } from './colour';
import type { Look } from './look';
import { boots } from './wardrobe/accessories';
import { armour, helmet } from './wardrobe/ancient';
import { trousers } from './wardrobe/basics';
import { crewCut } from './wardrobe/hair';
import { spear } from './wardrobe/things';

export type House = Record<'cloth' | 'metal' | 'letter', Colour>;

/** The two houses: the usurper's cold violet, and the red and gold of the old kings. */
export const LIN: House = { cloth: '#54449a', metal: '#9aa0b8', letter: '#e4ecff' };
export const QIN: House = { cloth: '#dc3a30', metal: '#ffd05a', letter: '#ffe9a0' };

/**
 * Mind the order: the helmet takes metal first, the armour cloth first. Both are a `Colour`, so
 * the compiler wouldn't notice a swap.
 */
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
