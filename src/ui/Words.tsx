export { Text as Words } from 'react-native';
