/** Made when first needed: browsers take their time to learn all signs of the world. */
let segmenter: Intl.Segmenter | undefined;

/** What a reader takes for one letter each: an emoji may be made of many signs. */
export function lettersOf(text: string) {
  segmenter ??= new Intl.Segmenter();
  return Array.from(segmenter.segment(text), ({ segment }) => segment);
}
