import { registerApp } from '@/platform/registerApp';
import { App } from './App';

registerApp('Velmora', App);
