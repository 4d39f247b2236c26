import { cheer } from '../../../../people/movements/feelings';
import { line } from '../shared';

export const LINES = [
  line(0, '像！太像了！我年轻时就长这样！', { mood: 'laughing', gesture: cheer }),
  line(0, '给大爷雕个像！先上河里切三块冰！'),
];

export const HINTS = [
  '把切割机拖到河面的虚线圈上',
  '把凿冰器拖到切开的冰面上',
  '点击三块冰，收进道具栏',
  '把棉衣拖给发抖的大爷',
  '垒冰之前，先把钢架拖到底座上',
  '把三块冰依次拖到底座上',
  '用水桶在冰窟窿里打水，冰垒好后、动锤之前泼上去',
  '把锤子拖到冰块上，敲出大形',
  '把铲子拖到冰雕上，铲出模样',
  '把打磨机拖到冰雕上',
  '把灯条拖到冰雕上',
  '把彩球拖到冰雕上，剪彩',
];

/** The hint that each tool earns. */
export const TOOL_HINTS = {
  切割机: 0,
  凿冰器: 1,
  棉衣: 3,
  钢架: 4,
  冰块: 5,
  水桶: 6,
  锤子: 7,
  铲子: 8,
  打磨机: 9,
  灯条: 10,
  彩球: 11,
};
export type Tool = keyof typeof TOOL_HINTS;
export const TOOLS = Object.keys(TOOL_HINTS) as Tool[];
export const HARVEST_HINT = 2;
