export const DARK = '#382c38';
export const RED = '#c83030';
