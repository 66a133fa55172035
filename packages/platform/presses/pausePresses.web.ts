/** In milliseconds. Who presses again within it goes on pressing, and has not looked. */
const pace = 500;

const cover = document.createElement('div');
cover.style.cssText = 'position:fixed;inset:0;z-index:2147483647';
// The focus stays where it is.
cover.onmousedown = (event) => event.preventDefault();
// A finger that is lifted after the pause would press what lies beneath.
cover.addEventListener('touchstart', (event) => event.preventDefault(), { passive: false });
cover.onpointerdown = () => {
  const now = performance.now();
  if (now >= paceEnd) return;
  paceEnd = Math.min(now + pace, latestEnd);
  pausePresses(paceEnd - now);
};

let end = 0;
let paceEnd = 0;
let latestEnd = 0;
let ending: ReturnType<typeof setTimeout>;

export function pausePresses(duration: number, longest?: number) {
  const now = performance.now();
  if (longest !== undefined) {
    paceEnd = now + pace;
    latestEnd = now + longest;
  }
  const newEnd = now + duration;
  if (newEnd < end) return;
  end = newEnd;
  clearTimeout(ending);
  document.body.append(cover);
  ending = setTimeout(() => cover.remove(), duration);
}
