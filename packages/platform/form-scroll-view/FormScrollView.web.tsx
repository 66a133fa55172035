/** A browser brings the field that is written in into view by itself. */
export { ScrollView as FormScrollView } from 'react-native';
