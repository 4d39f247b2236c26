import { screen } from '../../../core/screens';
import { Node } from '../../../engine';
import { Recruits, ZhaoMuGameType } from '../../../rules';
import art from './agency.pictures';
import { Recruit } from './recruit';
import { STAFF } from './staff';
import { worker } from './worker';

/** The job fair of the express station, the fishing business and the sewer. */
export class MeiNvZhaoMu extends Recruit {
  initView(business: ZhaoMuGameType): void {
    this.serve(business, STAFF[business].map(worker));
  }
}

function build(): Node {
  return new Node('meiNvZhaoMu').add(MeiNvZhaoMu).build({
    title: '人才招聘',
    backdrop: art.stage,
    verb: '招募',
    multipliers: Recruits.multipliers(ZhaoMuGameType.KuaiDi),
    terms: ['一个秘书收益x2，两个秘书x4，三个秘书x8', '可以和其她模特累计时间'],
    tag: '招募-AD-美女招募一次',
    reportsVideos: true,
    oncePerVisit: true,
  }).node;
}

export default screen({ build, script: MeiNvZhaoMu });
