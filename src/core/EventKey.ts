/** Names of events that screens of one feature share. */
export const EventKey = Object.freeze({
  /** One more tip of a level can be read. */
  TipsOpened: 'GameConfig.tipsOpened',
  /** The player wants to see more chapters. */
  MoreGames: 'MoreGamesButton.clicked',
  Top50Video: Object.freeze({ Data: 'Top50Video_data' }),
});
