/** The old cover is deleted, and the new one has not arrived: visitors see what is left. */
export class HalfSavedFailure extends Error {
  override name = 'HalfSavedFailure';
}
