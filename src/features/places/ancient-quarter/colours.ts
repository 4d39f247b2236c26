import type { Colour } from '../../../people/colour';

export type House = Record<'cloth' | 'metal' | 'letter', Colour>;

/** The two houses: the usurper's cold violet, and the red and gold of the old kings. */
export const LIN: House = { cloth: '#54449a', metal: '#9aa0b8', letter: '#e4ecff' };
export const QIN: House = { cloth: '#dc3a30', metal: '#ffd05a', letter: '#ffe9a0' };

export const MAPLE = '#ea6238';
export const GINKGO = '#f7c53a';
export const MARBLE = '#fbf1dc';
export const LACQUER = '#cc4234';
