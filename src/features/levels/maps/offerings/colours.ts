/**
 * Holds colours to share between drawings; the offerings pictures use the gold.
 */
export const GOLD = '#f0c040';
export const WOOD = '#985c38';
