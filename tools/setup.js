// Runs before everything else, on plain Node: tells whoever has too old a one, and installs the packages that a fresh copy
// of the project lacks. So it knows no more of the language than Node.js 12 did.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const read = file => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {});

const needed = read('package.json').engines.node;
const [major, minor] = process.versions.node.split('.').map(Number);
/** "^20.19.0" ends before 21, ">=22.12.0" never. */
const allows = range => {
  const [, least, from] = range.split(/\D+/).map(Number);
  return major === least ? minor >= from : major > least && range.includes('>');
};
if (!needed.split('||').some(allows)) {
  console.error(`Tolvarin needs Node.js ${needed.replace('||', 'or')}, and this is ${process.versions.node}.`);
  process.exit(1);
}

const { packages: there = {} } = read('node_modules/.package-lock.json');
const isMissing = ([path, { optional, version }]) => path && !optional && (there[path] || {}).version !== version;

if (Object.entries(read('package-lock.json').packages || {}).some(isMissing)) {
  console.log('Installing what the game is built with …');
  execSync('npm install --no-audit --no-fund', { stdio: 'inherit' });
}
