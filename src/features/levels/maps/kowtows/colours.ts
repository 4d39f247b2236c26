/**
 * Gives one dark brown a name that other modules can import.
 */
export const WALNUT = '#684030';
