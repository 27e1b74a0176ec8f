// Runs before everything else, on plain Node: installs the packages that a fresh copy of the project lacks.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const packages = file => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});
const there = packages('node_modules/.package-lock.json');
const isMissing = ([path, { optional, version }]) => path && !optional && there[path]?.version !== version;

if (Object.entries(packages('package-lock.json')).some(isMissing)) {
  console.log('Installing what the game is built with …');
  execSync('npm install --no-audit --no-fund', { stdio: 'inherit' });
}
