import { AudioManager, AudioName } from '../core/AudioManager.ts';

export const playSound = (name: keyof typeof AudioName) => AudioManager.Instance.playEffectWX(AudioName[name]);
