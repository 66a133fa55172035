export { CreatePost } from './form/CreatePost';
export { PostsDetails } from './list/PostsDetails';
export { PostScreen } from './post/PostScreen';
