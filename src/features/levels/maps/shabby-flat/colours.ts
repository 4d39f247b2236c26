/**
 * Holds the paints that the props and the room share.
 */
export const WOOD = '#b07848';
export const DARK = '#403038';
export const RED = '#d03838';
export const CHINA = '#f4f8f8';
export const WATER = '#80ccf0';
export const BRICK = '#c06848';
