import { ProductConfig } from '../core/ProductConfig.ts';
import { race } from '../engine/race.ts';
import { type Answer, Shelf } from '../engine/shelf.ts';
import { host, isWeChatForm } from '../host/host.ts';

/** The first version of the host's interface that can load packages. */
const FIRST_ABLE = 20100;

/** Seconds before each further try. After the last one the package is given up, until somebody asks again. */
const PAUSES = [1, 2, 4, 8];

const load = (name: string) =>
  new Promise<string>((resolve, reject) => {
    console.log('load subpackage', name);
    host.loadPackage(name, { success: () => resolve(name), fail: ({ errMsg }) => reject(new Error(errMsg)) });
  });

async function loadPatiently(name: string) {
  for (const pause of PAUSES)
    try {
      return await load(name);
    } catch (fault) {
      console.warn('load subpackage err:', fault);
      await new Promise(resolve => setTimeout(resolve, pause * 1000));
    }
  return load(name);
}

const packages = new Shelf(loadPatiently);
const names = () => Object.values(ProductConfig.SubPackage) as string[];

/** Some hosts fetch parts of the game by themselves; scenes wait for those. */
export const SubPackageManager = {
  get isSupportSubPack() {
    const [major, minor, patch] = String(host.systemInfo().libraryVersion).split('.').map(Number);
    return isWeChatForm() && major * 10_000 + minor * 100 + patch >= FIRST_ABLE;
  },

  get isLoadSubPackOK() {
    return names().every(name => packages.at(name));
  },

  /** Answers when all parts are here: at once where there is nothing to wait for. With a fault, they can't be had now. */
  onLoadSubPackOK(answer: Answer<never>) {
    if (!SubPackageManager.isSupportSubPack || SubPackageManager.isLoadSubPackOK) return answer();
    const answerOnce = race()(answer);
    for (const name of names())
      packages.ask(name, fault => {
        if (fault || SubPackageManager.isLoadSubPackOK) answerOnce(fault);
      });
  },
};
