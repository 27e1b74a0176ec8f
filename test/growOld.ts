/** In the page, before it has begun: takes away what browsers have learnt since the oldest ones that we promise. */
export function growOld() {
  // Two steps up from an array's iterator lies the prototype that the built-in iterators share,
  // where helpers such as `drop` live. This way to it needs no global `Iterator`.
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  // Static functions stand with their constructor, methods with the prototype. Names are one space
  // apart, since `split(' ')` separates them below.
  const learnt: [owner: any, names: string][] = [
    [globalThis, 'structuredClone scheduler navigation OffscreenCanvas CompressionStream DecompressionStream'],
    [Array, 'fromAsync'],
    [Array.prototype, 'at findLast findLastIndex toReversed toSorted toSpliced with'],
    [iterator, 'drop every filter find flatMap forEach map reduce some take toArray'],
    [Map, 'groupBy'],
    [Object, 'groupBy hasOwn'],
    [Promise, 'try withResolvers'],
    [Set.prototype, 'difference intersection isSubsetOf isSupersetOf symmetricDifference union'],
    [String.prototype, 'at isWellFormed toWellFormed'],
    [Intl, 'Segmenter'],
    [AbortSignal, 'any timeout'],
    [AbortSignal.prototype, 'throwIfAborted'],
    [CanvasRenderingContext2D.prototype, 'createConicGradient filter letterSpacing reset roundRect'],
    [Crypto.prototype, 'randomUUID'],
    [CSSStyleDeclaration.prototype, 'rotate scale translate'],
    [Element.prototype, 'checkVisibility role'],
    [HTMLDialogElement.prototype, 'close open returnValue show showModal'],
    [HTMLElement.prototype, 'hidePopover inert popover showPopover togglePopover'],
    [SubmitEvent.prototype, 'submitter'],
  ];
  // Deleting a name that the owner lacks does nothing, so a browser that never learnt one of them
  // gets through the list too.
  for (const [owner, names] of learnt) for (const name of names.split(' ')) delete owner[name];
}
