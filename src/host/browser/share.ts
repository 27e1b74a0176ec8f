import { make, openLayer } from './layers.ts';

/** `address`: of a picture or a film, also of one that lives in this page only. */
async function fetchFile(address: string) {
  if (!address) throw new Error('No file');
  const content = await (await fetch(address)).blob();
  const type = content.type.split(';')[0];
  return new File([content], `Tolvarin.${type.split('/')[1]}`, { type });
}

/** Works also where a page may not reach the clipboard by itself, as on an address without encryption. */
function copy(text: string, layer: HTMLElement) {
  const field = make('textarea', { value: text });
  layer.append(field);
  field.select();
  document.execCommand('copy');
  field.remove();
}

/** For browsers that can't share: a look at it, and buttons to take it along. */
function offer(text: string, file: File | undefined, done: (shared: boolean) => void) {
  const src = file ? URL.createObjectURL(file) : '';
  const film = file?.type.startsWith('video/');
  const view = film
    ? make('video', { src, muted: true, loop: true, autoplay: true, playsInline: true })
    : make('img', { src, alt: '' });

  const choices = {
    '': '取消',
    ...(!film && { copy: '复制文字' }),
    ...(file && { save: film ? '保存视频' : '保存图片' }),
  };
  const layer = openLayer(
    '',
    [make('h2', {}, '分享给好友'), ...(file ? [view] : []), make('p', {}, text)],
    choices,
    choice => {
      URL.revokeObjectURL(src);
      done(choice !== '');
    },
  );
  layer.addEventListener('submit', event => {
    const choice = (event.submitter as HTMLButtonElement).value;
    if (choice) copy(text, layer);
    if (choice === 'save') make('a', { href: src, download: file!.name }).click();
  });
}

/** Through the browser's own share sheet where it has one that takes such a file. */
async function share(words: string, file: File | undefined, done: (shared: boolean) => void) {
  const text = `${words}\n${location.origin}${location.pathname}`;
  const parcel = file ? { text, files: [file] } : { text };
  try {
    if (!navigator.canShare?.(parcel)) throw new Error('No share sheet');
    await navigator.share(parcel);
    done(true);
  } catch (error) {
    if ((error as Error).name === 'AbortError') done(false);
    else offer(text, file, done);
  }
}

/** The words count more than the picture: they go out without it too. */
export const shareWords = async (words: string, picture = '', done: (shared: boolean) => void) =>
  share(words, await fetchFile(picture).catch(() => undefined), done);

export const shareFilm = async (words: string, film: string, done: (shared: boolean) => void) =>
  share(words, await fetchFile(film), done);
