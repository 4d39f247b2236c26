import { Node } from '../../../../engine';
import { mapView } from '../../../../kit/map/map-view';

/**
 * The root of a scene that can be zoomed. The window has the map's own size: the map lies still until
 * it is zoomed.
 */
export const zoomable = (map: Node): Node =>
  new Node('layerNode').addChildren(mapView(map, { width: map.width, height: map.height }).window);
