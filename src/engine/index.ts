// All that is listed here is part of the first download. Widgets that the first scene doesn't use
// (list, page view, slider, toggle) are imported from their own files.

export * from './bundles';
export * from './clock';
export * from './component';
export * from './curve';
export * from './easing';
export * from './event-bus';
export * from './geometry';
export { drawOrder, nodesAt } from './hit-test';
export * from './local-store';
export * from './mask';
export * from './node';
export * from './picture';
export * from './random';
export * from './rig';
export * from './script';
export * from './skeleton';
export * from './stage';
export * from './touch';
export * from './touch-system';
export * from './tween';
export * from './widgets/blocker';
export * from './widgets/button';
export * from './widgets/fasten';
export * from './widgets/label';
export * from './widgets/layout';
export * from './widgets/progress-bar';
export * from './widgets/scroll-view';
export * from './widgets/sprite';
export * from './widgets/text-layout';
export { keepWhole } from './widgets/words';
