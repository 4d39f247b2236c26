import type things from './things.pictures';
import type worn from './worn.pictures';

export interface Covering {
  /** Its picture in the room, where that isn't called as the node is, and in the hand. */
  lying?: keyof typeof things;
  carried?: keyof typeof things;
  worn: keyof typeof worn;
  /** Its middle in the room's drawing. */
  at: readonly [x: number, y: number];
  hint: string;
}

/** By the name of the node, in the order of the hints. */
export const COVERINGS = {
  羽绒服: { worn: '穿着的羽绒服', at: [345, 250], hint: '把墙上橙色的羽绒服拖给她' },
  军大衣: { worn: '穿着的军大衣', at: [742, 276], hint: '把墙上绿色的军大衣拖给她' },
  枕头: { worn: '穿着的枕头', at: [268, 596], hint: '把床上的枕头拖给她' },
  床单: { worn: '穿着的床单', at: [350, 652], hint: '把蓝条纹的床单拖给她' },
  地毯: { worn: '穿着的地毯', at: [404, 1122], hint: '把地上的地毯拖给她' },
  猫窝: { worn: '穿着的猫窝', at: [724, 816], hint: '把小猫的窝拖给她' },
  桌布: { worn: '穿着的桌布', at: [282, 848], hint: '把红格子的桌布拖给她' },
  拖鞋1: { worn: '拖鞋2（穿脚上的）', at: [738, 920], hint: '把地上的兔子拖鞋拖给她' },
  纸箱: { worn: '纸箱帽', at: [712, 548], hint: '把柜子上的纸箱拖给她' },
  窗帘: { worn: '穿着的窗帘', at: [640, 272], hint: '把黄色的窗帘拖给她' },
  窗户薄膜: { worn: '穿着的窗户薄膜', at: [512, 266], hint: '把糊窗户的塑料膜拖给她' },
  棉被node: {
    lying: '棉被1',
    carried: '棉被2',
    worn: '穿着的被子',
    at: [700, 672],
    hint: '向左滑开柜门，把棉被拖给她',
  },
  剪下来的墙皮: { worn: '穿着的墙皮', at: [440, 500], hint: '用剪刀剪开裂的墙，把墙皮拖给她' },
  报纸: { worn: '穿着的报纸', at: [568, 474], hint: '把墙上的报纸拖给她' },
  宠物衣服node: {
    lying: '宠物衣服1',
    carried: '宠物衣服2',
    worn: '穿着的宠物衣服',
    at: [702, 1106],
    hint: '把小猫身上的毛衣拖给她',
  },
  猫毛: {
    worn: '穿着的猫毛',
    at: [564, 1130],
    hint: '脱掉小猫的毛衣，拿锤子哄它睡着，再用剪刀剪下猫毛拖给她',
  },
} satisfies Record<string, Covering>;

export type CoveringName = keyof typeof COVERINGS;
export const COVERING_NAMES = Object.keys(COVERINGS) as CoveringName[];
