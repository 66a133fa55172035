export { AboutDetails } from './AboutDetails';
export { EditAboutDetails } from './EditAboutDetails';
