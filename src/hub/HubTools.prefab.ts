import { button, type Handler, methodsOf } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { layout } from '../engine/layout.ts';
import { node } from '../engine/plan.ts';
import { ink } from '../panels/pieces.ts';
import type { HubTools } from './HubTools.ts';
import { TTLaunchScene023001 } from './TTLaunchScene023001.ts';

const its = methodsOf<HubTools>();

const tool = (name: string, handler: Handler, text: string) =>
  button(name, handler, { size: [210, 48] }, label('', text, { ...ink, fontSize: 24 }));

export default node(
  'HubTools',
  {},
  layout(
    'tools',
    { at: [0, -540], columns: 3 },
    tool('TestBannerAD', its.test_onClickBanner_, '显示或隐藏广告条'),
    tool('TestClearData', its.test_onClickClearData_, '删除数据'),
    tool('TestAddData', its.test_onClickAddData_, '增加数据'),
  ),
  button('launches', methodsOf<TTLaunchScene023001>().onNodeClickEventHandle, {
    size: [110, 60],
    at: [-260, 540],
    with: () => [new TTLaunchScene023001()],
  }),
);
