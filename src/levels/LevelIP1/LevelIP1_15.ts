import { GoldenCloak } from './GoldenCloak.ts';

export class LevelIP1_15 extends GoldenCloak {}
