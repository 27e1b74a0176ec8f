import type { Plan } from './engine/plan.ts';
import { openScene, scenes } from './engine/scenes.ts';
import { openView } from './engine/view/view.ts';

openView(document.querySelector('canvas')!);

const plans = import.meta.glob<{ default: Plan }>(['./**/*.scene.ts', './**/*.prefab.ts']);
scenes.fetch = async name => {
  const path = Object.keys(plans).find(path => path.split('/').pop()!.split('.')[0] === name);
  if (!path) throw new Error(`There is no scene "${name}"`);
  const { default: plan } = await plans[path]();
  return () => plan({});
};
openScene(new URLSearchParams(location.search).get('scene') ?? 'Try', error => error && console.error(error.message));
