/** What the game remembers of a player to whom neither a present nor news of the household come before the result. */
export const settled = {
  currentHeroIDKey: '24',
  currentHouseIDKey: '23',
  currentHouseIDTipsKey: '23',
  wifeNumTipsKey: '20',
  showedStartGift: '1',
  showedStartGift2: '1',
};
