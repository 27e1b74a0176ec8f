// How a level shares out the play area. Between the prompt and the foot all is the puzzle's.

/** So high is the bar at the top. */
export const TOP_BAR = 110;
/** The middle of the strip below the puzzle, where the player is teased, and offered help. */
export const FOOT = -490;
