/**
 * What a scene colours is drawn in these tones, and the renderer multiplies them by its colour.
 * They grow warmer as they darken, so that no shade comes out grey.
 */
export const LIGHT = '#ffffff';
export const BASE = '#f3edea';
export const SHADE = '#dacbc8';
export const DEEP = '#b19897';
export const HOLLOW = '#7a6062';

const EDGE_FILTER =
  '<filter id="edge" x="-.3" y="-.3" width="1.6" height="1.6" color-interpolation-filters="sRGB">' +
  '<feComponentTransfer in="SourceAlpha"><feFuncA type="linear" slope="2.5" intercept="-1.5"/></feComponentTransfer>' +
  '<feGaussianBlur stdDeviation="1.5"/>' +
  '<feComponentTransfer result="grown"><feFuncA type="linear" slope="6" intercept="-0.3"/></feComponentTransfer>' +
  '<feFlood flood-color="#8f7472"/><feComposite in2="grown" operator="in"/>' +
  '<feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>';

/** Draws a thin dark edge, two units wide, round all that is opaque; shadows get none. */
export const edged = (...svg: string[]) =>
  `${EDGE_FILTER}<g filter="url(#edge)">${svg.join('')}</g>`;
