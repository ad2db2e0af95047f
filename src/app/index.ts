import '@/platform/secureRandom';
import { registerApp } from '@/platform/registerApp';
import { App } from './App';
import { silenceConsole } from './silenceConsole';

silenceConsole();
registerApp('Velmora', App);
