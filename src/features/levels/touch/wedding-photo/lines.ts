import { line, type Steps } from '../shared';

/** The bubbles: best man, bride, groom, bridesmaid. */
export const STEPS = {
  拉拉链: { hint: '向上滑动，拉好伴郎的裤链', line: line(0, '本命年，我妈让露一点红。') },
  伴郎的手: { hint: '向下滑动伴郎的手，别乱指', line: line(0, '我就指一下，那边开席了！') },
  伴郎的身体: { hint: '向上滑动伴郎的肚子，让他站直', line: line(0, '随了两千，腰直不起来。') },
  新郎胸花: { hint: '把伴郎的胸花拖给新郎', line: line(0, '我就戴一会儿，过过瘾。') },
  伴郎的脸: { hint: '连点两下伴郎的鬼脸', line: line(0, '没做鬼脸，我就长这样！') },
  剃须刀: { hint: '把伴郎口袋里的剃须刀拖到新娘腋下', line: line(1, '那是保暖用的！') },
  腋毛: { hint: '把地上的毛拖到新郎头上', line: line(2, '老婆给的，就是暖和。') },
  花束: { hint: '把拱门旁的花束拖到新娘手里', line: line(1, '大葱怎么了，晚上还能吃。') },
  手套: { hint: '把新娘的白手套拖到她腿上', line: line(1, '这是毛裤，纯天然的。') },
  头纱: { hint: '把伴娘的头纱拖到新娘头上', line: line(3, '我还以为是防蚊子的呢。') },
  伴娘的手: { hint: '向下滑动伴娘自拍的手', line: line(3, '等等，我就差九张图了！') },
  伴娘的眼睛: { hint: '向右滑动伴娘的脸，叫她睁眼', line: line(3, '凌晨三点化的妆，谁不困？') },
  新郎: {
    hint: '其他都改好后，把新郎拖到新娘身上换位置',
    line: line(1, '站哪边都行，家里我说了算！'),
  },
} satisfies Steps;
