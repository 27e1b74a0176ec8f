// How a level shares out the play area. Between the prompt and the foot all is the puzzle's.

/** So high is the bar at the top. */
export const TOP_BAR = 110;
/** Below the puzzle the player is teased, and below that offered help: the middles of the two rows. */
export const LINE = -471;
export const OFFERS = -537;
/** What a framed picture shows of the puzzle, counted from the middle. */
export const FRAME = { x: -290, y: -409, width: 580, height: 704, radius: 35 };
/** Where the solved picture stays in sight, above what the result says; counted from the middle. */
export const ABOVE_THE_RESULT = { x: -300, y: -14, width: 600, height: 570 };
/** The paper below it. */
export const RESULT: { size: [number, number]; at: [number, number] } = { size: [600, 400], at: [0, -273] };
