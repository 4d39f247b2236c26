/**
 * Keeps the wedding's red and gold alike in hall and props.
 */
export const RED = '#d0383c';
export const GOLD = '#ffd860';
