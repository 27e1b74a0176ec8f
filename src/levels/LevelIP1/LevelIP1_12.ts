import { HiddenCar } from './HiddenCar.ts';

export class LevelIP1_12 extends HiddenCar {}
