import { Text } from 'react-native';

/** An app with nothing but a text, with which `npm run speed` compares the real one. */
export const App = () => <Text>Empty</Text>;
