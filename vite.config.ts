import { defineConfig } from 'vite';
import { parts } from './tools/parts.ts';
import { pictures } from './tools/pictures.ts';

export default defineConfig({ plugins: [pictures(), parts()] });
