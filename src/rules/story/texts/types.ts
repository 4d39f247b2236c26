import type { Mood } from '../../../people/look';

/** Where a chat is played: face to face, in the modern messenger or in the ancient one. */
export type ChatChannel = 'DH' | 'WX' | 'XG';

/** One chat: a person in one channel, or the generals' group. */
export interface ChatPerson {
  id: number;
  /** Title of the chat; in the dialogue box also the name of the portrait. */
  chatPersonName: string;
  type: ChatChannel;
  /** Name of the chat's file of lines, and its key in the chat record. */
  jsonName: string;
  /** Name of the avatar. */
  imgPath: string;
  qunLiaoType: 'single' | 'group';
  /** The story indexes played in this chat; absent for those who only speak in the group. */
  eventIndexStr?: readonly string[];
  /** Scripts that become available by the calendar. No chat has any. */
  dayIndexStr?: readonly string[];
}

/** Text, picture, money transfer, special item, voice. */
export type ContentType = 'word' | 'img' | 'zhuanZhang' | 'TeShuWuPin' | 'SOUND';

/** One line of a chat's file. */
export interface ChatMsg {
  /** The story index of the script that the line belongs to. */
  indexStr: string;
  /** Position in the file, from 0. */
  id: number;
  /** "me", "other", or in a group the `jsonName` of who speaks. */
  speaker: string;
  /** Absent in face-to-face dialogues. */
  contentType?: ContentType;
  /** The text; for a transfer the amount, for a special item the goods id. */
  contentDesc: string;
  /** What follows: an id face to face, a list of ids in a messenger. Absent on a finishing line. */
  next?: number | readonly number[];
  isFinish: boolean;
  /** On a finishing line: the story index that becomes current. */
  unLockJuQingIndex?: string;
  /** Path of the picture, or name of the sound up to the first "|". */
  contentPath?: string;
  /** The game day on which the line opens a conversation. No line has one. */
  dayIndex?: number;
  /** The speaker's face while the line is shown; neutral when absent. */
  mood?: Mood;
}

/** The words of a main task. */
export interface TaskText {
  /** Title of the chapter. */
  TaskTittle: string;
  /** Where to go and what to do, the steps joined by "/". */
  TaskDesc: string;
}

/** A chapter of the notebook. */
export interface Chapter {
  /** From 1. */
  index: number;
  /** The index, a blank and the title. */
  nameStr: string;
  desc: string;
}
