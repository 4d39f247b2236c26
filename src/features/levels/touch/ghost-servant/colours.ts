/**
 * Holds the three colours that the backdrop and the loose pictures share.
 */
export const LACQUER = '#8c4c58';
export const PAPER = '#f4e4c0';
export const INK = '#4a2c2c';
