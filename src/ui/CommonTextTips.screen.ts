import { Common5 } from '../core/common5';
import { screen } from '../core/screens';
import { Component, Node } from '../engine';

/**
 * The floating tip, for callers that open it by its screen type. `PrefabManage.showTextTips` shows
 * the same tip without loading anything.
 */
class CommonTextTips extends Component {
  initView(text: string): void {
    // Tips lie on the canvas, where they make room for each other.
    Common5.showTips_custom(text);
    this.node.destroy();
  }
}

export default screen({
  build: () => new Node('commonTextTips').with(CommonTextTips),
  script: CommonTextTips,
});
