/** From this chapter on, wrong moves are not commented on. */
export const LevelStyle = { HideLoseTextDataLevels: { Start: 25 } };
