/** How a visit of a level stands. */
export enum LevelPlayedResultType {
  Playing,
  Win,
  Lose,
}
