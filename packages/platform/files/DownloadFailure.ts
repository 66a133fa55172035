export class DownloadFailure extends Error {
  constructor(readonly status: number) {
    super(`Download failed with status code: ${status}`);
  }
}
