/** One list of levels is hub and choice of levels, until both are built. */
export { default } from './Levels.scene.ts';
