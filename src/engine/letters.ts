const segmenter = new Intl.Segmenter();

/** What a reader takes for one letter each: an emoji may be made of many signs. */
export const lettersOf = (text: string) => Array.from(segmenter.segment(text), ({ segment }) => segment);
