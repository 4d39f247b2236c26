import type { Picture } from '../../../engine';
import art from './pictures';

/** How a messenger looks. */
export interface Theme {
  /** The title of its list. */
  name: string;
  /** Whether people wear their ancient clothes. */
  isAncient: boolean;
  header: number;
  /** Along the lower edge of the header. */
  border?: Picture;
  wall: number;
  wallpaper: Picture;
  wallpaperInk: number;
  /** The partner's bubbles, the rows of the list and the answer bar. */
  paper: number;
  /** The player's bubbles and answers. */
  accent: number;
  ink: number;
  faintInk: number;
  /** Under the title while the partner writes. */
  writing: string;
}

export const THEMES = {
  WX: {
    name: '消息',
    isAncient: false,
    header: 0x3a6fd0,
    wall: 0xe3ecf8,
    wallpaper: art.doodles,
    wallpaperInk: 0xd2dff2,
    paper: 0xffffff,
    accent: 0x3d7be6,
    ink: 0x262c3c,
    faintInk: 0x707c94,
    writing: '对方正在输入……',
  },
  XG: {
    name: '飞鸽传书',
    isAncient: true,
    header: 0x8e2f2a,
    border: art.fret,
    wall: 0xecd9b2,
    wallpaper: art.clouds,
    wallpaperInk: 0xe0c898,
    paper: 0xfffaec,
    accent: 0xb5443a,
    ink: 0x3e2618,
    faintInk: 0x8a6a48,
    writing: '鸽子正在路上……',
  },
  RJB: {
    name: '惭悔录',
    isAncient: false,
    header: 0x6b4a34,
    wall: 0xf6edd8,
    wallpaper: art.ruled,
    wallpaperInk: 0xe2d4b4,
    paper: 0xffffff,
    accent: 0x5b7a8c,
    ink: 0x3e2618,
    faintInk: 0x8a6a48,
    writing: '',
  },
} satisfies Record<string, Theme>;
