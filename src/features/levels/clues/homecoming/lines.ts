/*
 * Holds the words of the level, spoken and shown. A line names its speaker by number, and the
 * level's speakers and the voices in sounds.ts are listed in that same order, so the three must
 * change together. The keys of THANKS double as the names of the things that can take a note.
 */
import { line, numbered } from '../../shared';

/**
 * Positions in the level's speakers: 1 is the wife there, and the 'dry-woman' voice in sounds.ts.
 */
const [FATHER, WIFE, GRANNY, GIRL, SON] = [0, 1, 2, 3, 4];

export const TITLE = '帮助家人改善生活';

export const LINES = {
  greeting: line(SON, '在外打拼二十年，我发财回来啦！'),
  reply: line(WIFE, '你寄回来的钱，我可一分都没乱花哦！', { mood: 'sly' }),
  farewell: line(WIFE, '钱到手啦，我环游世界去，拜拜！', { mood: 'laughing' }),
};

/** What each target answers, in the order in which they take a note. */
export const THANKS = {
  床: line(GRANNY, '这床软得跟发面馒头似的！', { mood: 'happy' }),
  墙: line(FATHER, '往后打喷嚏，再也不用扶着墙了！', { mood: 'happy' }),
  破窗: line(GRANNY, '喝了二十年西北风，总算戒啦！', { mood: 'happy' }),
  门: line(FATHER, '这门好，不用每天扛着开了！', { mood: 'happy' }),
  爸爸: line(FATHER, '瞧这一身，村长都得给我敬茶！', { mood: 'laughing' }),
  老奶奶: line(GRANNY, '广场舞头一排，归我啦！', { mood: 'laughing' }),
  窝窝头: line(GIRL, '原来饭是不硌牙的呀！', { mood: 'happy' }),
  小女孩: line(GIRL, '你就是照片里的爸爸？别再走啦！', { mood: 'laughing' }),
  厕所: line(FATHER, '这么亮堂，我都舍不得用！', { mood: 'happy' }),
  妈妈: line(WIFE, '才这么点？刚够我再买个包。', { mood: 'smug' }),
  报纸: line(GRANNY, '哎哟，报纸上的画会动了！', { mood: 'happy' }),
};
/**
 * A key added to THANKS widens this type, and the scene then needs an improvement of the same
 * name.
 */
export type Target = keyof typeof THANKS;

export const TIP = '将钱拖到桌子，门，窗户上';

/**
 * Ten places for the money, and last the one person who must not get it.
 */
export const ANSWER = numbered([
  '把钱拖到草席床上',
  '把钱拖到墙的裂缝上',
  '把钱拖到破窗上',
  '把钱拖到门上',
  '把钱给戴草帽的爸爸',
  '把钱给老奶奶',
  '把钱拖到桌上的窝窝头上',
  '把钱给小女孩',
  '把钱拖到当厕所用的木桶上',
  '把钱拖到墙上的报纸上',
  '千万别把钱给穿新衣服的妻子',
]);
