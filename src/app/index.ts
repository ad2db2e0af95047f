import { AppRegistry } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('Velmora', () => App);
AppRegistry.runApplication('Velmora', { rootTag: document.getElementById('root') });
