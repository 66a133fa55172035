/** A frame covers the whole picture. */
export const frameOf = (marks: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="512" height="512" viewBox="0 0 512 512">${marks}</svg>`;

/** A ring with a telephone at its foot. It holds no words to translate. */
export const callNowMarks = `
  <circle cx="256" cy="256" r="246" fill="none" stroke="#D92D3A" stroke-width="20"/>
  <path d="M74.4 428A250 250 0 0 0 437.6 428A360 360 0 0 1 74.4 428Z" fill="#D92D3A"/>
  <circle cx="256" cy="436" r="70" fill="#D92D3A" stroke="#FFFFFF" stroke-width="10"/>
  <path transform="translate(212 392) scale(3.67)" fill="#FFFFFF" d="M5 4h4l2 5l-2.5 1.5a11 11 0 0 0 5 5l1.5 -2.5l5 2v4a2 2 0 0 1 -2 2a16 16 0 0 1 -15 -15a2 2 0 0 1 2 -2"/>`;

export const CALL_NOW_FRAME_SVG = frameOf(callNowMarks);
