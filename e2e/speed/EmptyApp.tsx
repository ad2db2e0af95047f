import { Text } from 'react-native';

/** The least that the framework can show: what the app's start is measured against. */
export const App = () => <Text>Empty</Text>;
