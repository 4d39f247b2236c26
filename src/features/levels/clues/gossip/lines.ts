/*
 * Holds the script of the quiz as data. Each question pairs a jibe by the gossip with three
 * replies, of which one is a retort and two are blunders; the helpers fix mood, gesture and
 * timing, so that the table carries words alone. The level, the hints and the voices are all drawn
 * from this one list.
 */
import { point, talk } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
import { line } from '../../shared';
import type { Question, Reply } from '../shared/quiz-level';

/**
 * Positions in the level's speakers list, gossip first. The voices in the sound bank are listed in
 * the same order, so the three must change together.
 */
const [GOSSIP, GIRL] = [0, 1];

/**
 * The first text is the short one on the reply, the second is what she says aloud. The
 * play-throughs pick replies by the short text.
 */
const retort = (str: string, dialog: string): Reply => ({
  str,
  line: line(GIRL, dialog, { delayTime: 4, mood: 'smug', gesture: point }),
  isCorrect: true,
});

/**
 * Differs from a retort in more than the flag: she speaks with a worried look and a fidget, for 3
 * instead of 4.
 */
const blunder = (str: string, dialog: string): Reply => ({
  str,
  line: line(GIRL, dialog, { delayTime: 3, mood: 'worried', gesture: fidget }),
  isCorrect: false,
});

/** She gets louder as her questions get ruder. */
const jibe = (words: string, isRude: boolean, ...answerArray: Reply[]): Question => ({
  npcAsk: line(GOSSIP, words, {
    delayTime: isRude ? 7 : 6,
    mood: isRude ? 'cross' : 'sly',
    gesture: isRude ? scold : talk,
  }),
  answerArray,
});

/**
 * The first four jibes are sly and the last four rude. The place of the right reply shifts from
 * question to question, so a player cannot win by tapping the same spot. Adding a question also
 * calls for another entry among the gossip's losses, or its retort would cost her nothing.
 */
export const QUESTIONS = [
  jibe(
    '哟，小芳回来啦？在城里一个月挣多少钱呀？',
    false,
    blunder('不多，也就三千', '不多，也就三千……您可别往外说。'),
    retort('您要给我补差价吗', '问这么细，您是打算给我补差价吗？'),
    blunder('给您看工资条', '工资条在这儿，您……怎么还拍照啊？'),
  ),
  jibe(
    '都二十八了还没对象，是不是没人要啊？',
    false,
    retort('您儿子四十了吧', '我不急，您家四十岁的大宝还排我前头呢！'),
    blunder('是我不够好', '可能……真的是我不够好吧。'),
    blunder('您给介绍一个', '那您给介绍一个？啊，就您家大宝？'),
  ),
  jibe(
    '穿得这么花哨，在外头干的啥工作哟？',
    false,
    blunder('我这就回去换', '您别说了，我这就回去换。'),
    blunder('这个不方便说', '这个嘛……不太方便说。'),
    retort('您的花袄更花哨', '哪有您的花袄花哨呀，全村的蜜蜂都跟着您上班！'),
  ),
  jibe(
    '刚才有个男的开车送你，我可全看见了！',
    false,
    blunder('您千万别声张', '嘘！您可千万别声张！'),
    retort('那是公交车司机', '那是公交车！他一天送八百个，您记得过来吗？'),
    blunder('只是普通朋友', '没有没有，我们只是普通朋友……'),
  ),
  jibe(
    '女孩子读那么多书，有啥用啊？',
    true,
    blunder('好像是没啥用', '这么一说，好像是没啥用……'),
    blunder('给您背首诗吧', '我给您背首诗吧。鹅，鹅，鹅……'),
    retort('学会了不管闲事', '用处可大了，第一课就教人别管闲事！'),
  ),
  jibe(
    '我侄子都买三套房了，你买了几套啊？',
    true,
    retort('哪套写了您的名', '真厉害！那哪一套写的是您的名字呀？'),
    blunder('我还在租房', '我还在租房，跟五个人合租……'),
    blunder('我买了四件套', '我买了四件套……纯棉的。'),
  ),
  jibe(
    '不生孩子，等你老了可咋办哟！',
    true,
    blunder('明年就生', '生生生，我明年就生还不行吗？'),
    retort('来村口接您的班', '好办，搬个板凳来村口，接您的班！'),
    blunder('我也愁得慌', '别提了，我也愁得睡不着。'),
  ),
  jibe(
    '你这丫头！婶说这些，还不都是为你好！',
    true,
    blunder('谢谢婶，我改', '谢谢婶，我一定改。'),
    blunder('您说得都对', '对对对，您说得都对。'),
    retort('为我好就转账吧', '真为我好就转五万吧，收款码我都带来了！'),
  ),
];
