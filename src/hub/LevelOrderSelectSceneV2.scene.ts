import { selectPlan } from './selectPlan.ts';

export default selectPlan();
