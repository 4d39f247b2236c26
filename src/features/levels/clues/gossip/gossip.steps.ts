/*
 * Answers the whole quiz correctly; RETORTS must keep the order and wording of QUESTIONS.
 */
import type { Player } from '../../../../../tests/player';
import { reply } from '../shared/quiz.steps';

export const RETORTS = [
  '您要给我补差价吗',
  '您儿子四十了吧',
  '您的花袄更花哨',
  '那是公交车司机',
  '学会了不管闲事',
  '哪套写了您的名',
  '来村口接您的班',
  '为我好就转账吧',
];

export const silenceGossip = (player: Player) => reply(player, ...RETORTS);
