/*
 * Passes the follow check and the profile page on to the host where both are available, and
 * otherwise answers with a failure. The reward is a separate stored flag, which callers set and
 * read themselves.
 */
import { store } from '../engine/store.ts';
import { type Answers, answer } from '../host/answers.ts';
import { host, isInDouyin } from '../host/host.ts';

const RECEIVED = 'ReceivedFollowAwemeReward';

/** Following the game's account in the app around it, and the reward that this earns once. */
export const AwemeUtil = {
  // Both host calls must exist before either is used, which is what allows the non-null assertions
  // below.
  isSupprot: () => isInDouyin() && !!host.checkFollowState && !!host.openAccountPage,

  checkFollowSate(answers: Answers<{ hasFollowed: boolean }>) {
    if (AwemeUtil.isSupprot()) host.checkFollowState!(answers);
    else answer(answers, 'fail', { errMsg: 'checkFollowAwemeState:fail not support' });
  },

  openUserProile(answers: Answers<{ hasFollowed: boolean }>) {
    if (AwemeUtil.isSupprot()) host.openAccountPage!(answers);
    else answer(answers, 'fail', { errMsg: 'openAwemeUserProfile:fail not support' });
  },

  setReceivedReward: () => store.setItem(RECEIVED, '1'),
  didReceivedReward: () => store.getItem(RECEIVED) === '1',
};
