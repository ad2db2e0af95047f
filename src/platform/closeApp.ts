import { BackHandler } from 'react-native';

export const closeApp = (): void => BackHandler.exitApp();
