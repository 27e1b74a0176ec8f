import { overTheGame } from '../../engine/frame.ts';
import { make, openLayer } from './layers.ts';
import { showToast } from './toast.ts';

/** `address`: of a picture or a film, also of one that lives in this page only. */
async function fetchFile(address: string, cache?: RequestCache) {
  if (!address) throw new Error('No file');
  const answer = await fetch(address, { cache });
  if (!answer.ok) throw new Error(`${answer.status}`);
  const content = await answer.blob();
  const type = content.type.split(';')[0];
  // Instead of a missing file, servers send a page that says so.
  if (!/^(image|video)\//.test(type)) throw new Error(`${type} is no picture`);
  return new File([content], `Tolvarin.${type.split('/')[1]}`, { type });
}

/** An address that holds all of a picture, as its server has it now: whoever asks for that keeps it. */
export async function wholeAddressOf(address: string) {
  const file = await fetchFile(address, 'reload');
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/** Works also where a page may not reach the clipboard by itself, as on an address without encryption. */
function copy(text: string, layer: HTMLElement) {
  const field = make('textarea', { value: text });
  layer.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

/**
 * For browsers that can't share: a look at it, and buttons to take it along. Who does that with a film has shared it as far
 * as one can here; words that were copied have asked nobody yet.
 */
async function offer(text: string, file?: File) {
  const src = file ? URL.createObjectURL(file) : '';
  const film = file?.type.startsWith('video/');
  const view = film
    ? make('video', { src, muted: true, loop: true, autoplay: true, playsInline: true })
    : make('img', { src, alt: '' });

  const { layer, answer } = openLayer(
    '',
    [make('h2', {}, '分享给好友'), ...(file ? [view] : []), make('p', {}, text)],
    { '': '取消', ...(!film && { copy: '复制文字' }), ...(file && { save: film ? '保存视频' : '保存图片' }) },
  );
  // Browsers let a page copy only during the tap, and only what it still shows.
  const takeAlong = ({ target }: Event) => {
    const { value } = target as HTMLButtonElement;
    const done: string[] = [];
    if (value === 'save') {
      make('a', { href: src, download: file!.name }).click();
      done.push(film ? '视频已保存' : '图片已保存');
    }
    if (value && copy(text, layer)) done.push('文字已复制');
    if (done.length) showToast(`${done.join('，')}\n去发给好友吧`, 2);
  };
  layer.addEventListener('click', takeAlong, true);
  const choice = await answer;
  URL.revokeObjectURL(src);
  return film === true && choice !== '';
}

/** Through the browser's own share sheet where it has one that takes such a file. Tells whether it was shared. */
async function share(words: string, file?: File) {
  const text = `${words}\n${location.origin}${location.pathname}`;
  const parcel = { text, ...(file && { files: [file] }) };
  if (!navigator.canShare?.(parcel)) return offer(text, file);
  // Some browsers never tell that their sheet has gone. Who goes back has left it.
  let leave = () => {};
  const left = new Promise<boolean>(tell => {
    leave = () => tell(false);
  });
  try {
    const shared = navigator.share(parcel).then(() => true);
    return await overTheGame(Promise.race([shared, left]), leave);
  } catch (error) {
    return (error as Error).name !== 'AbortError' && offer(text, file);
  }
}

/** The words count more than the picture: they go out without it too. */
export const shareWords = async (words: string, picture: string) =>
  share(words, await fetchFile(picture).catch(() => undefined));

export const shareFilm = async (words: string, film: string) => share(words, await fetchFile(film));
