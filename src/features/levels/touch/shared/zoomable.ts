import { Node } from '../../../../engine';
import { mapView } from '../../../../kit/map/map-view';

/**
 * The root of a scene that can be zoomed. The window has the map's own size: the map lies still until
 * it is zoomed.
 */
export const zoomable = (map: Node): Node =>
  new Node('layerNode').addChildren(mapView(map, { width: map.width, height: map.height }).window);

/** Keeps fingers off what a last picture on the map covers. They still pan and zoom the map. */
export function covering<N extends Node>(picture: N): N {
  picture.onTouch('start', () => {});
  return picture;
}
