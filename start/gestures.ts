// The gesture system wants to be there before anything else.
import 'react-native-gesture-handler';
