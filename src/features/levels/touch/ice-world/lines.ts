import { cheer } from '../../../../people/movements/feelings';
import { line } from '../shared';

export const LINES = [
  line(0, '像！太像了！我年轻时就长这样！', { mood: 'laughing', gesture: cheer }),
  line(0, '给大爷雕个像！先上河里切三块冰！'),
];

/** What the old man says to a tool when it is not its turn. */
export const ADVICE = {
  cut: line(0, '冰还没有呢！先拿切割机在河面划一圈！'),
  chisel: line(0, '圈划好了，先拿凿冰器凿开！'),
  collect: line(0, '冰还漂在河里呢！先把三块都收起来！'),
  frame: line(0, '先立骨架再垒冰，垒完浇水，不然准塌！'),
  stack: line(0, '别急，先把三块冰都垒上去！'),
  water: line(0, '先去冰窟窿打桶水，浇上去冻结实！'),
  hammer: line(0, '冻结实啦！抡锤子，敲个大形！'),
  shovel: line(0, '大形有了，先拿铲子铲！'),
  grind: line(0, '还糙得扎手，先拿打磨机磨！'),
  lights: line(0, '先挂上灯条，亮堂亮堂！'),
  ribbon: line(0, '就差剪彩啦，彩球呢？'),
};
/** After the first block. The others are in the tray already. */
export const FROZEN_OVER = line(0, '冰窟窿冻上了！不怕，还有两块呢！');
export const TOO_LATE = line(0, '冰都垒上了才想起骨架？我这腰悬啦……');

/** Why the statue falls. */
export const COLLAPSES = {
  noFrame: line(0, '里头没搭钢架，塌啦！我的腰！'),
  noWater: line(0, '没浇水冻住，一碰就散！我的腰！'),
};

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
