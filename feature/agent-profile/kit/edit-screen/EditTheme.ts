/** Editors of photos and videos are dark. */
export type EditTheme = 'light' | 'dark';
