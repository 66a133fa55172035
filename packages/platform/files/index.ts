export { DownloadFailure } from './DownloadFailure';
export { type Folder, files } from './files';
