import { line } from '../shared';

export const OPENING = line(0, '十道门算什么？今天我非走进你心里！');

/** The doors from the front to the back: the thing that opens each, its colour and its sign. */
export const LOCKS = [
  {
    item: '钥匙',
    colour: 0xd89c64,
    sign: '请插钥匙',
    hint: '把门垫下的钥匙拖到门上',
    says: line(0, '钥匙藏门垫，全国都一样。', { mood: 'smug' }),
  },
  {
    item: '手机',
    colour: 0x78d0a0,
    sign: '扫码开门',
    hint: '把柜子上的手机拖到门上扫码',
    says: line(0, '开个门还得先看广告？', { mood: 'tired' }),
  },
  {
    item: '小狗',
    colour: 0x88bcf4,
    sign: '只认狗狗眼',
    hint: '把小狗拖到门上，让它看镜头',
    says: line(0, '原来我的地位还不如它。', { mood: 'sad' }),
  },
  {
    item: '蜜蜂',
    colour: 0xf8a0bc,
    sign: '厚嘴唇请进',
    hint: '把花上的蜜蜂拖到男生嘴上',
    says: line(0, '唔……纯天然，不打针。', { mood: 'crying' }),
  },
  {
    item: '高跷',
    colour: 0xf8dc70,
    sign: '两米以下免进',
    hint: '把墙边的高跷拖给男生',
    says: line(0, '净身高，绝对没垫！', { mood: 'sly' }),
  },
  {
    item: '拳套',
    colour: 0xa8b0c4,
    sign: '一拳999分',
    hint: '把墙上的拳套拖给男生',
    says: line(0, '这一拳，攒了二十五年！', { mood: 'determined' }),
  },
  {
    item: '手机3',
    colour: 0xc0a0ec,
    sign: '本人刷脸',
    hint: '把手机拖给女生自拍，再把自拍拖到门上',
    says: line(0, '美颜开成这样也认得出？', { mood: 'shocked' }),
  },
  {
    item: '收音机',
    colour: 0x68d4d8,
    sign: '听本人声音',
    hint: '把话筒拖给女生，再把录好音的收音机拖到门上',
    says: line(0, '骂我的也算数！', { mood: 'laughing', delayTime: 2 }),
  },
  {
    item: '身份证',
    colour: 0xf8a868,
    sign: '密码是我生日',
    hint: '向下滑开抽屉，把身份证拖到门上',
    says: line(0, '我当然记得，就是核对一下。', { mood: 'worried' }),
  },
  {
    item: '上划男生的脚',
    colour: 0xf46c7c,
    sign: '就差临门一脚',
    hint: '在男生的脚上向上滑，踢开最后一道门',
    says: line(0, '宝贝，我来啦！', { mood: 'love', delayTime: 2 }),
  },
] as const;

export type Item = (typeof LOCKS)[number]['item'];
