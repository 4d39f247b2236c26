/**
 * What a scene colours is drawn in these tones, and the renderer multiplies them by its colour.
 * They grow warmer as they darken, so that no shade comes out grey.
 */
export const LIGHT = '#ffffff';
export const BASE = '#f3edea';
export const SHADE = '#dacbc8';
export const DEEP = '#b19897';
export const HOLLOW = '#7a6062';
