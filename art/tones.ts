/**
 * What a scene colours is drawn in these tones, and the renderer multiplies them by its colour.
 * They grow warmer as they darken, so that no shade comes out grey.
 */
export const LIGHT = '#ffffff';
export const BASE = '#f1e8e2';
export const SHADE = '#d9c5bd';
export const DEEP = '#b0948e';
export const HOLLOW = '#765a57';
