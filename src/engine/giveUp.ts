/** Calls off whatever is asked for with it, unless that has come within so many seconds. */
export function giveUpAfter(seconds: number) {
  const asking = new AbortController();
  setTimeout(() => asking.abort(), seconds * 1000);
  return asking.signal;
}
