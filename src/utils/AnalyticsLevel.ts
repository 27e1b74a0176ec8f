/** Every fifth level of some chapters counts as a stage; the chapters 6 to 10 report as 1 to 5. */
export const AnalyticsLevel = {
  get(level: number, chapter: number) {
    const counts = chapter === 1 ? level <= 101 : chapter >= 6 && chapter <= 10 && level <= 11;
    if (counts && level % 5 === 1) return `Chapter_${chapter === 1 ? 1 : chapter - 5}_${level}`;
  },
};
