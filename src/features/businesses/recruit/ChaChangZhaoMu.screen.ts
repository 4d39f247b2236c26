import { screen } from '../../../core/screens';
import { Node } from '../../../engine';
import { Recruits } from '../../../rules';
import { Recruit } from './recruit';
import { STAFF } from './staff';
import art from './terraces.pictures';
import { worker } from './worker';

function build(): Node {
  const script = new Node('chaChangZhaoMu').add(Recruit).build({
    title: '人才招聘',
    backdrop: art.terraces,
    verb: '招募',
    multipliers: Recruits.multipliers('ChaChang'),
    terms: ['一个茶农收益x2，两个茶农x4，三个茶农x8', '可以和其她茶农累计时间'],
    tag: '茶场招募-AD-茶场招募一次',
  });
  script.serve('ChaChang', STAFF.ChaChang.map(worker));
  return script.node;
}

export default screen({ build, script: Recruit });
