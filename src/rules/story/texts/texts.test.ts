import { describe, expect, it } from 'vitest';
import { MainTaskIdEnum, type TaskName } from '../task-ids';
import { CHAPTERS } from './chapters';
import { CHAT_FILES } from './chats';
import { CHAT_PERSONS } from './persons';
import { SCREENPLAY } from './screenplay';
import { TASK_TEXTS } from './tasks';

/** Lengths in characters: of any line, and of what an answer button shows uncut. */
const LONGEST_LINE = 47;
const LONGEST_ANSWER = 11;

const outside = (value: number, least: number, most: number) => value < least || value > most;
const chatOf = (index: string) => CHAT_PERSONS.find((chat) => chat.eventIndexStr?.includes(index));
const scriptLines = (index: string) =>
  Object.values(CHAT_FILES).flatMap((file) => file.filter((line) => line.indexStr === index));

describe('the screenplay', () => {
  it('has one script for each index that a chat lists', () => {
    const listed = CHAT_PERSONS.flatMap((chat) => chat.eventIndexStr ?? []);
    expect(SCREENPLAY.map(({ index }) => index).sort()).toEqual(listed.sort());
    expect(new Set(listed).size).toBe(listed.length);
  });

  it('leads only to the conversation that is written next', () => {
    const jumps = SCREENPLAY.filter(({ next }, n) => next && next !== SCREENPLAY[n + 1]?.index);
    expect(jumps.map(({ index }) => index)).toEqual([]);
  });

  it('keeps scripts, lines and answers to their lengths', () => {
    const faults = SCREENPLAY.flatMap(({ index, lines }) => {
      const longestAnswer = chatOf(index)?.type === 'DH' ? LONGEST_LINE : LONGEST_ANSWER;
      const wrong = lines
        .filter(({ who, text }) =>
          outside(text.length, 1, who === 'me' ? longestAnswer : LONGEST_LINE),
        )
        .map(({ text }) => `${index}: ${text.length} characters in "${text}"`);
      return outside(lines.length, 2, 14) ? [`${index}: ${lines.length} lines`, ...wrong] : wrong;
    });
    expect(faults).toEqual([]);
  });

  it('lets nobody speak in the chat of somebody else', () => {
    const strangers = SCREENPLAY.flatMap(({ index, lines }) => {
      const chat = chatOf(index);
      if (chat?.qunLiaoType === 'group') return [];
      return lines
        .filter(({ who }) => who !== 'me' && `${chat?.type}_${who}` !== chat?.jsonName)
        .map(({ who }) => `${index}: ${who}`);
    });
    expect(strangers).toEqual([]);
  });

  it('lets nobody speak in the group while asleep, captured or fallen', () => {
    const speaksIn = (who: string) =>
      SCREENPLAY.filter(
        ({ index, lines }) => index.startsWith('XG_QL') && lines.some((line) => line.who === who),
      ).map(({ index }) => Number(index.slice('XG_QL'.length)));
    const present: [string, number, number][] = [
      ['XianYing', 1, 8],
      ['HongYu', 3, 8],
      ['FuHao', 7, 13],
      ['CunZhang', 7, 13],
      ['MiaoZhen', 8, 13],
      ['MuLan', 9, 13],
    ];
    for (const [who, first, last] of present) {
      expect(
        speaksIn(who).filter((number) => outside(number, first, last)),
        who,
      ).toEqual([]);
    }
  });
});

describe('the chat files', () => {
  it('keep the order of the messenger', () => {
    expect(Object.keys(CHAT_FILES).join(' ')).toBe(
      'DH_LinShan DH_ChuLiang WX_LinXie WX_ChuYao WX_LiNa WX_CunZhang WX_ChuLiang DH_ChuLi ' +
        'WX_LinShan XG_LinXie XG_LinShan XG_ChuLiang XG_CunZhang XG_NvJiang XG_ChuLi XG_LinBa',
    );
  });

  it('have every line of the screenplay once', () => {
    for (const { index, lines } of SCREENPLAY) {
      const texts = scriptLines(index).map(({ contentDesc }) => contentDesc);
      expect(texts, index).toEqual(lines.map(({ text }) => text));
    }
  });

  it('number their lines by position and chain each script to one finishing line', () => {
    for (const [name, file] of Object.entries(CHAT_FILES)) {
      const faceToFace = name.startsWith('DH_');
      file.forEach((line, id) => {
        const where = `${name}, line ${id}`;
        const last = file[id + 1]?.indexStr !== line.indexStr;
        expect([line.id, line.isFinish], where).toEqual([id, last]);
        expect(line.next, where).toEqual(last ? undefined : faceToFace ? id + 1 : [id + 1]);
        expect('contentType' in line, where).toBe(!faceToFace);
        if (!last) expect(line.unLockJuQingIndex, where).toBeUndefined();
      });
    }
  });

  it('name the speakers of the group, all ten of them', () => {
    const speakers = new Set(CHAT_FILES.XG_NvJiang?.map(({ speaker }) => speaker));
    const members = CHAT_PERSONS.filter(({ id }) => id >= 12 && id <= 21 && id !== 14);
    expect(speakers).toEqual(new Set(['me', ...members.map(({ jsonName }) => jsonName)]));
  });

  it('ask for the transfer as the third answer of the first ancient chat', () => {
    const lines = scriptLines('XG_1');
    expect(lines.map(({ speaker }) => speaker).join(' ')).toBe(
      'other other me me other other me other',
    );
    expect(lines[6]).toMatchObject({ contentType: 'zhuanZhang', contentDesc: '5000' });
  });
});

describe('tasks and chapters', () => {
  it('have a text for each task, in the chapters of the notebook', () => {
    const names = Object.keys(MainTaskIdEnum).filter((name) => !/^(MainTask_)?\d/.test(name));
    const ids = names.map((name) => MainTaskIdEnum[name as TaskName]).filter(Boolean);
    expect(Object.keys(TASK_TEXTS).map(Number)).toEqual(ids);
    const titles = new Set(Object.values(TASK_TEXTS).map((task) => task.TaskTittle));
    expect(titles.size).toBe(CHAPTERS.length);
  });

  it('have synopses of 15 to 40 characters', () => {
    expect(CHAPTERS.filter(({ desc }) => outside(desc.length, 15, 40))).toEqual([]);
  });
});
