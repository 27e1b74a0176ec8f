import { readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';

const folder = resolve(import.meta.dirname, '../../levels');

/** The names of all levels, also of those that no chapter has. */
export const everyLevel = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith('.scene.ts'))
  .map(file => basename(file, '.scene.ts'))
  .sort();
