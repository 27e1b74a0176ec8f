/**
 * What comes from the network or out of a damaged store counts only in its right form:
 * anything else is as if it weren't there.
 */
export function parsed(text: string | null | undefined): any {
  try {
    return JSON.parse(text || 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

export const asNumber = (value: unknown) => (Number.isFinite(value) ? (value as number) : undefined);

/** What is counted is never less than nothing. */
export const asCount = (value: unknown) =>
  Number.isFinite(value) && (value as number) >= 0 ? (value as number) : undefined;

/** What is given comes whole, and is at least one. */
export const asAmount = (value: unknown) =>
  Number.isSafeInteger(value) && (value as number) > 0 ? (value as number) : undefined;

export const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Versions and codes are texts, also where a file has them as numbers: 1.1, 312931. */
export const asWritten = (value: unknown) => asText(asNumber(value) ? String(value) : value);

/** Files write a switch as true and false or as 1 and 0. */
export const asSwitch = (value: unknown) =>
  typeof value === 'boolean' || typeof value === 'number' ? Boolean(value) : undefined;

export const asNumbers = (value: unknown) =>
  Array.isArray(value) ? value.filter((each): each is number => Number.isFinite(each)) : undefined;

export const asRecord = (value: unknown) =>
  value && typeof value === 'object' && !Array.isArray(value) ? (value as Record<string, unknown>) : undefined;

const forms: Record<string, (value: unknown) => unknown> = { number: asNumber, string: asText, boolean: asSwitch };

/** What came, in the form of what is known; every part that came otherwise, or not at all, is as it is known. */
export function fitted<Known>(known: Known, came: any): Known {
  if (Array.isArray(known)) return (asNumbers(came) ?? known) as Known;
  if (typeof known !== 'object') return (forms[typeof known](came) ?? known) as Known;
  const fit = {} as Known;
  for (const name in known) fit[name] = fitted(known[name], came?.[name]);
  return fit;
}
