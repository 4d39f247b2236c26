// What the wife takes off and hands over is taken like any other reward.
export { default } from './GetAward.screen';
