// The kit by name, for what the server lays out. Screens import from a component's own folder.
export { Button } from './button';
export { Input } from './input';
export { Loader } from './loader';
export { Snackbar } from './snackbar';
export { Text, TextType } from './text';
export { Touchable } from './touchable';
