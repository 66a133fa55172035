/** In milliseconds. What a press that is held up adds. */
const furtherPause = 500;

const cover = document.createElement('div');
cover.style.cssText = 'position:fixed;inset:0;z-index:2147483647';
// The focus stays where it is.
cover.onmousedown = (event) => event.preventDefault();
cover.onpointerdown = () => pausePresses(Math.min(furtherPause, latestEnd - performance.now()));

let end = 0;
let latestEnd = 0;
let ending: ReturnType<typeof setTimeout>;

export function pausePresses(duration: number, longest?: number) {
  const now = performance.now();
  if (longest !== undefined) latestEnd = now + longest;
  const newEnd = now + duration;
  if (newEnd < end) return;
  end = newEnd;
  clearTimeout(ending);
  document.body.append(cover);
  ending = setTimeout(() => cover.remove(), duration);
}
