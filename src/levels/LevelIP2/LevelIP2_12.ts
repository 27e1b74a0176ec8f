import { HiddenCar } from '../LevelIP1/HiddenCar.ts';

export class LevelIP2_12 extends HiddenCar {}
