const steps = (...lines: string[]) => lines.map((line, index) => `${index + 1}.${line}`).join('\n');

/** How each scene with a hint button is solved, by the button's `tipIndex`. */
export const WALKTHROUGHS: readonly string[] = [
  // First scene
  `第一幕
${steps(
  '把四个人的头像拖到对应的人影上',
  '点击岳母手里的手机，再点放大的手机',
  '点击顾嘉缠着绷带的脚',
  '点击林珊哭泣的脸',
  '剪刀出现后，点击林家儿子手里的剪刀',
)}
第二幕
${steps(
  '把林家儿媳的头像拖到人影上',
  '点击顾嘉身上的破背心',
  '点击林珊哭泣的脸',
  '点击林家儿媳得意的脸',
)}`,
  // Home: the birth
  `按顺序把工具拖到帘子上
药水→剪刀→药水→纱布→包被`,
  // Home: the lost child
  steps(
    '拉开抽屉，点击里面的信件',
    '点击地上的鞋印',
    '点击宝宝换下的衣服',
    '翻出“晕的快”，点击放大的药包',
    '点击桌上的硬币',
  ),
  // Clothes
  `依次选择
第一套：右边
第二套：左边
第三套：穿`,
  // Interview
  `依次选择这样开头的回答
${steps(
  '你的眼镜……',
  '我缺的不是……',
  '工资随你……',
  '加班的时候……',
  '别人看简历……',
  '公司很大……',
  '从今天起……',
)}`,
  // Comeback
  `第一幕
${steps(
  '把儿子和岳父的头像拖到对应的人影上',
  '点击林家的门牌',
  '点击顾嘉手里的玉佩',
  '点击儿子伸出的手',
  '点击岳母的脸',
)}
第二幕
${steps('把顾嘉手里的照片拖给林珊，再点撕碎的照片', '点击儿子哭泣的脸', '点击林珊腰间的玉佩')}`,
  // The wife's parting blow
  steps('点击岳父的脸', '点击岳母的脸', '点击林珊的衣服', '点击出现的完整玉佩'),
  // The true identity
  steps('把三个人的头像拖到对应的人影上', '点击顾嘉的脸', '点击村长的脸', '点击出现的完整玉佩'),
  // The jade map
  steps('向下滑动果盘下的抽屉，找到水果刀', '把水果刀拖到墙上的裂纹处', '点击墙里的藏宝图'),
  // Father and son
  steps('点击林珊', '点击小男孩', '把出现的挖掘机拖给小男孩'),
  // Looking for Chu Feng
  steps(
    '点击楚靓的脸',
    '点击杂乱的茶地',
    '点击林家腰牌，再点放大的腰牌',
    '点击地上的纸张，再点放大的纸条',
  ),
  // Caught in the act
  steps('点击信封，再点放大的信纸', '点击储君夫人的脸', '点击将军的手'),
  // The fallen come home
  steps('秦字帅旗', '冼英的脸', '红玉的脸', '男主的脸'),
  // The crown prince's seat
  steps('点击坏掉的挖掘机', '在顾嘉的腰间向上滑动，再点放大的五符', '点击炼丹炉'),
  // The palace gate
  steps('点击林珊的脸', '点击木兰女将', '点击男主的武器'),
  // The son comes back
  steps('点击顾卫肩上的手', '点击王后的脸', '点击顾卫的脸'),
  // Disguise
  steps('把头发拖到头上', '把肌肉衣拖到身上', '把领带拖到脖子上', '把眼镜拖到脸上'),
];
