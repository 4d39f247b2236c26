/** What 林珊 says to a first win, to a win that was had before, and to a failure. */
export const PRAISE = [
  '老公，你真是越来越聪明了！',
  '我就知道你一定行！',
  '这脑子，当总裁绰绰有余！',
  '看以后谁还敢说你笨！',
  '今晚给你加个鸡腿！',
  '这么难都被你想到啦！',
];

export const PRAISE_AGAIN = ['温故知新，还是这么厉害！', '闭着眼都会了吧？'];

export const COMFORT = [
  '没事，咱们再来一次！',
  '就差一点点了，别灰心。',
  '换个思路试试看？',
  '摔倒了，爬起来就是啦。',
];
