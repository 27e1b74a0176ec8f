/** Names of events that screens of one feature share. */
export const EventKey = Object.freeze({
  /** One more tip of a level can be read. */
  TipsOpened: 'GameConfig.tipsOpened',
  Top50Video: Object.freeze({ Data: 'Top50Video_data' }),
});
