import { dialogue, music, soundBank } from '../../../sound';
import { ALL_LINES } from './hut';

export const sounds = soundBank({
  第二幕背景: music('sad'),
  接生关卡: music('bustle', 2),
  找小孩关卡: music('mystery'),
  '面试，换衣服关卡': music('romantic'),
  ...dialogue(['man', 'woman'], ALL_LINES),
});
