/** A step of the start that brings the shared features in line with the device and the shells. */
export abstract class AppInitializer {
  /** Finishes in any case: no step keeps the app from starting. */
  async initialize() {
    try {
      await this.execute();
    } catch (error) {
      this.onError(error);
    }
  }

  abstract execute(): Promise<void>;
  abstract onError(error: unknown): void;
}
