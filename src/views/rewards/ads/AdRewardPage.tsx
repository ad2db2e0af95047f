import { comingPage } from '@/components/ComingScreen';

export default comingPage('The reward for watching');
