declare module '*.svg' {
  /** A packed picture as an image view takes it: a number on phones, its address in the browser. */
  const picture: number | { uri: string; width: number; height: number };
  export default picture;
}
