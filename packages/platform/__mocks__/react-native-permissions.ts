export * from 'react-native-permissions/mock';
