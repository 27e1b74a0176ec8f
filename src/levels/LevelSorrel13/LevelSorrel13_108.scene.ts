import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '别让头发淋湿了！',
  sprite('', 'town', { at: [0, -60] }),
  sprite('rain', 'rain', { at: [0, -30] }),
  sprite('boy', 'boy', { at: [0, -206] }),
  sprite('hair', 'hair', { at: [6, -112], rotation: 9, leastGrip: 60 }),
  inFrame(sprite('cloud1', 'cloud', { at: [-140, 210] }), sprite('cloud2', 'cloud', { at: [130, 190] })),
);

export const texts: LevelTexts = {
  win: '头发收进包里，一滴没湿！',
  over: '乌云说：这发型，我盯上了',
  tips: ['这头发好得有点假，是真的吗？', '把他的假发拖下来收好'],
  share: '发型刚做好，天就下雨了！',
};
