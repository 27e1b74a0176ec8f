export { selectPlan as default } from './selectPlan.ts';
