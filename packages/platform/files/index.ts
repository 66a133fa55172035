export { DownloadFailure } from './DownloadFailure';
export { type Folder, files } from './files';
export { named } from './named';
