/** The hero looks back: a line for each slide. */
export const FLASHBACK = [
  '三年前，我入赘林家。红毯很长，没有一个人鼓掌。',
  '这三年，地是我拖的，碗是我洗的，饭桌上没有我的椅子。',
  '直到那天，一块我从没见过的金表，从我枕头底下掉了出来。',
  '我被赶出了大门。只有珊珊跟了上来，她说她不冷。',
];

/** What the hero says before a step of the notebook that writes itself, by the step's number. */
export const REPLIES: Record<number, string> = { 2: '这本子会自己...', 4: '村里大家伙都...' };

/** What the notebook writes. */
export const WRITING = {
  2: '会写字。别喊。\n顾嘉，你想回林家吗？\n走正门的那种。',
  4: '都等着看你的笑话。\n那就让他们等着。\n先把屋子收拾了。',
  6: '第一页：扫地出门。\n往后的，你自己写。',
};
