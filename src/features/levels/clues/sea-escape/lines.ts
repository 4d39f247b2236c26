import { line, narration } from '../shared';

export const ON_THE_CLIFF = {
  hand: narration('左手举着自拍杆，眼里只有镜头：“再往外一点，就一点点！”'),
  slippers: narration('拖鞋配青苔，比溜冰场还滑。'),
  sign: narration('牌子上写着“危险止步”，她嫌挡镜头，给推歪了。'),
};

export const ON_THE_LEDGE = {
  reef: narration('正下方全是礁石！只有远处那片深蓝的海水够深。'),
  ledge: narration('落脚的石头裂了缝，可撑不了多久。'),
  sand: narration('头顶的沙土一碰就塌，根本抓不住。'),
};

export const CHOICE = { btnArray: ['原地等待', '攀爬求生'] };

export const ON_THE_ISLAND = {
  leg: narration('腿磕肿了，游回去是别想了。'),
  phone: narration('手机喝饱了海水，现在归螃蟹所有。'),
  box: { ...narration('漂来一只救生箱，里面有把信号枪！只有一发，等有船再用。'), delayTime: 4 },
  bottle: narration('最后一滴淡水，刚才被她拿去洗刘海了。'),
  shark: narration('有位食客绕着小岛，已经排了半天队。'),
};

export const ABOARD = [
  line(0, '得救了！再也不在悬崖边自拍了！', { delayTime: 2, mood: 'laughing' }),
  line(1, '坐稳，回家！', { delayTime: 1, mood: 'happy' }),
];
