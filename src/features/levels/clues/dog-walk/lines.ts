/*
 * Holds what is said in the duel: the opening, the two closing lines and five questions. `excuse`
 * joins the owner's words to the player's possible replies, and `retort` and `blunder` mark each
 * reply right or wrong along with its mood and gesture.
 */
import { point } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
import { line } from '../../shared';
import type { Question, Reply } from '../shared/quiz-level';

/**
 * These follow the order of the level's `speakers`: owner first, player second.
 */
const [OWNER, PLAYER] = [0, 1];

/**
 * The same string serves as the reply's text and as the spoken line, so the two cannot drift
 * apart.
 */
const retort = (str: string): Reply => ({
  str,
  line: line(PLAYER, str, { mood: 'determined', gesture: point }),
  isCorrect: true,
});

const blunder = (str: string): Reply => ({
  str,
  line: line(PLAYER, str, { mood: 'worried', gesture: fidget }),
  isCorrect: false,
});

const excuse = (words: string, ...answerArray: Reply[]): Question => ({
  npcAsk: line(OWNER, words, { mood: 'cross', gesture: scold }),
  answerArray,
});

export const OPENING = line(PLAYER, '大姐，遛狗请牵绳，孩子都吓哭了！', { gesture: point });
export const VICTORY = line(OWNER, '牵就牵！有本事你给它套上！', { mood: 'crying' });
export const CLOSING = line(PLAYER, '这下好了，改成狗遛您了！', { mood: 'laughing' });

/**
 * Each question has three replies, one of them right. The length of this list also sets the lives
 * on both sides. `OWNERS_LOSSES` has five entries to match, so a sixth question would need a sixth
 * loss to show.
 */
export const QUESTIONS = [
  excuse(
    '怕什么，我家宝贝不咬人！',
    blunder('那我摸一下试试？'),
    retort('它给您写保证书了？'),
    blunder('不咬人就好，打扰了。'),
  ),
  excuse(
    '它可不是狗，是我亲儿子！',
    retort('那您更该教教它规矩！'),
    blunder('令郎长得真精神。'),
    blunder('它上几年级啦？'),
  ),
  excuse(
    '拴上绳子，它多不自由！',
    blunder('也对，自由最重要。'),
    blunder('那把我拴上吧。'),
    retort('它自由了，全小区坐牢？'),
  ),
  excuse(
    '我这狗八万八，你赔得起吗？',
    blunder('能分期付款吗？'),
    retort('八万八，配不起八块的绳？'),
    blunder('赔不起，我绕着走。'),
  ),
  excuse(
    '嫌狗吓人，你们别出门啊！',
    blunder('好的，我们这就回家。'),
    blunder('那我们半夜再来。'),
    retort('公园写您家房本上了？'),
  ),
];
