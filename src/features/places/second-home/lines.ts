import { type Line, line } from '../../../kit/clues/speech';
import type { Mood } from '../../../people/look';
import type { LookName } from './looks';

// The bubbles: hero, wife, son; and the same two while the boy cries, and while she is ill.
const he = (str: string, mood?: Mood): Line => line(0, str, mood && { mood });
const she = (str: string, mood?: Mood): Line => line(1, str, mood && { mood });
const boy = (str: string, mood?: Mood): Line => line(2, str, mood && { mood });
const cryingBoy = (str: string): Line => line(3, str);
const illWife = (str: string): Line => line(4, str);

export const SPEAKERS = ['man', 'woman', 'child', 'child', 'woman'] as const;

/** What they say when they are tapped, in turn. */
export const SMALL_TALK: Record<LookName, readonly Line[]> = {
  motherGone: [he('卫卫不哭，爸爸去把妈妈找回来。'), cryingBoy('妈妈说去去就回，我都数到一百了……')],
  searching: [he('千万别刮那道裂缝……水果刀呢？')],
  alone: [he('这么大的房子，吃泡面都有回声。'), he('照片粘好了，就差照片里的人。')],
  wifeFrozen: [he('撑住，我去摘雪莲花！'), illWife('我……不冷……')],
  wifeWell: [he('家里有个人说话，炉子都旺了。'), she('看什么？我又不会化。')],
  reunited: [
    he('到齐了，一个不少。'),
    she('小点声。他攥着我袖子，还不敢松。'),
    boy('爸爸，堵车堵完啦？'),
  ],
  toyBroken: [
    he('爸爸修。爸爸连下水道都修得好。', 'worried'),
    she('胶水买三瓶。更碎的我都粘过。', 'worried'),
    boy('它只是睡着了，对不对？', 'crying'),
  ],
  wifeRemembered: [
    he('她什么都没拿，就带走了坐垫。', 'sad'),
    she('我不冷。', 'sad'),
    boy('妈妈说去去就回。我又从一开始数了。', 'sad'),
  ],
  allAtHome: [
    he('背心还在，老婆还在，儿子还重了三斤。', 'happy'),
    she('大衣、坐垫、你。三层，够了。', 'happy'),
    boy('妈妈粘的挖机，还多出来一块！', 'laughing'),
    he('我往记事本上写了句“别喊”。当年的我，该看见了。', 'smug'),
    he('今晚吃饺子，多煮两碗。', 'sad'),
    she('我爸？在部落腌咸菜，先腌三十年。', 'smug'),
    boy('舅舅赔我挖机，两块钱，不用找了！', 'laughing'),
  ],
};

/** Once she is back, before anybody is tapped. */
export const HOMECOMING = [
  he('玉玺一盖，冰全化了。还冷不冷？', 'worried'),
  she('我不冷。……这回是真的。', 'happy'),
  boy('妈妈！这回我才数到九十九！', 'laughing'),
  she('那把王座呢？', 'smug'),
  he('搬来摆饭桌边了。这回，有我的椅子。', 'happy'),
  she('今晚看星星吧。可惜这儿房顶不漏。', 'smug'),
  he('我去捅一个。', 'happy'),
];

export const ALL_LINES: readonly Line[] = [...Object.values(SMALL_TALK).flat(), ...HOMECOMING];
