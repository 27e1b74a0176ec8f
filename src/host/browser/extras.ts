/** What the hub does without, all in one: a video, a share or a film is then not lost with a request that is. */
export * from './offensive.ts';
export { default as pictures } from './pictures.svg';
export * from './recorder.ts';
export * from './samples.ts';
export * from './share.ts';
export * as vault from './vault.ts';
