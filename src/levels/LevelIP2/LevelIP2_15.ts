import { GoldenCloak } from '../LevelIP1/GoldenCloak.ts';

export class LevelIP2_15 extends GoldenCloak {}
