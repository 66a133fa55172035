const cover = document.createElement('div');
cover.style.cssText = 'position:fixed;inset:0;z-index:2147483647';
// The focus stays where it is.
cover.onmousedown = (event) => event.preventDefault();

let end: ReturnType<typeof setTimeout>;

export function pausePresses(duration: number) {
  clearTimeout(end);
  document.body.append(cover);
  end = setTimeout(() => cover.remove(), duration);
}
