const cover = document.createElement('div');
cover.style.cssText = 'position:fixed;inset:0;z-index:2147483647';
// The focus stays where it is.
cover.onmousedown = (event) => event.preventDefault();

let end = 0;
let ending: ReturnType<typeof setTimeout>;

export function pausePresses(duration: number) {
  const newEnd = performance.now() + duration;
  if (newEnd < end) return;
  end = newEnd;
  clearTimeout(ending);
  document.body.append(cover);
  ending = setTimeout(() => cover.remove(), duration);
}
