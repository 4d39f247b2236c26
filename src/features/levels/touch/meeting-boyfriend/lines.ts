import { type Line, line } from '../shared';

/** By the name of the move that earns each. */
export const HINTS = {
  洗发水: '把洗发水拖到她头上',
  假发: '把挂着的假发拖给她',
  面膜: '把面膜拖到她脸上',
  绳子: '把挂着的跳绳拖给她',
  洗衣服: '向右滑开洗衣机，把她的脏棉袄和脏棉裤拖进去',
  窗帘: '把黄色的窗帘拖给她',
  鸡蛋: '向右滑走窗台上的鸡，把鸡蛋拖给她',
  剪刀: '把剪刀拖给她，剪掉腋毛',
  地上丝袜: '向左滑开柜子，把毛线针拖到地上的毛上，再把织好的丝袜拖给她。最后点门',
};

export const LINES = [
  line(0, '宝贝开门！过个年没见，想死你了！'),
  line(0, '别人过年胖三斤，你怎么还成仙女了！', { mood: 'love' }),
];

const rejection = (words: string) => line(0, words, { mood: 'scared' });

/** What he says to a thing that she should never have used. */
export const SPOILED = {
  丝袜脱: rejection('丝袜套头？大过年的，别打劫我！'),
  脱毛膏: rejection('头发呢？大师，我走错庙门了！'),
  直板夹: rejection('头发都烤糊了！你被雷劈了？'),
};

/** What he says to a step that is missing. What catches the eye first stands first. */
export const MISSING: Record<keyof typeof HINTS, Line> = {
  洗衣服: rejection('阿姨过年好……不好意思，我走错门了！'),
  绳子: rejection('年夜饭还没消化吧？快跳跳绳！'),
  洗发水: rejection('什么味儿？你过年没洗头？'),
  假发: rejection('说好的长头发呢？'),
  鸡蛋: rejection('一脸灰！你刚从灶里爬出来？'),
  面膜: rejection('过年吃了几斤辣椒？快敷面膜！'),
  剪刀: rejection('你胳肢窝里夹着把刷子？'),
  窗帘: rejection('见我就穿运动服？裙子呢？'),
  地上丝袜: rejection('下雪天光着腿？丝袜呢？'),
};

const wish = (words: string) => line(1, words, { mood: 'worried' });

/** What she says she still needs, in the same order. */
export const WISHES: Record<keyof typeof HINTS, Line> = {
  洗衣服: wish('这身脏棉袄怎么见人？快洗了！'),
  绳子: wish('过年胖了二十斤，得跳跳绳！'),
  洗发水: wish('头发都馊了，得好好洗洗！'),
  假发: wish('他就爱长头发，我上哪儿变去？'),
  鸡蛋: wish('一脸灶灰！听说鸡蛋能敷白！'),
  面膜: wish('满脸的痘，快给我敷上！'),
  剪刀: wish('胳肢窝的毛，快给我剪了！'),
  窗帘: wish('还缺条裙子！黄色的最衬我！'),
  地上丝袜: wish('光着腿太冷，织双丝袜吧！'),
};
export const READY = line(1, '美死我了！快给他开门！', { mood: 'happy' });

const wail = (words: string) => line(1, words, { mood: 'crying' });

/** She knows at once that nothing helps any more. */
export const WAILS: Record<keyof typeof SPOILED, Line> = {
  丝袜脱: wail('套头上摘不下来了！没救了，开门认命吧！'),
  脱毛膏: wail('头发掉光了！没救了，开门认命吧！'),
  直板夹: wail('头发烤糊了！没救了，开门认命吧！'),
};
/** Why a wig doesn't help either. */
export const WIGLESS: Partial<typeof WAILS> = {
  脱毛膏: wail('光头太滑，假发戴不住！开门认命吧！'),
  直板夹: wail('头还冒着烟，假发也烤糊了！开门认命吧！'),
};
export const LOST_HINT = '她的头毁了，没救了。点门，再来一次';

/** Why she won't have them anywhere but on her head. */
export const WARNINGS: Record<keyof typeof SPOILED, Line> = {
  丝袜脱: wish('这双全是洞，我要双新的！'),
  脱毛膏: wish('过期三年了！腋毛还是用剪的吧！'),
  直板夹: wish('还冒着烟呢，头发一夹准糊！'),
};
/** The same after the step that has given her something better. */
export const REFUSALS: Partial<Record<keyof typeof SPOILED, [after: string, Line]>> = {
  丝袜脱: ['地上丝袜', wish('这双全是洞，我有新的了！')],
  脱毛膏: ['剪刀', wish('过期三年了！毛都剪了，用不着！')],
};

/** What she says to things that want a swipe first, and to what is behind them. */
export const TIPS = {
  shutMachine: wish('洗衣机门关着呢，往右一拉就开！'),
  openMachine: wish('棉袄棉裤，都扔进去！'),
  washing: wish('洗着呢，别开门！'),
  shutCabinet: wish('柜门关着呢，往左一拉就开！'),
  hen: wish('它蹲着不肯走，往右赶赶！'),
  needles: wish('毛线针有了，毛线呢？我胳肢窝里倒有……'),
  wool: wish('地上的毛正好，快织双丝袜！'),
};
